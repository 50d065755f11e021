import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/feeds", component: lazy(() => import("./FeedSection")) } satisfies Meta;

export const Default: StoryObj = { name: "피드" };
