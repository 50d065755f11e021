import type { ContentCategory } from "@/lib/contentCategory";
import { jsonParseSafely } from "@/lib/value";
import { userStorage } from "@/services/storage/userStorage";
import type { TempStory } from "./records";

/** It outlives the session, as the words themselves do in the builder's page. */
export const UNSAVED_WORKS = "unsaved-works";

type Work = { type: ContentCategory; workId: string };
type UnsavedWork = Work & { content: TempStory };
type DeletedWork = Work & { deletedAt: number };
type KnownWork = UnsavedWork | DeletedWork;

const read = () => jsonParseSafely<KnownWork[]>(userStorage.getString(UNSAVED_WORKS), []);
const write = (works: KnownWork[]) => userStorage.set(UNSAVED_WORKS, JSON.stringify(works));
const isUnsaved = (work: KnownWork): work is UnsavedWork => "content" in work;
const without = (workId: string) => read().filter((work) => work.workId !== workId);

/** New works whose words wait in the builder's page until they reach the server, the latest first. */
export const unsavedWorks = {
  find: () => read().filter(isUnsaved),
  keep({ name, ...work }: Work & { name: string }) {
    const content = { _id: work.workId, name, profileImage: {}, updatedAt: new Date().toISOString() };
    write([{ ...work, content }, ...without(work.workId)]);
  },
  forget: (workId: string) => write(without(workId)),
  /** Its author deleted the draft: the page throws away what was written until now when it is opened next. */
  discard: ({ type, workId }: Work) => write([...without(workId), { type, workId, deletedAt: Date.now() }]),
  takeDeleted() {
    const works = read();
    write(works.filter(isUnsaved));
    return works.filter((work) => !isUnsaved(work));
  },
};
