/*
 * Registers the context menu examples as a catalogue entry with one story, whose args start it in
 * the dark theme. The shared meta is spread last, so its keys would win.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { ContextMenuExampleScreen } from "./ContextMenuExampleScreen";

export default {
  title: "Design System/ContextMenu",
  component: ContextMenuExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof ContextMenuExampleScreen>;

export const Default: StoryObj<typeof ContextMenuExampleScreen> = {
  name: "ContextMenu",
  args: { showThemeToggle: true, theme: "dark" },
};
