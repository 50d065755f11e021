import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { FastifyReply } from "fastify";
import { PAGE_HEAD } from "../../pages/html";
import { fillPage, getFile } from "./fillPage";

export const PAGES = "backend/pages";

const STYLESHEET = '<link rel="stylesheet" href="/web/shared/page.css">\n';

/** Pages receive the session from their parent window, so other sites must not frame them. */
const CONTENT_SECURITY_POLICY = "frame-ancestors 'self' http://localhost:* http://127.0.0.1:*";

/** Sends `name`.html of `folder`, or a page with status 404. */
export function sendPage(reply: FastifyReply, folder: string, name: string) {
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
