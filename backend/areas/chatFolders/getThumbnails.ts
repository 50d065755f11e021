/*
 * Picks images of the four rooms with the latest messages, preferring portraits to profile images.
 */
import type { ChatRoom } from "../storyChat/createChats";

export const getThumbnails = (rooms: ChatRoom[]): string[] =>
  [...rooms]
    .sort((a, b) => b.messagedAt.localeCompare(a.messagedAt))
    .slice(0, 4)
    .map(({ story: { profileImage, portraitImage } }) => portraitImage?.w200 ?? profileImage.w200 ?? "");
