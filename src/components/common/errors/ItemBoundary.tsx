import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ErrorBoundary } from "./ErrorBoundary";

/** Wraps one message, comment or post: when it can't be drawn, the others stay. A press tries again. */
export const ItemBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary
    fallback={({ resetError }) => (
      <VStack.Pressable role="button" onPress={resetError} ph={16} pv={12}>
        <Typo size="sm" fontColor="mutedForeground">
          이 내용을 보여드리지 못했어요. 눌러서 다시 열어보세요.
        </Typo>
      </VStack.Pressable>
    )}
  >
    {children}
  </ErrorBoundary>
);
