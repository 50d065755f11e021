import { readMessage } from "./readMessage";

const PARTICLES = /(?:에서|에게|으로|이라|까지|부터|처럼|은|는|이|가|을|를|의|에|와|과|도|로|만)$/;
const NO_NOUNS =
  /^(?:그녀|그들|우리|당신|자신|사람|이것|그것|저것|여기|거기|저기|지금|오늘|어제|내일|하나|모두|아무|누구|무엇|어디|언제|처음|마지막|그리|하지|그런|이런|저런|없|있|것|때문|정도|사이|동안|다시|그대|나에|너에)$/;
const MOST = 14;

/** What a text is about: the things that are done something with, and words that come `times` times. */
export function findNouns(text: string, times = 2): string[] {
  const counts = new Map<string, number>();
  for (const [word] of text.matchAll(/[가-힣]{3,8}/g)) {
    const noun = word.replace(PARTICLES, "");
    if (noun !== word && noun.length > 1) counts.set(noun, (counts.get(noun) ?? 0) + 1);
  }
  const repeated = [...counts].filter(([, count]) => count >= times).map(([noun]) => noun);
  const things = readMessage(text).things.filter((thing) => thing.length > 1);
  return [...new Set([...repeated, ...things])].filter((noun) => !NO_NOUNS.test(noun)).slice(0, MOST);
}
