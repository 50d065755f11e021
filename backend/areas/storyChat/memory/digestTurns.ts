/*
 * Condenses a stretch of messages into a title and a summary. digestTurns retells each line of the
 * reader, adds the start of the last answer's closing scene and cuts both texts to their limits
 * after a whole word.
 */
import type { ChatMessage } from "@/features/storyRooms/records";
import { replaceShortcutTokens } from "@/lib/shortcutTokens";
import { cutBetweenCharacters } from "@/lib/text";
import { joinParticle } from "../../../answers/korean";

const LENGTHS = { title: 20, scene: 90, summary: 300 };

const readSpeech = (line: string) => /^["“](.+)["”]$/s.exec(line)?.[1];

/** What a reader did, as one tells it afterwards. */
export function retell(line: string, reader: string) {
  // For a reader called 지우, the line "왜 나야?" in quotation marks becomes 지우는 “왜 나야?”라고 물었다. A line
  // without them is kept and gets a full stop if it has no closing mark.
  const said = readSpeech(line);
  if (!said) return /[.!?…]$/.test(line) ? line : `${line}.`;
  return `${joinParticle(reader, "은/는")} “${said}”라고 ${said.endsWith("?") ? "물었다" : "말했다"}.`;
}

/** The beginning of the scene that an answer ended with. */
function getScene(text: string) {
  const told = text.split(/\n+/).filter((line) => line && !/^["“]/.test(line));
  const sentences = (told.at(-1) ?? "").split(/(?<=[.!?…]["”’]?) /).filter((each) => !/["“”]/.test(each));
  let scene = "";
  for (const sentence of sentences) {
    // The first sentence is taken even if it alone exceeds the limit, so a long one doesn't leave
    // the scene empty.
    if (scene && scene.length + sentence.length > LENGTHS.scene) break;
    scene = `${scene} ${sentence}`.trim();
  }
  return scene;
}

/** The beginning of a text, up to the end of a word. */
function cutAfterWord(text: string, max: number) {
  if (text.length <= max) return text;
  // One extra character shows whether a word ends exactly at the limit: with a limit of 4, "abcd
  // efgh" is cut to "abcd ", whose empty last piece is dropped, leaving "abcd…". A text without a
  // space is cut within the word.
  const words = cutBetweenCharacters(text, max + 1).split(" ");
  return `${words.length > 1 ? words.slice(0, -1).join(" ") : cutBetweenCharacters(text, max)}…`;
}

/** Some turns in a few words. */
export function digestTurns(messages: ChatMessage[], reader: string) {
  const lines = messages
    .filter(({ role }) => role === "user")
    .map(({ content }) => replaceShortcutTokens(content, () => "").trim())
    .filter(Boolean);
  const last = lines.at(-1) ?? "";
  const scene = getScene(messages.findLast(({ role }) => role === "assistant")?.content ?? "");
  const summary = [...lines.map((line) => retell(line, reader)), scene].join(" ").trim();
  return {
    title: cutAfterWord((readSpeech(last) ?? last).trim(), LENGTHS.title) || "이어진 이야기",
    summary: cutAfterWord(summary, LENGTHS.summary),
  };
}
