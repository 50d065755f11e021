import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/content", component: lazy(() => import("./ContentSection")) } satisfies Meta;

export const Default: StoryObj = { name: "작품" };
