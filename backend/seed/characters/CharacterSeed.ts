import type { GenreName } from "../stories/genres";

export type CharacterSeed = {
  id: string;
  name: string;
  teaser: string;
  greeting: string;
  genre: GenreName;
  /** None for those whom readers befriend only: they are children, or as good as family. */
  target?: "female" | "male";
  tags: string[];
  author: string;
  /** The story that this character comes from. */
  storyId?: string;
  isOriginal?: boolean;
  isNew?: boolean;
  /** Where the story's cover shows them: what is left and above of the square, and its side. */
  face?: [left: number, top: number, side: number];
};
