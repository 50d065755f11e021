/*
 * Registers the chip example screen with the catalogue under several stories that differ only in
 * their args.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { ChipExampleScreen } from "./ChipExampleScreen";

/**
 * The layout and the controls are spelled out here, with a boolean for the toggle and a light or
 * dark choice for the theme.
 */
export default {
  title: "Design System/Chip",
  component: ChipExampleScreen,
  parameters: { layout: "fullscreen" },
  argTypes: {
    showThemeToggle: { control: { type: "boolean" } },
    theme: { control: { type: "select" }, options: ["light", "dark"] },
  },
} satisfies Meta<typeof ChipExampleScreen>;

export const Default: StoryObj<typeof ChipExampleScreen> = { args: { showThemeToggle: true, theme: "dark" } };
export const Light: StoryObj<typeof ChipExampleScreen> = { args: { showThemeToggle: false, theme: "dark" } };
export const Dark: StoryObj<typeof ChipExampleScreen> = { args: { showThemeToggle: false, theme: "dark" } };
