/*
 * Catalogue entries for the result card, one for each look, with controls for the dice and the
 * result.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { ARPGJudgeResultCard } from "./ARPGJudgeResultCard";

export default {
  title: "ARPG/ARPGGame/ARPGJudgeResultCard",
  component: ARPGJudgeResultCard,
  argTypes: {
    dice: { control: { type: "number", min: 2, max: 20 } },
    result: { control: { type: "select" }, options: ["success", "fail"] },
  },
} satisfies Meta<typeof ARPGJudgeResultCard>;

type Story = StoryObj<typeof ARPGJudgeResultCard>;

/**
 * Leads to the text "15 → 성공!" and the yellow colours; `Fail` gives "8 → 실패!" in grey.
 */
export const Success: Story = { name: "성공", args: { dice: 15, result: "success" } };
export const Fail: Story = { name: "실패", args: { dice: 8, result: "fail" } };
