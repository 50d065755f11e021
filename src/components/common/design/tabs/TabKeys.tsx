import type { ReactNode } from "react";

/** Phones press what has the focus by themselves. */
export const TabKeys = ({ children }: { children: ReactNode }) => children;
