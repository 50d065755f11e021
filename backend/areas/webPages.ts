/*
 * Serves the HTML pages that the app shows: a name from the URL is mapped to a file below
 * `backend/pages`, its placeholders are filled, and the result follows a shared head and
 * stylesheet. `getFile` and `fillPage` both look the name up with `findNotice`, so that a notice
 * gets the common template together with its own texts. Creator applications are taken here as
 * well and kept in `world`.
 */
import { existsSync, readFileSync } from "node:fs";
import { join, resolve } from "node:path";
import staticFiles from "@fastify/static";
import type { FastifyReply } from "fastify";
import { marked } from "marked";
import type { Area } from "../core/createService";
import { refuse } from "../core/HttpError";
import { formatDay } from "../core/time";
import { escapeHtml, PAGE_HEAD } from "../pages/html";
import { helpQuestions } from "../seed/community/helpQuestions";
import { notices } from "../seed/community/notices";
import { genres } from "../seed/stories/genres";

const drawQuestion = ({ question, answer }: (typeof helpQuestions)[number]) =>
  `<details><summary>${escapeHtml(question)}</summary><p>${escapeHtml(answer)}</p></details>`;

/** Placeholders in pages. {{week}} is a date in a week. */
const TEXTS: Record<string, () => string> = {
  week: () => formatDay(6),
  month: () => formatDay(30),
  genres: () =>
    Object.entries(genres)
      .map(([key, name]) => `<option value="${key}">${name}</option>`)
      .join(""),
  questions: () => helpQuestions.map(drawQuestion).join("\n"),
};

const findNotice = (name: string) => notices.find(({ id }) => name === `event/notice-${id}`);

/** All notices use the same file. */
const getFile = (name: string) => (findNotice(name) ? "../notice" : name);

/** Replaces the placeholders of a page. */
function fillPage(name: string, page: string): string {
  const notice = findNotice(name);
  // The notice's texts exist only on its own page; elsewhere, spreading undefined adds nothing.
  const texts = {
    ...TEXTS,
    ...(notice && {
      title: () => escapeHtml(notice.title),
      // Negative, because the argument counts days ahead: a notice from 3 days ago needs -3.
      day: () => formatDay(-notice.daysAgo),
      // Becomes HTML, so it isn't escaped like the title. `async: false` makes the result a
      // string, not a promise.
      text: () => marked.parse(notice.text, { async: false }),
    }),
  };
  // A placeholder without a text stays as it is. Since the replacement is a function, `$` in a
  // text has no special meaning.
  return page.replace(/\{\{(\w+)\}\}/g, (blank, key: keyof typeof texts) => texts[key]?.() ?? blank);
}

const PAGES = "backend/pages";

const STYLESHEET = '<link rel="stylesheet" href="/web/shared/page.css">\n';

/** Pages receive the session from their parent window, so other sites must not frame them. */
const CONTENT_SECURITY_POLICY = "frame-ancestors 'self' http://localhost:* http://127.0.0.1:*";

/** Sends `name`.html of `folder`, or a page with status 404. */
export function sendPage(reply: FastifyReply, folder: string, name: string) {
  // The name "help" tries `site/help.html`, then `site/help/index.html`. The pattern tests the
  // name, not the path, because `getFile` itself adds `../` for notices. A name with a dot matches
  // no file and gets the 404 page.
  const file = [getFile(name), `${name}/index`]
    .map((each) => join(PAGES, folder, `${each}.html`))
    .find((path) => /^[\w/-]*$/.test(name) && existsSync(path));
  return reply
    .status(file ? 200 : 404)
    .headers({ "Content-Security-Policy": CONTENT_SECURITY_POLICY, "Cache-Control": "no-cache" })
    .type("text/html")
    .send(
      PAGE_HEAD + STYLESHEET + fillPage(name, readFileSync(file ?? join(PAGES, "site/missing.html"), "utf8")),
    );
}

/** Web pages that the app shows. */
export const webPageRoutes: Area = ({ app, world, services: { tavio } }) => {
  app.register(staticFiles, {
    root: resolve(PAGES, "site/shared"),
    prefix: "/web/shared/",
    decorateReply: false,
    cacheControl: false,
  });
  // Fastify prefers this fixed path to the wildcard below.
  app.get("/web/shared/marked.js", (_request, reply) =>
    reply.type("text/javascript").send(readFileSync("node_modules/marked/lib/marked.esm.js")),
  );
  app.get<{ Params: { "*": string } }>("/web/*", ({ params }, reply) =>
    sendPage(reply, "site", params["*"].replace(/\/$/, "")),
  );

  tavio.post("/creator-applications", ({ user, body }) => {
    const plan = String(body.plan ?? "").trim();
    // Trimmed first, so spaces around the text don't count towards the ten characters.
    if (plan.length < 10) throw refuse("열 글자 이상 적어 주세요");
    // Stored by user, so a new application replaces the earlier one.
    world.creatorApplications.set(user.id, plan);
  });
};
