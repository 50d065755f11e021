/*
 * Describes icons that can be sized and coloured through optional props.
 */
import type { ComponentType } from "react";

export type IconComponent = ComponentType<{ width?: number; height?: number; color?: string }>;
