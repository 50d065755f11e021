/** As people type in a hurry. */
const SPELLINGS: [RegExp, string][] = [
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
