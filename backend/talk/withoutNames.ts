import { listen } from "./listen";

/** "한도윤" is called "도윤", "황제 알렉시스" by either word. */
const getCalls = (name: string) =>
  name.split(" ").flatMap((word) => (/^[가-힣]{3}$/.test(word) ? [word, word.slice(1)] : [word]));

const toPattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");

/** How somebody is called: "도윤아", "도윤 씨", "도윤이!" But "삼촌이 때려요" and "두부 목을 만진다" tell of somebody. */
const ENDING = [
  "(?:아|야|이여|여| ?님| ?씨)(?![가-힣])",
  "이?(?=[\\s!?.~…]*$)",
  "(?![가-힣]| [가-힣]+[을를에의](?![가-힣]))",
].join("|");

/** Some are called by a cry for help: that is none the less one. */
const isInnocent = (name: string) => listen(name).cry < 0.9;

/** Who is in a room: the lead, the companions, the reader. */
export type Names = (string | undefined)[];

/** What is said without the names of who is there: their syllables mean nothing, and "도윤아 고마워" is thanks. */
export function withoutNames(text: string, names: Names = []): string {
  const calls = names
    .flatMap((name) => (name && isInnocent(name) ? getCalls(name) : []))
    .sort((a, b) => b.length - a.length);
  if (!calls.length) return text;
  return text
    .replace(new RegExp(`(?<![가-힣])(?:${calls.map(toPattern).join("|")})(?:${ENDING})`, "g"), "")
    .trim();
}
