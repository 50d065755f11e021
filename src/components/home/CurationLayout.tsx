import type { ReactNode } from "react";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";

type Props = { title: string; RightElement?: ReactNode; children?: ReactNode };

/** A screen that shows all of what a home section begins. */
export const CurationLayout = ({ title, RightElement, children }: Props) => (
  <ScreenLayout bottomInset={false}>
    <TopNavigation back title={title} RightElement={RightElement} />
    {children}
  </ScreenLayout>
);
