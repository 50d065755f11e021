/*
 * Registers a catalogue entry whose section module loads only when first rendered.
 */
import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default { title: "App/markdown", component: lazy(() => import("./MarkdownSection")) } satisfies Meta;

export const Default: StoryObj = { name: "마크다운" };
