import { hasRefusedWord } from "../../core/input";

/** What the model's own filter refuses outright, and what it refuses now and then. */
const REFUSED = ["나체", "알몸", "누드", "야한", "노출"];
const DOUBTFUL = ["피투성이", "잔인", "키스"];

const hasAny = (text: string, words: string[]) => words.some((word) => text.includes(word));

/** Whether the filter refuses the picture at this place of a job. */
export const isRefused = (prompt: string, index: number) =>
  hasRefusedWord(prompt) || hasAny(prompt, REFUSED) || (index % 2 === 1 && hasAny(prompt, DOUBTFUL));
