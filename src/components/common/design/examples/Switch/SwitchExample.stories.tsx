/*
 * Lists the switch screen as one catalogue page, combining its own title and component with the
 * shared example settings. Its single story begins in the dark theme.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { SwitchExampleScreen } from "./SwitchExampleScreen";

export default {
  title: "Design System/Switch",
  component: SwitchExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof SwitchExampleScreen>;

export const Default: StoryObj<typeof SwitchExampleScreen> = {
  name: "Switch",
  args: { showThemeToggle: true, theme: "dark" },
};
