/*
 * Lets users read and change their own talk settings, held in a Map by user id and reached through
 * `world.part`. Both routes read through the same defaults, so a user needs no entry before the
 * first change.
 */
import type { PartyChatSettings } from "@/features/partyChat/records";
import type { Area } from "../../core/createService";
import { notFound } from "../../core/HttpError";

const createSettings = () => new Map<string, PartyChatSettings["userTalk"]>();

/** How each person talks in all their parties. */
export const settingRoutes: Area = ({ world, services: { tavio } }) => {
  const settings = world.part(createSettings);
  const getId = (userId: string) => `party-settings-${userId}`;
  const read = (userId: string) => settings.get(userId) ?? { sendEnabled: false, viewEnabled: true };

  tavio.get(
    "/party-chat-settings",
    ({ user }): PartyChatSettings => ({
      _id: getId(user.id),
      userTalk: read(user.id),
    }),
  );
  tavio.patch("/party-chat-settings/:id", ({ user, params, body }) => {
    // The id is derived from the signed-in user, so a request naming another user's settings gets
    // a 404.
    if (params.id !== getId(user.id)) throw notFound("settings");
    const old = read(user.id);
    // Omitted fields fall back to the current values, so a partial change leaves the other switch
    // alone.
    const { sendEnabled = old.sendEnabled, viewEnabled = old.viewEnabled } = body.userTalk ?? {};
    settings.set(user.id, { sendEnabled: sendEnabled === true, viewEnabled: viewEnabled === true });
  });
};
