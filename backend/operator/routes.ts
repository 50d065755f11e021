import type { FastifyRequest } from "fastify";
import type { Area } from "../core/createService";
import { HttpError, notFound } from "../core/HttpError";
import { drawOperatorPage } from "./operatorPage";

const LOOPBACK = /^(::1|(::ffff:)?127\.)/;
const LOCAL_HOSTS = ["localhost", "127.0.0.1", "[::1]"];

/** Also checks the host name, since requests through tunnels or DNS rebinding have a local address, too. */
const isLocalRequest = ({ ip, hostname }: FastifyRequest): boolean =>
  LOOPBACK.test(ip) && LOCAL_HOSTS.includes(hostname);

export const operatorRoutes: Area = ({ app, world }) => {
  // With HOST=0.0.0.0 the backend is open to the network, but not the operator's page.
  app.addHook("onRequest", async (request) => {
    if (!request.routeOptions.url?.startsWith("/operator") || isLocalRequest(request)) return;
    throw new HttpError(403, "The operator's page opens on the backend's own computer only");
  });

  app.get("/operator", (_request, reply) => {
    reply.type("text/html").send(drawOperatorPage());
  });
  app.get("/operator/state", () => world.operator.state);
  app.get("/operator/requests", () => world.requestLog);
  app.patch("/operator/state", (request) => {
    world.operator.set(request.body as object);
    return world.operator.state;
  });
  /** Creates an id token for a user, for tests. */
  app.post<{ Body: { userId?: string } }>("/operator/sign-in-keys", ({ body }) => {
    const account = world.accounts.find(String(body?.userId));
    if (!account) throw notFound("account");
    return { idToken: world.signInKeys.issue(account.id) };
  });
};
