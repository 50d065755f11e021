/*
 * Adds a catalogue entry that puts off importing its section until React first renders it.
 */
import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/menus", component: lazy(() => import("./MenusSection")) } satisfies Meta;

export const Default: StoryObj = { name: "앱의 메뉴, 길게 누르기, 팝오버" };
