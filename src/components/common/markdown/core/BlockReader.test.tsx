/*
 * Checks that reading a text piece by piece gives the same elements as reading it at once, and
 * that a step costs no more near the end than at the start. Rendered nodes are written as strings
 * without their generated keys, so that two readers can be compared. Cost is counted in calls of a
 * spied method instead of time, which keeps the results steady.
 */
import { hostileTexts } from "@testing/hostileTexts";
import { isValidElement, type ReactNode } from "react";
import { lightColorTokens } from "@/components/common/design/tokens/colors";
import { CustomTokenizer } from "@/components/common/markdown/Markdown";
import { MarkdownRenderer } from "@/components/common/markdown/MarkdownRenderer";
import { BlockReader } from "./BlockReader";
import { getStyles } from "./getStyles";
import { Parser } from "./Parser";

const createReader = (renderer = new MarkdownRenderer({}, lightColorTokens)) =>
  new BlockReader(new Parser({ styles: getStyles(), renderer }), new CustomTokenizer());

/**
 * Reduces elements to name, key and props. Functions become a word, because JSON.stringify would
 * drop them from objects.
 */
const describeNode = (node: unknown): unknown => {
  if (Array.isArray(node)) return node.map(describeNode);
  if (!isValidElement<Record<string, unknown>>(node)) return typeof node === "function" ? "function" : node;
  const { type, key, props } = node;
  // Component types that are objects without a name are written as "component".
  const name = typeof type === "string" ? type : ((type as { name?: string }).name ?? "component");
  return [name, key, ...Object.entries(props).map(([prop, value]) => [prop, describeNode(value)])];
};
// Generated keys are removed before comparing.
const write = (nodes: ReactNode[]) =>
  JSON.stringify(describeNode(nodes)).replace(/markdown-node-\d+/g, "node");

/**
 * Lines that open, continue or interrupt blocks. The repeated empty ones make gaps between blocks
 * more frequent.
 */
const LINES = [
  ...["", "", "", "", "가나 **굵게** *기울임*", "안녕~ 반가워~", "1. 하나", "2. 둘", "- 항목", "- [x] 일"],
  ...[
    "  이어서",
    "    깊이",
    "> 인용",
    "# 제목",
    "---",
    "===",
    "```",
    "```js",
    "| a | b |",
    "|--|--|",
    "| 1 |",
  ],
  ...[
    "![그림](http://a/b)",
    "[참조]와 [링크](http://a)",
    "[참조]: http://x.y",
    "[장소]: 교실",
    "<div>",
    "<!--",
    "-->",
  ],
];

/** The same numbers at each run. */
function createRandom(seed: number) {
  let state = seed;
  return (below: number) => {
    // Math.imul and the unsigned shift keep the state within 32 bits, so the result lies between 0
    // and below - 1.
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return Math.floor((state / 2 ** 32) * below);
  };
}

// Each random text has 3 to 10 lines; the fixed seed makes a failure repeatable.
test("a streamed text renders like the same text at once", () => {
  const random = createRandom(7);
  const texts = Array.from({ length: 500 }, () =>
    Array.from({ length: 3 + random(8) }, () => LINES[random(LINES.length)]).join("\n"),
  );
  // A number alone on its line is text until its dot arrives.
  for (const text of ["1. 하나\n\n2. 둘\n\n셋", ...texts]) {
    const reader = createReader();
    // Feeds every shorter prefix to one reader, switching the flag at each step, so that a mistake
    // in what it carries over shows in the final read.
    for (let end = 0; end < text.length; end++) reader.read(text.slice(0, end), end % 2 === 0);
    // The text stands in both pairs so that a failure prints it.
    expect([text, write(reader.read(text))]).toEqual([text, write(createReader().read(text))]);
  }
});

test.each(Object.entries(hostileTexts))("renders hostile text in time: %s", (_name, text) => {
  const reader = createReader();
  for (let end = 0; end < text.length; end += 100) reader.read(text.slice(0, end), true);
  // Compared here: a difference would be printed for minutes.
  expect(write(reader.read(text)) === write(createReader().read(text))).toBe(true);
});

test.each([
  ["paragraphs", "그는 **천천히** 고개를 들었다. *바람이 분다.*\n\n"],
  ["lines without a gap", "그는 **천천히** 고개를 들었다. *바람이 분다.*\n"],
  ["a list", "- 그는 **천천히** 고개를 들었다.\n"],
  ["a quotation", "> 그는 **천천히** 고개를 들었다.\n>\n"],
])("rendering a streaming step takes constant time: %s", (_name, block) => {
  const renderer = new MarkdownRenderer({}, lightColorTokens);
  // The spy still calls the real method, so drawing is unchanged while it is counted.
  const drawText = jest.spyOn(renderer, "text");
  const reader = createReader(renderer);
  const text = block.repeat(100);
  // Counts the texts drawn while the input grows by four characters a step.
  const countBetween = (from: number, to: number) => {
    drawText.mockClear();
    for (let end = from; end < to; end += 4) reader.read(text.slice(0, end));
    return drawText.mock.calls.length;
  };
  const tenth = text.length / 10;
  const first = countBetween(0, tenth);
  // The middle must be read too, or the last part wouldn't continue what the reader knows.
  countBetween(tenth, 9 * tenth);
  // Drawing everything anew at each step would cost about 19 times as much in the last tenth as in
  // the first, since the text is then 95% instead of 5% long on average.
  expect(countBetween(9 * tenth, text.length)).toBeLessThan(1.2 * first);
});

// The lines have no gap between them, so they form one growing paragraph; reuse has to work within
// a block, not just between blocks.
test("complete lines aren't parsed again while streaming", () => {
  const tokenizer = new CustomTokenizer();
  const readQuoted = jest.spyOn(tokenizer, "emStrong");
  const reader = new BlockReader(new Parser({ styles: getStyles() }), tokenizer);
  const text = '**"늦었군."**이라고 그가 *말했다*.\n'.repeat(200);
  const countBetween = (from: number, to: number) => {
    readQuoted.mockClear();
    for (let end = from; end < to; end += 5) reader.read(text.slice(0, end), true);
    return readQuoted.mock.calls.length;
  };
  // Both measured stretches are 500 characters in steps of 5, so 100 reads each.
  const first = countBetween(0, 500);
  countBetween(500, text.length - 500);
  expect(countBetween(text.length - 500, text.length)).toBeLessThan(1.2 * first);
});

// Both texts begin with the same paragraph and part after it, so what was kept of the second and
// third must not reappear.
test("a text that doesn't continue the last one is parsed again", () => {
  const reader = createReader();
  reader.read("하나\n\n둘\n\n셋\n");
  expect(write(reader.read("하나\n\n다른 끝\n"))).toBe(write(createReader().read("하나\n\n다른 끝\n")));
});
