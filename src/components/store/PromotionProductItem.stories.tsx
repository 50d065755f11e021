/*
 * Catalogue entries for the promotion card: one rendered through `InteractiveTimer`, one with a
 * deadline in the past. Both start from the same sample promotion, whose deadline is computed when
 * the module loads.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import type { PromotionDTO } from "@/features/wallet/records";
import { ENV } from "@/platform/env";
import { InteractiveTimer } from "./InteractiveTimer";
import { PromotionProductItem } from "./PromotionProductItem";

const HOUR_MS = 3_600_000;
const MINUTE_MS = 60_000;
/**
 * Turns an offset in milliseconds into an ISO string; a negative offset gives a past moment.
 */
const fromNow = (time: number) => new Date(Date.now() + time).toISOString();

/**
 * The rate fits the prices: (39000 - 28500) / 39000 is about 26.9 %, rounded down to 26.
 */
const promotion: PromotionDTO = {
  productId: "product-001",
  promotionId: "promo-001",
  title: "[TEST] 첫 구매 특별 할인",
  productName: "28,000개",
  quantity: 28000,
  bonusQuantity: 2000,
  originalPrice: 39000,
  discountedPrice: 28500,
  discountRate: 26,
  buttonLabel: "혜택 받고 구매하기",
  expiresAt: fromNow(2 * HOUR_MS),
  imageUrl: `${ENV.IMAGE_URL}/packs/10000.webp`,
};

export default {
  title: "MegaTalk/PromotionProductItem",
  component: PromotionProductItem,
  tags: ["autodocs"],
  args: { promotion },
  argTypes: {
    onPress: { action: "onPress" },
    promotion: { control: "object", description: "프로모션 정보" },
  },
} satisfies Meta<typeof PromotionProductItem>;

type Story = StoryObj<typeof PromotionProductItem>;

export const Interactive: Story = {
  name: "인터랙티브 타이머",
  render: (args) => <InteractiveTimer {...args} />,
};
export const Expired: Story = {
  name: "만료됨",
  args: { promotion: { ...promotion, expiresAt: fromNow(-MINUTE_MS) } },
};
