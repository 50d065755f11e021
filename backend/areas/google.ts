/*
 * Serves the Google sign-in page and its account list, then turns a chosen account into a code and
 * that code into an id token. Both exchanges go through world.signInKeys: the choice issues a key
 * for the account's id, and the token route spends it and issues another key for the same user.
 */
import type { Area } from "../core/createService";
import { badRequest } from "../core/HttpError";
import { newcomer } from "../seed/people";
import { sendPage } from "./webPages";

const MAX_ACCOUNTS = 3;

/** The name in the address identifies the user, even after they deleted their account. */
const getOwner = (email = "") => email.split("@")[0];

/** Google sign-in: choosing an account returns a code, which is exchanged for an id token. */
export const googleRoutes: Area = ({ app, world }) => {
  app.get("/services/google/availability", () => ({ isAvailable: true }));
  app.get("/services/google/choose-account", (_request, reply) => sendPage(reply, "services", "google"));
  // The index counts within all accounts, so the newcomer is kept at a later position too and the
  // list can exceed MAX_ACCOUNTS.
  const getDeviceAccounts = () =>
    world.accounts
      .all()
      .filter(({ email }, index) => index < MAX_ACCOUNTS || getOwner(email) === newcomer.id);
  app.get("/services/google/accounts", () =>
    getDeviceAccounts().map(({ id, name, email }) => ({
      id,
      name,
      email,
      picture: `/cdn/people/${getOwner(email)}_w200.webp`,
    })),
  );
  app.post<{ Body: { userId?: string } }>("/services/google/choice", ({ body }) => {
    // Searching the offered list, not all accounts, rejects ids that the page didn't show.
    const account = getDeviceAccounts().find(({ id }) => id === body?.userId);
    if (!account) throw badRequest("The device has no such account");
    return { code: world.signInKeys.issue(account.id) };
  });
  app.post<{ Body: { code?: string } }>("/services/google/token", ({ body }) => {
    const userId = world.signInKeys.spend(String(body?.code));
    if (!userId) throw badRequest("The code is unknown or spent");
    return { idToken: world.signInKeys.issue(userId) };
  });
};
