/*
 * Offers an app update, streams a dummy package for it and records the app's confirmation. The
 * operator's state decides which label is on offer; the check compares it with the app's own
 * label, and the download accepts only that label.
 */
import { Readable } from "node:stream";
import { setTimeout as wait } from "node:timers/promises";
import type { Area } from "../core/createService";
import { HttpError, notFound } from "../core/HttpError";

const DEPLOYMENT_KEYS = ["local-android", "local-ios"];
const CHUNK_COUNT = 20;
/**
 * Sent 20 times, this makes a package of 1,000,000 bytes that takes about two seconds.
 */
const CHUNK = Buffer.alloc(50_000);
const PAUSE_MS = 100;

/** Slow enough to see the progress in the app. */
async function* sendSlowly() {
  for (let chunk = 0; chunk < CHUNK_COUNT; chunk++) {
    yield CHUNK;
    await wait(PAUSE_MS);
  }
}

/** Service for over-the-air updates. */
export const updateRoutes: Area = ({ app, world }) => {
  app.get<{ Querystring: { deploymentKey?: string; label?: string } }>(
    "/services/updates/check",
    async ({ query }, reply) => {
      if (!DEPLOYMENT_KEYS.includes(query.deploymentKey ?? "")) throw new HttpError(403, "Unknown key");
      const { label, isMandatory } = world.operator.state.scriptUpdate;
      // An empty label means that there is no update to offer.
      const isNew = label !== "" && label !== query.label;
      return reply.send(isNew ? { label, isMandatory, size: CHUNK_COUNT * CHUNK.length } : "null");
    },
  );

  app.get<{ Params: { label: string } }>("/services/updates/packages/:label", ({ params }, reply) => {
    if (params.label !== world.operator.state.scriptUpdate.label) throw notFound("update");
    // The length announced must equal what the generator yields, so both use the same constants.
    return reply
      .header("Content-Length", CHUNK_COUNT * CHUNK.length)
      .type("application/octet-stream")
      .send(Readable.from(sendSlowly()));
  });

  app.post("/services/updates/confirm", ({ body }, reply) => {
    world.receivedRecords.push({ service: "updates/confirm", record: body as object });
    reply.status(204).send();
  });
};
