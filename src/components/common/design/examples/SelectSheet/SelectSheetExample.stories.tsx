/*
 * Registers the SelectSheet demo screen in the component catalogue, with one story that starts in
 * the dark theme and requests the theme toggle.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { SelectSheetExampleScreen } from "./SelectSheetExampleScreen";

export default {
  title: "Design System/SelectSheet",
  component: SelectSheetExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof SelectSheetExampleScreen>;

export const Default: StoryObj<typeof SelectSheetExampleScreen> = {
  name: "SelectSheet",
  args: { showThemeToggle: true, theme: "dark" },
};
