import type { Payment, PebbitBalance } from "@/features/wallet/records";

type Wallet = PebbitBalance & { payments: Payment[] };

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
    /** Granted pebbits go first. False when there are too few, and then nothing is taken. */
    spend(userId: string, amount: number): boolean {
      const wallet = of(userId);
      if (wallet.free + wallet.paid < amount) return false;
      const fromFree = Math.min(wallet.free, amount);
      wallet.free -= fromFree;
      wallet.paid -= amount - fromFree;
      return true;
    },
    grant(userId: string, amount: number) {
      of(userId).free += amount;
    },
  };
}
