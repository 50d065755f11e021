/*
 * Lists the avatar screen in the catalogue with one story, which starts in the dark theme with the
 * theme toggle shown.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { AvatarExampleScreen } from "./AvatarExampleScreen";

export default {
  title: "Design System/Avatar",
  component: AvatarExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof AvatarExampleScreen>;

export const Default: StoryObj<typeof AvatarExampleScreen> = {
  name: "Avatar",
  args: { showThemeToggle: true, theme: "dark" },
};
