import type { Area } from "../core/Area";
import { drawOperatorPage } from "./operatorPage";

export const operatorRoutes: Area = ({ app, world }) => {
  app.get("/operator", (_request, reply) => {
    reply.type("text/html").send(drawOperatorPage());
  });
  app.get("/operator/state", () => world.operator.state);
  app.get("/operator/requests", () => world.requests);
  app.patch("/operator/state", (request) => {
    world.operator.set(request.body as object);
    return world.operator.state;
  });
};
