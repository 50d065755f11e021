/*
 * Keeps chat folders in memory and holds the rules for their names and thumbnails. Names typed by
 * users are checked and refused, while names taken from stories are cleaned until they fit. A chat
 * points to its folder by `folderId`, so the store knows nothing of its contents. It also carries
 * the previews and the marks that automatic sorting uses between requests.
 */
import { randomUUID } from "node:crypto";
import { HttpError } from "../../core/HttpError";
import type { ChatRoom } from "../storyChat/createChats";

const MAX_LENGTH = 32;
/**
 * The `g` flag lets `replace` strip each match; `search` ignores it, whereas `test` would remember
 * its position between calls.
 */
const INVALID_CHARACTERS = /[^\p{L}\p{N} .,!?'"‘’“”()[\]_:;&/·~…-]/gu;

/** Validates a folder's name. */
export function readFolderName(value: unknown): string {
  const name = typeof value === "string" ? value.normalize("NFC").trim() : "";
  // Spreading counts code points, so a letter stored as two UTF-16 units counts once.
  const isValid = name && [...name].length <= MAX_LENGTH && name.search(INVALID_CHARACTERS) < 0;
  if (isValid) return name;
  const userMessage = "보관함 이름은 글자와 숫자로 32자까지 지을 수 있어요";
  throw new HttpError(400, "A folder can't have this name", { userMessage });
}

/** Creates a valid folder name from a story's name. */
export function toFolderName(storyName: string): string {
  const name = storyName.normalize("NFC").replace(INVALID_CHARACTERS, "").trim();
  // The cut can end on a space, hence the second trim: 31 letters, a space and more text become 31
  // letters. A name with nothing valid in it gets the fallback.
  return [...name].slice(0, MAX_LENGTH).join("").trim() || "보관함";
}

/**
 * Sorts a copy, so the caller's array keeps its order. A room without a `w200` image still takes a
 * place, as an empty string.
 */
export const getThumbnails = (rooms: ChatRoom[]): string[] =>
  [...rooms]
    .sort((a, b) => b.messagedAt.localeCompare(a.messagedAt))
    .slice(0, 4)
    .map(({ story: { profileImage, portraitImage } }) => portraitImage?.w200 ?? profileImage.w200 ?? "");

export type StoredFolder = {
  _id: string;
  userId: string;
  name: string;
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
    // `fields` comes last so that seeds can replace the id, the pin and the creation time.
    const folder = { _id: randomUUID(), userId, name, pinnedAt: null, createdAt, ...fields };
    folders.set(folder._id, folder);
    return folder;
  };
  for (const [index, seed] of seeds.entries()) {
    // Dates the seeds 3, 9, 15, 21 and 27 days back, which makes the array's order latest first.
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
    // Pinned folders come first, the latest pin on top, because an unpinned one compares as an
    // empty string. Reversing first puts the later added folder ahead when creation times are
    // equal, as the sort is stable.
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
