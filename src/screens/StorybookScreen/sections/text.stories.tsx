/*
 * Lists the text entry section in the catalogue and delays its import until first render.
 */
import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/text", component: lazy(() => import("./TextEntrySection")) } satisfies Meta;

export const Default: StoryObj = { name: "한글 조합과 커서, 채팅 입력, 앱의 입력란" };
