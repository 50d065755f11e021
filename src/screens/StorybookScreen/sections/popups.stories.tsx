/*
 * Lists the popup section in the catalogue and imports it on first render.
 */
import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/popups", component: lazy(() => import("./PopupsSection")) } satisfies Meta;

export const Default: StoryObj = { name: "팝업" };
