/*
 * Registers the typography showcase and wraps it in a forced light theme, so that text colours
 * taken from the theme stay readable on the screen's fixed white page.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { ForcedTheme } from "@/components/common/theme/withForcedTheme";
import { TypoExampleScreen } from "./TypoExampleScreen";

export default {
  title: "Design System/Typography",
  component: TypoExampleScreen,
  // The samples have a white background in both themes.
  decorators: [
    (Story) => (
      <ForcedTheme theme="light">
        <Story />
      </ForcedTheme>
    ),
  ],
  parameters: { layout: "fullscreen" },
} satisfies Meta<typeof TypoExampleScreen>;

/**
 * Passes no args, because the screen takes no props.
 */
export const AllVariants: StoryObj<typeof TypoExampleScreen> = { name: "Typography 전체 예시" };
