/*
 * Groups a user's chats that have no folder by story, keeps the result as a preview, and turns it
 * into folders once the client applies it. The preview POST stores the proposal and answers its
 * id; the GET pages through the proposed folders or through the chats of one of them. A preview
 * holds chat ids and not rooms, so both the GET and the apply step look the chats up again and
 * pass over those deleted or filed since.
 */
import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import { groupBy } from "es-toolkit/array";
import type { ProposedChatPage, ProposedFolderPage } from "@/features/chatFolders/records";
import type { Area } from "../../core/createService";
import { HttpError } from "../../core/HttpError";
import { paginate } from "../../core/input";
import type { Account } from "../accounts/accounts";
import { type ChatRoom, presentListItem } from "../storyChat/createChats";
import { createChatFolders, getThumbnails, toFolderName } from "./chatFolders";

const SORTING_MS = 300;

/** Sorts chats without a folder into a new one for each story, after a preview. */
export const addAutoOrganizing: Area = ({ world, services: { gen } }) => {
  const folders = world.part(createChatFolders);

  const findPreview = (user: Account, previewId: string) => {
    const preview = folders.previews.get(user.id);
    // A user has one stored preview, so making a new one or applying it turns the earlier id into
    // a 400.
    if (preview?._id !== previewId) {
      throw new HttpError(400, "No such preview", { code: "not_found_preview" });
    }
    return preview;
  };
  /** Chats that still exist and have no folder. */
  const getUnsortedRooms = (user: Account, chatIds: string[]): ChatRoom[] =>
    chatIds.flatMap((id) => {
      const room = world.chats.find(user.id, id);
      // A deleted chat gives undefined here, which isn't null, so it drops out just as a filed
      // chat does.
      return room?.folderId === null ? [room] : [];
    });

  gen.post("/chat-folders/auto-organize/preview", ({ user }) => {
    const unsorted = world.chats.of(user.id).filter(({ folderId }) => folderId === null);
    const byStory = Object.entries(groupBy(unsorted, ({ story }) => story._id));
    const preview = {
      _id: randomUUID(),
      folders: byStory.map(([storyId, rooms]) => ({
        storyId,
        name: toFolderName(rooms[0]?.story.name ?? ""),
        chatIds: rooms.map(({ _id }) => _id),
      })),
    };
    folders.previews.set(user.id, preview);
    return { previewId: preview._id };
  });

  gen.get("/chat-folders/auto-organize/preview", ({ user, query }): ProposedFolderPage | ProposedChatPage => {
    const preview = findPreview(user, query.previewId);
    if (query.storyId) {
      const folder = preview.folders.find(({ storyId }) => storyId === query.storyId);
      // A story that isn't in the preview gives an empty page, not an error.
      const { items, nextCursor } = paginate(getUnsortedRooms(user, folder?.chatIds ?? []), query, 40);
      return { chats: items.map(presentListItem), nextCursor };
    }
    const { items, nextCursor } = paginate(preview.folders, query, 40);
    const present = ({ storyId, name, chatIds }: (typeof items)[number]) => {
      const rooms = getUnsortedRooms(user, chatIds);
      // The count can be 0 if the chats were filed after the preview was made.
      return { storyId, name, chatCount: rooms.length, thumbnailImageUrls: getThumbnails(rooms) };
    };
    return { folders: items.map(present), nextCursor };
  });

  gen.post("/chat-folders/auto-organize/apply", async ({ user, body }) => {
    if (folders.organizing.has(user.id)) {
      throw new HttpError(409, "The chats are being sorted already", { code: "auto_organize_in_progress" });
    }
    // This can throw, so it comes before the user is marked: otherwise a wrong id would leave the
    // mark set and later attempts would get the 409. No await stands between the check and the
    // mark, so two requests can't both pass.
    const preview = findPreview(user, body.previewId);
    folders.organizing.add(user.id);
    await wait(SORTING_MS);
    folders.organizing.delete(user.id);
    folders.previews.delete(user.id);
    // Folders are listed latest first, so adding them in reverse keeps the preview's order: for A,
    // B the loop adds B, then A, and the list shows A, B.
    for (const { name, chatIds } of [...preview.folders].reverse()) {
      const rooms = getUnsortedRooms(user, chatIds);
      if (!rooms.length) continue;
      const { _id } = folders.add({ userId: user.id, name });
      for (const room of rooms) room.folderId = _id;
    }
  });
};
