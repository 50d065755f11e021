/*
 * Serves profile pages: reading and changing profiles, lists of followers, an author's works and
 * gifts. Handlers that change a profile look it up in the world's store, build a changed copy and
 * save it whole. Routes with a profileId share find and findOwn, and the latter restricts a route
 * to the owner. Routes on tavio.open also answer visitors who aren't signed in.
 */
import type { ContentSearchPage } from "@/features/search/records";
import { uuid } from "@/lib/uuid";
import type { Area } from "../../core/createService";
import { badRequest, HttpError, notFound } from "../../core/HttpError";
import { paginate } from "../../core/input";
import { OFFICIAL_ACCOUNT } from "../../seed/people";
import type { Account } from "../accounts/accounts";
import { changeBadge } from "../assignments/assignments";
import { canSeeAdult } from "../content/access";
import { createFollows } from "../follows";
import { listWorks, toSearchItem } from "../search/findResults";
import { sortWorks } from "../series/sortWorks";
import { giveGift } from "../wallet/giveGift";
import { changeProfile, findFormErrors } from "./changeProfile";
import { presentFollow, presentProfile } from "./presentProfile";

export const profileRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.get("/profiles", ({ user }) => {
    const profile = world.profiles.ofAccount(user.zorliUid);
    if (!profile) throw notFound("profile");
    return presentProfile(world, profile, user);
  });

  tavio.get("/profiles/onboarding/check", ({ user }) => ({
    hasOnboarding: world.profiles.ofAccount(user.zorliUid)?.hasOnboarding ?? false,
  }));

  // Errors are the normal result here and don't fail the request; an empty object means that the
  // form is valid.
  tavio.post("/profiles/validate-inputs", ({ body }) => findFormErrors(body));

  tavio.post("/profiles/cost-guide-dismissal", ({ user, body }) => {
    const profile = world.profiles.ofAccount(user.zorliUid);
    if (!profile) throw notFound("profile");
    // Merges over the stored dismissals, so keys missing from the request remain.
    const pebbitCostGuideDismissal = { ...profile.pebbitCostGuideDismissal, ...body };
    world.profiles.save({ ...profile, pebbitCostGuideDismissal });
  });

  tavio.patch("/profiles/ui-setting", ({ user, body }) => {
    const profile = world.profiles.ofAccount(user.zorliUid);
    if (!profile) throw notFound("profile");
    // Without this check, a missing value would overwrite the stored setting with undefined.
    if (typeof body.isEpisodeBubbleEnabled !== "boolean")
      throw badRequest("isEpisodeBubbleEnabled is missing");
    const { isEpisodeBubbleEnabled } = body;
    world.profiles.save({ ...profile, uiSetting: { ...profile.uiSetting, isEpisodeBubbleEnabled } });
  });

  // Takes the zorliUid, such as "jiu", whereas the routes below expect the profile's _id, such as
  // "profile-jiu".
  tavio.open.get("/profiles/:zorliUid", ({ user, params }) => {
    const profile = world.profiles.ofAccount(params.zorliUid);
    if (!profile) throw notFound("profile");
    return presentProfile(world, profile, user);
  });

  const find = (id: string) => {
    const profile = world.profiles.byId(id);
    if (!profile) throw notFound("profile");
    return profile;
  };
  // Answers a foreign profile with the same 404 as an unknown one.
  const findOwn = (id: string, user: Account) => {
    const profile = find(id);
    if (profile.userId !== user.id) throw notFound("profile");
    return profile;
  };

  tavio.patch("/profiles/:profileId", ({ user, params, body }) => {
    // Works on a copy that is only saved at the end, so an invalid field or a missing adult
    // verification prevents the save.
    const changed = {
      ...changeProfile(findOwn(params.profileId, user), body),
      ...changeBadge(world, user, body.representativeAssignmentType),
    };
    // Only switching the setting on needs verification; anybody can switch it off.
    if (body.isAllowSensitiveContents === true && !canSeeAdult(world, user))
      throw new HttpError(403, "Not verified", { userMessage: "성인 인증이 필요해요" });
    world.profiles.save(changed);
  });

  tavio.open.get("/profiles/:profileId/share-url", ({ params, request }) => ({
    shareUrl: `${request.protocol}://${request.host}/user/${find(params.profileId).zorliUid}`,
  }));

  tavio.get("/profiles/:profileId/following-status", ({ user, params }) => {
    const { isFollowing, notificationSetting } = presentProfile(world, find(params.profileId), user);
    // The owner's view carries no computed isFollowing, hence the fallback.
    return { isFollowing: isFollowing ?? false, notificationSetting };
  });

  // Both routes differ only in the direction of the follows and in the key of the answer.
  for (const list of ["followers", "followings"] as const) {
    tavio.get(`/profiles/:profileId/${list}`, ({ user, params, query }) => {
      const { zorliUid } = findOwn(params.profileId, user);
      const follows = world.part(createFollows);
      const people = list === "followers" ? follows.followersOf(zorliUid) : follows.followedBy(zorliUid);
      const { items, nextCursor } = paginate(people, query);
      // Accounts without a profile are dropped after paging, so a page can be shorter than
      // requested while its cursor still fits.
      return { [list]: items.flatMap((other) => presentFollow(world, user, other) ?? []), nextCursor };
    });
  }

  tavio.patch("/profiles/:profileId/agreement", ({ user, params, body }) => {
    const profile = findOwn(params.profileId, user);
    const { type, isAgreed } = body;
    // Removes the earlier answer of the same type, so the new one replaces it instead of standing
    // beside it.
    const others = (profile.agreements ?? []).filter((agreement) => agreement.type !== type);
    world.profiles.save({ ...profile, agreements: [...others, { type, isAgreed: isAgreed === true }] });
  });
};

