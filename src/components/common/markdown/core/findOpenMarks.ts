/*
 * Lists the marks that a text opens but doesn't close. Literal parts are masked first, pairMarks
 * then matches the emphasis, and code, tags, tildes and brackets are searched for in the same
 * masked text.
 */
import { pairMarks } from "./pairMarks";

/** Escapes, code and addresses: no mark in them counts. */
const LITERAL = /\\.|`[^`]*`|\]\([^()\s]*\)/g;
const TAG = /<(\/?)(u|mark)>/g;
const TILDES = /~+/g;

export type OpenMark = { mark: string; index: number };

/** The marks of a text that lack their end, the innermost last. */
export function findOpenMarks(text: string): OpenMark[] {
  if (!/[*_~`<[]/.test(text)) return [];
  // Masking keeps the length, so each index also fits the original text. A backtick still left has
  // no partner.
  const plain = text.replace(LITERAL, (literal) => "a".repeat(literal.length));
  const code = plain.lastIndexOf("`");
  // Marks from an open backtick to the end of its line may be code and are dropped.
  const codeEnd = code < 0 ? -1 : `${plain}\n`.indexOf("\n", code);
  const open: OpenMark[] = pairMarks(plain)
    .open.map(({ sign, start, left }) => ({ mark: sign.repeat(left), index: start }))
    .filter(({ index }) => index < code || index > codeEnd);
  if (code >= 0) open.push({ mark: "`", index: code });
  let tag: OpenMark | undefined;
  for (const { 0: mark, 1: slash, 2: name, index } of plain.matchAll(TAG)) {
    if (!slash) tag ??= { mark, index };
    else if (tag?.mark === `<${name}>`) tag = undefined;
  }
  if (tag) open.push(tag);
  // Only a single run counts as open: "안녕~" leaves one, "안녕~ 응~" none.
  const tildes = [...plain.matchAll(TILDES)].filter(({ 0: mark }) => mark.length !== 2);
  if (tildes.length === 1 && tildes[0]) open.push({ mark: "~", index: tildes[0].index });
  const bracket = plain.lastIndexOf("[");
  if (bracket > plain.lastIndexOf("]")) open.push({ mark: "[", index: bracket });
  return open.sort((a, b) => a.index - b.index);
}
