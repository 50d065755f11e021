import cors from "@fastify/cors";
import Fastify from "fastify";
import { encodeStrays } from "@/lib/encodeStrays";
import { areas } from "./areas";
import { plantNewcomer } from "./areas/onboarding/plantNewcomer";
import { createPictures } from "./areas/pictures/createPictures";
import { compressAnswers } from "./core/compressAnswers";
import { answerErrors, createService } from "./core/createService";
import { openSockets } from "./core/openSockets";
import { serveApp } from "./core/serveApp";
import { addFaults } from "./operator/addFaults";
import { type ScenarioName, scenarios } from "./scenarios";
import { createWorld } from "./world";

type Options = {
  /** A free port when absent. */
  port?: number;
  host?: string;
  scenario?: ScenarioName;
  /** The folder of the app built for browsers. */
  webRoot?: string;
};

const UPLOAD_BYTES = 25 * 1024 * 1024;
const LOCAL_ORIGIN = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

/** Starts the stand-in for every remote service of the app. */
export async function createBackend({
  port = 0,
  host = "127.0.0.1",
  scenario = "default",
  webRoot,
}: Options = {}) {
  const app = Fastify({
    bodyLimit: UPLOAD_BYTES,
    forceCloseConnections: true,
    // Browsers send the app's addresses as they were typed.
    rewriteUrl: ({ url = "/" }) => encodeStrays(url),
  });
  const world = await createWorld();
  plantNewcomer(world);
  await scenarios[scenario](world);

  await app.register(cors, { origin: LOCAL_ORIGIN, methods: ["GET", "POST", "PUT", "PATCH", "DELETE"] });
  answerErrors(app);
  compressAnswers(app);
  addFaults(app, world);

  const content = (name: string) => createService(app, world, { prefix: `/api/${name}`, isEnveloped: true });
  const whole = (name: string) => createService(app, world, { prefix: `/api/${name}`, isEnveloped: false });
  const services = {
    auth: whole("auth"),
    tavio: content("tavio"),
    cash: content("cash"),
    gen: content("gen"),
    page: content("page"),
    event: whole("event"),
  };
  const pictures = createPictures();
  for (const area of areas) area({ app, world, services, pictures });
  if (webRoot) await serveApp(app, world, webRoot);

  const sockets = openSockets(app.server, world, LOCAL_ORIGIN);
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
