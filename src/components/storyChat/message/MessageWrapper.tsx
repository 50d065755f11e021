/*
 * Frames messages of the USER role and hands the content of other roles through untouched.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { View } from "@/components/common/design/View";
import { EpisodeChatMessageRole } from "@/features/storyChat/records";

const Rule = () => <View height={1} mh={16} bg="border" />;

/** In running text the reader's own words stand between two rules. */
export function MessageWrapper({ role, children }: { role: EpisodeChatMessageRole; children: ReactNode }) {
  // Returning the bare children adds no stack or View, so the parent's layout applies to them
  // directly.
  if (role !== EpisodeChatMessageRole.USER) return children;
  return (
    <VStack gap={18}>
      <Rule />
      <View>{children}</View>
      <Rule />
    </VStack>
  );
}
