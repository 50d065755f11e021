/*
 * Registers the badge example screen with the catalogue as a single story, opened dark with the
 * toggle prop on, and takes its shared settings from exampleMeta.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { BadgeExampleScreen } from "./BadgeExampleScreen";

export default {
  title: "Design System/Badge",
  component: BadgeExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof BadgeExampleScreen>;

export const Default: StoryObj<typeof BadgeExampleScreen> = {
  name: "Badge",
  args: { showThemeToggle: true, theme: "dark" },
};
