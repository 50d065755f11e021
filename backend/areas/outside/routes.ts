import { randomUUID } from "node:crypto";
import type { Area } from "../../core/createService";

const MOST_RECORDS = 2000;

/** Stands in for the event, analytics, attribution and monitoring services: it keeps what they were sent. */
export const outsideRoutes: Area = ({ app, world, services }) => {
  const keep = (service: string, record: object) => {
    world.received.push({ service, record });
    if (world.received.length > MOST_RECORDS) world.received.shift();
  };
  app.post<{ Body: typeof world.received }>("/services/analytics/batch", ({ body }, reply) => {
    for (const { service, record } of body) keep(service, record);
    reply.status(204).send();
  });
  app.get("/services/analytics/attribution/link", () => ({ link: world.operator.state.campaignLink }));
  app.post("/services/events/v1/track", async ({ headers, body }, reply) => {
    if (!headers["api-key"]) return reply.status(401).send({ message: "The api-key is missing" });
    // An app that missed the answer sends the event again under the same key.
    const key = `event ${headers["idempotency-key"] ?? randomUUID()}`;
    await world.answers.once(key, async () => keep("pomaro", body as object));
    return reply.status(204).send();
  });
  services.event.open.post("/characters", ({ body }) => keep("event", body));
  app.get("/operator/received", () => world.received);
};
