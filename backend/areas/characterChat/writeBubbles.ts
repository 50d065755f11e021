import { setTimeout as wait } from "node:timers/promises";
import { writeOut } from "../chats/writeOut";

type Pace = Parameters<typeof writeOut>[0];

const BREATH_MS = 650;

/** Writes one bubble after the other, as a person does: each is sent off before the next is thought of. */
export async function writeBubbles({ text, speed, signal, onChunk }: Pace): Promise<string> {
  let written = "";
  for (const bubble of text.split("\n\n")) {
    if (written) await wait(BREATH_MS / speed, undefined, { signal }).catch(() => {});
    if (signal.aborted) break;
    const before = written && `${written}\n\n`;
    const more = await writeOut({
      text: bubble,
      speed,
      signal,
      onChunk: (soFar) => onChunk(before + soFar),
    });
    written = before + more;
  }
  return written;
}
