import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { render, screen } from "@testing-library/react";
import type { ComponentProps, ReactNode } from "react";
import { ENV } from "@/platform/env";
import CharacterChatMarkdown from "./CharacterChatMarkdown";
import FeedMarkdown from "./FeedMarkdown";
import Markdown from "./Markdown";
import { MarkdownRenderer } from "./MarkdownRenderer";
import { NovelUIMarkdown } from "./novel/NovelUIMarkdown";
import { PrologueMarkdown } from "./novel/PrologueMarkdown";

const draw = (view: ReactNode) =>
  render(<QueryClientProvider client={new QueryClient()}>{view}</QueryClientProvider>);

const getStyle = (text: string) => {
  const { color, fontFamily, fontSize, fontWeight } = getComputedStyle(screen.getByText(text));
  return { color, fontFamily, fontSize, fontWeight };
};

const GREY = "rgb(115, 115, 115)";

test.each([
  ["앞 **굵게**", "굵게", { fontWeight: "600", fontSize: "16px" }],
  ['**"늦었군."**이라고', '"늦었군."', { fontWeight: "600" }],
  ['***"굵고 기운 말"***이라고', '"굵고 기운 말"', { fontWeight: "600" }],
  ['~~"취소"~~라고', '"취소"', {}],
  ['__"안녕"__이라고', '"안녕"', { fontWeight: "600" }],
  ['[카이](웃으며) "안녕?"', '[카이](웃으며) "안녕?"', {}],
  ["https://example.com에서 보세요", "https://example.com", {}],
  ["- [x] 열쇠를 찾았다", "[x]", {}],
  ["*(웃으며)*는", "(웃으며)", { color: GREY, fontWeight: "400" }],
  ["**가 *나* 다**", "나", { color: GREY, fontWeight: "600" }],
  ["~~취소~~", "취소", {}],
  ["안녕~ 반가워~ **굵게**", "~ 반가워~ **굵게**", {}],
  ["~~abc~", "~~abc~", {}],
  ["<u>**밑줄**</u>", "**밑줄**", {}],
  ["<mark>강조</mark>", "강조", { color: "rgb(255, 68, 50)" }],
  ["가 <U>나</U>", "<U>", {}],
  ["## **중요** *공지*", "중요", { fontSize: "24px", fontWeight: "600" }],
  ["## **중요 *공지***", "공지", { fontSize: "24px", color: GREY }],
  ["##### 작은 제목", "작은 제목", { fontSize: "12px" }],
  ["[장소]: 교실", "[장소]: 교실", {}],
  ["[장소]: /교실", "[장소]: /교실", {}],
  ["[해시태그]: #첫사랑", "[해시태그]: #첫사랑", {}],
  ["`a_b &amp;lt;`", "a_b <", {}],
  ["**see [지도](/page) now**", "see", { fontWeight: "600" }],
  ["snake_case [지도](/page) other_name", "snake_case", {}],
])("%s", (contents, text, style) => {
  draw(<Markdown contents={contents} />);
  expect(getStyle(text)).toMatchObject(style);
});

test.each(["문장.\n---\n다음", "문장.\n===\n다음"])("%j has a scene break", (contents) => {
  draw(<Markdown contents={contents} />);
  expect(screen.getByRole("separator")).toBeTruthy();
  expect(screen.queryByRole("heading")).toBeNull();
  expect(screen.getByText("문장.")).toBeTruthy();
});

test("a text that fails to render is shown as plain text until it changes", () => {
  class Broken extends MarkdownRenderer {
    override strong(): never {
      throw new Error("broken");
    }
  }
  const quiet = jest.spyOn(console, "error").mockImplementation(() => {});
  const { rerender, container } = render(<Markdown contents="**가**" MarkdownRendererClass={Broken} />);
  expect(container.textContent).toBe("**가**");
  rerender(<Markdown contents="*가* 나" MarkdownRendererClass={Broken} />);
  expect(container.textContent).toBe("가 나");
  quiet.mockRestore();
});

