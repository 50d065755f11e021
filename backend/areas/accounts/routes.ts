/*
 * Registers the endpoints for signing in, renewing a session, verifying an age and deleting an
 * account. Sign-in has two ways that meet in `/v2/session`: a one-time key issued by the provider
 * redirect, or a code created for an email. Either is spent there and exchanged for a token pair,
 * which `/v2/token/refresh` later renews. Deletion goes through the stores one by one and handles
 * the account record last.
 */
import { randomInt } from "node:crypto";
import dayjs from "dayjs";
import type { UserVersion } from "@/features/session/records";
import type { Area } from "../../core/createService";
import { badRequest, refuse, unauthorized } from "../../core/HttpError";
import type { World } from "../../world";
import { createFollows } from "../follows";
import { leave } from "../partyChat/membership";
import { createSeries } from "../series/createSeries";
import type { Account } from "./accounts";

/** Deletes a user's data. Works and comments stay without the name. */
function deleteAccount(world: World, { id, zorliUid }: Account) {
  const { all, subscriptions } = world.part(createSeries);
  // Only a subscription that existed lowers the count, because `delete` returns false for the
  // others.
  for (const series of all.values())
    if (subscriptions.delete(`${id} ${series._id}`)) series.subscriberCount -= 1;
  world.part(createFollows).forget(zorliUid);
  for (const membership of world.parties.of(id)) leave(world, membership);
  for (const room of world.chats.of(id)) world.chats.remove(room._id);
  for (const { character } of world.characterChats.of(id)) world.characterChats.removeOf(id, character._id);
  world.wallets.empty(id);
  world.profiles.remove(zorliUid);
  world.accounts.replace(id);
}

const ADULT_AGE = 19;

export const accountRoutes: Area = ({ app, world, services: { auth, tavio } }) => {
  // `createdAt` and `userVersion` are taken out of the answer. The version has its own route
  // below.
  auth.get("/v2/user", ({ user: { createdAt, userVersion, ...details } }) => details);

  auth.open.post("/v2/token/refresh", ({ body }) => {
    // While the operator state refuses renewal, even a valid refresh token gets this error.
    if (world.operator.state.refusesRenewal) throw unauthorized();
    return world.sessions.renew(String(body.refreshToken));
  });

  auth.open.post("/v2/email-codes", ({ body }) => {
    const email = String(body.email);
    const account = world.accounts.all().find((each) => each.email === email);
    if (!account) throw refuse("이 이메일로 가입한 계정이 없어요", 404);
    // The upper bound is exclusive, so codes run from 100000 to 999999 and have six digits without
    // padding.
    const code = String(randomInt(100_000, 1_000_000));
    // A new code replaces the earlier one for this email and starts again with zero guesses.
    world.signInKeys.mail(email, account.id, code);
    return { code };
  });

  // Used by the sign-in pages.
  auth.open.post("/v2/session", ({ body }) => {
    const { idToken, email, code } = body;
    // A key wins over a mailed code if both are sent. It is deleted when it is read, so a second
    // request with the same key fails.
    const id = idToken
      ? world.signInKeys.spend(String(idToken))
      : world.signInKeys.spendMailed(String(email), String(code));
    const account = id && world.accounts.find(id);
    // Wrong keys, wrong codes and accounts that are gone get the same answer.
    if (!account) throw refuse("로그인 정보가 맞지 않아요. 다시 확인해 주세요");
    return world.sessions.open(account.id);
  });

  // Replaces the provider's pages with an immediate redirect.
  app.get<{ Querystring: { provider?: string } }>("/api/auth/v2/authorize", ({ query }, reply) => {
    if (query.provider !== "kakao" && query.provider !== "apple") throw badRequest("Unknown provider");
    const [first] = world.accounts.all();
    if (!first) throw badRequest("No account is left");
    reply.redirect(`/web/sso/welcome?idToken=${world.signInKeys.issue(first.id)}`);
  });

  auth.delete("/v2/user", ({ user }) => deleteAccount(world, user));

  auth.post("/v2/verifications", ({ user, body }) => {
    // Any value other than "megatalk" counts as "safety", the type with the age check.
    const type = body.type === "megatalk" ? "megatalk" : "safety";
    const birth = dayjs(String(body.birth));
    if (!birth.isValid()) throw refuse("생년월일을 다시 확인해 주세요");
    // Someone born on 2000-05-10 is refused until 2019-05-10 begins and passes from that day on.
    if (type === "safety" && birth.add(ADULT_AGE, "year").isAfter(dayjs())) {
      throw refuse("만 19세 이상만 인증할 수 있어요");
    }
    world.verifications.pass(user.id, type);
  });

  tavio.get("/user/version", ({ user }): UserVersion => ({ userVersion: user.userVersion }));
};
