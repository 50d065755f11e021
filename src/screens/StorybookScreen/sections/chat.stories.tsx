import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/chat", component: lazy(() => import("./ChatSection")) } satisfies Meta;

export const Default: StoryObj = { name: "채팅" };
