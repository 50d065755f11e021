import { randomUUID } from "node:crypto";
import type { ChatMessage } from "@/features/storyChat/records";
import { replaceShortcutTokens } from "@/lib/shortcutTokens";
import { cutBetweenCharacters } from "@/lib/text";
import { joinParticle } from "../../../answers/korean";
import { type ChatRoom, getTurnIds } from "../createChats";
import { createTextMemory, getMentions } from "./memory";

const LENGTHS = { title: 20, scene: 90, summary: 300 };

const readSpeech = (line: string) => /^["“](.+)["”]$/s.exec(line)?.[1];

/** Tells a user's message in the past tense: "안녕?" becomes: 지우는 “안녕?”라고 물었다. */
export function toPastNarration(line: string, userName: string) {
  const speech = readSpeech(line);
  if (!speech) return /[.!?…]$/.test(line) ? line : `${line}.`;
  return `${joinParticle(userName, "은/는")} “${speech}”라고 ${speech.endsWith("?") ? "물었다" : "말했다"}.`;
}

/** The beginning of the answer's last paragraph without speech. */
function getLastScene(text: string) {
  const paragraphs = text.split(/\n+/).filter((line) => line && !/^["“]/.test(line));
  const sentences = (paragraphs.at(-1) ?? "")
    .split(/(?<=[.!?…]["”’]?) /)
    .filter((each) => !/["“”]/.test(each));
  let scene = "";
  for (const sentence of sentences) {
    if (scene && scene.length + sentence.length > LENGTHS.scene) break;
    scene = `${scene} ${sentence}`.trim();
  }
  return scene;
}

/** Cuts a text at the end of a word. */
function cutAfterWord(text: string, max: number) {
  if (text.length <= max) return text;
  const words = cutBetweenCharacters(text, max + 1).split(" ");
  return `${words.length > 1 ? words.slice(0, -1).join(" ") : cutBetweenCharacters(text, max)}…`;
}

export function summarizeTurns(messages: ChatMessage[], userName: string) {
  const lines = messages
    .filter(({ role }) => role === "user")
    .map(({ content }) => replaceShortcutTokens(content, () => "").trim())
    .filter(Boolean);
  const last = lines.at(-1) ?? "";
  const scene = getLastScene(messages.findLast(({ role }) => role === "assistant")?.content ?? "");
  const summary = [...lines.map((line) => toPastNarration(line, userName)), scene].join(" ").trim();
  return {
    title: cutAfterWord((readSpeech(last) ?? last).trim(), LENGTHS.title) || "이어진 이야기",
    summary: cutAfterWord(summary, LENGTHS.summary),
  };
}

/** The number of turns in one memory. */
const TURNS_PER_MEMORY = 4;
const MAX_TEXT_LENGTH = 3000;

/** Removes the first paragraphs of a text that gets too long. */
function append(text = "", more = "") {
  const parts = [text, more].filter(Boolean).join("\n\n").split("\n\n");
  while (parts.join("\n\n").length > MAX_TEXT_LENGTH && parts.length > 1) parts.shift();
  return parts.join("\n\n");
}

/** Marks the texts that a saved turn mentioned. Adds a memory after every few turns. */
export function saveTurnMemory(room: ChatRoom, userName: string, parentTurnId?: string) {
  const { memory, messages } = room;
  for (const mention of getMentions(memory, parentTurnId)) mention.turnId = parentTurnId;

  const turns = getTurnIds(messages);
  // Other versions of a turn don't count. The first turn is the opening.
  const isNew = messages.filter((message) => message.parentTurnId === parentTurnId).length === 1;
  if (!isNew || (turns.length - 1) % TURNS_PER_MEMORY !== 0) return;
  const start = messages.findIndex((message) => message.parentTurnId === turns.at(-TURNS_PER_MEMORY - 1));
  const { title, summary } = summarizeTurns(messages.slice(start + 1), userName);
  if (memory.version === "v2")
    memory.items.unshift({ _id: randomUUID(), title, summary, createdBy: "assistant" });
  else memory.texts.unshift(createTextMemory(append(memory.texts[0]?.summary, summary), room.messagedAt));
  memory.isUpdated = true;
}
