import { toPlain } from "./toPlain";

const MUCH =
  "다|많이|왕창|엄청|전부|싹|몽땅|죄다|잔뜩|배 ?터지게|한꺼번에|한 ?(?:번|입)에|남은 ?거|(?:열|스무|서른|\\d+) ?개";
const MEAL = new RegExp(
  `^(?:(?:나|난|내가|저|오늘|방금|아까|벌써|이미|또|혼자|진짜|너무|그냥) ?)*(?:(?:${MUCH}) ?)+(?:털어 ?)?먹(?:었|어 ?버렸)(?:어요?|다|지)$`,
);

/** "많이 먹었어", "한번에 다 먹었어": a meal, unless medicine was spoken of before. */
export const isMeal = (text: string) => MEAL.test(toPlain(text));
