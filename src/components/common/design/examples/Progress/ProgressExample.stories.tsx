/*
 * Lists the progress bar demo screen in the component catalogue under "Design System", with a
 * single story whose arguments ask for the dark theme.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { ProgressExampleScreen } from "./ProgressExampleScreen";

export default {
  title: "Design System/Progress",
  component: ProgressExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof ProgressExampleScreen>;

export const Default: StoryObj<typeof ProgressExampleScreen> = {
  name: "Progress",
  args: { showThemeToggle: true, theme: "dark" },
};
