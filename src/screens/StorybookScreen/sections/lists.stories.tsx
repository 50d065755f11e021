import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/lists", component: lazy(() => import("./ListsSection")) } satisfies Meta;

export const Default: StoryObj = { name: "목록" };
