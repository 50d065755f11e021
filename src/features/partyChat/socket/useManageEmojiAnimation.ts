/*
 * Keeps a short queue of emoji animations in state: new ones go to the end, and whoever shows them
 * takes them out by id.
 */
import { useState } from "react";
import type { PartyEmojiAnimation } from "@/features/partyChat/contexts/PartyChatSocketContext";

const MOST_EMOJIS = 20;

/** The emojis that fly over the room, oldest first. */
export function useManageEmojiAnimation() {
  const [emojiAnimations, setEmojiAnimations] = useState<PartyEmojiAnimation[]>([]);
  return {
    emojiAnimations,
    addEmojiAnimation(emojiImageUrl: string, profileImageUrl: string) {
      const startTime = Date.now();
      // The random part keeps ids apart when two emojis arrive in the same millisecond.
      const emoji = { id: `${startTime}-${Math.random()}`, emojiImageUrl, profileImageUrl, startTime };
      // slice(-19) keeps the newest 19, and the new one makes 20. With 20 in the queue the oldest
      // falls out; with 5 all stay, which gives 6.
      setEmojiAnimations((queue) => [...queue.slice(1 - MOST_EMOJIS), emoji]);
    },
    // For an id that is already gone the same array is returned, so React has no change to render.
    removeEmojiAnimation: (id: string) =>
      setEmojiAnimations((queue) =>
        queue.some((emoji) => emoji.id === id) ? queue.filter((emoji) => emoji.id !== id) : queue,
      ),
  };
}
