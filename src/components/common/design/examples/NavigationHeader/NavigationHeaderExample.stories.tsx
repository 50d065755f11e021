/*
 * Lists the navigation header demo screen in the component catalogue under "Design System", with
 * one story that, unlike a dark default, asks for the light theme.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { NavigationHeaderExampleScreen } from "./NavigationHeaderExampleScreen";

export default {
  title: "Design System/NavigationHeader",
  component: NavigationHeaderExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof NavigationHeaderExampleScreen>;

export const Default: StoryObj<typeof NavigationHeaderExampleScreen> = {
  name: "NavigationHeader",
  args: { showThemeToggle: true, theme: "light" },
};
