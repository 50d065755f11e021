import { createCustomToken } from "@/components/common/markdown/core/CustomToken";

const DOUBLE = /^~~[\s\S]*?~~(?!~)/;
const SINGLE = /^~[\s\S]*?~(?!~)/;

/** In Korean a tilde draws a word out, as in "안녕~": from a pair of single ones on, the text stands as typed. */
export const lexTilde = (src: string) =>
  !DOUBLE.test(src) && SINGLE.test(src) ? createCustomToken("tilde", src, src) : undefined;
