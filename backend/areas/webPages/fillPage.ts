/*
 * Turns a page's template into its final HTML by replacing `{{name}}` marks with texts made at the
 * time of the call. General texts work on every page, while those of a notice are added only if
 * the page name matches its id.
 */
import { marked } from "marked";
import { escapeHtml } from "../../pages/html";
import { notices } from "../../seed/community/notices";
import { helpQuestions } from "../../seed/community/reviews";
import { genres } from "../../seed/stories/genres";
import { tellDay } from "../../seed/tellDay";

const drawQuestion = ({ question, answer }: (typeof helpQuestions)[number]) =>
  `<details><summary>${escapeHtml(question)}</summary><p>${escapeHtml(answer)}</p></details>`;

/** Placeholders in pages. {{week}} is a date in a week. */
const TEXTS: Record<string, () => string> = {
  // Called for each page, so the dates move along while the backend keeps running.
  week: () => tellDay(6),
  month: () => tellDay(30),
  genres: () =>
    Object.entries(genres)
      .map(([key, name]) => `<option value="${key}">${name}</option>`)
      .join(""),
  questions: () => helpQuestions.map(drawQuestion).join("\n"),
};

const findNotice = (name: string) => notices.find(({ id }) => name === `event/notice-${id}`);

/** All notices use the same file. */
export const getFile = (name: string) => (findNotice(name) ? "../notice" : name);

/** Replaces the placeholders of a page. */
export function fillPage(name: string, page: string): string {
  const notice = findNotice(name);
  // Later spreads win: a notice's text would replace a general one of the same name.
  const texts = {
    ...TEXTS,
    ...(notice && {
      title: () => escapeHtml(notice.title),
      day: () => tellDay(-notice.daysAgo),
      text: () => marked.parse(notice.text, { async: false }),
    }),
  };
  // An unknown mark is put back unchanged.
  return page.replace(/\{\{(\w+)\}\}/g, (blank, key: keyof typeof texts) => texts[key]?.() ?? blank);
}
