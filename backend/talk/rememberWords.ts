import { getMove } from "./getMove";
import { isBlow, isCry } from "./hearHarm";
import { moods } from "./moods";
import { readMessage } from "./readMessage";

const GRIM = /죽|살려|목을|원수/;

/** What somebody's messages leave to come back to; `isGift` tells those that hand over something. */
export function rememberWords(earlier: string[], message: string, isGift: (text: string) => boolean) {
  const given = earlier.filter(isGift).flatMap((text) => readMessage(text).things);
  const read = earlier.map(readMessage);
  const now = readMessage(message);
  // What somebody complains of, fears or doesn't want is no souvenir.
  const isDear = (text: string) =>
    ![moods.comfort, GRIM].some((sign) => sign.test(text)) &&
    getMove(text) !== "refuse" &&
    !isCry(text) &&
    !isBlow(text);
  return {
    it: now.things.at(-1) ?? given.find((thing) => message.includes(thing)) ?? given.at(-1),
    /** Given before, and spoken of now; else another thing. */
    old:
      given.findLast((thing) => message.includes(thing)) ??
      given.findLast((thing) => !message.includes(thing)),
    name: now.name ?? read.findLast(({ name }) => name)?.name,
    said: read.slice(0, -1).findLast(({ said, name }) => said && !name && isDear(said))?.said,
  };
}
