/** Those nearly as fitting as the best one take turns. */
const NEARLY = 0.6;

/** A word of one letter must stand alone: "용" is a dragon, "사용" is not. */
const findIn = (text: string, word: string) =>
  word.length > 1
    ? text.replaceAll(" ", "").includes(word)
    : new RegExp(`(^|[^가-힣])${word}([이가은는을를의과와도]|에서?)?([^가-힣]|$)`).test(text);

/** The motifs that a text speaks of, the best first. Each has the words that stand for it. */
export function findFitting<Name extends string>(motifs: Record<Name, string>, text: string): Name[] {
  const ranked = (Object.keys(motifs) as Name[])
    .map((name) => {
      const words = motifs[name].split(" ");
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
