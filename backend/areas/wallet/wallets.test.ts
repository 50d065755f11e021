/*
 * Takes one wallet through grants, spending, expiry and giving back, and compares the balance
 * along the way. The first movements are written into the past, the later ones happen now.
 */
import type { CashUsage } from "@/features/chat/records";
import { NOTHING } from "./addUsage";
import { createWallets } from "./wallets";

const HOUR_MS = 60 * 60 * 1000;

test("granted pebbits that come back after their time has passed are gone, too", () => {
  const wallets = createWallets();
  const act = (hoursAgo: number, run: () => void) =>
    wallets.writeHistory(Date.now() - hoursAgo * HOUR_MS, run);
  const expiredAt = new Date(Date.now() - 2 * HOUR_MS).toISOString();
  act(5, () => wallets.grant("jiu", 100, "출석 체크", expiredAt));
  act(4, () => wallets.grant("jiu", 100, "출석 체크", expiredAt));
  act(4, () => wallets.grant("jiu", 50, "알림 선물"));
  const early: CashUsage[] = [];
  // The usage object itself is kept, because `giveBack` finds the entry by identity.
  act(3, () => early.push(wallets.spend("jiu", 130, "이미지 생성") ?? NOTHING));
  // Of 250 pebbits, 130 were used before the expiry. The 70 left of the two ending grants are
  // gone, which leaves 50.
  expect(wallets.balanceOf("jiu")).toEqual({ free: 50, paid: 0 });
  const late = wallets.spend("jiu", 20, "상황별 이미지") ?? NOTHING;

  for (const amount of [60, 70]) {
    for (const usage of early) wallets.giveBack("jiu", usage, amount);
    expect(wallets.balanceOf("jiu")).toEqual({ free: 30, paid: 0 });
  }
  wallets.giveBack("jiu", late);
  expect(wallets.balanceOf("jiu")).toEqual({ free: 50, paid: 0 });
  const ended = wallets.of("jiu").rows.filter(({ type }) => type === "expired");
  expect(ended.map(({ balance }) => balance.free)).toEqual([100, 100]);
});
