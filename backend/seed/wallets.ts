import type { Payment } from "../areas/wallet/ledger";

type Purchase = Pick<Payment, "productName" | "type" | "status" | "paymentMethod"> & {
  won: number;
  quantity?: number;
  bonus?: number;
  firstBonus?: number;
};

/** A movement in a wallet. */
export type WalletMovement = { daysAgo: number } & (
  | { uses: number; title: string }
  | { grants: number; title: string; forDays?: number }
  | { buys: Purchase }
  /** Refunds the latest purchase. */
  | { refunds: true }
  | {
      startsPlan: "balance" | "term";
      quantity: number;
      won: number;
      method: { cardName?: string; cardLastNo?: string; mobileComm?: string; mobileLastNo?: string };
    }
  /** The next payment fails. */
  | { failsPlan: "balance" | "term" }
);

const STORE = "인앱 결제";

/** For all accounts but the signed-in one. */
export const defaultMovements: WalletMovement[] = [
  {
    daysAgo: 42,
    buys: {
      productName: "페빗 1,000개",
      type: "pebbit",
      status: "impossibleRefund",
      paymentMethod: STORE,
      won: 9900,
      quantity: 1000,
    },
  },
  { daysAgo: 41.99, grants: 320, title: "첫 이야기 선물" },
];

/** For the signed-in account: all kinds of payments and movements. 320 free and 1,000 paid pebbits remain. */
export const signedInMovements: WalletMovement[] = [
  { daysAgo: 320, grants: 500, title: "가입 환영 페빗", forDays: 30 },
  { daysAgo: 318.2, uses: 95, title: "이미지 생성 1장" },
  { daysAgo: 311.5, uses: 90, title: "상황별 이미지" },
  {
    daysAgo: 262.3,
    buys: {
      productName: "페빗 300개",
      type: "pebbit",
      status: "impossibleRefund",
      paymentMethod: STORE,
      won: 3300,
      quantity: 300,
      firstBonus: 100,
    },
  },
  { daysAgo: 262.1, uses: 200, title: "나만의 엔딩 카드" },
  {
    daysAgo: 214.4,
    buys: {
      productName: "페빗 3,000개",
      type: "pebbit",
      status: "failPurchase",
      paymentMethod: STORE,
      won: 28500,
      quantity: 3000,
      bonus: 300,
    },
  },
  {
    daysAgo: 214.3,
    buys: {
      productName: "페빗 1,000개",
      type: "pebbit",
      status: "possibleRefund",
      paymentMethod: STORE,
      won: 9900,
      quantity: 1000,
      bonus: 50,
    },
  },
  { daysAgo: 213.9, refunds: true },
  {
    daysAgo: 187.6,
    buys: {
      productName: "타비오 첫돌 엽서 묶음",
      type: "etc",
      status: "impossibleRefund",
      paymentMethod: "신용카드",
      won: 12000,
    },
  },
  {
    daysAgo: 165.4,
    startsPlan: "term",
    quantity: 300,
    won: 3000,
    method: { cardName: "한빛카드", cardLastNo: "4821" },
  },
  { daysAgo: 160.2, uses: 190, title: "이미지 생성 2장" },
  { daysAgo: 131.7, uses: 200, title: "나만의 엔딩 카드" },
  { daysAgo: 104.1, uses: 380, title: "이미지 생성 4장" },
  { daysAgo: 98.6, grants: 200, title: "알림 선물", forDays: 30 },
  { daysAgo: 97.5, uses: 90, title: "상황별 이미지" },
  {
    daysAgo: 76.8,
    startsPlan: "balance",
    quantity: 500,
    won: 4800,
    method: { mobileComm: "별빛모바일", mobileLastNo: "0107" },
  },
  { daysAgo: 61.2, uses: 475, title: "이미지 생성 5장" },
  { daysAgo: 46.3, failsPlan: "balance" },
  { daysAgo: 35.4, uses: 110, title: "별무리 연대기 · 판정 결과 바꾸기" },
  { daysAgo: 9.6, uses: 200, title: "나만의 엔딩 카드" },
  { daysAgo: 6.3, uses: 190, title: "이미지 생성 2장" },
  { daysAgo: 3.5, uses: 55, title: "별무리 연대기 · 지켜보기" },
  { daysAgo: 2.7, uses: 45, title: "스토리 채팅 · 혜성" },
  { daysAgo: 2.69, uses: 30, title: "스토리 채팅 · 오로라" },
  { daysAgo: 1.2, uses: 30, title: "캐릭터 채팅 · 오로라" },
  { daysAgo: 1.1, grants: 320, title: "독자 감사 선물" },
];
