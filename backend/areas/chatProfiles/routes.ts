/*
 * Exposes listing, adding, changing and removing personas under a profile's path. Each handler is
 * wrapped in `own`, which compares the profile in the path with that of the signed-in account
 * before the persona store is touched.
 */
import type { Area } from "../../core/createService";
import { notFound } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { createChatProfiles } from "./createChatProfiles";

type Context = { user: Account; params: { profileId: string; id: string }; body: object };

export const chatProfileRoutes: Area = ({ world, services: { tavio } }) => {
  const profiles = world.part(createChatProfiles);
  const path = "/profiles/:profileId/chat-profiles";

  /** Restricts the endpoint to the user's own profile. */
  const own =
    <Answer>(answer: (context: Context) => Answer) =>
    (context: Context) => {
      // An account without a profile gives undefined, which equals no path parameter, so it is
      // refused as well.
      if (world.profiles.ofAccount(context.user.zorliUid)?._id !== context.params.profileId)
        throw notFound("profile");
      return answer(context);
    };

  tavio.get(
    path,
    own(({ user }) => ({ chatProfiles: profiles.of(user.id) })),
  );
  tavio.post(
    path,
    own(({ user, body }) => profiles.add(user.id, body)),
  );
  tavio.patch(
    `${path}/:id`,
    own(({ user, params, body }) => profiles.change(user.id, params.id, body)),
  );
  tavio.delete(
    `${path}/:id`,
    own(({ user, params }) => profiles.remove(user.id, params.id)),
  );
};
