import type { CashUsage } from "@/features/chat/records";
import type { PebbitBalance, PurchasedPebbits } from "@/features/wallet/records";
import { createPlan, getNextDue, type PlanChoice, takeFromPlan } from "./autoPurchases";
import {
  countLeft,
  createRow,
  type Movement,
  type Payment,
  type PlanKind,
  type StoredPlan,
  type Wallet,
} from "./ledger";

type Purchase = Omit<Payment, "paymentDate" | "status" | "type" | "price"> &
  Partial<Pick<Payment, "status" | "type">> & { won: number };
type Giver = { id: string; nickname: string };
type Receiver = Giver & { isCertified: boolean };

/** What of a gift stays with the house, in percent. */
const FEES = { certified: 10, others: 30 };

const sumBonuses = (pebbit: PurchasedPebbits) =>
  (pebbit.defaultBonusQuantity ?? 0) + (pebbit.firstBonusQuantity ?? 0) + (pebbit.sequenceBonusQuantity ?? 0);

/** What each person holds. Nothing moves without a row that says what for. */
export function createWallets() {
  const wallets = new Map<string, Wallet>();
  /** The row of each spending, for the day when it has to be given back. */
  const spendings = new WeakMap<CashUsage, Movement>();
  const ended = new WeakSet<Movement>();
  /** Set while a history is being written. */
  let past: number | undefined;
  const getNow = () => past ?? Date.now();
  function at(time: number, act: () => void) {
    const before = past;
    past = time;
    act();
    past = before;
  }

  const add = (
    wallet: Wallet,
    title: string,
    amount: PebbitBalance,
    details: Parameters<typeof createRow>[2] = {},
  ) => {
    let time = details.date ? Date.parse(details.date) : getNow();
    // Lists tell movements apart by their moments.
    while (wallet.rows.some(({ date }) => Date.parse(date) === time)) time += 1;
    const row = createRow(title, amount, { ...details, date: new Date(time).toISOString() });
    // What was due some time ago takes its own place.
    const index = wallet.rows.findIndex(({ date }) => date <= row.date);
    wallet.rows.splice(index < 0 ? wallet.rows.length : index, 0, row);
    return row;
  };

  /** What was granted for a time goes when that has passed; used or not, each grant ends once. */
  function endGrants(wallet: Wallet) {
    const due = wallet.rows
      .toReversed()
      .filter((row) => row.expiredAt && Date.parse(row.expiredAt) <= getNow() && !ended.has(row))
      .sort((one, other) => Date.parse(one.expiredAt ?? "") - Date.parse(other.expiredAt ?? ""));
    for (const grant of due) {
      const { title, expiredAt = "" } = grant;
      const rows = wallet.rows.filter(({ date }) => date <= expiredAt);
      const free = countLeft(rows, grant);
      ended.add(grant);
      if (free === 0) continue;
      const details = { isConsumed: true, type: "expired", date: expiredAt } as const;
      add(wallet, `${title} 소멸`, { free, paid: 0 }, details);
    }
  }

  function pay(wallet: Wallet, { won, ...purchase }: Purchase) {
    const { pebbit, productName } = purchase;
    const payment: Payment = {
      status: "possibleRefund",
      type: "pebbit",
      paymentDate: new Date(getNow()).toISOString(),
      price: `${won.toLocaleString("en-US")}원`,
      ...purchase,
    };
    wallet.payments.unshift(payment);
    if (pebbit && payment.status !== "failPurchase")
      add(wallet, productName, { free: sumBonuses(pebbit), paid: pebbit.defaultQuantity });
  }

  function payForPlan(wallet: Wallet, plan: StoredPlan, status?: Payment["status"]) {
    const { cardName, mobileComm } = plan.method;
    pay(wallet, {
      productName: `자동 구매 페빗 ${plan.pebbitQuantity.toLocaleString("en-US")}개`,
      won: plan.price,
      paymentMethod: cardName ?? mobileComm,
      type: "auto-purchase",
      ...(status && { status }),
      pebbit: takeFromPlan(plan),
    });
  }

  function payMonthly(wallet: Wallet) {
    const plan = wallet.plans.term;
    while (plan?.status === "using" && plan.dueAt && plan.dueAt <= getNow()) {
      const { dueAt } = plan;
      plan.dueAt = getNextDue(dueAt, plan.recurringDay ?? 1);
      at(dueAt, () => payForPlan(wallet, plan));
    }
  }

  const of = (userId: string): Wallet => {
    const wallet = wallets.get(userId) ?? { rows: [], payments: [], plans: {} };
    wallets.set(userId, wallet);
    endGrants(wallet);
    payMonthly(wallet);
    return wallet;
  };

  const balanceOf = (userId: string): PebbitBalance =>
    of(userId).rows.reduce(
      ({ free, paid }, { isConsumed, balance }) => {
        const sign = isConsumed ? -1 : 1;
        return { free: free + sign * balance.free, paid: paid + sign * balance.paid };
      },
      { free: 0, paid: 0 },
    );

  /** A plan for low balances buys as soon as one is low. */
  function refill(userId: string) {
    const wallet = of(userId);
    const plan = wallet.plans.balance;
    const { free, paid } = balanceOf(userId);
    if (plan?.status === "using" && free + paid < (plan.recurringBalance ?? 0)) payForPlan(wallet, plan);
  }

  return {
    of,
    balanceOf,
    /** Somebody new holds nothing. */
    empty: (userId: string) => wallets.delete(userId),
    /** Writes what happened at some time before. */
    writeHistory: at,
    /** From person to person, bought pebbits only. False when there are too few, and then nothing moves. */
    give(giver: Giver, receiver: Receiver, amount: number): boolean {
      if (balanceOf(giver.id).paid < amount) return false;
      const fee = receiver.isCertified ? FEES.certified : FEES.others;
      const received = Math.floor((amount * (100 - fee)) / 100);
      const given = { free: 0, paid: amount };
      add(of(giver.id), `${receiver.nickname}님에게 선물`, given, { isConsumed: true, type: "supported" });
      add(of(receiver.id), `${giver.nickname}님의 선물`, { free: 0, paid: received }, { type: "supported" });
      refill(giver.id);
      return true;
    },
    /** Granted pebbits go first. Nothing when there are too few, and then nothing is taken. */
    spend(userId: string, total: number, title: string): CashUsage | undefined {
      const held = balanceOf(userId);
      if (held.free + held.paid < total) return undefined;
      const free = Math.min(held.free, total);
      const usage = { free, paid: total - free, total };
      if (total > 0) {
        spendings.set(usage, add(of(userId), title, usage, { isConsumed: true }));
        refill(userId);
      }
      return usage;
    },
    /**
     * Takes a spending out of the books, once, or a part of it: the bought pebbits first. The title then says what the
     * rest was spent on.
     */
    giveBack(userId: string, usage: CashUsage, amount = usage.total, title?: string) {
      const wallet = of(userId);
      const row = spendings.get(usage);
      const index = row ? wallet.rows.indexOf(row) : -1;
      if (!row || index < 0) return;
      const paid = Math.max(0, row.balance.paid - amount);
      const free = Math.max(0, row.balance.free - Math.max(0, amount - row.balance.paid));
      if (free + paid === 0) wallet.rows.splice(index, 1);
      else {
        const rest = createRow(title ?? row.title, { free, paid }, { isConsumed: true, date: row.date });
        wallet.rows[index] = rest;
        spendings.set(usage, rest);
      }
    },
    buy: (userId: string, purchase: Purchase) => pay(of(userId), purchase),
    /** Takes the latest payment back, with all that it had brought. */
    refund(userId: string) {
      const [payment] = of(userId).payments;
      if (!payment?.pebbit || payment.status !== "possibleRefund") return;
      payment.status = "successRefund";
      const amount = { free: sumBonuses(payment.pebbit), paid: payment.pebbit.defaultQuantity };
      add(of(userId), `${payment.productName} 환불`, amount, { isConsumed: true });
    },
    /** Starts a plan, which buys for the first time at once. */
    startPlan(userId: string, kind: PlanKind, choice: PlanChoice) {
      const wallet = of(userId);
      const plan = createPlan(choice, getNow());
      wallet.plans[kind] = plan;
      payForPlan(wallet, plan);
    },
    /** The next payment of a plan was refused. */
    failPlan(userId: string, kind: PlanKind) {
      const wallet = of(userId);
      const plan = wallet.plans[kind];
      if (!plan) return;
      const { purchases, remainBonusSequence } = plan;
      payForPlan(wallet, plan, "failPurchase");
      Object.assign(plan, { status: "failed", purchases, remainBonusSequence });
    },
    grant: (userId: string, amount: number, title: string, expiredAt?: string) =>
      void add(of(userId), title, { free: amount, paid: 0 }, { expiredAt }),
  };
}

export type Wallets = ReturnType<typeof createWallets>;
