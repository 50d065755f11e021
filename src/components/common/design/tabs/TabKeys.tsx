import type { ReactNode } from "react";

/** Native tabs handle keys themselves. */
export const TabKeys = ({ children }: { children: ReactNode }) => children;
