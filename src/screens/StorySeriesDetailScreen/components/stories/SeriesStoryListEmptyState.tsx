/*
 * Explains that the works are hidden by the reader's adult-content settings and offers a button
 * that leads to those settings. The press goes through the session gate first.
 */
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { useGateAction } from "@/features/session/useGateAction";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { RestOfWindow } from "./RestOfWindow";

/** A published series has stories, but none that the reader's settings let through. */
export function SeriesStoryListEmptyState() {
  // The settings are pushed on top of this page, so going back returns the reader to the series.
  const navigation = useRootNavigation();
  const { gateAction } = useGateAction();
  return (
    <RestOfWindow>
      <EmptyCase
        imageUri={EMPTY_CASE_IMAGE_URL.ADULT}
        title="시리즈에 포함된 작품을 볼 수 없어요"
        description="작품을 보려면 장르별 성인작 보기 옵션을 켜주세요"
        buttonLabel="바로가기"
        buttonVariant="outline"
        onPressButton={gateAction(() => navigation.push("PersonalizedSettingsScreen"))}
      />
    </RestOfWindow>
  );
}
