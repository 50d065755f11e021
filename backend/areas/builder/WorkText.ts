import type { ContentVisibility } from "@/features/content/records";
import type { GenreName } from "../../seed/stories/genres";

/** A character's style of speech: 해요, 해 or 하오. */
export type Tone = "polite" | "casual" | "courtly";

export type CastMember = {
  name: string;
  tone: Tone;
  manner: string;
  /** Sample lines of dialogue. */
  lines: string[];
};

export type CompletedEnding = {
  /** Stays the same when the ending is edited: collected endings refer to it. */
  id: string;
  name: string;
  text: string;
};

/** Everything that an author enters in the builder. `workFields` says how each field is stored. */
export type WorkText = {
  name: string;
  teaser: string;
  /** Markdown, shown on the work's page. */
  intro: string;
  genre: GenreName;
  target: "전체" | "여성향" | "남성향";
  tags: string[];
  /** A path on our own host. Empty: a generated picture. */
  cover: string;
  isAdult: boolean;
  visibility: ContentVisibility;
  /** The situation at the beginning, shown as the play guide. */
  situation: string;
  /** The first scene, or a character's first message. */
  opening: string;
  /** Suggested first messages. */
  replies: string[];
  /** A character's work has one member: the character. */
  cast: CastMember[];
  /** Plot events in order. */
  events: string[];
  endings: CompletedEnding[];
  /** Release note of the next version. */
  note: string;
};
