import type { ComponentType } from "react";

/** A vector drawing that takes its size and colour from whoever places it. */
export type IconComponent = ComponentType<{ width?: number; height?: number; color?: string }>;
