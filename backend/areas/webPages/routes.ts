/*
 * Registers the routes for web pages, their shared files and creator applications. Page requests
 * pass their path to `sendPage`, which picks the file and the status.
 */
import { readFileSync } from "node:fs";
import { resolve } from "node:path";
import staticFiles from "@fastify/static";
import type { Area } from "../../core/createService";
import { refuse } from "../../core/HttpError";
import { PAGES, sendPage } from "./sendPage";

/** Web pages that the app shows. */
export const webPageRoutes: Area = ({ app, world, services: { tavio } }) => {
  app.register(staticFiles, {
    root: resolve(PAGES, "site/shared"),
    prefix: "/web/shared/",
    decorateReply: false,
    cacheControl: false,
  });
  app.get("/web/shared/marked.js", (_request, reply) =>
    reply.type("text/javascript").send(readFileSync("node_modules/marked/lib/marked.esm.js")),
  );
  // One slash at the end is dropped, so `/web/help/` and `/web/help` show the same page.
  app.get<{ Params: { "*": string } }>("/web/*", ({ params }, reply) =>
    sendPage(reply, "site", params["*"].replace(/\/$/, "")),
  );

  tavio.post("/creator-applications", ({ user, body }) => {
    // A missing plan becomes an empty text and is refused below as too short.
    const plan = String(body.plan ?? "").trim();
    if (plan.length < 10) throw refuse("열 글자 이상 적어 주세요");
    world.creatorApplications.set(user.id, plan);
  });
};
