/*
 * Turns stored shortcuts into the two forms that clients receive. Listed ones carry their pin
 * state, which depends on the place, and hub entries carry their author's name, picture and badge.
 */
import type { ShortcutCommand } from "@/features/shortcuts/records";
import type { World } from "../../world";
import type { StoredShortcut } from "./createShortcuts";

/** For the lists of users and chats. */
export function presentListed(
  world: World,
  userId: string,
  { place, command }: { place: string; command: StoredShortcut },
): ShortcutCommand {
  const { _id, name, description, prompt, isPublic, authorId, storyId, adminBlockedAt } = command;
  // An import keeps its original author, so isOwn is false for it although its type is "PERSONAL".
  // A creator's shortcut is never own, not even for the creator.
  return {
    _id,
    name,
    description,
    prompt,
    isPublic,
    isPinned: world.shortcuts.isPinned(place, _id),
    isOwn: !storyId && authorId === userId,
    sourceType: storyId ? "CREATOR" : "PERSONAL",
    ...(adminBlockedAt && { adminBlockedAt }),
  };
}

/** For the public hub, with the author. */
export function presentHub(
  world: World,
  userId: string,
  { _id, name, description, prompt, importCount, authorId }: StoredShortcut,
): ShortcutCommand {
  // If no profile has this id, the entry is still shown, with a substitute name and no picture or
  // badge.
  const author = world.profiles.all().find((profile) => profile.userId === authorId);
  return {
    _id,
    name,
    description,
    prompt,
    importCount,
    isOwn: authorId === userId,
    sourceType: "HUB",
    nickname: author?.nickname ?? "탈퇴한 이용자",
    profileImage: author?.profileImage?.w600 ?? null,
    badge: author?.representativeBadge ?? null,
  };
}
