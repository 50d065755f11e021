/*
 * Lists the visuals section in the catalogue, importing its module on first render.
 */
import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/visuals", component: lazy(() => import("./VisualsSection")) } satisfies Meta;

export const Default: StoryObj = { name: "그림과 탭" };
