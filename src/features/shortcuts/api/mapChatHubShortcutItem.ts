import type { ShortcutCommand } from "@/features/shortcuts/records";

/** A hub shortcut in a chat's list: it is nobody's pin, whatever the server's record says. */
export const mapChatHubShortcutItem = ({
  _id,
  badge,
  description,
  importCount,
  isOwn,
  name,
  nickname,
  profileImage,
}: ShortcutCommand): ShortcutCommand => ({
  _id,
  badge,
  description,
  importCount,
  isOwn,
  name,
  nickname,
  profileImage,
  isPinned: false,
  sourceType: "HUB",
});
