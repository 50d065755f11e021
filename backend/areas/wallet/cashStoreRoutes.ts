/*
 * Lets creators turn cash into pebbits and lets users start or cancel automatic purchases. Cash
 * isn't stored: it is derived from message counts at each request, and the wallet only remembers
 * how much was spent. Each request that changes something runs its checks first and throws before
 * the wallet is touched. Plan input goes through `readPlan`, which hands back a choice in the form
 * that `createPlan` expects.
 */
import type { Area } from "../../core/createService";
import { HttpError, refuse } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { presentPlan } from "./autoPurchases";
import type { PlanKind } from "./ledger";

const MESSAGES_PER_CASH = 100;

/** Creators earn cash by the messages in their works. Returns what is left of it. */
export function getCreatorCash(world: World, user: Account): number {
  // Without certification the result is 0, whatever the works have earned.
  if (world.profiles.ofAccount(user.zorliUid)?.isCertifiedCreator !== true) return 0;
  const works = [...world.catalogue.stories.values(), ...world.catalogue.characters.values()].filter(
    ({ zorliUid }) => zorliUid === user.zorliUid,
  );
  const messages = works.reduce((sum, { totalMessageCount }) => sum + totalMessageCount, 0);
  // Rounding down happens on the sum of all works: two works with 150 messages each earn 3, not 2.
  return Math.floor(messages / MESSAGES_PER_CASH) - (world.wallets.of(user.id).spentCash ?? 0);
}

/** Cash that can be exchanged for the same number of pebbits. */
const EXCHANGES = [500, 1000, 3000];
/** Price in won, by pebbits per purchase. */
const PLAN_PRICES: Record<number, number> = { 300: 3000, 500: 4800, 1000: 9400 };
const KINDS: readonly string[] = ["balance", "term"] satisfies PlanKind[];

const isPlanKind = (kind: string): kind is PlanKind => KINDS.includes(kind);

/**
 * Turns the untyped request into a checked plan choice, or throws with a message for the user.
 */
function readPlan(kind: string, body: Record<string, unknown> = {}) {
  const pebbitQuantity = Number(body.pebbitQuantity);
  // A quantity that isn't in the table, or isn't a number at all, gives undefined here and fails
  // the `!price` check below.
  const price = PLAN_PRICES[pebbitQuantity];
  const limit = Number(body.limit);
  // For "term" the limit is a day of the month, otherwise the balance that triggers a purchase. An
  // unknown kind gets the second range too, but `isPlanKind` turns it down.
  const [least, most] = kind === "term" ? [1, 31] : [10, 1000];
  const cardName = String(body.cardName ?? "").trim();
  const cardLastNo = String(body.cardLastNo ?? "");
  if (!isPlanKind(kind) || !price || !Number.isInteger(limit) || limit < least || limit > most)
    throw refuse("고를 수 없는 조건이에요");
  if (!cardName || cardName.length > 20 || !/^\d{4}$/.test(cardLastNo))
    throw refuse("카드 번호의 마지막 네 자리를 적어 주세요");
  // Only one of the two fields is set, and `createPlan` gives a plan a due date only if it finds
  // `recurringDay`.
  const rhythm = kind === "term" ? { recurringDay: limit } : { recurringBalance: limit };
  return { kind, choice: { pebbitQuantity, price, method: { cardName, cardLastNo }, ...rhythm } };
}

/** Serves the web page of the cash store: exchanging cash for pebbits, and automatic purchases. */
export const cashStoreRoutes: Area = ({ world, services: { cash } }) => {
  cash.get("/cash-store", ({ user }) => {
    const { plans } = world.wallets.of(user.id);
    return {
      cash: getCreatorCash(world, user),
      exchanges: EXCHANGES,
      planPrices: PLAN_PRICES,
      plans: { balance: presentPlan(plans.balance), term: presentPlan(plans.term) },
      isVerified: world.verifications.of(user.id).passTypes?.includes("megatalk") ?? false,
    };
  });

  cash.post("/cash-store/exchanges", ({ user, body }) => {
    const quantity = Number(body.quantity);
    // A missing quantity becomes NaN, which isn't in the list either.
    if (!EXCHANGES.includes(quantity)) throw refuse("고를 수 없는 수량이에요");
    if (!world.verifications.of(user.id).passTypes?.includes("megatalk"))
      throw new HttpError(403, "Not verified", { userMessage: "본인인증을 먼저 완료해 주세요" });
    if (getCreatorCash(world, user) < quantity)
      throw new HttpError(402, "Too little cash", { userMessage: "캐시가 부족해요" });
    const wallet = world.wallets.of(user.id);
    // Spending is added up instead of lowering the cash, since `getCreatorCash` subtracts it. With
    // 120,000 messages there are 1200 to spend, and 700 after an exchange of 500.
    wallet.spentCash = (wallet.spentCash ?? 0) + quantity;
    world.wallets.grant(user.id, quantity, "캐시로 받은 페빗");
  });

  cash.post("/auto-purchases/:kind", ({ user, params, body }) => {
    // The bar applies to starting a plan only; a barred user can still cancel one below.
    if (world.operator.state.barsFromBuying)
      throw new HttpError(403, "May not buy", {
        userMessage: "구매가 제한되었어요. 고객센터로 문의해 주세요.",
      });
    const { kind, choice } = readPlan(params.kind, body);
    world.wallets.startPlan(user.id, kind, choice);
  });

  cash.delete("/auto-purchases/:kind", ({ user, params }) => {
    const kind = String(params.kind);
    // An unknown kind is ignored without an error, and so is a plan that doesn't exist.
    if (isPlanKind(kind)) delete world.wallets.of(user.id).plans[kind];
  });
};
