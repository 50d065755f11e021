/*
 * Registers the TextArea example screen in the component catalogue, spreading the shared example
 * meta into its entry, with one story that starts dark and shows the theme toggle.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { TextAreaExampleScreen } from "./TextAreaExampleScreen";

export default {
  title: "Design System/TextArea",
  component: TextAreaExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof TextAreaExampleScreen>;

export const Default: StoryObj<typeof TextAreaExampleScreen> = {
  name: "TextArea",
  args: { showThemeToggle: true, theme: "dark" },
};
