/*
 * Lists the text input demo screen in the component catalogue under "Design System", with a single
 * story whose arguments ask for the dark theme.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { InputExampleScreen } from "./InputExampleScreen";

export default {
  title: "Design System/Input",
  component: InputExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof InputExampleScreen>;

export const Default: StoryObj<typeof InputExampleScreen> = {
  name: "Input",
  args: { showThemeToggle: true, theme: "dark" },
};
