/*
 * Keeps notification settings by user in memory and serves the routes that read and change them. A
 * user has no entry before the first change and reads the shared defaults until then. Changes are
 * merged into new objects, so the defaults are never altered. The reward route records its consent
 * through the same change method.
 */
import type { AlarmSettings } from "@/features/notifications/records";
import type { Area } from "../core/createService";
import { HttpError } from "../core/HttpError";
import { daysAgo } from "../core/time";

/**
 * Computed once on loading, so users with default settings share the same time of consent.
 */
const CONSENTED_AT = daysAgo(42);

const FIRST: AlarmSettings = {
  basic: { marketingPush: CONSENTED_AT, nightMarketingPush: null },
  detail: {
    etcSettings: { contactCharacter: true, successAssignment: true, rewardCreator: true, feedBlock: true },
    newsSettings: {
      exposureContent: true,
      announcement: true,
      attendance: true,
      autoPurchase: true,
      referralReward: true,
    },
    socialSettings: {
      newContent: true,
      newFeed: true,
      feedNewComment: true,
      newFollow: true,
      receiveLike: true,
      newComment: true,
      giftPebbit: true,
      newReply: true,
      tasteRecommendation: true,
    },
  },
};

type Group = Record<string, unknown>;

/** Applies valid changes of known settings. */
const merge = <Values extends Group>(
  old: Values,
  change: Group | undefined,
  isValid: (value: unknown) => boolean,
) =>
  Object.fromEntries(
    Object.entries(old).map(([name, value]) => {
      // Walks the known names, so unknown ones in the request are dropped, and invalid values keep
      // the old setting without an error. With { marketingPush: null, other: 1 } only
      // marketingPush changes.
      const next = change?.[name];
      return [name, next !== undefined && isValid(next) ? next : value];
    }),
  ) as Values;

/**
 * A consent is the time it was given, or null if there is none. A plain true is refused.
 */
const isConsent = (value: unknown) =>
  value === null || (typeof value === "string" && !Number.isNaN(Date.parse(value)));
const isSwitch = (value: unknown) => typeof value === "boolean";

/** Notification settings of all users. */
export function createAlarmSettings() {
  const settings = new Map<string, AlarmSettings>();
  const of = (userId: string) => settings.get(userId) ?? FIRST;
  return {
    of,
    change(userId: string, body: { basic?: Group; detail?: Record<string, Group> }) {
      const { basic, detail } = of(userId);
      // Goes through the stored groups, so a request may leave out groups or the whole detail
      // part.
      const groups = Object.entries(detail).map(([name, group]) => [
        name,
        merge(group, body.detail?.[name], isSwitch),
      ]);
      const changed = { basic: merge(basic, body.basic, isConsent), detail: Object.fromEntries(groups) };
      settings.set(userId, changed);
      return changed;
    },
  };
}

export const settingRoutes: Area = ({ world, services: { cash, tavio } }) => {
  const alarmSettings = world.part(createAlarmSettings);
  tavio.get("/alarm/settings", ({ user }) => alarmSettings.of(user.id));
  // The void drops the changed settings, so the handler returns nothing.
  tavio.patch("/alarm/settings", ({ user, body }) => void alarmSettings.change(user.id, body));

  /** Records the consent. The reward follows later by push. */
  cash.post("/marketing-push-rewards", ({ user }) => {
    // A user without a profile gets the same 409 as one who has already taken part.
    const profile = world.profiles.ofAccount(user.zorliUid);
    if (!profile?.canReceiveMarketingPushReward)
      throw new HttpError(409, "Registered already", { userMessage: "이미 참여한 혜택이에요" });
    // Clearing the flag makes a second request fail with 409, so the reward can be claimed once.
    world.profiles.save({ ...profile, canReceiveMarketingPushReward: false });
    // Goes through the same merge, so the night consent and the switches stay as they are.
    alarmSettings.change(user.id, { basic: { marketingPush: new Date().toISOString() } });
  });
};
