import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/controls", component: lazy(() => import("./ControlsSection")) } satisfies Meta;

export const Default: StoryObj = { name: "기본" };
