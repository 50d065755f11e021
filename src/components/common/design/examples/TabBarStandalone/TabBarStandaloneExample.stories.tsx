/*
 * Registers the standalone tab bar screen with three stories that differ in name and theme. Unlike
 * a plain spread of the shared settings, the default export picks out `parameters` and rebuilds
 * the two argument types.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { TabBarStandaloneExampleScreen } from "./TabBarStandaloneExampleScreen";

/**
 * Each argument type is spread singly so that its other shared settings survive while
 * `description` is replaced. Another field added to `exampleMeta` does not reach this page unless
 * it is copied here.
 */
export default {
  title: "Design System/TabBarStandalone",
  component: TabBarStandaloneExampleScreen,
  parameters: exampleMeta.parameters,
  argTypes: {
    showThemeToggle: { ...exampleMeta.argTypes.showThemeToggle, description: "Show theme toggle button" },
    theme: { ...exampleMeta.argTypes.theme, description: "Theme mode" },
  },
} satisfies Meta<typeof TabBarStandaloneExampleScreen>;

export const Default: StoryObj<typeof TabBarStandaloneExampleScreen> = {
  name: "TabBarStandalone",
  args: { showThemeToggle: true, theme: "dark" },
};

export const Light: StoryObj<typeof TabBarStandaloneExampleScreen> = {
  name: "Light Theme",
  args: { showThemeToggle: true, theme: "light" },
};

/**
 * Has the same arguments as `Default`, under a name that states the theme.
 */
export const Dark: StoryObj<typeof TabBarStandaloneExampleScreen> = {
  name: "Dark Theme",
  args: { showThemeToggle: true, theme: "dark" },
};
