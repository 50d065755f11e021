/*
 * Adds a tender scene at the very end of a story, the one place where `withoutCourtship` cuts
 * single sentences.
 */
import { openStory } from "../seed/stories/openStory";
import { withoutCourtship } from "./withoutCourtship";

test("a last scene keeps what happens in it, but not the kiss", async () => {
  // The story must have no refusals, or its words come back unchanged.
  const { words } = await openStory("summer-orchard");
  // "가자" runs on into 고, so it stays within its sentence.
  const text =
    '비가 그쳤다. 그가 내게 입을 맞췄다.\n\n"버스 왔네요. 뛰어요!" "사랑해요." 그가 "가자"고 했다. 우리는 나란히 뛰었다.';
  const end = { text, replies: ["탄다", "웃는다", "본다"] as [string, string, string] };
  const plain = withoutCourtship({ ...words, acts: [...words.acts, [end]] });
  expect(plain.acts.at(-1)?.map((scene) => scene.text)).toEqual([
    '비가 그쳤다.\n\n"버스 왔네요. 뛰어요!" 그가 "가자"고 했다. 우리는 나란히 뛰었다.',
  ]);
});