test.each(["--", "——", "- -", "-—", "***", "_*_", "* * *"])("%s is a scene break", (contents) => {
  draw(<Markdown contents={contents} />);
  expect(screen.getByRole("separator")).toBeTruthy();
});

test.each([
  ["novel", NovelUIMarkdown, "15px", "MaruBuri-SemiBold"],
  ["plain", Markdown, "16px", "MaruBuri-SemiBold"],
  ["feed", FeedMarkdown, "14px", "Pretendard"],
  ["character chat", CharacterChatMarkdown, "15px", "Pretendard"],
])("%s text has its own size and font", (_name, View, fontSize, boldFace) => {
  const Any = View as typeof Markdown;
  draw(<Any contents="본문 **굵게**" novelFontId="maruburi" />);
  expect(getStyle("본문").fontSize).toBe(fontSize);
  expect(getStyle("굵게").fontFamily).toBe(boldFace);
});

test("lists start at their first number, and table cells are single texts", () => {
  draw(<Markdown contents={"3. 셋\n4. 넷\n\n| 이름 | 힘 |\n|--|--:|\n| 카이 | **HP** 100 |"} />);
  expect(screen.getAllByRole("listitem").map(({ textContent }) => textContent)).toEqual(["3.셋", "4.넷"]);
  const [, row] = screen.getAllByRole("row");
  expect([...(row?.children ?? [])].map(({ textContent }) => textContent).filter(Boolean)).toEqual([
    "카이",
    "HP 100",
  ]);
});

const token = "(shortcut:a_b*:x)(shortcut:a_b:*밤* [1])";

test.each([
  [NovelUIMarkdown, `가 ${token} 나`, "가 (shortcut:a_b*:x)/*밤* [1] 나"],
  [Markdown, `가 ${token} 나`, `가 ${token} 나`],
  [Markdown, "`(shortcut:a_b:밤)`", "  (shortcut:a_b:밤)  "],
  [Markdown, "물결~ (shortcut:a_b:밤)~", "물결~ (shortcut:a_b:밤)~"],
])("shortcut tokens are rendered by name", (View, contents, shown) => {
  const { container } = draw(<View contents={contents} />);
  expect(container.textContent).toBe(shown);
});

const drawImages = (View: typeof Markdown, props: ComponentProps<typeof Markdown>) => {
  const { container } = draw(<View {...props} />);
  return [...container.querySelectorAll("img")].map((image) => image.getAttribute("src"));
};

test("images load from web addresses only, and can be hidden", () => {
  const contents =
    "앞 ![그림](https://a.b/1.png) 뒤 ![나쁜](javascript:alert(1)) ![파일](file:///etc/passwd)";
  expect(drawImages(Markdown, { contents })).toEqual(["https://a.b/1.png"]);
  expect(drawImages(NovelUIMarkdown, { contents, hideImage: true })).toEqual([]);
  expect(drawImages(PrologueMarkdown, { contents, hideImage: true })).toEqual(["https://a.b/1.png"]);
});

test("posts show images of the app's own host, and the description of others", () => {
  const own = `${ENV.IMAGE_URL}/uploads/1.png`;
  expect(
    drawImages(FeedMarkdown, { contents: `![내 그림](${own}) ![남의 그림](https://a.b/1.png)` }),
  ).toEqual([own]);
  expect(screen.getByText("남의 그림")).toBeTruthy();
});

test("a prologue renders a quote's image below it", () => {
  draw(<PrologueMarkdown contents={"> 첫 줄 ![그림](https://a.b/1.png)\n> 끝 줄"} />);
  const quotation = screen.getByRole("blockquote");
  expect(quotation.textContent).toBe("첫 줄 끝 줄");
  expect(quotation.querySelector("img")).toBeNull();
  expect(document.querySelectorAll("img")).toHaveLength(1);
});
