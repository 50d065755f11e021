/** Those nearly as fitting as the best one take turns. */
const NEARLY = 0.6;

/** "여우 같은 상사" is no fox. */
const IS_MEANT = "(?! ?(?:같은|처럼))";

/** Also written apart: "우주 비행사". Of one letter, it must stand alone: "용" is a dragon, "사용" is not, nor "검은" a sword. */
function findIn(text: string, word: string): boolean {
  const apart = [...word].join(" ?");
  const pattern =
    word.length > 1
      ? `(?:${word}|(?<![가-힣])${apart})${IS_MEANT}`
      : `(?<![가-힣])(?!검은)${word}(?:[이가은는을를의과와도]|에서?)?(?![가-힣])${IS_MEANT}`;
  return new RegExp(pattern).test(text);
}

/** The motifs that a text speaks of, the best first. Each has the words that stand for it. */
export function findFitting<Name extends string>(motifs: Record<Name, string>, text: string): Name[] {
  const ranked = (Object.keys(motifs) as Name[])
    .map((name) => {
      const words = motifs[name].split(" ").filter(Boolean);
      const found = words.filter((word) => findIn(text, word));
      // What a motif names first is what it is about.
      const isMain = found.some((word) => words.indexOf(word) < 2);
      return { name, score: found.join("").length + (isMain ? 1 : 0) };
    })
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score);
  const [best] = ranked;
  return ranked.filter(({ score }) => best && score >= best.score * NEARLY).map(({ name }) => name);
}
