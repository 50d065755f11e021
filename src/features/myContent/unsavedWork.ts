import type { ContentCategory } from "@/lib/contentCategory";
import { jsonParseSafely } from "@/lib/value";
import { userStorage } from "@/services/storage/userStorage";
import type { TempStory } from "./records";

const UNSAVED_WORK = "unsaved-work";
const DISCARDED_WORKS = "discarded-works";

type Work = { type: ContentCategory; workId: string };
type UnsavedWork = Work & { content: TempStory };

const read = <T>(key: string, fallback: T) => jsonParseSafely<T>(userStorage.getString(key), fallback);
const findDiscarded = () => read<Work[]>(DISCARDED_WORKS, []);
const setDiscarded = (works: Work[]) => userStorage.set(DISCARDED_WORKS, JSON.stringify(works));
const without = (workId: string) => findDiscarded().filter((work) => work.workId !== workId);

/** The new work whose words wait in the builder's page until they reach the server. */
export const unsavedWork = {
  find: () => read<UnsavedWork | null>(UNSAVED_WORK, null),
  keep: ({ name, ...work }: Work & { name: string }) => {
    const content = { _id: work.workId, name, profileImage: {}, updatedAt: new Date().toISOString() };
    userStorage.set(UNSAVED_WORK, JSON.stringify({ ...work, content }));
    setDiscarded(without(work.workId));
  },
  forget(workId: string) {
    if (unsavedWork.find()?.workId === workId) userStorage.set(UNSAVED_WORK, "");
    setDiscarded(without(workId));
  },
  /** Its author deleted the draft: the page throws its words away when it is opened next. */
  discard({ type, workId }: Work) {
    unsavedWork.forget(workId);
    setDiscarded([...findDiscarded(), { type, workId }]);
  },
  findDiscarded,
};
