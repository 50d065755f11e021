import type { UserVersion } from "@/features/session/records";
import type { Area } from "../../core/Area";
import { HttpError, notFound, unauthorized } from "../../core/HttpError";
import { drawAuthorizePage } from "../../pages/authorizePage";

export const accountRoutes: Area = ({ app, world, services: { auth, tavio } }) => {
  auth.get("/v2/user", ({ user: { id, email, name, zorliUid } }) => ({ id, email, name, zorliUid }));

  auth.open.post("/v2/token/refresh", ({ body }) => {
    if (world.operator.state.refusesRenewal) throw unauthorized();
    return world.sessions.renew(String(body?.refreshToken));
  });

  // The sign-in pages open a session once the person has proved who they are.
  auth.open.post("/v2/session", ({ body }) => {
    const account = world.accounts.find(String(body?.userId));
    if (!account) throw notFound("account");
    return world.sessions.open(account.id);
  });

  app.get<{ Querystring: { provider?: string } }>("/api/auth/v2/authorize", (request, reply) => {
    const { provider } = request.query;
    if (provider !== "kakao" && provider !== "apple") throw new HttpError(400, "Unknown provider");
    const [first] = world.accounts.all();
    if (!first) throw notFound("account");
    reply.type("text/html").send(drawAuthorizePage(provider, first));
  });

  tavio.get("/user/version", ({ user }): UserVersion => ({ userVersion: user.userVersion }));
};
