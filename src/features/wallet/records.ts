/** GET /cash: what the person holds, and whether they ever paid for it. */
export type PebbitInfo = { hasPaid: boolean; quantity: number };

export type PebbitBalance = { free: number; paid: number };

/** What a purchase brought; a bonus of 0 or none is no bonus. */
export type PurchasedPebbits = {
  defaultQuantity: number;
  defaultBonusQuantity?: number;
  firstBonusQuantity?: number;
  sequenceBonusQuantity?: number;
  /** How many purchases in a row the last bonus rewards. */
  bonusSequence?: number;
};

export type PaymentHistoryEntry = {
  productName: string;
  paymentDate: string;
  paymentMethod?: string;
  /** As it is shown. */
  price?: string;
  status: "failPurchase" | "impossibleRefund" | "possibleRefund" | "successRefund";
  pebbit?: PurchasedPebbits;
};

/** Buys pebbits by itself: below a balance, or on a day of each month. */
export type AutoPurchasePlan = {
  status: "using" | "failed" | "none";
  /** Each time. */
  pebbitQuantity: number;
  /** Each time, in won. */
  price: number;
  bonus: {
    defaultBonusQuantity: number;
    firstBonusQuantity: number;
    bonusSequence: number;
    sequenceBonusQuantity: number;
  };
  /** Purchases in a row until the next bonus for them. */
  remainBonusSequence: number;
  method: { cardName?: string; cardLastNo?: string; mobileComm?: string; mobileLastNo?: string };
  recurringBalance?: number;
  recurringDay?: number;
  registeredAt: string;
};

export type AttendanceStatus = "ATTENDED" | "NOT_ATTENDED" | "ATTENDED_BY_ANOTHER_ACCOUNT";

/** One movement on a person's account. */
export type UsageHistoryEntry = {
  date: string;
  title: string;
  isConsumed: boolean;
  balance: PebbitBalance & { total: number };
  consumedType: "paid" | "free" | "mix" | "unlimited";
  product: "pebbit" | "megatalk";
  /** The end of what was gained. */
  expiredAt?: string;
};

/** The price of each paid action. */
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
  /** In won, before any discount. */
  originalPrice: number;
  price: { app: number };
  type: string;
};

/** An offer on a product that ends at a moment. */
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
