/*
 * Registers the button example screen with the catalogue as a single story, opened dark with the
 * toggle prop on, and takes its shared settings from exampleMeta.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { ButtonExampleScreen } from "./ButtonExampleScreen";

export default {
  title: "Design System/Button",
  component: ButtonExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof ButtonExampleScreen>;

export const Default: StoryObj<typeof ButtonExampleScreen> = {
  name: "Button",
  args: { showThemeToggle: true, theme: "dark" },
};
