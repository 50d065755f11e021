/*
 * Assembles a complete backend in one process and starts listening. The world is created and
 * shaped by the scenario first, then shared by the hooks, services, areas and sockets, which all
 * work on this one object. Areas get the services and pictures as arguments, so those must exist
 * before the loop. The caller receives the address, the world and a function to shut everything
 * down.
 */
import { promisify } from "node:util";
import { gzip } from "node:zlib";
import cors from "@fastify/cors";
import Fastify, { type FastifyInstance } from "fastify";
import { escapeInvalidPercents } from "@/lib/urls";
import { areas } from "./areas";
import { addNewcomer } from "./areas/onboarding/routes";
import { createPictures } from "./areas/pictures/createPictures";
import { createService, handleErrors } from "./core/createService";
import { openSockets } from "./core/openSockets";
import { serveApp } from "./core/serveApp";
import { addFaults } from "./operator/addFaults";
import { type ScenarioName, scenarios } from "./scenarios";
import { createWorld } from "./world";

const compress = promisify(gzip);

/** Smaller responses fit into one packet anyway. */
const MIN_BYTES = 1400;

/** Compresses text responses. Static files have precompressed copies. */
function compressResponses(app: FastifyInstance) {
  app.addHook("onSend", async ({ headers }, reply, payload) => {
    // Streams and buffers aren't strings, so they pass unchanged.
    if (typeof payload !== "string" || payload.length < MIN_BYTES) return payload;
    const varying = reply.getHeader("Vary");
    // Set even if this response stays uncompressed, so that caches keep both forms apart. An
    // earlier value is extended, not replaced.
    reply.header("Vary", varying ? `${varying}, Accept-Encoding` : "Accept-Encoding");
    if (!/\bgzip\b/.test(String(headers["accept-encoding"]))) return payload;
    // The old length belongs to the uncompressed text and would be wrong for the gzip data.
    reply.header("Content-Encoding", "gzip").removeHeader("Content-Length");
    return compress(payload);
  });
}

type Options = {
  /** A free port by default. */
  port?: number;
  host?: string;
  scenario?: ScenarioName;
  /** Folder of the built web app. */
  webRoot?: string;
};

const UPLOAD_BYTES = 25 * 1024 * 1024;
const LOCAL_ORIGIN = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

/** Starts the local backend, which replaces all remote services. */
export async function createBackend({
  port = 0,
  host = "127.0.0.1",
  scenario = "default",
  webRoot,
}: Options = {}) {
  const app = Fastify({
    bodyLimit: UPLOAD_BYTES,
    forceCloseConnections: true,
    // Browsers send invalid percent characters unchanged.
    rewriteUrl: ({ url = "/" }) => escapeInvalidPercents(url),
  });
  const world = await createWorld();
  addNewcomer(world);
  // Runs after the newcomer is added, so a scenario starts from a world that includes them.
  await scenarios[scenario](world);

  await app.register(cors, { origin: LOCAL_ORIGIN, methods: ["GET", "POST", "PUT", "PATCH", "DELETE"] });
  handleErrors(app);
  compressResponses(app);
  addFaults(app, world);

  // The name becomes the path: `enveloped("cash")` serves `/api/cash`.
  const enveloped = (name: string) =>
    createService(app, world, { prefix: `/api/${name}`, isEnveloped: true });
  const plain = (name: string) => createService(app, world, { prefix: `/api/${name}`, isEnveloped: false });
  const services = {
    auth: plain("auth"),
    tavio: enveloped("tavio"),
    cash: enveloped("cash"),
    gen: enveloped("gen"),
    page: enveloped("page"),
    event: plain("event"),
  };
  const pictures = createPictures();
  for (const area of areas) area({ app, world, services, pictures });
  if (webRoot) await serveApp(app, world, webRoot);

  const sockets = openSockets(app.server, world, LOCAL_ORIGIN);
  // With port 0 the system chooses the port, so callers have to read it from this address.
  const url = await app.listen({ port, host });
  return {
    url,
    world,
    close: async () => {
      await sockets.close();
      await app.close();
    },
  };
}

export type Backend = Awaited<ReturnType<typeof createBackend>>;
