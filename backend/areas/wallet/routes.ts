/*
 * Serves the store and the pebbit balance over HTTP: handlers read or change the wallets in
 * `world.wallets` and shape the result for the app. Balances and histories come from a wallet's
 * rows and payments, while packs and the offer are constants here, with only the offer's end
 * stored per wallet. A promotion session has to start before the offer is listed or can be bought,
 * because both check `offersEndAt`. Purchases and push rewards end in `buy` and `grant`, which
 * write the history that balances are summed from.
 */
import type { CrmReward } from "@/features/rewards/records";
import type {
  PaymentHistoryEntry,
  PebbitBalance,
  PebbitInfo,
  ProductDTO,
  PromotionDTO,
  UsageHistoryEntry,
} from "@/features/wallet/records";
import { DEFAULT_COSTS } from "@/lib/prices";
import type { Area } from "../../core/createService";
import { HttpError } from "../../core/HttpError";
import { presentPlan } from "./autoPurchases";
import { getReward } from "./getReward";
import type { Payment, Wallet } from "./ledger";

const REFUND_MS = 7 * 24 * 60 * 60 * 1000;

type Question = { page?: string; limit?: string; type?: string };

/** A page of the entries with the given type. Pages start at 1. */
function takePage<Row extends { type: string }>(rows: Row[], { type = "all", ...query }: Question) {
  // Query values arrive as text. A missing, zero or unreadable page becomes 1, and so does a
  // negative one.
  const page = Math.max(1, Number(query.page) || 1);
  // Missing, 0 or unreadable gives 10; the rest is kept within 1 and 100, so "500" becomes 100 and
  // "-3" becomes 1.
  const limit = Math.min(100, Math.max(1, Number(query.limit) || 10));
  // Filtering comes before slicing, so pages count matching rows only. Page 2 with limit 10 takes
  // indexes 10 to 19, and a page past the end is empty.
  return rows.filter((row) => type === "all" || type === row.type).slice((page - 1) * limit, page * limit);
}

/**
 * A refunded payment still counts as having paid; a failed one doesn't.
 */
const hasPaid = ({ payments }: Wallet) => payments.some(({ status }) => status !== "failPurchase");

function presentPayment({ type, ...payment }: Payment): PaymentHistoryEntry {
  const isLate = Date.now() - Date.parse(payment.paymentDate) > REFUND_MS;
  // Returns a changed copy. The stored payment keeps `possibleRefund`, so lateness is worked out
  // anew for each request.
  return payment.status === "possibleRefund" && isLate ? { ...payment, status: "impossibleRefund" } : payment;
}

const pack = (quantity: number, won: number, bonusQuantity = 0, isRecommend = false): ProductDTO => ({
  productId: `pebbit_${quantity}`,
  productName: `페빗 ${quantity.toLocaleString("en-US")}개`,
  quantity,
  bonusQuantity,
  imageUrl: `/cdn/packs/${quantity}.webp`,
  isRecommend,
  originalPrice: won,
  price: { app: won },
  type: "pebbit",
});

const PRODUCTS = [
  pack(300, 3300),
  pack(1000, 9900, 50),
  pack(3000, 28500, 300, true),
  pack(5000, 46000, 700),
  pack(10000, 89000, 2000),
];

/** The offer ends this long after the user's first visit to the store. */
const OFFER_HOURS = 3;
/**
 * `findOnSale` charges `discountedPrice`. The rate is written by hand, so the three numbers must
 * change together: 9900 is 50% off 19800.
 */
const OFFER: Omit<PromotionDTO, "expiresAt"> = {
  promotionId: "first-pack",
  productId: "pebbit_2000_first",
  productName: "페빗 2,000개",
  quantity: 2000,
  bonusQuantity: 200,
  imageUrl: "/cdn/packs/2000.webp",
  originalPrice: 19800,
  title: "지금만 반값",
  discountedPrice: 9900,
  discountRate: 50,
  buttonLabel: "반값으로 충전하기",
};

/**
 * A wallet without a promotion session has no end time; the default 0 lies in the past and gives
 * an empty list.
 */
const getOffers = (endsAt = 0): PromotionDTO[] =>
  endsAt > Date.now() ? [{ ...OFFER, expiresAt: new Date(endsAt).toISOString() }] : [];

/** The product or offer with this id, if the user can buy it now. */
function findOnSale(productId: string, offersEndAt?: number) {
  // Looking the offer up through `getOffers` applies the time limit here, too: once it has ended,
  // its id is no longer found.
  const offer = getOffers(offersEndAt).find((each) => each.productId === productId);
  // Offers and packs keep their price in different shapes. Both branches flatten it to one number,
  // which the purchase takes as `won`.
  if (offer) return { ...offer, price: offer.discountedPrice };
  const product = PRODUCTS.find((each) => each.productId === productId);
  return product && { ...product, price: product.price.app };
}

