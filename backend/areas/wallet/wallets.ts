import type { CashUsage } from "@/features/chat/records";
import type { Payment, PebbitBalance, UsageHistoryEntry } from "@/features/wallet/records";

type Purchase = { productName: string; quantity: number; bonusQuantity: number; price: number };
type Receiver = { id: string; isCertified: boolean };
type Wallet = {
  /** Every movement, the newest first. Their sum is the balance. */
  rows: UsageHistoryEntry[];
  /** The newest first. */
  payments: Payment[];
  offersEndAt?: number;
};

const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

const SIX_WEEKS = 6 * 7 * 24 * 60;

const FIRST_PAYMENT: Payment = {
  _id: "payment-1",
  paymentDate: minutesAgo(SIX_WEEKS),
  productName: "페빗 1,000개",
  price: 9900,
  type: "pebbit",
};

const createRow = (
  title: string,
  { free, paid }: PebbitBalance,
  { isConsumed = false, date = new Date().toISOString(), expiredAt }: Partial<UsageHistoryEntry> = {},
): UsageHistoryEntry => ({
  date,
  title,
  isConsumed,
  balance: { free, paid, total: free + paid },
  consumedType: free && paid ? "mix" : paid ? "paid" : "free",
  product: "pebbit",
  ...(expiredAt && { expiredAt }),
});

const firstRows = () => [
  createRow("첫 이야기 선물", { free: 320, paid: 0 }, { date: minutesAgo(SIX_WEEKS - 12) }),
  createRow(FIRST_PAYMENT.productName, { free: 0, paid: 1000 }, { date: FIRST_PAYMENT.paymentDate }),
];

/** What of a gift stays with the house, in percent. */
const FEES = { certified: 10, others: 30 };

/** What each person holds. Nothing moves without a row that says what for. */
export function createWallets() {
  const wallets = new Map<string, Wallet>();
  /** The row of each spending, for the day when it has to be given back. */
  const spendings = new WeakMap<CashUsage, UsageHistoryEntry>();

  const gifts = new WeakSet<UsageHistoryEntry>();

  const of = (userId: string): Wallet => {
    const known = wallets.get(userId);
    if (known) return known;
    const wallet: Wallet = { rows: firstRows(), payments: [FIRST_PAYMENT] };
    wallets.set(userId, wallet);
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

  const addGift = (userId: string, title: string, paid: number, isConsumed: boolean) => {
    const row = createRow(title, { free: 0, paid }, { isConsumed });
    gifts.add(row);
    of(userId).rows.unshift(row);
  };

  return {
    of,
    balanceOf,
    isGift: (row: UsageHistoryEntry) => gifts.has(row),
    /** From person to person, bought pebbits only. False when there are too few, and then nothing moves. */
    give(userId: string, receiver: Receiver, amount: number): boolean {
      if (balanceOf(userId).paid < amount) return false;
      const fee = receiver.isCertified ? FEES.certified : FEES.others;
      addGift(userId, "페빗 선물", amount, true);
      addGift(receiver.id, "받은 선물", Math.floor((amount * (100 - fee)) / 100), false);
      return true;
    },
    /** Granted pebbits go first. Nothing when there are too few, and then nothing is taken. */
    spend(userId: string, total: number, title: string): CashUsage | undefined {
      const held = balanceOf(userId);
      if (held.free + held.paid < total) return undefined;
      const free = Math.min(held.free, total);
      const usage = { free, paid: total - free, total };
      if (total > 0) {
        const row = createRow(title, usage, { isConsumed: true });
        spendings.set(usage, row);
        of(userId).rows.unshift(row);
      }
      return usage;
    },
    /** Takes a spending out of the books, once, or a part of it: the bought pebbits first. */
    giveBack(userId: string, usage: CashUsage, amount = usage.total) {
      const wallet = of(userId);
      const row = spendings.get(usage);
      const index = row ? wallet.rows.indexOf(row) : -1;
      if (!row || index < 0) return;
      const paid = Math.max(0, row.balance.paid - amount);
      const free = Math.max(0, row.balance.free - Math.max(0, amount - row.balance.paid));
      if (free + paid === 0) {
        wallet.rows.splice(index, 1);
        return;
      }
      const rest = createRow(row.title, { free, paid }, { isConsumed: true, date: row.date });
      wallet.rows[index] = rest;
      spendings.set(usage, rest);
    },
    buy(userId: string, { productName, quantity, bonusQuantity, price }: Purchase) {
      const { payments, rows } = of(userId);
      const paymentDate = new Date().toISOString();
      rows.unshift(createRow(productName, { free: bonusQuantity, paid: quantity }, { date: paymentDate }));
      payments.unshift({
        _id: `payment-${payments.length + 1}`,
        paymentDate,
        productName,
        price,
        type: "pebbit",
      });
    },
    grant(userId: string, amount: number, title: string, expiredAt?: string) {
      of(userId).rows.unshift(createRow(title, { free: amount, paid: 0 }, { expiredAt }));
    },
  };
}
