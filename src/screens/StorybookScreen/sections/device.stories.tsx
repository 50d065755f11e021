import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/device", component: lazy(() => import("./DeviceSection")) } satisfies Meta;

export const Default: StoryObj = { name: "기기" };