const PUSH_REWARD = 200;
const REWARD_DAYS = 30;
/** Ids of rewards in links, by path. */
const REWARDING_MESSAGES = { "": ["7", "8"], "crm/": ["9", "10"] };
const REWARD_POPUP: CrmReward["popupConfig"] = {
  title: `페빗 ${PUSH_REWARD}개를 받았어요`,
  body: "기다리던 이야기를 이어서 즐겨 보세요.",
  buttonText: "확인",
};
const inDays = (days: number) => new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString();

export const walletRoutes: Area = ({ world, services: { cash, tavio } }) => {
  tavio.open.get("/cash/costs", () => DEFAULT_COSTS);

  cash.get("/cash/balance", ({ user }) => world.wallets.balanceOf(user.id));

  cash.get("/cash", ({ user }): PebbitInfo => {
    const { free, paid } = world.wallets.balanceOf(user.id);
    return { hasPaid: hasPaid(world.wallets.of(user.id)), quantity: free + paid };
  });

  cash.get("/cash/history", ({ user, query }) =>
    takePage(world.wallets.of(user.id).rows, query).map(({ type, ...row }): UsageHistoryEntry => row),
  );

  cash.get("/cash/payment-history", ({ user, query }) => ({
    histories: takePage(world.wallets.of(user.id).payments, query).map(presentPayment),
  }));

  cash.get("/cash/abuse", () => world.operator.state.barsFromBuying);

  for (const kind of ["balance", "term"] as const)
    cash.get(`/auto-purchases/${kind}`, ({ user }) => presentPlan(world.wallets.of(user.id).plans[kind]));

  cash.post("/cash/promotion-session", ({ user }) => {
    const wallet = world.wallets.of(user.id);
    // `??=` keeps the first end time, so opening the store again doesn't prolong the offer.
    wallet.offersEndAt ??= Date.now() + OFFER_HOURS * 60 * 60 * 1000;
  });

  cash.get("/cash/products", ({ user }) => ({
    products: PRODUCTS,
    promotions: getOffers(world.wallets.of(user.id).offersEndAt),
  }));

  /** Simulates the app stores. Every payment succeeds. */
  cash.post("/cash/purchases", ({ user, body }): PebbitBalance => {
    if (world.operator.state.barsFromBuying)
      throw new HttpError(403, "May not buy", {
        userMessage: "구매가 제한되었어요. 고객센터로 문의해 주세요.",
      });
    const { offersEndAt } = world.wallets.of(user.id);
    const product = findOnSale(String(body.productId), offersEndAt);
    if (!product) throw new HttpError(410, "Not on sale", { userMessage: "판매가 끝난 상품이에요" });
    // The request only picks the product id; price and quantities come from the lists above. The
    // pack of 1000 adds 1000 paid and 50 free pebbits.
    world.wallets.buy(user.id, {
      productName: product.productName,
      won: product.price,
      paymentMethod: "인앱 결제",
      pebbit: { defaultQuantity: product.quantity, defaultBonusQuantity: product.bonusQuantity },
    });
    return world.wallets.balanceOf(user.id);
  });

  for (const [kind, messages] of Object.entries(REWARDING_MESSAGES)) {
    // `kind` goes into the path as it is, slash included: "crm/" gives
    // `/marketing-push-rewards/crm/:id/reward`.
    cash.post(`/marketing-push-rewards/${kind}:id/reward`, ({ user, params }) => {
      if (!messages.includes(params.id))
        throw new HttpError(404, "No such reward", { userMessage: "찾을 수 없는 선물이에요" });
      // The key joins user, kind and id, as in "user-jiu crm/9", so each user can claim each
      // reward once.
      const claim = `${user.id} ${kind}${params.id}`;
      if (world.claimedRewards.has(claim))
        throw new HttpError(409, "Claimed already", { userMessage: "이미 받은 선물이에요" });
      // No `await` stands between the check and this line, so two simultaneous requests can't both
      // get the reward.
      world.claimedRewards.add(claim);
      world.wallets.grant(user.id, PUSH_REWARD, "알림 선물", inDays(REWARD_DAYS));
      return kind ? { expiredAt: inDays(REWARD_DAYS), popupConfig: REWARD_POPUP } : { quantity: PUSH_REWARD };
    });
  }

  cash.open.get("/pebbits/reward/:type", ({ params }) => ({ quantity: getReward(world, params.type) }));
};
