/*
 * Serves pictures over two GET routes, one for plain paths and one whose path also carries resize
 * and blur settings. At start it registers a drawing function for each kind of picture. A request
 * then asks the shared picture service for its path and sends the result with cache headers.
 */
import type { IncomingHttpHeaders } from "node:http";
import type { FastifyReply } from "fastify";
import type { Area } from "../../core/createService";
import { drawCharacter, drawWork, readDrawing } from "./drawings";
import type { Picture } from "./makePicture";
import { parseSettings } from "./settings";

function send(reply: FastifyReply, { type, bytes, isTemporary }: Picture) {
  // A temporary picture must be revalidated before reuse, while a finished one may be cached for a
  // day (86400 seconds).
  reply.header("Cache-Control", isTemporary ? "no-cache" : "public, max-age=86400");
  return reply.headers({ "Access-Control-Allow-Origin": "*", Vary: "Accept" }).type(type).send(bytes);
}

const acceptsAvif = ({ accept }: IncomingHttpHeaders) => accept?.includes("image/avif");

const AVATARS = ["cat", "reader", "astronaut", "garden", "radio", "wizard", "chef", "scholar"];

/** The image host, with a service that resizes and blurs its pictures. */
export const pictureRoutes: Area = ({ app, pictures }) => {
  pictures.add("stories", drawWork("stories"));
  pictures.add("characters", drawCharacter);
  pictures.add("tavio/arpg/brood", drawWork("tavio/arpg/brood", 100));
  pictures.add("people", async (id) => {
    // Adding up the character codes gives an id without its own drawing the same avatar each time:
    // "ab" gives 97 + 98 = 195, and 195 % 8 = 3 picks "garden".
    const number = [...id].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
    return (await readDrawing(`people/${id}`)) ?? readDrawing(`avatars/${AVATARS[number % AVATARS.length]}`);
  });

  app.get<{ Params: { "*": string } }>("/cdn/*", async ({ params, headers }, reply) =>
    send(reply, await pictures.find(params["*"], { isAvif: acceptsAvif(headers) })),
  );
  app.get<{ Params: { settings: string; "*": string } }>(
    "/cdn-cgi/image/:settings/cdn/*",
    async ({ params, headers }, reply) =>
      send(
        reply,
        await pictures.find(params["*"], { ...parseSettings(params.settings), isAvif: acceptsAvif(headers) }),
      ),
  );
};
