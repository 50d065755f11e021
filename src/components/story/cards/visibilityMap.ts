import { VisibilityTypeName } from "@/features/content/VisibilityTypeName";

/** The labels on covers. */
export const visibilityMap = VisibilityTypeName;
