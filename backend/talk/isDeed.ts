/** Every syllable that ends in ㄴ: "건넨다", "쓰다듬는다". */
const ENDS_IN_N = Array.from({ length: 399 }, (_, index) =>
  String.fromCharCode(0xac00 + index * 28 + 4),
).join("");

const DEED = new RegExp(`^[^"“?]*[${ENDS_IN_N}]다[.!~…]*$`);
const TELLING = /^(?:나|난|나는|내가|저는|오늘|내일|지금|요즘|비|눈|바람|날씨)(?:[은는이가도])? /;

/** Whether a message tells what its writer does, and doesn't only say something. */
export const isDeed = (message: string) =>
  /\*[^*]+\*/.test(message) || (DEED.test(message.trim()) && !TELLING.test(message.trim()));
