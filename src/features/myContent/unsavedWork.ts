import type { ContentCategory } from "@/lib/contentCategory";
import { jsonParseSafely } from "@/lib/value";
import { userStorage } from "@/services/storage/userStorage";
import type { TempStory } from "./records";

const UNSAVED_WORK = "unsaved-work";

type UnsavedWork = { type: ContentCategory; workId: string; content: TempStory };

/** The new work whose words wait in the builder's page until they reach the server. */
export const unsavedWork = {
  find: () => jsonParseSafely<UnsavedWork | null>(userStorage.getString(UNSAVED_WORK), null),
  keep: ({ name, ...work }: Omit<UnsavedWork, "content"> & { name: string }) => {
    const content = { _id: work.workId, name, profileImage: {}, updatedAt: new Date().toISOString() };
    userStorage.set(UNSAVED_WORK, JSON.stringify({ ...work, content }));
  },
  forget(workId: string) {
    if (unsavedWork.find()?.workId === workId) userStorage.set(UNSAVED_WORK, "");
  },
};
