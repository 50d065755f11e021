/*
 * Puts the shared screen of small parts into the component catalogue as one page. The spread
 * `exampleMeta` supplies the common settings, and the single story starts in the dark theme with
 * the theme toggle requested.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { SmallPartsExampleScreen } from "./SmallPartsExampleScreen";

export default {
  title: "Design System/Small Parts",
  component: SmallPartsExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof SmallPartsExampleScreen>;

export const Default: StoryObj<typeof SmallPartsExampleScreen> = {
  // The catalogue's search uses the name.
  name: "Divider, EmptyCase, HeaderTab, LinearSlider, MenuItem, RoundedIcon, Toggle",
  args: { showThemeToggle: true, theme: "dark" },
};
