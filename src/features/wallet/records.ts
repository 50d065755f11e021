/** `hasPaid`: the user has bought pebbits before. */
export type PebbitInfo = { hasPaid: boolean; quantity: number };

export type PebbitBalance = { free: number; paid: number };

/** Pebbits of one purchase. A bonus of 0 is not shown. */
export type PurchasedPebbits = {
  defaultQuantity: number;
  defaultBonusQuantity?: number;
  firstBonusQuantity?: number;
  sequenceBonusQuantity?: number;
  /** Consecutive purchases needed for `sequenceBonusQuantity`. */
  bonusSequence?: number;
};

export type PaymentHistoryEntry = {
  productName: string;
  paymentDate: string;
  paymentMethod?: string;
  /** Formatted. */
  price?: string;
  status: "failPurchase" | "impossibleRefund" | "possibleRefund" | "successRefund";
  pebbit?: PurchasedPebbits;
};

/** Buys pebbits below a balance (`recurringBalance`) or on a day of each month (`recurringDay`). */
export type AutoPurchasePlan = {
  status: "using" | "failed" | "none";
  /** Per purchase. */
  pebbitQuantity: number;
  /** Per purchase, in won. */
  price: number;
  bonus: {
    defaultBonusQuantity: number;
    firstBonusQuantity: number;
    bonusSequence: number;
    sequenceBonusQuantity: number;
  };
  /** Consecutive purchases until the next bonus. */
  remainBonusSequence: number;
  method: { cardName?: string; cardLastNo?: string; mobileComm?: string; mobileLastNo?: string };
  recurringBalance?: number;
  recurringDay?: number;
  registeredAt: string;
};

export type AttendanceStatus = "ATTENDED" | "NOT_ATTENDED" | "ATTENDED_BY_ANOTHER_ACCOUNT";

export type UsageHistoryEntry = {
  date: string;
  title: string;
  isConsumed: boolean;
  balance: PebbitBalance & { total: number };
  consumedType: "paid" | "free" | "mix" | "unlimited";
  product: "pebbit" | "megatalk";
  /** When granted pebbits expire. */
  expiredAt?: string;
};

/** Price of each paid feature, in pebbits. */
export type PebbitCosts = {
  situationImageCost: number;
  imageGenerationCost: number;
  customEndingCardGenerationCost: number;
  updateStorySummaryCost: number;
};

export type ProductDTO = {
  productId: string;
  productName: string;
  quantity: number;
  bonusQuantity: number;
  imageUrl: string;
  isRecommend: boolean;
  /** In won. */
  originalPrice: number;
  price: { app: number };
  type: string;
};

/** A limited offer on a product. */
export type PromotionDTO = Pick<
  ProductDTO,
  "productId" | "productName" | "imageUrl" | "quantity" | "bonusQuantity" | "originalPrice"
> & {
  promotionId: string;
  title: string;
  discountedPrice: number;
  /** In percent. */
  discountRate: number;
  buttonLabel: string;
  expiresAt: string;
};
