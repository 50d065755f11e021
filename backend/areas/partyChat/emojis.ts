/*
 * Turns a fixed name table into emoji records, using each key both as the id and in the image's
 * file name.
 */
import type { PartyChatEmoji } from "@/features/partyChat/records";

const NAMES = {
  laugh: "웃음",
  love: "좋아",
  cry: "눈물",
  surprise: "깜짝",
  angry: "버럭",
  sleepy: "졸려",
  cheer: "축하",
  go: "가자",
};

export const emojis = Object.entries(NAMES).map(
  ([id, name]): PartyChatEmoji => ({
    _id: id,
    name,
    imageUrl: `/cdn/tavio/graphics/partychat/emoji-${id}.webp`,
  }),
);
