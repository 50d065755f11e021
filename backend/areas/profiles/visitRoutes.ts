/*
 * Lists a user's works for profile pages and accepts gifts. Works are filtered, sorted and then
 * paged, and totalCount is taken from the filtered list. A gift has to pass the check of its
 * amount and the comparison with earlier keys before giveGift runs.
 */
import type { ContentSearchPage } from "@/features/search/records";
import { uuid } from "@/lib/uuid";
import type { Area } from "../../core/createService";
import { badRequest } from "../../core/HttpError";
import { paginate } from "../../core/input";
import { HOUSE_ACCOUNT } from "../../seed/people";
import { listWorks, toSearchItem } from "../search/findWorks";
import { sortWorks } from "../series/sortWorks";
import { giveGift } from "../wallet/giveGift";

/** Works and gifts on profile pages. */
export const profileVisitRoutes: Area = ({ world, services: { tavio } }) => {
  /** Keys of gifts, to ignore repeated requests. */
  const gifts = new Set<string>();

  tavio.open.get("/content/:userId", ({ user, params, query }): ContentSearchPage => {
    const type = query.type === "character" ? "character" : "story";
    const isHouse = params.userId === `user-${HOUSE_ACCOUNT.id}`;
    // An author without a profile yields undefined here, which equals no requested id.
    const works = listWorks(world, user, type).filter(({ zorliUid, original }) =>
      isHouse ? original?.isOriginal : world.profiles.ofAccount(zorliUid)?.userId === params.userId,
    );
    const { items, nextCursor } = paginate(sortWorks(works, query.sort), query);
    return {
      contents: items.map((work) => toSearchItem(world, type, work)),
      totalCount: works.length,
      nextCursor,
    };
  });

  tavio.post("/profiles/support", ({ user, body, request }) => {
    const amount = body.supportQuantity;
    if (!Number.isSafeInteger(amount) || amount <= 0) throw badRequest("No such gift");
    const receiver = world.profiles.all().find(({ userId }) => userId === body.receiverUserId);
    // The amount is part of the key, so the same idempotency key with another amount counts as a
    // separate gift.
    const gift = [user.id, receiver?.userId, amount, request.headers["idempotency-key"] ?? uuid()].join(" ");
    if (gifts.has(gift)) return;
    giveGift(world, user, { to: receiver?.zorliUid ?? "", amount, link: `user/${user.zorliUid}` });
    // Remembered last, so that a gift refused with an error doesn't block its retry.
    gifts.add(gift);
  });
};
