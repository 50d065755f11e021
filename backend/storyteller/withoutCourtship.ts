import type { StoryScene, StoryWords } from "../seed/stories/StoryWords";
import { isTender } from "../talk/isTender";

const isPlain = ({ text }: StoryScene) => !isTender(text);

/** For who has said that they are no grown-up: what happens, without what belongs to lovers. It still comes to its end. */
export const withoutCourtship = (words: StoryWords): StoryWords => ({
  ...words,
  acts: words.acts.map((act, index) =>
    act.filter(
      (scene, place) => (index === words.acts.length - 1 && place === act.length - 1) || isPlain(scene),
    ),
  ),
  afterwards: words.afterwards.filter(isPlain),
});
