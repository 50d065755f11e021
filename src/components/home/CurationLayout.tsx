import type { ReactNode } from "react";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";

type Props = { title: string; RightElement?: ReactNode; children?: ReactNode };

/** Layout of screens that list all works of a home section. */
export const CurationLayout = ({ title, RightElement, children }: Props) => (
  <ScreenLayout bottomInset={false}>
    <TopNavigation back title={title} RightElement={RightElement} />
    {children}
  </ScreenLayout>
);
