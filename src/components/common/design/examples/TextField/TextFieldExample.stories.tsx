/*
 * Registers the TextField example screen in the component catalogue, spreading the shared example
 * meta into its entry, with one story that starts dark and shows the theme toggle.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { TextFieldExampleScreen } from "./TextFieldExampleScreen";

export default {
  title: "Design System/TextField",
  component: TextFieldExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof TextFieldExampleScreen>;

export const Default: StoryObj<typeof TextFieldExampleScreen> = {
  name: "TextField",
  args: { showThemeToggle: true, theme: "dark" },
};
