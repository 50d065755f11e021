import type { Move } from "../seed/stories/StoryWords";
import { isNarrated } from "./isDeed";

/** The first sign that fits counts. */
const moves: Record<Exclude<Move, "say">, RegExp> = {
  ask: /\?|왜|누구|어디|무슨|언제|어떻게/,
  refuse: /싫|그만|파기|화를 내|화가|쾅|때리|밀치|거짓말|됐어|안 해/,
  give: /건네|건넨|내민|내밀|(?:[을를]|하나|둘러|덮어|씌워|입혀|끼워|신겨|따라|사) ?준다|보여|꺼낸|꺼내|끓여|가져|드세요|선물/,
  touch: /안는|안아|껴안|잡는|잡고|기대|쓰다듬|입맞|좋아|사랑|다가/,
  act: /본다|살피|살핀|둘러|읽|찾|연다|열어|걷|걸어|간다|나간|들어|따라|숨|끈다|켠다|뛴다|달린|\*/,
};

/** What a reader does with a message. */
export const getMove = (message: string): Move =>
  (Object.keys(moves) as (keyof typeof moves)[]).find((move) => moves[move].test(message)) ??
  (isNarrated(message) ? "act" : "say");
