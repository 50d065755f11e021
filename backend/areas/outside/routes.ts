import type { Area } from "../../core/Area";

const MOST_RECORDS = 2000;

/** Stands in for the analytics, attribution and monitoring services: it keeps what they were sent. */
export const outsideRoutes: Area = ({ app, world }) => {
  app.post<{ Params: { "*": string } }>("/services/analytics/*", ({ params, body }, reply) => {
    world.received.push({ service: params["*"], record: body as object });
    if (world.received.length > MOST_RECORDS) world.received.shift();
    reply.status(204).send();
  });
  app.get("/operator/received", () => world.received);
};
