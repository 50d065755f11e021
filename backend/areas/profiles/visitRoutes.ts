import type { ContentSearchPage } from "@/features/search/records";
import { uuid } from "@/lib/uuid";
import type { Area } from "../../core/Area";
import { badRequest, HttpError, notFound } from "../../core/HttpError";
import { paginate } from "../../core/paginate";
import { HOUSE_ACCOUNT } from "../../seed/people";
import { listWorks, toSearchItem } from "../search/findWorks";
import { sortWorks } from "../series/sortWorks";

/** What visitors find on somebody's page, and what they can give. */
export const profileVisitRoutes: Area = ({ world, services: { tavio } }) => {
  /** Each gift is given once, however late it is asked for again. */
  const gifts = new Set<string>();

  tavio.open.get("/content/:userId", ({ user, params, query }): ContentSearchPage => {
    const type = query.type === "character" ? "character" : "story";
    const isHouse = params.userId === `user-${HOUSE_ACCOUNT.id}`;
    const works = listWorks(world, user, type).filter(({ creator, original }) =>
      isHouse ? original?.isOriginal : creator.userId === params.userId,
    );
    const { items, nextCursor } = paginate(sortWorks(works, query.sort), query);
    return {
      contents: items.map((work) => toSearchItem(type, work)),
      totalCount: works.length,
      nextCursor,
    };
  });

  tavio.post("/profiles/support", ({ user, body, request }) => {
    const amount = body?.supportQuantity;
    if (!Number.isSafeInteger(amount) || amount <= 0) throw badRequest("No such gift");
    const receiver = world.profiles.all().find(({ userId }) => userId === body.receiverUserId);
    if (!receiver) throw notFound("profile");
    if (receiver.userId === user.id) throw badRequest("Nobody gives to themselves");
    const gift = [user.id, receiver.userId, amount, request.headers["idempotency-key"] ?? uuid()].join(" ");
    if (gifts.has(gift)) return;
    const isCertified = receiver.isCertifiedCreator === true;
    if (!world.wallets.give(user.id, { id: receiver.userId, isCertified }, amount))
      throw new HttpError(402, "Too few paid pebbits", {
        userMessage: "유료 페빗가 부족해요. 충전한 뒤 다시 선물해 주세요",
      });
    gifts.add(gift);
  });
};
