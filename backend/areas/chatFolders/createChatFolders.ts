/*
 * Holds the in-memory folder store, seeded for one user when it is created, along with the state
 * of automatic sorting. Folders of all users share one map, so `find` and `of` compare the owner,
 * while `remove` takes a bare id and leaves that check to its caller.
 */
import { randomUUID } from "node:crypto";

export type StoredFolder = {
  _id: string;
  userId: string;
  name: string;
  /**
   * Null while unpinned, otherwise the time of pinning, which also orders the pinned folders.
   */
  pinnedAt: string | null;
  createdAt: string;
};

/** Proposed folders, one for each story. */
export type Preview = { _id: string; folders: { storyId: string; name: string; chatIds: string[] }[] };

const USER_ID = "user-jiu";
const DAY_MS = 24 * 60 * 60 * 1000;

/** Folders of the first user, latest first. `createSeededChats` adds the chats. */
const seeds = [
  { _id: "folder-next", name: "주말에 이어 볼 것" },
  { _id: "folder-scary", name: "불 켜고 보기" },
  { _id: "folder-palace", name: "궁궐 이야기", pinnedAt: new Date(Date.now() - 9 * DAY_MS).toISOString() },
  { _id: "folder-stars", name: "별과 로봇" },
  { _id: "folder-romance", name: "설레는 것만" },
];

export function createChatFolders() {
  const folders = new Map<string, StoredFolder>();
  const add = ({
    userId,
    name,
    ...fields
  }: Pick<StoredFolder, "userId" | "name"> & Partial<StoredFolder>) => {
    const createdAt = new Date().toISOString();
    // The defaults precede `fields`, so a given `_id`, `pinnedAt` or `createdAt` wins over them.
    const folder = { _id: randomUUID(), userId, name, pinnedAt: null, createdAt, ...fields };
    folders.set(folder._id, folder);
    return folder;
  };
  for (const [index, seed] of seeds.entries()) {
    const createdAt = new Date(Date.now() - (index * 6 + 3) * DAY_MS).toISOString();
    add({ userId: USER_ID, createdAt, ...seed });
  }

  return {
    add,
    /** Undefined for other users' folders. */
    find: (userId: string, id: string) => {
      const folder = folders.get(id);
      return folder?.userId === userId ? folder : undefined;
    },
    // Sorts by pin time, then by creation time, both descending. Two folders made within the same
    // millisecond keep the reversed insertion order, so the newer one leads.
    of: (userId: string) =>
      [...folders.values()]
        .reverse()
        .filter((folder) => folder.userId === userId)
        .sort(
          (a, b) =>
            (b.pinnedAt ?? "").localeCompare(a.pinnedAt ?? "") || b.createdAt.localeCompare(a.createdAt),
        ),
    remove: (id: string) => folders.delete(id),
    /** Latest preview by user. */
    previews: new Map<string, Preview>(),
    /** Users whose chats are being sorted. */
    organizing: new Set<string>(),
  };
}