/** Works and gifts on profile pages. */
export const profileVisitRoutes: Area = ({ world, services: { tavio } }) => {
  /** Keys of gifts, to ignore repeated requests. */
  const gifts = new Set<string>();

  tavio.open.get("/content/:userId", ({ user, params, query }): ContentSearchPage => {
    const type = query.type === "character" ? "character" : "story";
    const isHouse = params.userId === `user-${OFFICIAL_ACCOUNT.id}`;
    // The official account lists works marked as original, whoever wrote them. For other users the
    // author's profile decides, so works of deleted accounts never match.
    const works = listWorks(world, user, type).filter(({ zorliUid, original }) =>
      isHouse ? original?.isOriginal : world.profiles.ofAccount(zorliUid)?.userId === params.userId,
    );
    // Sorts before paging, as otherwise each page would only be ordered within itself.
    const { items, nextCursor } = paginate(sortWorks(works, query.sort), query);
    return {
      contents: items.map((work) => toSearchItem(world, type, work)),
      totalCount: works.length,
      nextCursor,
    };
  });

  tavio.post("/profiles/support", ({ user, body, request }) => {
    const amount = body.supportQuantity;
    // Number.isSafeInteger doesn't convert its argument, so the text "100" is refused like 1.5 or
    // -100.
    if (!Number.isSafeInteger(amount) || amount <= 0) throw badRequest("No such gift");
    const receiver = world.profiles.all().find(({ userId }) => userId === body.receiverUserId);
    // A repeated request matches when sender, receiver, amount and idempotency key are equal.
    // Without the header, a random id makes each request a new gift.
    const gift = [user.id, receiver?.userId, amount, request.headers["idempotency-key"] ?? uuid()].join(" ");
    // A repeat ends like a success, but nothing is given again.
    if (gifts.has(gift)) return;
    giveGift(world, user, { to: receiver?.zorliUid ?? "", amount, link: `user/${user.zorliUid}` });
    // Only reached when giveGift doesn't throw, so a refused gift can be tried again with the same
    // key.
    gifts.add(gift);
  });
};
