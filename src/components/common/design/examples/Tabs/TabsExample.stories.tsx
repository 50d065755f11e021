/*
 * Makes the tabs screen available as one catalogue page with the shared example settings. The
 * story opens it in the dark theme and asks for the theme toggle.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { TabsExampleScreen } from "./TabsExampleScreen";

export default {
  title: "Design System/Tabs",
  component: TabsExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof TabsExampleScreen>;

export const Default: StoryObj<typeof TabsExampleScreen> = {
  name: "Tabs",
  args: { showThemeToggle: true, theme: "dark" },
};
