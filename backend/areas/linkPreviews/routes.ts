/*
 * Reads previews of links for the app and supplies what other services need to preview links to
 * this one. The preview route gets a page either from the app itself or over the network, then
 * extracts its Open Graph data. In the other direction, a path is matched to a finder, which
 * returns a work only if a guest may open it, and the result is turned into tags.
 */
import { readOpenGraph } from "@/lib/html";
import type { ImageSet } from "@/lib/ImageSet";
import type { Area } from "../../core/createService";
import { badRequest, notFound } from "../../core/HttpError";
import { drawStoryPage } from "../../pages/storyPage";
import type { World } from "../../world";
import { canOpen } from "../content/access";
import { canSeeSeries, createSeries } from "../series/createSeries";
import { presentSeries } from "../series/present";
import { fetchPage } from "./fetchPage";

export const linkPreviewRoutes: Area = ({ app, world, services: { tavio } }) => {
  tavio.open.get("/link-previews", async ({ query, request }) => {
    const address = String(query.url);
    // A missing parameter becomes the text "undefined", which can't be parsed either and gets the
    // same error.
    if (!URL.canParse(address)) throw badRequest("An address is needed");
    const { host, pathname } = new URL(address);
    // Read our own pages directly, since their address may be private.
    const isOwn = host === request.host && pathname.startsWith("/web/");
    // Injecting runs the route in this process without a network request. Only the path is passed
    // on, so a query string is dropped.
    const page = isOwn ? (await app.inject(pathname)).body : await fetchPage(address);
    return readOpenGraph(page, address);
  });

  /** Shared links of stories. */
  app.get<{ Params: { storyId: string } }>("/web/stories/:storyId", ({ params }, reply) => {
    const story = world.catalogue.stories.get(params.storyId);
    // The undefined user stands for a guest. Hidden and unknown stories give the same error, so
    // the answer doesn't reveal which ids exist.
    if (!story || !canOpen(world, undefined, story)) throw notFound("story");
    reply.type("text/html").send(drawStoryPage(story));
  });
};

type Work = {
  name: string;
  description?: string | null;
  simpleDescription?: string;
  portraitImage?: ImageSet | null;
  profileImage?: ImageSet | null;
};

/** Finds works by the first part of the path, with the rights of a guest. */
const finders: Record<string, (world: World, id: string) => Work | undefined> = {
  "story-series"(world, id) {
    const series = world.part(createSeries).all.get(id);
    return series && canSeeSeries(world, series) ? presentSeries(world, series, undefined) : undefined;
  },
  info(world, id) {
    const story = world.catalogue.stories.get(id);
    return story && canOpen(world, undefined, story) ? story : undefined;
  },
  "single-character"(world, id) {
    const character = world.catalogue.characters.get(id);
    return character && canOpen(world, undefined, character) ? character : undefined;
  },
};

/** Open Graph data of a link to a work. */
export function describeLink(world: World, address: string): Record<string, string> | undefined {
  const { pathname, origin } = new URL(address);
  // "/info/winter-duke" gives the kind "info" and the id "winter-duke". Further segments are
  // ignored, and "/" gives an empty kind that has no finder.
  const [kind = "", id = ""] = pathname.slice(1).split("/");
  // The check for own keys keeps a path such as "/constructor" from finding an inherited member of
  // the object.
  const work = Object.hasOwn(finders, kind) ? finders[kind]?.(world, decodeURIComponent(id)) : undefined;
  if (!work) return undefined;
  const { name, description, simpleDescription } = work;
  // Works without either picture get no image entry at all. Otherwise the cover is resolved
  // against the link's origin, since tags need a full address.
  const cover = (work.portraitImage ?? work.profileImage)?.w600;
  return {
    title: name,
    description: description ?? simpleDescription ?? "",
    ...(cover && { image: new URL(cover, origin).href }),
  };
}
