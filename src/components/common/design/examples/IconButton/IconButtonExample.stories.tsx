/*
 * Lists the icon button demo screen in the component catalogue under "Design System", with one
 * story that opens it dark and with the theme toggle showing.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { IconButtonExampleScreen } from "./IconButtonExampleScreen";

export default {
  title: "Design System/IconButton",
  component: IconButtonExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof IconButtonExampleScreen>;

export const Default: StoryObj<typeof IconButtonExampleScreen> = {
  name: "IconButton",
  args: { showThemeToggle: true, theme: "dark" },
};
