import { randomUUID } from "node:crypto";
import type { ChatMessage } from "@/features/storyRooms/records";
import { replaceShortcutTokens } from "@/lib/shortcutTokens";
import { cutBetweenCharacters } from "@/lib/text";
import { joinParticle } from "../../../answers/korean";
import { type ChatRoom, getTurnIds } from "../createChats";
import { createTextMemory, getMentions } from "./memory";

const LENGTHS = { title: 20, scene: 90, summary: 300 };

const readSpeech = (line: string) => /^["“](.+)["”]$/s.exec(line)?.[1];

/** What a reader did, as one tells it afterwards. */
export function toPastNarration(line: string, reader: string) {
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
    if (scene && scene.length + sentence.length > LENGTHS.scene) break;
    scene = `${scene} ${sentence}`.trim();
  }
  return scene;
}

/** The beginning of a text, up to the end of a word. */
function cutAfterWord(text: string, max: number) {
  if (text.length <= max) return text;
  const words = cutBetweenCharacters(text, max + 1).split(" ");
  return `${words.length > 1 ? words.slice(0, -1).join(" ") : cutBetweenCharacters(text, max)}…`;
}

/** Some turns in a few words. */
export function summarizeTurns(messages: ChatMessage[], reader: string) {
  const lines = messages
    .filter(({ role }) => role === "user")
    .map(({ content }) => replaceShortcutTokens(content, () => "").trim())
    .filter(Boolean);
  const last = lines.at(-1) ?? "";
  const scene = getScene(messages.findLast(({ role }) => role === "assistant")?.content ?? "");
  const summary = [...lines.map((line) => toPastNarration(line, reader)), scene].join(" ").trim();
  return {
    title: cutAfterWord((readSpeech(last) ?? last).trim(), LENGTHS.title) || "이어진 이야기",
    summary: cutAfterWord(summary, LENGTHS.summary),
  };
}

/** After so many answers the latest turns become a memory. */
const TURNS = 4;
const TEXT_LENGTH = 3000;

/** What doesn't fit any more is forgotten from the beginning. */
function append(text = "", more = "") {
  const parts = [text, more].filter(Boolean).join("\n\n").split("\n\n");
  while (parts.join("\n\n").length > TEXT_LENGTH && parts.length > 1) parts.shift();
  return parts.join("\n\n");
}

/** Notes what a kept answer came back to, and now and then what has happened. */
export function saveTurnMemory(room: ChatRoom, reader: string, parentTurnId?: string) {
  const { memory, messages } = room;
  for (const own of getMentions(memory, parentTurnId)) own.turnId = parentTurnId;

  const turns = getTurnIds(messages);
  // The first message is the story's own; another version of a turn is nothing new.
  const isNew = messages.filter((message) => message.parentTurnId === parentTurnId).length === 1;
  if (!isNew || (turns.length - 1) % TURNS !== 0) return;
  const begin = messages.findIndex((message) => message.parentTurnId === turns.at(-TURNS - 1));
  const digest = summarizeTurns(messages.slice(begin + 1), reader);
  if (memory.version === "v2") memory.items.unshift({ _id: randomUUID(), ...digest, createdBy: "assistant" });
  else
    memory.texts.unshift(createTextMemory(append(memory.texts[0]?.summary, digest.summary), room.messagedAt));
  memory.isUpdated = true;
}
