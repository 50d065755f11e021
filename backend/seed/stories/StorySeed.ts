import type { GenreName } from "./genres";

export type StorySeed = {
  id: string;
  name: string;
  teaser: string;
  genre: GenreName;
  /** Other genres whose readers look for it. */
  alsoIn?: GenreName[];
  target: "여성향" | "남성향" | "전체";
  tags: string[];
  /** The reader's counterpart, who speaks in the chat. */
  lead: string;
  prologue: string;
  firstReplies: string[];
  /** Another beginning, which leads into the same scenes. */
  secondWay?: { name: string; opening: string; replies: string[] };
  author: string;
  /** The reader finds friendship or family in it, never romance. */
  hasYoungLead?: boolean;
  isNew?: boolean;
  isAdult?: boolean;
  isOriginal?: boolean;
  isAnimated?: boolean;
  /** The work that a second creation plays in. */
  fanficOf?: string;
};
