/*
 * Registers the text colour showcase in the catalogue; its story starts dark and shows the button
 * that switches the theme.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { TypoColorExampleScreen } from "./TypoColorExampleScreen";

export default {
  title: "Design System/Typo Colors",
  component: TypoColorExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof TypoColorExampleScreen>;

export const Interactive: StoryObj<typeof TypoColorExampleScreen> = {
  name: "Typo Colors 전체 예시",
  args: { showThemeToggle: true, theme: "dark" },
};
