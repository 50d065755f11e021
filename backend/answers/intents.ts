import type { Intent } from "../seed/stories/StoryWords";
import { listSyllables } from "./korean";
import { advance, fight } from "./patterns";

/** "건넨다", "쓰다듬는다". */
const FINAL_N = listSyllables(4);
/** "열었다", "앉았다". */
const FINAL_SS = listSyllables(20);

const ACTION = new RegExp(`^[^"“?]*[${FINAL_N}]다[.!~…]*$`);
const STATEMENT = /^(?:나|난|나는|내가|저는|오늘|내일|지금|요즘|비|눈|바람|날씨)(?:[은는이가도])? /;

/** Whether a chat message describes an action of the user: "*웃는다*", "손을 잡는다". */
export const isAction = (message: string) =>
  /\*[^*]+\*/.test(message) || (ACTION.test(message.trim()) && !STATEMENT.test(message.trim()));

const NARRATION = new RegExp(`^[^"“]*(?:[${FINAL_N}]다|(?:[을를]|에게?|로) [^"“]*[${FINAL_SS}]다)[.!~…]*$`);
const REMARK =
  /^(?:나|난|저|오늘|어제|방금|드디어|벌써) .*[^는]다[.!~…]*$|(?:비|눈|바람)[이가도]? ?(?:온|내린|분)다/;

/** Whether a message could be a sentence of a story with the user as its subject: "문을 열었다", but not "오늘 춥다". */
const isNarration = (message: string) => NARRATION.test(message.trim()) && !REMARK.test(message.trim());

const TOUCH =
  "(?<![가-힣])(?:안는다|안아|안긴|안겨)|껴안|끌어안|기댄다|기대어|어깨에 ?(?:\\S+ )?기대|쓰다듬|토닥|다가(?:간|가 ?앉|앉|선|서)|(?:손|팔|소매|어깨|옷자락)[을를만도]? ?(?:\\S+ ){0,2}(?:잡|쥔|쥐)";

/** The first match wins. */
const intentPatterns: [Exclude<Intent, "say">, RegExp][] = [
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
  ["touch", new RegExp(`${advance.source}|${TOUCH}`)],
  [
    "act",
    /본다|살피|살핀|둘러|읽|찾|연다|열어|걷|걸어|간다|나간|들어|따라|숨[는긴어]|끈다|켠다|뛴다|달린|\*/,
  ],
];

export const findIntent = (message: string): Intent =>
  intentPatterns.find(([, pattern]) => pattern.test(message))?.[0] ?? (isNarration(message) ? "act" : "say");
