/*
 * Registers the RadioGroup demo screen in the component catalogue, with one story that opens it in
 * the dark theme and asks for the theme toggle.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { RadioGroupExampleScreen } from "./RadioGroupExampleScreen";

export default {
  title: "Design System/RadioGroup",
  component: RadioGroupExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof RadioGroupExampleScreen>;

export const Default: StoryObj<typeof RadioGroupExampleScreen> = {
  name: "RadioGroup",
  args: { showThemeToggle: true, theme: "dark" },
};
