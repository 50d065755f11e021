/*
 * Plays back a finished text as if it were being typed. `streamBubbles` splits it at blank lines
 * and runs `streamText` on each part; `onChunk` gets the whole text so far, not just the addition.
 */
import { setTimeout as wait } from "node:timers/promises";

type StreamOptions = { text: string; speed: number; signal: AbortSignal; onChunk: (text: string) => void };

const STEP_MS = 70;
const SENTENCE_PAUSE_MS = 160;

/** Sends a growing text, with pauses after its sentences. Returns what was sent before an abort. */
export async function streamText(options: StreamOptions): Promise<string> {
  const { text, signal, onChunk } = options;
  // Splits by code points, so a chunk never ends in the middle of a surrogate pair.
  const characters = [...text];
  let written = 0;
  while (written < characters.length && !signal.aborted) {
    // Uneven but repeatable steps of 5 to 15 characters: from 0 to 5, then 12, then 24.
    const step = 5 + ((written * 7) % 11);
    written = Math.min(characters.length, written + step);
    const soFar = characters.slice(0, written).join("");
    onChunk(soFar);
    const pause = /[.!?"”]\s*$/.test(soFar) ? SENTENCE_PAUSE_MS : STEP_MS;
    // An abort rejects the wait. The error is swallowed here, and the loop condition then ends the
    // stream with the partial text.
    await wait(pause / options.speed, undefined, { signal }).catch(() => {});
  }
  return characters.slice(0, written).join("");
}

const BUBBLE_PAUSE_MS = 650;

/** Streams a text with pauses between its bubbles. */
export async function streamBubbles({ text, speed, signal, onChunk }: StreamOptions): Promise<string> {
  let written = "";
  for (const bubble of text.split("\n\n")) {
    if (written) await wait(BUBBLE_PAUSE_MS / speed, undefined, { signal }).catch(() => {});
    if (signal.aborted) break;
    const before = written && `${written}\n\n`;
    const bubbleText = await streamText({
      text: bubble,
      speed,
      signal,
      onChunk: (soFar) => onChunk(before + soFar),
    });
    written = before + bubbleText;
  }
  return written;
}
