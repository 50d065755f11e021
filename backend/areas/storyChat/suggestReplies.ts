import { openStory } from "../../seed/stories/openStory";
import { createBlanks } from "../../talk/createBlanks";
import { getMark } from "./getMark";

/** What the reader may want to say or do after an answer: its last scene knows, even if it was cut short. */
export async function suggestReplies(storyId: string, answer: string): Promise<string[]> {
  const { lead, words } = await openStory(storyId);
  const { fill } = createBlanks({ lead });
  const [last] = words.acts
    .flat()
    .map(({ text, replies }) => ({ replies, place: answer.lastIndexOf(getMark(text)) }))
    .sort((a, b) => b.place - a.place);
  return last && last.place >= 0 ? last.replies.map(fill) : [];
}
