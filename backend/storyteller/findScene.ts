import type { StoryScene } from "../seed/stories/StoryWords";
import { getMark } from "./getMark";

/** Where a scene was told last, in whichever version of its story; below 0: nowhere. */
export const findScene = (told: string, { text }: StoryScene) => told.lastIndexOf(getMark(text));
