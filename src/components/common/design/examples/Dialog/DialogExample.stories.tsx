/*
 * Registers the dialog examples as a catalogue entry with one story, whose args start it in the
 * dark theme. Shared meta is spread last.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { DialogExampleScreen } from "./DialogExampleScreen";

export default {
  title: "Design System/Dialog",
  component: DialogExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof DialogExampleScreen>;

export const Default: StoryObj<typeof DialogExampleScreen> = {
  name: "Dialog",
  args: { showThemeToggle: true, theme: "dark" },
};
