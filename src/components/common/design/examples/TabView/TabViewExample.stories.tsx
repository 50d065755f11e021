/*
 * Offers the tab view screen in the catalogue under three names, with the page settings taken from
 * the shared example defaults. The stories feed the same component and vary in the theme they ask
 * for; `Default` and `Dark` both ask for the dark one.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { TabViewExampleScreen } from "./TabViewExampleScreen";

export default {
  title: "Design System/TabView",
  component: TabViewExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof TabViewExampleScreen>;

export const Default: StoryObj<typeof TabViewExampleScreen> = {
  name: "TabView",
  args: { showThemeToggle: true, theme: "dark" },
};

export const Light: StoryObj<typeof TabViewExampleScreen> = {
  name: "Light Theme",
  args: { showThemeToggle: true, theme: "light" },
};

export const Dark: StoryObj<typeof TabViewExampleScreen> = {
  name: "Dark Theme",
  args: { showThemeToggle: true, theme: "dark" },
};
