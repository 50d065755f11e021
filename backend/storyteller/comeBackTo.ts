/*
 * Joins what the reader wrote down, cuts it to LENGTH and sets it into a sentence picked by turn,
 * as one quotation.
 */
import { cutString } from "@/lib/text";
import { createBlanks } from "../talk/createBlanks";

const LENGTH = 160;

const WAYS = [
  "{lead|은/는} 잊지 않고 있었다. ‘{words}’",
  "‘{words}’ {lead|은/는} 그것을 다 아는 얼굴이었다.",
  "문득 그 한 줄이 떠올랐다. ‘{words}’ {lead|와/과} 눈이 마주쳤다.",
  "‘{words}’ 그 사실만은 이 장면에서도 변함이 없었다.",
  "{lead|은/는} 말없이 되새겼다. ‘{words}’",
];

/** The story takes up what its reader has written down for it. */
export function comeBackTo(texts: string[], lead: string, turn: number): string | undefined {
  if (!texts.length) return undefined;
  const { fill } = createBlanks({ lead, words: cutString(texts.join(" "), LENGTH) });
  // The remainder wraps round the five ways: turn 7 takes index 2.
  return fill(WAYS[turn % WAYS.length] ?? "");
}
