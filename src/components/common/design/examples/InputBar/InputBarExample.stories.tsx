/*
 * Lists the input bar demo screen in the component catalogue under "Design System", with a single
 * story whose arguments ask for the dark theme.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { InputBarExampleScreen } from "./InputBarExampleScreen";

export default {
  title: "Design System/InputBar",
  component: InputBarExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof InputBarExampleScreen>;

export const Default: StoryObj<typeof InputBarExampleScreen> = {
  name: "InputBar",
  args: { showThemeToggle: true, theme: "dark" },
};
