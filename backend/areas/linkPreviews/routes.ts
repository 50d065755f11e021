import { readOpenGraph } from "@/lib/readOpenGraph";
import type { Area } from "../../core/createService";
import { badRequest, notFound } from "../../core/HttpError";
import { drawStoryPage } from "../../pages/storyPage";
import { mayOpen } from "../content/access";
import { fetchPage } from "./fetchPage";

export const linkPreviewRoutes: Area = ({ app, world, services: { tavio } }) => {
  tavio.open.get("/link-previews", async ({ query, request }) => {
    const address = String(query.url);
    if (!URL.canParse(address)) throw badRequest("An address is needed");
    const { host, pathname } = new URL(address);
    // Read our own pages directly, since their address may be private.
    const isOwn = host === request.host && pathname.startsWith("/web/");
    const page = isOwn ? (await app.inject(pathname)).body : await fetchPage(address);
    return readOpenGraph(page, address);
  });

  /** Shared links of stories. */
  app.get<{ Params: { storyId: string } }>("/web/stories/:storyId", ({ params }, reply) => {
    const story = world.catalogue.stories.get(params.storyId);
    if (!story || !mayOpen(world, undefined, story)) throw notFound("story");
    reply.type("text/html").send(drawStoryPage(story));
  });
};
