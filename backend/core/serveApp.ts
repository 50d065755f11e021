import { readFileSync } from "node:fs";
import { join, resolve } from "node:path";
import staticFiles from "@fastify/static";
import type { FastifyInstance } from "fastify";
import { describeLink } from "../areas/linkPreviews/routes";
import { drawFramePage } from "../pages/framePage";
import { drawMeta } from "../pages/html";
import type { World } from "../world";

/** Paths that never answer with the app's page. */
const OTHER_PATHS = /^\/(?:api|cdn|cdn-cgi|gateway|operator|services|web)\/|\.\w+$/;

const FRAME_PATH = "/web/frame";

/** Redirects wide windows to a page that shows the app in a phone's frame. */
const FRAME_SCRIPT = `<script>
if (top === self && matchMedia("(min-width: 700px) and (pointer: fine)").matches)
  location.replace("${FRAME_PATH}#" + encodeURIComponent(location.pathname + location.search));
</script>`;

/** Serves the web app. All of its paths answer with the same page. */
export async function serveApp(app: FastifyInstance, world: World, webRoot: string) {
  const root = resolve(webRoot);
  const page = readFileSync(join(root, "index.html"), "utf8").replace("<head>", `<head>${FRAME_SCRIPT}`);

  await app.register(staticFiles, {
    root,
    index: false,
    preCompressed: true,
    // Such paths are search queries of the app.
    allowedPath: (path) => !path.includes("..") && !path.includes("\0"),
    setHeaders(reply, path) {
      // File names of bundles and assets contain a hash.
      const isHashed = path.includes("/_expo/") || path.includes("/assets/");
      reply.setHeader("Cache-Control", isHashed ? "public, max-age=31536000, immutable" : "no-cache");
    },
  });
  app.get(FRAME_PATH, (_request, reply) => reply.type("text/html").send(drawFramePage()));
  app.get("/", (_request, reply) => reply.type("text/html").send(page));
  app.setNotFoundHandler((request, reply) => {
    const { method, headers, protocol, host, url } = request;
    const [path = ""] = url.split("?");
    // Link previews often don't send an Accept header for HTML.
    const wantsPage = headers.accept?.includes("text/html") || !OTHER_PATHS.test(path);
    if (wantsPage && (method === "GET" || method === "HEAD")) {
      const meta = describeLink(world, `${protocol}://${host}${url}`);
      return reply
        .type("text/html")
        .send(meta ? page.replace("</title>", () => `</title>\n${drawMeta(meta)}`) : page);
    }
    return reply.status(404).send({ message: "No such address", statusCode: 404 });
  });
}
