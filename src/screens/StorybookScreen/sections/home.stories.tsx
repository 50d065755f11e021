import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/home", component: lazy(() => import("./HomeSection")) } satisfies Meta;

export const Default: StoryObj = { name: "홈" };
