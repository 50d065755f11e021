import type { GenreName } from "../stories/genres";

export type CharacterSeed = {
  id: string;
  name: string;
  teaser: string;
  greeting: string;
  genre: GenreName;
  /** Who the character is a romance for. Undefined without romance. */
  target?: "female" | "male";
  tags: string[];
  author: string;
  storyId?: string;
  isOriginal?: boolean;
  isNew?: boolean;
  /** The square on the story's cover from which the portrait is cut. */
  face?: [left: number, top: number, side: number];
};
