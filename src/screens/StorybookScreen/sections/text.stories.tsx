import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/text", component: lazy(() => import("./TextEntrySection")) } satisfies Meta;

export const Default: StoryObj = { name: "글 쓰기" };
