import { type ReactNode, Suspense } from "react";
import { View } from "@/components/common/design/View";

/** Stands around each screen while its code is on its way. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  return <Suspense fallback={<View flex bg="background" />}>{children}</Suspense>;
}
