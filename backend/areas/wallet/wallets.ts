import type { CashUsage } from "@/features/chat/records";
import type { Payment, PebbitBalance } from "@/features/wallet/records";

type Wallet = PebbitBalance & {
  /** The newest first. */
  payments: Payment[];
  offersEndAt?: number;
};

type Purchase = { productName: string; quantity: number; bonusQuantity: number; price: number };

const FIRST_PAYMENT: Payment = {
  _id: "payment-1",
  paymentDate: "2026-11-21T13:40:00.000Z",
  productName: "페빗 1,000개",
  price: 9900,
  type: "pebbit",
};

export function createWallets() {
  const wallets = new Map<string, Wallet>();
  const of = (userId: string): Wallet => {
    const known = wallets.get(userId);
    if (known) return known;
    const wallet: Wallet = { free: 320, paid: 1000, payments: [FIRST_PAYMENT] };
    wallets.set(userId, wallet);
    return wallet;
  };
  return {
    of,
    /** Granted pebbits go first. Nothing when there are too few, and then nothing is taken. */
    spend(userId: string, total: number): CashUsage | undefined {
      const wallet = of(userId);
      if (wallet.free + wallet.paid < total) return undefined;
      const free = Math.min(wallet.free, total);
      const paid = total - free;
      wallet.free -= free;
      wallet.paid -= paid;
      return { free, paid, total };
    },
    giveBack(userId: string, { free, paid }: CashUsage) {
      const wallet = of(userId);
      wallet.free += free;
      wallet.paid += paid;
    },
    buy(userId: string, { productName, quantity, bonusQuantity, price }: Purchase) {
      const wallet = of(userId);
      wallet.paid += quantity;
      wallet.free += bonusQuantity;
      wallet.payments.unshift({
        _id: `payment-${wallet.payments.length + 1}`,
        paymentDate: new Date().toISOString(),
        productName,
        price,
        type: "pebbit",
      });
    },
    grant(userId: string, amount: number) {
      of(userId).free += amount;
    },
  };
}
