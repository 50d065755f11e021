/*
 * Fills the rest of the window when a series has no fanfic, inviting readers, but not the owner,
 * to write one.
 */
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { RestOfWindow } from "./RestOfWindow";

export const FanficStoryListEmptyState = ({ isOwner }: { isOwner: boolean }) => (
  <RestOfWindow>
    <EmptyCase
      title="아직 2차 창작 스토리가 없어요"
      description={isOwner ? undefined : "이 시리즈의 세계관으로\n나만의 스토리를 발행해보세요"}
    />
  </RestOfWindow>
);
