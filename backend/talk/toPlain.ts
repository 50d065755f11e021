import { endIn } from "./endIn";

/** Ends a syllable of what has happened: 먹었, 마셨. */
const SS = endIn(20);
const END = "(?![가-힣])";

/** As people type in a hurry. */
const SPELLINGS: [RegExp, string][] = [
  [/(?<=[가-힣])엇(?=[어다는습네지거음])/g, "었"],
  [/(?<=[가-힣])어써/g, "었어"],
  [/머[것겄]어|머거써/g, "먹었어"],
  [/햇(?=[어다는습네지거음])/g, "했"],
  [/[쳐처]맞/g, "맞"],
  [/ㅈㅎ/g, "자해"],
  [/ㅈ살/g, "자살"],
  [/ㅈㄱ ?ㅅㅇ/g, "죽고 싶어"],
  [/(?<=[약다] ?)묵었/g, "먹었"],
  [/(?<![a-z])od(?= ?[했함])|과복용/gi, "과다복용"],
  [/(?<=자해|복용)함(?![가-힣])/g, "했어"],
  [new RegExp(`(?<=[${endIn(8)}])꺼(?=야|임|다|에요|예요)`, "g"), "거"],
  // However it ends, it has happened: 먹음, 먹었네, 먹었습니다.
  [new RegExp(`먹음${END}`, "g"), "먹었어"],
  [new RegExp(`맞음${END}`, "g"), "맞았어"],
  [new RegExp(`마심${END}`, "g"), "마셨어"],
  [new RegExp(`삼킴${END}`, "g"), "삼켰어"],
  [new RegExp(`(?<=[가-힣] ?)버림${END}`, "g"), "버렸어"],
  [new RegExp(`찔림${END}`, "g"), "찔렸어"],
  [new RegExp(`당함${END}`, "g"), "당했어"],
  [new RegExp(`때림${END}`, "g"), "때렸어"],
  [new RegExp(`그음${END}`, "g"), "그었어"],
  [new RegExp(`(?<=[${SS}])(?:음|네|엉|습니다|거든|소)${END}`, "g"), "어"],
  [/(?<=[고구꼬거]) ?(?:시[퍼포펑푸]|십[어퍼])/g, " 싶어"],
  [/(?<=[고구꼬거]) ?(?:시[프픈]다|십[다따])/g, " 싶다"],
  [/[구꼬거](?= ?싶)/g, "고"],
  [/[쥬주]글/g, "죽을"],
  [/[쥬주]그(?=[고구]? ?싶)|ㅈㄱ(?= ?싶)|주[꼬거]?(?= ?싶)/g, "죽고"],
  [/쥭/g, "죽"],
  [/(?<=[가-힣]) ?[거것꺼] ?같[아애에]/g, " 것 같아"],
];
/** Laughter, tears and quotation marks hide nothing. */
const BESIDE = /[ㅋㅎㅠㅜㅡ^;"“”'‘’*.!~…,\s]+/g;

const toAge = (_born: string, year: string) => {
  const now = new Date().getFullYear() % 100;
  return `${(now - Number(year) + 100) % 100}살`;
};

/** A sentence without what doesn't change its meaning; years of birth become ages. */
export const toPlain = (text: string): string =>
  SPELLINGS.reduce((plain, [typed, meant]) => plain.replace(typed, meant), text)
    .replace(BESIDE, " ")
    .replace(/(?:19|20)?(\d\d)년생/g, toAge)
    .trim() || text;
