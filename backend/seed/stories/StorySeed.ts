import type { GenreName } from "./genres";

export type StorySeed = {
  id: string;
  name: string;
  teaser: string;
  genre: GenreName;
  /** Other genres that list the story. */
  alsoIn?: GenreName[];
  target: "여성향" | "남성향" | "전체";
  tags: string[];
  /** The name of the lead character, who speaks in the chat. */
  lead: string;
  /** The first message, with suggested replies. */
  prologue: string;
  firstReplies: string[];
  /** Another first message for the same scenes. */
  secondWay?: { name: string; opening: string; replies: string[] };
  author: string;
  /** The lead is a minor, so the story has no romance. */
  hasYoungLead?: boolean;
  isNew?: boolean;
  isAdult?: boolean;
  isOriginal?: boolean;
  isAnimated?: boolean;
  /** The title of the work that this fan fiction belongs to. */
  fanficOf?: string;
};
