/*
 * Offers the endpoints for listing, creating, renaming, pinning and deleting a user's chat folders
 * and for moving chats between them. Which chats a folder holds is stored on the chats alone, so
 * counts and thumbnails are worked out anew for each answer. Handlers reach folders through the
 * user's own list or a lookup by owner, so another user's folder looks like a missing one.
 */
import type { ChatFolder, ChatFolderPage } from "@/features/chatFolders/records";
import type { Area } from "../../core/createService";
import { badRequest, notFound } from "../../core/HttpError";
import { paginate, toIds } from "../../core/input";
import type { Account } from "../accounts/accounts";
import type { ChatRoom } from "../storyChat/createChats";
import { addAutoOrganizing } from "./autoOrganize";
import { createChatFolders, getThumbnails, readFolderName, type StoredFolder } from "./chatFolders";

export const chatFolderRoutes: Area = (backend) => {
  const {
    world,
    services: { gen },
  } = backend;
  const folders = world.part(createChatFolders);

  const find = (user: Account, folderId: string) => {
    const folder = folders.find(user.id, folderId);
    if (!folder) throw notFound("folder");
    return folder;
  };
  // The list endpoint passes the chats in, so that they are fetched once and not again for each
  // folder.
  const present = (
    { _id, userId, name, pinnedAt }: StoredFolder,
    rooms = world.chats.of(userId),
  ): ChatFolder => {
    const inside = rooms.filter(({ folderId }) => folderId === _id);
    return { _id, name, pinnedAt, chatCount: inside.length, thumbnailImageUrls: getThumbnails(inside) };
  };
  /** Moves chats to a folder. Ignores ids of deleted chats and of other users. */
  const move = (user: Account, chatIds: unknown, folderId: string | null) => {
    const rooms = toIds(chatIds).map((id) => world.chats.find(user.id, id));
    for (const room of rooms.filter((each): each is ChatRoom => each !== undefined)) room.folderId = folderId;
  };
  const remove = (user: Account, { _id }: StoredFolder) => {
    // Chats are released to null and not left with the id of a removed folder, because automatic
    // sorting picks up only chats whose `folderId` is null.
    for (const room of world.chats.of(user.id)) if (room.folderId === _id) room.folderId = null;
    folders.remove(_id);
  };

  gen.get("/chat-folders", ({ user, query }): ChatFolderPage => {
    const { items, nextCursor } = paginate(folders.of(user.id), query, 40);
    const rooms = world.chats.of(user.id);
    return { folders: items.map((folder) => present(folder, rooms)), nextCursor };
  });

  gen.post("/chat-folders", ({ user, body }) => {
    // An invalid name throws before `add` runs, so no folder is left behind.
    const folder = folders.add({ userId: user.id, name: readFolderName(body.name) });
    // A chat has a single `folderId`, so this also takes it out of its former folder. It must
    // precede `present`, which counts the chats inside.
    move(user, body.chatIds, folder._id);
    return present(folder);
  });

  gen.delete("/chat-folders", ({ user, body }) => {
    for (const id of toIds(body.folderIds)) {
      const folder = folders.find(user.id, id);
      // Unknown ids are passed over here, while deleting a single folder by its path answers not
      // found.
      if (folder) remove(user, folder);
    }
  });

  gen.patch("/chat-folders/chats/move", ({ user, body }) => {
    const target = body.targetFolderId;
    // Null is a real target, meaning no folder, so an absent field is refused and not read as
    // null.
    if (target !== null && typeof target !== "string") throw badRequest("targetFolderId is missing");
    move(user, body.chatIds, target === null ? null : find(user, target)._id);
  });

  gen.patch("/chat-folders/:folderId", ({ user, params, body }) => {
    // The folder is looked up before the name is read, so a missing folder is reported even if the
    // name is invalid too.
    find(user, params.folderId).name = readFolderName(body.name);
  });
  gen.delete("/chat-folders/:folderId", ({ user, params }) => remove(user, find(user, params.folderId)));
  gen.patch("/chat-folders/:folderId/pin", ({ user, params }) => {
    // Pinning a pinned folder again renews the time and moves it to the top.
    find(user, params.folderId).pinnedAt = new Date().toISOString();
  });
  gen.patch("/chat-folders/:folderId/unpin", ({ user, params }) => {
    find(user, params.folderId).pinnedAt = null;
  });

  addAutoOrganizing(backend);
};
