import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { standardArgTypes } from "@/components/common/design/examples/frame/standardArgTypes";
import { AvatarExampleScreen } from "./AvatarExampleScreen";

export default {
  title: "Design System/Avatar",
  component: AvatarExampleScreen,
  parameters: { layout: "fullscreen" },
  argTypes: standardArgTypes,
} satisfies Meta<typeof AvatarExampleScreen>;

export const Default: StoryObj<typeof AvatarExampleScreen> = {
  name: "Avatar",
  args: { showThemeToggle: true, theme: "dark" },
};
