/*
 * Placeholder for a series without worldview categories: the owner is pointed to the settings that
 * fill it, other readers learn that it may come later.
 */
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { RestOfWindow } from "../stories/RestOfWindow";

export const WorldviewEmptyState = ({ isOwner }: { isOwner: boolean }) => (
  <RestOfWindow>
    <EmptyCase
      imageUri={EMPTY_CASE_IMAGE_URL.NO_ADDON}
      title="아직 세계관이 설정되지 않았어요"
      description={
        isOwner
          ? "애드온 설정을 통해\n세계관을 설명해보세요"
          : "설정이 완료되면\n이 시리즈의 세계관을 탐색할 수 있어요"
      }
    />
  </RestOfWindow>
);
