import type { Area } from "../core/Area";
import { HttpError, notFound } from "../core/HttpError";
import { isFromThisComputer } from "./isFromThisComputer";
import { drawOperatorPage } from "./operatorPage";

export const operatorRoutes: Area = ({ app, world }) => {
  // A backend that phones can reach is open to the whole network; its switches are not.
  app.addHook("onRequest", async (request) => {
    if (!request.routeOptions.url?.startsWith("/operator") || isFromThisComputer(request)) return;
    throw new HttpError(403, "The operator's page opens on the backend's own computer only");
  });

  app.get("/operator", (_request, reply) => {
    reply.type("text/html").send(drawOperatorPage());
  });
  app.get("/operator/state", () => world.operator.state);
  app.get("/operator/requests", () => world.requests);
  app.patch("/operator/state", (request) => {
    world.operator.set(request.body as object);
    return world.operator.state;
  });
  /** Proves to the sign-in that somebody is who the operator says: for tests. */
  app.post<{ Body: { userId?: string } }>("/operator/sign-in-keys", ({ body }) => {
    const account = world.accounts.find(String(body?.userId));
    if (!account) throw notFound("account");
    return { idToken: world.signInKeys.issue(account.id) };
  });
};
