/*
 * Registers the ThemedIcon example screen in the catalogue with an extra control for choosing the
 * icon colour.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { ICON_COLORS, ThemedIconExampleScreen } from "./ThemedIconExampleScreen";

/**
 * Merges argTypes by hand, since iconColor placed beside a plain spread would replace the shared
 * controls. The leading undefined option restores the default colour.
 */
export default {
  title: "Design System/ThemedIcon",
  component: ThemedIconExampleScreen,
  parameters: exampleMeta.parameters,
  argTypes: {
    ...exampleMeta.argTypes,
    iconColor: {
      control: { type: "select" },
      options: [undefined, ...ICON_COLORS],
      description: "아이콘 색상 선택",
    },
  },
} satisfies Meta<typeof ThemedIconExampleScreen>;

export const Default: StoryObj<typeof ThemedIconExampleScreen> = {
  name: "ThemedIcon",
  args: { iconColor: undefined, showThemeToggle: true, theme: "dark" },
};
