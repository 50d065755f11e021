import { setTimeout as wait } from "node:timers/promises";

type Pace = { text: string; speed: number; signal: AbortSignal; onChunk: (soFar: string) => void };

const STEP_MS = 70;
const SENTENCE_PAUSE_MS = 160;

/** Writes a text as a person would: some letters at a time, with a breath after each sentence. */
export async function streamText(pace: Pace): Promise<string> {
  const { text, signal, onChunk } = pace;
  const characters = [...text];
  let written = 0;
  while (written < characters.length && !signal.aborted) {
    const step = 5 + ((written * 7) % 11);
    written = Math.min(characters.length, written + step);
    const soFar = characters.slice(0, written).join("");
    onChunk(soFar);
    const rest = /[.!?"”]\s*$/.test(soFar) ? SENTENCE_PAUSE_MS : STEP_MS;
    await wait(rest / pace.speed, undefined, { signal }).catch(() => {});
  }
  return characters.slice(0, written).join("");
}

type StreamBubblesPace = Parameters<typeof streamText>[0];

const BREATH_MS = 650;

/** Writes one bubble after the other, as a person does: each is sent off before the next is thought of. */
export async function streamBubbles({ text, speed, signal, onChunk }: StreamBubblesPace): Promise<string> {
  let written = "";
  for (const bubble of text.split("\n\n")) {
    if (written) await wait(BREATH_MS / speed, undefined, { signal }).catch(() => {});
    if (signal.aborted) break;
    const before = written && `${written}\n\n`;
    const more = await streamText({
      text: bubble,
      speed,
      signal,
      onChunk: (soFar) => onChunk(before + soFar),
    });
    written = before + more;
  }
  return written;
}
