/*
 * Stands in for the services that the app reports to. Batches, single events and characters all
 * pass through addRecord into one list in the world, which /operator/received returns. The
 * attribution link comes from the operator's state instead.
 */
import { randomUUID } from "node:crypto";
import type { Area } from "../core/createService";

const MAX_RECORDS = 2000;

/** Event, analytics, attribution and monitoring services: records what the app sends. */
export const externalServiceRoutes: Area = ({ app, world, services }) => {
  const addRecord = (service: string, record: object) => {
    world.receivedRecords.push({ service, record });
    // One record goes in and at most one comes out, so the list stays at 2000 and loses its oldest
    // first.
    if (world.receivedRecords.length > MAX_RECORDS) world.receivedRecords.shift();
  };
  app.post<{ Body: typeof world.receivedRecords }>("/services/analytics/batch", ({ body }, reply) => {
    for (const { service, record } of body) addRecord(service, record);
    reply.status(204).send();
  });
  app.get("/services/analytics/attribution/link", () => ({ link: world.operator.state.campaignLink }));
  app.post("/services/events/v1/track", async ({ headers, body }, reply) => {
    if (!headers["api-key"]) return reply.status(401).send({ message: "The api-key is missing" });
    // The app retries events with the same idempotency key.
    const key = `event ${headers["idempotency-key"] ?? randomUUID()}`;
    // An event without an idempotency key gets a random one, so it is recorded as new.
    await world.idempotencyCache.getOrRun(key, async () => addRecord("pomaro", body as object));
    return reply.status(204).send();
  });
  services.event.open.post("/characters", ({ body }) => addRecord("event", body));
  app.get("/operator/received", () => world.receivedRecords);
};
