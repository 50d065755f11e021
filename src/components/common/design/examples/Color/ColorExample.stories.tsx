/*
 * Registers the colour example screen with the catalogue as two stories, one starting from a theme
 * and one without.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { ColorExampleScreen } from "./ColorExampleScreen";

/**
 * Picks single parts of exampleMeta instead of spreading it, so that the theme options can gain
 * undefined, the value for showing both modes side by side.
 */
export default {
  title: "Design System/Colors",
  component: ColorExampleScreen,
  parameters: exampleMeta.parameters,
  argTypes: {
    showThemeToggle: exampleMeta.argTypes.showThemeToggle,
    theme: { ...exampleMeta.argTypes.theme, options: [undefined, "light", "dark"] },
  },
} satisfies Meta<typeof ColorExampleScreen>;

export const Interactive: StoryObj<typeof ColorExampleScreen> = {
  name: "테마 변경 가능",
  args: { showThemeToggle: true, theme: "dark" },
};

/**
 * Leaves theme out so that the screen opens in comparison mode.
 */
export const AllVariants: StoryObj<typeof ColorExampleScreen> = {
  name: "Color Palette & Tokens 전체",
  args: { showThemeToggle: true },
};
