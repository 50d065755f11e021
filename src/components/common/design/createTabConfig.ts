import type { ComponentType } from "react";
import type { TabViewRoute } from "./TabBar";

export type TabScenes = Record<string, ComponentType<{ route: TabViewRoute; jumpTo: (key: string) => void }>>;

/** The tabs of a `TabView` and the page of each. */
export const createTabConfig = <Scenes extends TabScenes>(routes: TabViewRoute[], scenes: Scenes) => ({
  routes,
  scenes,
});
