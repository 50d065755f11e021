/*
 * Keeps all wallets in memory and offers the operations that change them. No balance is stored:
 * `balanceOf` sums the history rows, adding what came in and subtracting what was used. Operations
 * reach a wallet through `of`, which first books expired grants and due monthly payments, so they
 * work on current rows. The time comes from `getTime`, which `writeHistory` and the monthly
 * payments move to another moment while they run.
 */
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

/**
 * `won` is the plain number that `pay` formats into the payment's `price`. Status and type may be
 * left out, as `pay` has defaults for them.
 */
type Purchase = Omit<Payment, "paymentDate" | "status" | "type" | "price"> &
  Partial<Pick<Payment, "status" | "type">> & { won: number };
type Giver = { id: string; nickname: string };
type Receiver = Giver & { isCertified: boolean };

/** In percent, subtracted from gifts. */
const FEES = { certified: 10, others: 30 };

const sumBonuses = (pebbit: PurchasedPebbits) =>
  (pebbit.defaultBonusQuantity ?? 0) + (pebbit.firstBonusQuantity ?? 0) + (pebbit.sequenceBonusQuantity ?? 0);

/** Wallets of all users. Every change of a balance adds a history entry. */
export function createWallets() {
  const wallets = new Map<string, Wallet>();
  /** The history entry of each payment, needed for refunds. */
  const rowsByUsage = new WeakMap<CashUsage, Movement>();
  const expiredGrants = new WeakSet<Movement>();
  /** Overrides the current time while seed data is created. */
  let timeOverride: number | undefined;
  const getTime = () => timeOverride ?? Date.now();
  function runAt(time: number, act: () => void) {
    // Calls can nest: a monthly payment booked during `writeHistory` sets its own time. Restoring
    // the earlier value, not clearing it, lets the outer call go on at its time.
    const before = timeOverride;
    timeOverride = time;
    act();
    timeOverride = before;
  }

  const addRow = (
    wallet: Wallet,
    title: string,
    amount: PebbitBalance,
    details: Parameters<typeof createRow>[2] = {},
  ) => {
    // Expiry entries bring their own date, others take the current time. A taken millisecond moves
    // the entry on, so two grants that end together get entries 1 ms apart.
    let time = details.date ? Date.parse(details.date) : getTime();
    // The app identifies entries by their date.
    while (wallet.rows.some(({ date }) => Date.parse(date) === time)) time += 1;
    const row = createRow(title, amount, { ...details, date: new Date(time).toISOString() });
    // Keep the list sorted when an entry is added late.
    const index = wallet.rows.findIndex(({ date }) => date <= row.date);
    // Rows run from newest to oldest. The new one goes before the first row that isn't newer; -1
    // means that there is none, so it goes last. ISO dates in UTC sort correctly as text.
    wallet.rows.splice(index < 0 ? wallet.rows.length : index, 0, row);
    return row;
  };

  /** Adds an entry for each expired grant with what was left of it. */
  function expireGrants(wallet: Wallet) {
    // `toReversed` copies the rows and puts the oldest first. As sorting is stable, grants that
    // end at the same time stay in the order they were given.
    const due = wallet.rows
      .toReversed()
      .filter((row) => row.expiredAt && Date.parse(row.expiredAt) <= getTime() && !expiredGrants.has(row))
      .sort((one, other) => Date.parse(one.expiredAt ?? "") - Date.parse(other.expiredAt ?? ""));
    for (const grant of due) {
      const { title, expiredAt = "" } = grant;
      // `countLeft` sees only rows up to the expiry, so later spending doesn't reduce what is
      // counted as left.
      const rows = wallet.rows.filter(({ date }) => date <= expiredAt);
      const free = countLeft(rows, grant);
      // Marked before the check for 0, so that used-up grants aren't counted again on each access.
      expiredGrants.add(grant);
      if (free === 0) continue;
      // The entry is dated to the expiry, even if the wallet is first opened days later.
      const details = { isConsumed: true, type: "expired", date: expiredAt } as const;
      addRow(wallet, `${title} 소멸`, { free, paid: 0 }, details);
    }
  }

  function pay(wallet: Wallet, { won, ...purchase }: Purchase) {
    const { pebbit, productName } = purchase;
    // `purchase` is spread last, so a given status or type replaces the default.
    const payment: Payment = {
      status: "possibleRefund",
      type: "pebbit",
      paymentDate: new Date(getTime()).toISOString(),
      price: `${won.toLocaleString("en-US")}원`,
      ...purchase,
    };
    // Newest first; `refund` relies on this when it takes the first payment.
    wallet.payments.unshift(payment);
    // Failed payments are listed but add no pebbits. The base quantity counts as paid, all bonuses
    // as free.
    if (pebbit && payment.status !== "failPurchase")
      addRow(wallet, productName, { free: sumBonuses(pebbit), paid: pebbit.defaultQuantity });
  }

  function payForPlan(wallet: Wallet, plan: StoredPlan, status?: Payment["status"]) {
    const { cardName, mobileComm } = plan.method;
    // The status is left out when there is none. Passing undefined would overwrite the default in
    // `pay`.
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
    // A loop, because several due dates may have passed since the last access. Each gets its own
    // payment.
    while (plan?.status === "using" && plan.dueAt && plan.dueAt <= getTime()) {
      const { dueAt } = plan;
      // The due date moves on before paying so that the loop can end; the old one dates the
      // payment.
      plan.dueAt = getNextDue(dueAt, plan.recurringDay ?? 1);
      runAt(dueAt, () => payForPlan(wallet, plan));
    }
  }

  // An unknown id gets an empty wallet, which is stored at once so that later changes reach the
  // same object.
  const of = (userId: string): Wallet => {
    const wallet = wallets.get(userId) ?? { rows: [], payments: [], plans: {} };
    wallets.set(userId, wallet);
    expireGrants(wallet);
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

  /** Runs the plan that buys when the balance is low. */
  function refill(userId: string) {
    const wallet = of(userId);
    const plan = wallet.plans.balance;
    const { free, paid } = balanceOf(userId);
    // Buys at most once per call, and only strictly below the limit: with a limit of 100, a
    // balance of 99 buys and 100 doesn't.
    if (plan?.status === "using" && free + paid < (plan.recurringBalance ?? 0)) payForPlan(wallet, plan);
  }

  return {
    of,
    balanceOf,
    /** Resets the wallet of a new account. */
    empty: (userId: string) => wallets.delete(userId),
    /** Runs `act` as if it happened at `time`. */
    writeHistory: runAt,
    /** Transfers paid pebbits. Returns false if there are too few. */
    give(giver: Giver, receiver: Receiver, amount: number): boolean {
      // Free pebbits don't count here, however many there are.
      if (balanceOf(giver.id).paid < amount) return false;
      const fee = receiver.isCertified ? FEES.certified : FEES.others;
      // The giver loses the full amount, the receiver gets it less the fee, rounded down: 155 for
      // somebody not certified gives 155 * 70 / 100 = 108.5, so 108.
      const received = Math.floor((amount * (100 - fee)) / 100);
      const given = { free: 0, paid: amount };
      addRow(of(giver.id), `${receiver.nickname}님에게 선물`, given, { isConsumed: true, type: "supported" });
      addRow(
        of(receiver.id),
        `${giver.nickname}님의 선물`,
        { free: 0, paid: received },
        { type: "supported" },
      );
      refill(giver.id);
      return true;
    },
    /** Uses free pebbits first. Returns undefined if the balance is too low. */
    spend(userId: string, total: number, title: string): CashUsage | undefined {
      const balances = balanceOf(userId);
      if (balances.free + balances.paid < total) return undefined;
      // With 30 free and 100 paid pebbits, a total of 50 takes 30 free and 20 paid.
      const free = Math.min(balances.free, total);
      const usage = { free, paid: total - free, total };
      if (total > 0) {
        // The returned object is the key for `giveBack`; a copy of it would find nothing. A total
        // of 0 adds no entry, so there is nothing to give back later.
        rowsByUsage.set(usage, addRow(of(userId), title, usage, { isConsumed: true }));
        refill(userId);
      }
      return usage;
    },
    /**
     * Refunds a payment or a part of it, paid pebbits first. `title` replaces the entry's title after a
     * partial refund.
     */
    giveBack(userId: string, usage: CashUsage, amount = usage.total, title?: string) {
      const wallet = of(userId);
      const row = rowsByUsage.get(usage);
      const index = row ? wallet.rows.indexOf(row) : -1;
      // Also ends here when the usage was given back completely before, as its row has left the
      // list.
      if (!row || index < 0) return;
      const paid = Math.max(0, row.balance.paid - amount);
      // Only what exceeds the paid part reduces the free part. Giving back 25 of 30 free and 20
      // paid leaves 25 free and 0 paid as used.
      const free = Math.max(0, row.balance.free - Math.max(0, amount - row.balance.paid));
      if (free + paid === 0) wallet.rows.splice(index, 1);
      else {
        // The rest keeps the date, by which the app knows the entry, and takes over the usage so
        // that a further part can be given back.
        const rest = createRow(title ?? row.title, { free, paid }, { isConsumed: true, date: row.date });
        wallet.rows[index] = rest;
        rowsByUsage.set(usage, rest);
      }
    },
    buy: (userId: string, purchase: Purchase) => pay(of(userId), purchase),
    /** Refunds the latest payment and removes its pebbits. */
    refund(userId: string) {
      const [payment] = of(userId).payments;
      // The status changes below, so a second call doesn't refund the same payment again.
      if (!payment?.pebbit || payment.status !== "possibleRefund") return;
      payment.status = "successRefund";
      const amount = { free: sumBonuses(payment.pebbit), paid: payment.pebbit.defaultQuantity };
      addRow(of(userId), `${payment.productName} 환불`, amount, { isConsumed: true });
    },
    /** Starts a plan with its first purchase. */
    startPlan(userId: string, kind: PlanKind, choice: PlanChoice) {
      const wallet = of(userId);
      const plan = createPlan(choice, getTime());
      // Replaces an earlier plan of the same kind.
      wallet.plans[kind] = plan;
      payForPlan(wallet, plan);
    },
    /** Adds a failed payment to the plan. */
    failPlan(userId: string, kind: PlanKind) {
      const wallet = of(userId);
      const plan = wallet.plans[kind];
      if (!plan) return;
      // Read before `payForPlan` hands the plan to `takeFromPlan`, and written back afterwards.
      // With the status "failed", neither `payMonthly` nor `refill` buys for the plan.
      const { purchases, remainBonusSequence } = plan;
      payForPlan(wallet, plan, "failPurchase");
      Object.assign(plan, { status: "failed", purchases, remainBonusSequence });
    },
    // Without `expiredAt`, the grant never expires.
    grant: (userId: string, amount: number, title: string, expiredAt?: string) =>
      void addRow(of(userId), title, { free: amount, paid: 0 }, { expiredAt }),
  };
}

export type Wallets = ReturnType<typeof createWallets>;
