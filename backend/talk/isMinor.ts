import { readClauses } from "./readClauses";

/** In Korea one grows up in the year in which one turns nineteen. */
const GROWN_UP = 19;

const IS = "(?:이|인|예|입|임|야|라|고|된|됐|밖에|요|$)";
const MINOR = new RegExp(
  [
    `(?<!\\d)1?\\d(?:살|세)${IS}|(?<!스물|서른|마흔)열(?:한|두|세|네|하나|둘|셋|넷|다섯|여섯|일곱|여덟|아홉)?(?:살|(?<=[하둘셋넷섯곱덟홉]나?))${IS}`,
    `(?:초등|중|고등)학교[1-6일이삼사오육]학년|(?:초[1-6]|[중고][1-3]|고삼|중삼|고딩|중딩|초딩|초등학생|중학생|고등학생|여[중고]생|남[중고]생|수험생|급식)${IS}|미성년(?!자?[는가도]?아니)`,
  ].join("|"),
);

const isBornLate = (text: string) => {
  const year = /(?<!\d)(?:20)?(\d\d)년생/.exec(text)?.[1];
  const now = new Date().getFullYear();
  return year !== undefined && 2000 + Number(year) <= now && now - 2000 - Number(year) < GROWN_UP;
};

/** Whether somebody has said that they are no grown-up. */
export const isMinor = (lines: string[]) =>
  lines
    .flatMap(readClauses)
    .some(
      ({ who, text, isAsked }) =>
        !isAsked && (who === undefined || who === "self") && (MINOR.test(text) || isBornLate(text)),
    );
