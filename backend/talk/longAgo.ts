import { endIn } from "./endIn";

const TIMES =
  "예전|옛날|오래 ?전|[작재]년|지난해|[\\d일이삼사오육칠팔구십한두세네몇]+ ?(?:년|해) ?전|(?:학교|고등학생|중학생|학생|학년|살|군대|어릴|어렸을|젊었을|젊을) ?(?:때|적)|[중고]\\d? ?때|사춘기|군대에서";
const NOW = /방금|지금(?!은)|오늘|아까|또|다시|아직|어제|매일/;
/** "예전에 받은 약을 먹었어" tells what is taken now. */
const OLD_THING = new RegExp(`(?:${TIMES}).* ?[${endIn(4)}던] (?!번|적)|(?:${TIMES}) ?[약칼]`);
const LONG_AGO = new RegExp(TIMES);

/** "작년에 손목 그었어". */
export const isLongAgo = (text: string) => LONG_AGO.test(text) && !NOW.test(text) && !OLD_THING.test(text);

const ONLY = new RegExp(
  `^(?:(?:그건|근데|다|벌써|이미|아니) )*(?:${TIMES})에? ?(?:일|얘기|이야기|거)?(?:이야|야|이?에요|예요|입니다|임|이오)$`,
);
/** "3년 전이야". */
export const isSaidLongAgo = (text: string) => ONLY.test(text);
