/** Maximum length of a message. */
const LENGTH = 2000;

/**
 * Repeats unit as often as it fits between before and after without exceeding LENGTH. The count is
 * rounded down, so the text can end up a little shorter: for "links in a run", before and after
 * take 3 characters, the remaining 1997 hold 665 units of 3, and the text has 1998 characters. The
 * unit must not be empty, and before and after together must not be longer than LENGTH, because
 * repeat throws on an infinite or negative count.
 */
const fill = (unit: string, before = "", after = "") =>
  before + unit.repeat(Math.floor((LENGTH - before.length - after.length) / unit.length)) + after;

/** Texts that have caused errors or slow rendering. */
export const hostileTexts: Record<string, string> = {
  quotations: fill(">", "", " 말"),
  "quotations that go on": fill(">", "", "\n|`"),
  "lists in lists": fill("- ", "", "말"),
  "lists that step inwards": Array.from({ length: 60 }, (_, depth) => `${"  ".repeat(depth)}- 가`).join("\n"),
  "spaces in a link": fill(" ", "*a](", "x*"),
  "links in a run": fill("[](", "*", "x*"),
  "links without end": fill("[a](b"),
  brackets: fill("["),
  "pictures in pictures": fill("![", "", "](/a)"),
  "runs in runs": fill("*a **b "),
  "short runs": fill("*a* "),
  "runs that never close": fill('**"가"'),
  "a table of empty cells": `${"a|".repeat(300)}\n${"-|".repeat(300)}\n${"a\n".repeat(390)}`,
  "a table of small cells": `|a|b|c|d|\n|-|-|-|-|\n${fill("|1|2|3|4|\n").slice(0, 1900)}`,
  "a list of letters": fill("- a\n"),
  "quotations of letters": fill("> a\n\n"),
  breaks: fill("--\n\n"),
  code: fill("`a` "),
  "code panels": fill("```\na\n```\n"),
  entities: fill("amp;", "&"),
  tildes: fill("~~ a ~"),
  tags: fill("<u><mark>"),
  "shortcut tokens": fill("(shortcut:a:b"),
  "one long word": fill("가"),
  "marks that cross": fill("a_*a**", "(shortcut:a:b)", "\\~"),
  "marks and half a tag": fill("_<", "<u>a@b.c ", "'\n|"),
  "marks and an address": fill("]**b*-->@", "@", "]:&amp;"),
  "stars, underscores, signs": fill("***__&", "", "\n_\\)~~x="),
  "lines that open": fill("_\t[\n ", "", "\n"),
};
