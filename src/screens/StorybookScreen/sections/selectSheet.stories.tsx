/*
 * Lists the select sheet section in the catalogue, with its module imported on first render.
 */
import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default {
  title: "App/selectSheet",
  component: lazy(() => import("./SelectSheetSection")),
} satisfies Meta;

export const Default: StoryObj = { name: "고르는 시트" };
