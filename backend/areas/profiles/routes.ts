import type { Area } from "../../core/Area";
import { notFound } from "../../core/HttpError";

export const profileRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.get("/profiles", ({ user }) => {
    const profile = world.profiles.ofAccount(user.zorliUid);
    if (!profile) throw notFound("profile");
    return profile;
  });

  tavio.get("/profiles/onboarding/check", ({ user }) => ({
    hasOnboarding: world.profiles.ofAccount(user.zorliUid)?.hasOnboarding ?? false,
  }));

  tavio.post("/profiles/cost-guide-dismissal", ({ user, body }) => {
    const profile = world.profiles.ofAccount(user.zorliUid);
    if (!profile) throw notFound("profile");
    const pebbitCostGuideDismissal = { ...profile.pebbitCostGuideDismissal, ...body };
    world.profiles.save({ ...profile, pebbitCostGuideDismissal });
  });

  tavio.open.get("/profiles/:zorliUid", ({ params }) => {
    const profile = world.profiles.ofAccount(params.zorliUid);
    if (!profile) throw notFound("profile");
    return profile;
  });

  tavio.patch("/profiles/:profileId/agreement", ({ user, params, body }) => {
    const profile = world.profiles.byId(params.profileId);
    if (!profile || profile.userId !== user.id) throw notFound("profile");
    const { type, isAgreed } = body;
    const others = (profile.agreements ?? []).filter((agreement) => agreement.type !== type);
    world.profiles.save({ ...profile, agreements: [...others, { type, isAgreed: isAgreed === true }] });
  });
};
