/*
 * Registers the toast showcase in the catalogue; its one story asks for the dark theme and the
 * theme toggle on top of the shared exampleMeta.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { ToastExampleScreen } from "./ToastExampleScreen";

export default {
  title: "Design System/Toast",
  component: ToastExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof ToastExampleScreen>;

export const Default: StoryObj<typeof ToastExampleScreen> = {
  name: "Toast",
  args: { showThemeToggle: true, theme: "dark" },
};
