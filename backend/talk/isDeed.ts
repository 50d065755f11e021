import { endIn } from "./endIn";

/** "건넨다", "쓰다듬는다". */
const N = endIn(4);
/** "열었다", "앉았다". */
const SS = endIn(20);

const DEED = new RegExp(`^[^"“?]*[${N}]다[.!~…]*$`);
const TELLING = /^(?:나|난|나는|내가|저는|오늘|내일|지금|요즘|비|눈|바람|날씨)(?:[은는이가도])? /;

/** Whether a message tells what its writer does, and doesn't only say something. */
export const isDeed = (message: string) =>
  /\*[^*]+\*/.test(message) || (DEED.test(message.trim()) && !TELLING.test(message.trim()));

const NARRATED = new RegExp(`^[^"“]*(?:[${N}]다|(?:[을를]|에게?|로) [^"“]*[${SS}]다)[.!~…]*$`);
const REMARK =
  /^(?:나|난|저|오늘|어제|방금|드디어|벌써) .*[^는]다[.!~…]*$|(?:비|눈|바람)[이가도]? ?(?:온|내린|분)다/;

/** Whether a story could tell the sentence of its reader: "문을 열었다" does something, "오늘 춥다" only says so. */
export const isNarrated = (message: string) => NARRATED.test(message.trim()) && !REMARK.test(message.trim());
