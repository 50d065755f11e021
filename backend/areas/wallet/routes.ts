import type { PebbitInfo } from "@/features/wallet/records";
import type { Area } from "../../core/Area";

const REWARDS: Record<string, number> = { attendance: 50, welcomeMission6: 300, welcomePebbit: 500 };

export const walletRoutes: Area = ({ world, services: { cash } }) => {
  cash.get("/cash", ({ user }): PebbitInfo => {
    const { free, paid, payments } = world.wallets.of(user.id);
    return { hasPaid: payments.length > 0, quantity: free + paid };
  });

  cash.get("/cash/payment-history", ({ user, query }) => {
    const page = Math.max(1, Number(query.page) || 1);
    const limit = Math.max(1, Number(query.limit) || 20);
    const { payments } = world.wallets.of(user.id);
    const chosen =
      query.type && query.type !== "all" ? payments.filter(({ type }) => type === query.type) : payments;
    return { histories: chosen.slice((page - 1) * limit, page * limit) };
  });

  cash.open.get("/pebbits/reward/:type", ({ params }) => ({ quantity: REWARDS[params.type] ?? 0 }));
};
