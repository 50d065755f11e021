/** GET /cash: what the person holds, and whether they ever paid for it. */
export type PebbitInfo = { hasPaid: boolean; quantity: number };

export type PebbitBalance = { free: number; paid: number };

export type Payment = { _id: string; paymentDate: string; productName: string; price: number; type: string };

/** The price of each paid action. */
export type PebbitCosts = {
  situationImageCost: number;
  imageGenerationCost: number;
  customEndingCardGenerationCost: number;
  updateStorySummaryCost: number;
};
