/*
 * Decides whether a text may be published, returning the first problem as a field and a message,
 * or undefined. The table of simple rules comes first, and only a text that passes it is searched
 * field by field for refused words and outside pictures. publishWork passes in cleaned text, so a
 * name of blanks should arrive here as an empty one.
 */
import type { ContentCategory } from "@/lib/contentCategory";
import { hasRefusedWord } from "../../core/input";
import { hasExternalPicture } from "../uploads/pictureUrls";
import type { WorkText } from "./WorkText";

type Fault = { field: keyof WorkText; message: string };

/** Finds the first field that prevents publishing. `hasOwnText` is false for seeded works. */
export function findFault(type: ContentCategory, text: WorkText, hasOwnText: boolean): Fault | undefined {
  const isStory = type === "story";
  // The order decides which message is shown when several rules are broken. An empty cast passes
  // the second cast rule, so only the first one can report it.
  const rules: [field: keyof WorkText, isValid: boolean, message: string][] = [
    ["name", text.name !== "", isStory ? "제목을 지어 주세요" : "캐릭터의 이름을 지어 주세요"],
    ["teaser", text.teaser !== "", "한 줄 소개를 적어 주세요"],
    ["cover", isStory || text.cover !== "", "캐릭터의 얼굴이 될 이미지를 골라 주세요"],
    ["opening", text.opening !== "", isStory ? "첫 장면을 적어 주세요" : "첫마디를 적어 주세요"],
    ["cast", !isStory || !hasOwnText || text.cast.length > 0, "함께할 등장인물의 이름을 한 명은 적어 주세요"],
    ["cast", text.cast.every(({ name }) => name), "등장인물마다 이름을 지어 주세요"],
    [
      "endings",
      text.endings.every((ending) => ending.name.trim() && ending.text.trim()),
      "엔딩마다 이름과 마지막 장면을 적어 주세요",
    ],
    [
      "tags",
      text.tags.length <= 10 && text.tags.every(({ length }) => length <= 20),
      "태그는 20자까지, 열 개까지 달 수 있어요",
    ],
    ["replies", text.replies.length <= 3, "추천 답변은 세 개까지 적을 수 있어요"],
  ];
  const broken = rules.find(([, isValid]) => !isValid);
  if (broken) return { field: broken[0], message: broken[2] };

  const allFields = JSON.stringify(text);
  for (const [field, value] of Object.entries(text) as [keyof WorkText, unknown][]) {
    // JSON reaches the texts inside lists and objects. It writes a line break as a backslash and
    // an n, which is turned back so that no stray n stands before the next word.
    const content = JSON.stringify(value).replaceAll("\\n", "\n");
    if (hasRefusedWord(content)) return { field, message: "사용할 수 없는 표현이 들어 있어요" };
    // Markdown can define a picture's address in another field.
    if (hasExternalPicture(content, allFields))
      return { field, message: "다른 곳의 이미지는 글에 넣을 수 없어요" };
  }
  return undefined;
}
