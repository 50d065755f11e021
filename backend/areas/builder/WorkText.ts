import type { ContentVisibility } from "@/features/content/records";
import type { GenreName } from "../../seed/stories/genres";

/** How somebody ends their sentences. */
export type Tone = "polite" | "casual" | "courtly";

export type CastMember = {
  name: string;
  tone: Tone;
  /** What they are like, in the author's words. */
  manner: string;
  /** Things that they say. */
  lines: string[];
};

export type WrittenEnding = {
  /** Made with it: readers who have reached it keep it under this id. */
  id: string;
  name: string;
  text: string;
};

/** Everything that an author writes in the builder. */
export type WorkText = {
  name: string;
  teaser: string;
  /** Markdown, for the story's page. */
  intro: string;
  genre: GenreName;
  target: "전체" | "여성향" | "남성향";
  tags: string[];
  /** The path of a picture on our own host; empty: one is drawn. */
  cover: string;
  isAdult: boolean;
  visibility: ContentVisibility;
  /** Where the reader finds themselves. */
  situation: string;
  /** The first scene, or what a character says first. */
  opening: string;
  /** First messages that a reader may send. */
  replies: string[];
  /** A character's work has one: themselves. */
  cast: CastMember[];
  /** What happens on the way, in order. */
  events: string[];
  endings: WrittenEnding[];
  /** What a new version brings, for those who play the work. Each has its own. */
  note: string;
};
