/*
 * Registers the checkbox example screen with the catalogue as a single story, opened dark with the
 * toggle prop on, and takes its shared settings from exampleMeta.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { CheckboxExampleScreen } from "./CheckboxExampleScreen";

export default {
  title: "Design System/Checkbox",
  component: CheckboxExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof CheckboxExampleScreen>;

export const Default: StoryObj<typeof CheckboxExampleScreen> = {
  name: "Checkbox",
  args: { showThemeToggle: true, theme: "dark" },
};
