/*
 * Wraps stories in the theme provider and matches controls by name: those ending in background or
 * color, in any letter case, and those ending in Date.
 */
import type { Preview } from "@/components/common/catalogue/records";
import { ThemeProvider } from "@/components/common/theme/ThemeProvider";

export const storybookPreview: Preview = {
  decorators: [
    (Story) => (
      <ThemeProvider>
        <Story />
      </ThemeProvider>
    ),
  ],
  parameters: { controls: { matchers: { color: /(background|color)$/i, date: /Date$/ } } },
};
