/*
 * Lists the sheet section in the catalogue, loading its code on first render.
 */
import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/sheets", component: lazy(() => import("./SheetsSection")) } satisfies Meta;

export const Default: StoryObj = { name: "시트" };
