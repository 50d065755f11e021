import { VisibilityTypeName } from "@/features/content/records";

/** The labels on covers. */
export const visibilityMap = VisibilityTypeName;
