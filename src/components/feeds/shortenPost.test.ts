/*
 * Checks exact results of shortenPost: a text at the limit, one over it, no limit, split emojis,
 * open bold marks and an open code block.
 */
import { shortenPost } from "./shortenPost";

const filler = "가".repeat(200);

test.each([
  [filler, 200, filler],
  [`${filler}나`, 200, `${filler} … *더보기*`],
  ["가나다", 0, "가나다"],
  ["가나😀다", 3, "가나 … *더보기*"],
  ["가👩‍💻나다라마", 4, "가 … *더보기*"],
  ["이것은 **정말로** 굵다", 8, "이것은 **정말** … *더보기*"],
  ["```\nlet a = 1;\nlet b = 2;\n```", 12, "```\nlet a =\n```\n\n… *더보기*"],
])("%j with a limit of %i becomes %j", (text, most, shown) => {
  expect(shortenPost(text, most)).toBe(shown);
});
