import { limitEdit, moveOffset } from "./edits";

// "|" marks the caret.
const read = (marked: string) => ({ text: marked.replace("|", ""), caret: marked.indexOf("|") });
const mark = ({ text, caret }: { text: string; caret: number }) =>
  `${text.slice(0, caret)}|${text.slice(caret)}`;

test.each([
  ["fits", "가나", "가나다|", 5, "가나다|"],
  ["one syllable too many", "가나다라마", "가나다라마바|", 5, "가나다라마|"],
  ["in the middle", "가나다라마", "가나한|다라마", 5, "가나|다라마"],
  ["a long word pasted into the middle", "가나다", "가안녕하세요|나다", 5, "가안녕|나다"],
  ["an emoji goes whole or not at all", "가나다라", "가나다라🎈|", 5, "가나다라|"],
  ["too long from outside: may shrink", "가나다라마바사", "가나다라마바|", 5, "가나다라마바|"],
  ["too long from outside: may not grow", "가나다라마바사", "가나다라마바사아|", 5, "가나다라마바사|"],
  ["no limit", "", "가나다라마바사아|", undefined, "가나다라마바사아|"],
])("limits an edit: %s", (_name, previous, edited, maxLength, expected) => {
  expect(mark(limitEdit({ previous, ...read(edited), maxLength }))).toBe(expected);
});

test.each([
  ["text added behind", "가|나", "가나다", "가|나다"],
  ["text added in front", "가나|", "아가나", "아가나|"],
  ["text added at the caret", "가|나", "가다나", "가다|나"],
  ["filled from outside", "|", "안녕", "안녕|"],
  ["emptied", "가|나", "", "|"],
  ["shortened behind the caret", "가나|다라", "가나", "가나|"],
  ["the caret's own place replaced", "가나다|라마", "가하마", "가하|마"],
])("moves the caret: %s", (_name, previous, next, expected) => {
  const { text, caret } = read(previous);
  expect(mark({ text: next, caret: moveOffset(text, next, caret) })).toBe(expected);
});
