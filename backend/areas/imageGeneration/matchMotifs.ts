/** Motifs with a similar score alternate. */
const MIN_SCORE_RATIO = 0.6;

/** Excludes comparisons such as "여우 같은 상사". */
const NOT_COMPARED = "(?! ?(?:같은|처럼))";

/** Allows spaces ("우주 비행사"). Words of one letter must be separate: "용" matches, "사용" doesn't. */
function findIn(text: string, word: string): boolean {
  const apart = [...word].join(" ?");
  const pattern =
    word.length > 1
      ? `(?:${word}|(?<![가-힣])${apart})${NOT_COMPARED}`
      : `(?<![가-힣])(?!검은)${word}(?:[이가은는을를의과와도]|에서?)?(?![가-힣])${NOT_COMPARED}`;
  return new RegExp(pattern).test(text);
}

/** Motifs whose keywords appear in the text, best matches first. */
export function matchMotifs<Name extends string>(motifs: Record<Name, string>, text: string): Name[] {
  const ranked = (Object.keys(motifs) as Name[])
    .map((name) => {
      const words = motifs[name].split(" ").filter(Boolean);
      const found = words.filter((word) => findIn(text, word));
      // The first keyword counts most.
      const isMain = found.some((word) => words.indexOf(word) < 2);
      return { name, score: found.join("").length + (isMain ? 1 : 0) };
    })
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score);
  const [best] = ranked;
  return ranked.filter(({ score }) => best && score >= best.score * MIN_SCORE_RATIO).map(({ name }) => name);
}
