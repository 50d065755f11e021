/*
 * Sorts a message into one kind of move by trying an ordered list of patterns, where the first
 * that fits wins. What fits none is an act if it is narrated, otherwise something said.
 */
import type { Move } from "../seed/stories/StoryWords";
import { advance } from "./advances";
import { fight } from "./drama";
import { isNarrated } from "./isDeed";

/**
 * A string with doubled backslashes, since it is joined to the source of `advance` to make one
 * pattern.
 */
const NEAR =
  "(?<![가-힣])(?:안는다|안아|안긴|안겨)|껴안|끌어안|기댄다|기대어|어깨에 ?(?:\\S+ )?기대|쓰다듬|토닥|다가(?:간|가 ?앉|앉|선|서)|(?:손|팔|소매|어깨|옷자락)[을를만도]? ?(?:\\S+ ){0,2}(?:잡|쥔|쥐)";

/** The first sign that fits counts. */
const moves: [Exclude<Move, "say">, RegExp][] = [
  [
    "ask",
    /(?<!안녕)\?|왜(?!냐)|(?:누구|어디|무슨|언제|어떻게)(?!든|나|라도|선가)|(?:알려|말해|가르쳐) ?(?:줘|주세|봐)|말해[.!"”]*$/,
  ],
  ["act", fight],
  ["refuse", /싫|그만(?!큼|한)|파기|화를 내|화가 ?나|쾅|거짓말|됐어|안 해/],
  [
    "give",
    /건네|건넨|내민|내밀|(?:[을를]|하나|둘러|덮어|씌워|입혀|끼워|신겨|따라|사) ?준다|보여|꺼낸|꺼내|끓여|가져|드세요|선물/,
  ],
  ["touch", new RegExp(`${advance.source}|${NEAR}`)],
  [
    "act",
    /본다|살피|살핀|둘러|읽|찾|연다|열어|걷|걸어|간다|나간|들어|따라|숨[는긴어]|끈다|켠다|뛴다|달린|\*/,
  ],
];

/** What a reader does with a message. */
export const getMove = (message: string): Move =>
  moves.find(([, sign]) => sign.test(message))?.[0] ?? (isNarrated(message) ? "act" : "say");
