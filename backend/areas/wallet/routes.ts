import type { CrmReward } from "@/features/rewards/records";
import type { PebbitBalance, PebbitInfo } from "@/features/wallet/records";
import type { Area } from "../../core/Area";
import { HttpError, notFound } from "../../core/HttpError";
import { COSTS } from "./costs";
import { findOnSale, getOffers, OFFER_HOURS, PRODUCTS } from "./products";

const PUSH_REWARD = 200;
const REWARD_DAYS = 30;
/** The marketing messages that carried a reward, by the ids in their links. */
const REWARDING_MESSAGES = { "": ["7", "8"], "crm/": ["9", "10"] };
const REWARD_POPUP: CrmReward["popupConfig"] = {
  title: `페빗 ${PUSH_REWARD}개를 받았어요`,
  body: "기다리던 이야기를 이어서 즐겨 보세요.",
  buttonText: "확인",
};
const inDays = (days: number) => new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString();

const REWARDS: Record<string, number> = { attendance: 50, welcomeMission6: 300, welcomePebbit: 500 };

export const walletRoutes: Area = ({ world, services: { cash, tavio } }) => {
  tavio.open.get("/cash/costs", () => COSTS);

  cash.get("/cash/balance", ({ user }) => world.wallets.balanceOf(user.id));

  cash.get("/cash", ({ user }): PebbitInfo => {
    const { free, paid } = world.wallets.balanceOf(user.id);
    return { hasPaid: world.wallets.of(user.id).payments.length > 0, quantity: free + paid };
  });

  cash.get("/cash/history", ({ user, query }) => {
    const page = Math.max(1, Number(query.page) || 1);
    const limit = Math.max(1, Number(query.limit) || 10);
    const { rows } = world.wallets.of(user.id);
    const getKind = (row: (typeof rows)[number]) => {
      if (world.wallets.isGift(row)) return "supported";
      return row.isConsumed ? "consumed" : "rewarded";
    };
    const type = query.type ?? "all";
    const chosen = rows.filter((row) => type === "all" || type === getKind(row));
    return chosen.slice((page - 1) * limit, page * limit);
  });

  cash.post("/cash/promotion-session", ({ user }) => {
    const wallet = world.wallets.of(user.id);
    wallet.offersEndAt ??= Date.now() + OFFER_HOURS * 60 * 60 * 1000;
  });

  cash.get("/cash/products", ({ user }) => ({
    products: PRODUCTS,
    promotions: getOffers(world.wallets.of(user.id).offersEndAt),
  }));

  /** Plays the phones' stores, which always sell. */
  cash.post("/cash/purchases", ({ user, body }): PebbitBalance => {
    const wallet = world.wallets.of(user.id);
    const product = findOnSale(String(body?.productId), wallet.offersEndAt);
    if (!product) throw new HttpError(410, "판매가 끝난 상품이에요");
    world.wallets.buy(user.id, product);
    return world.wallets.balanceOf(user.id);
  });

  cash.get("/cash/payment-history", ({ user, query }) => {
    const page = Math.max(1, Number(query.page) || 1);
    const limit = Math.max(1, Number(query.limit) || 20);
    const { payments } = world.wallets.of(user.id);
    const chosen =
      query.type && query.type !== "all" ? payments.filter(({ type }) => type === query.type) : payments;
    return { histories: chosen.slice((page - 1) * limit, page * limit) };
  });

  for (const [kind, messages] of Object.entries(REWARDING_MESSAGES)) {
    cash.post(`/marketing-push-rewards/${kind}:id/reward`, ({ user, params }) => {
      if (!messages.includes(params.id)) throw notFound("reward");
      const claim = `${user.id} ${kind}${params.id}`;
      if (world.claimedRewards.has(claim)) throw new HttpError(409, "Claimed already");
      world.claimedRewards.add(claim);
      world.wallets.grant(user.id, PUSH_REWARD, "알림 선물", inDays(REWARD_DAYS));
      return kind ? { expiredAt: inDays(REWARD_DAYS), popupConfig: REWARD_POPUP } : { quantity: PUSH_REWARD };
    });
  }

  cash.open.get("/pebbits/reward/:type", ({ params }) => ({ quantity: REWARDS[params.type] ?? 0 }));
};
