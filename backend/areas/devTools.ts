/*
 * Lets staff put their onboarding or the story series back to the start; each handler checks the
 * account before it touches any data.
 */
import { isStaffEmail } from "@/lib/isStaffEmail";
import type { Area } from "../core/createService";
import { HttpError } from "../core/HttpError";
import type { Account } from "./accounts/accounts";
import { createSeries } from "./series/createSeries";

const requireStaff = ({ email }: Account) => {
  if (!isStaffEmail(email)) throw new HttpError(403, "For staff only");
};

/** Endpoints for staff to reset data. */
export const devToolRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.post("/onboarding/reset", ({ user }) => {
    requireStaff(user);
    const profile = world.profiles.ofAccount(user.zorliUid);
    if (profile) world.profiles.save({ ...profile, hasOnboarding: false });
    return {};
  });

  tavio.post("/story-series/reset", ({ user }) => {
    requireStaff(user);
    const series = world.part(createSeries);
    // This affects all users: their own series and subscriptions go too, and only a series of one
    // story for each original work is added again.
    series.all.clear();
    series.subscriptions.clear();
    for (const { _id, name, zorliUid, original } of world.catalogue.stories.values()) {
      if (!original.isOriginal) continue;
      // The id is derived from the story, so it is the same after each reset.
      series.addSeeded({
        id: `original-${_id}`,
        name,
        author: zorliUid,
        stories: [_id],
        isOriginal: true,
        followers: 0,
      });
    }
    return {};
  });
};
