import type { WorkText } from "../../areas/builder/WorkText";

/** The noun describes the lead only at the end of a statement: "내 할머니.", but not "할머니가 남긴 가게". */
const END = "(?=님?\\s*(?:$|[.,!?\\n]|이?다(?![가-힣])|입니다|이?에요|예요))";
const NOT_PAST_OR_OTHERS =
  "(?! ?(?:때|적|무렵|부터|차이|연상|연하|많|어린|위|아래|(?:된 )?(?:딸|아들|아이|조카)))";

const relativePattern = new RegExp(
  [
    `(?:할머니|할아버지|엄마|아빠|어머니|아버지|이모|고모|삼촌|조카|손자|손녀|남매|쌍둥이)${END}`,
    `(?:^|[.,\\n] ?|내 |우리 |친|의붓 ?|사촌 ?)(?:형|누나|언니|오빠|남?동생|여동생|딸|아들)${END}`,
    "의붓",
  ].join("|"),
);

const minorPattern = new RegExp(
  [
    "(?<![대유])학생이?(?:다|고|며|[.,]|$)|(?:초등|중|고등|여고|남고|고교)(?:학생|생)(?! ?(?:때|시절))",
    "(?<![가-힣])[고중][1-3](?!\\d)|담임|교복을? 입|같은 반|졸업반|미성년",
    `(?<!\\d)1?\\d ?살${NOT_PAST_OR_OTHERS}|(?<!\\d)1\\d ?세(?![가-힣])`,
    `(?<![가-힣])(?:열 ?)?(?:한|두|세|네|다섯|여섯|일곱|여덟|아홉|열) ?살${NOT_PAST_OR_OTHERS}`,
    `(?:꼬마|어린이|소년|소녀)${END}`,
    // "대공의 딸로 환생했다"
    "(?:딸|아들|양녀|양자|손녀|손자)로 ",
  ].join("|"),
);

type LeadText = Pick<WorkText, "genre" | "situation" | "intro" | "tags" | "cast">;

/** Whether the user or the lead is a minor, or both are relatives. Then the story has no romance. */
export function isPlatonic({ genre, situation, intro, tags, cast: [lead] }: LeadText) {
  if (!lead) return false;
  const { name, manner } = lead;
  const text = [manner, ...tags, situation, intro].join("\n");
  if ((genre === "school" && !/대학/.test(text)) || minorPattern.test(text)) return true;
  const leadSentences = text.split(/(?<=[.!?\n])/).filter((part) => part.includes(name));
  // In "삼촌 카인", the name ends the statement.
  return relativePattern.test(
    [name, manner, ...tags, ...leadSentences.map((part) => part.replaceAll(name, "."))].join("\n"),
  );
}
