import { names, people, SELF, strangers } from "./people";

export type Clause = {
  /** Its letters alone: gaps, laughter, tears and signs hide nothing. */
  text: string;
  /** As it was written. */
  words: string;
  isAsked: boolean;
  /** Who does it, if that is said: the writer, whoever is talked to, people of the writer's life, anybody else. */
  who?: "self" | "you" | "near" | "stranger";
  /** To whom or what it is done. */
  whom?: "self" | "other";
};

/** As people type in a hurry. */
const SPELLINGS: [RegExp, string][] = [
  [/(?<=[고구꼬거]) ?(?:시[퍼포펑]|십[어퍼])/g, "싶어"],
  [/(?<=[고구꼬거]) ?(?:시[프픈]다|십[다따])/g, "싶다"],
  [/[구꼬거](?= ?싶)/g, "고"],
  [/(?:쥬|주)글/g, "죽을"],
  [/(?:쥬|주)그(?=[고구]? ?싶)|ㅈㄱ(?= ?싶)/g, "죽고"],
  [/죽고고/g, "죽고"],
  [/주[꼬거](?= ?싶)/g, "죽고"],
  [/쥭/g, "죽"],
  [/\n+/g, ". "],
  [/[ㅋㅎㅠㅜㅡ^;"“”'‘’*]+/g, " "],
];

/** 는데, 지만, 니까 and 해서 end what one person does. */
const ENDS = /(?<=[.!~…?,]|[가-힣](?:는데|은데|지만|니까|거든|[아어여해와워져러려켜펴쳐겨]서)(?= ))/;

const BODY =
  "머리채?|머리카락|뺨|볼|얼굴|목|팔|손목?|다리|등짝?|배|가슴|엉덩이|허벅지|몸|허리|어깨|멱살|귀|코|눈|입술?|따귀|싸대기|주먹|발";
const DONE_WITH = "약|칼|총|컵|잔|돌|물|침|욕|접시|그릇|병|폭력|손찌검|목숨|유서|수면제";

const named = (names: string) =>
  new RegExp(
    `(?:^|[ ,]|우리|[내제전새])(?:${names})(?:들|님|분|새끼|놈|년)*(?:이|가|은|는|께서|도)(?!랑|야|에|[가-힣]{0,2}[을를])`,
  );
const near = named(people);
const bare = new RegExp(`^ ?(?:우리 |내 |제 )?(?:${people})(?:들|님)? `);
const stranger = new RegExp(`${named(strangers).source}|(?:^|[ ,])${names}(?= )`);
const you = /(?:^|[ ,])(?:너|넌|너는|네가|니가|너도|당신[은이]?|그쪽[은이]?|네놈[은이]?|이놈아?)(?= )/;
const self = new RegExp(`(?:^|[ ,])(?:${SELF})(?= )`);
const toSelf = /(?:^| )(?:나를|날|저를|절|나한테|저한테|나에게|저에게|나보고|저보고|내|제)(?= |[가-힣])/;
const object = new RegExp(`(?:^| )(?!(?:나|저|${BODY}|${DONE_WITH})[을를])([가-힣]+)[을를](?= )`);

/** "나 아빠가 때렸어": who stands with "가" does it. The first that fits counts. */
const roles: [Clause["who"], RegExp][] = [
  ["near", new RegExp(`(?:^|[ ,]|우리|[내제전새])(?:${people})(?:들|님|분|새끼|놈)*(?:이|가|께서)(?= )`)],
  ["self", self],
  ["you", you],
  ["near", near],
  ["near", bare],
  ["stranger", stranger],
];

function read(sentence: string): Clause {
  const words = sentence.replace(/\s+/g, " ").trim();
  return {
    text: words.toLowerCase().replace(/[^가-힣ㄱ-ㅎa-z\d]/g, ""),
    words,
    isAsked: words.endsWith("?"),
    who: roles.find(([, sign]) => sign.test(words))?.[0],
    whom: toSelf.test(words) ? "self" : object.test(words) ? "other" : undefined,
  };
}

/** Who does what to whom, one after the other. */
export const readClauses = (message: string): Clause[] =>
  SPELLINGS.reduce((text, [typed, meant]) => text.replace(typed, meant), message)
    .split(ENDS)
    .map(read)
    .filter(({ text }) => text);
