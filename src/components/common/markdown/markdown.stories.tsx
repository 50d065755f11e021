/*
 * Registers the markdown examples in the component catalogue and imports their module only when it
 * is needed.
 */
import { lazy } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";

export default {
  title: "Common/markdown",
  component: lazy(() => import("./examples/MarkdownExamples")),
} satisfies Meta;

export const Default: StoryObj = { name: "마크다운" };
