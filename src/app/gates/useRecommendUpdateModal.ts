/*
 * Opens the dialog that recommends an update. The function lives outside the hook, so its identity
 * stays the same and effects may depend on it.
 */
import { Dialog } from "@/components/common/popups/Dialog";
import { openMarket } from "@/services/links/market";

const showRecommendUpdateModal = () =>
  void Dialog.show({
    title: "신규 업데이트 안내",
    description: "고객님의 소중한 의견을 반영하여 서비스를 \n개선했어요. 지금 바로 업데이트해 보세요.",
    primaryActionLabel: "업데이트",
    onPressPrimaryAction: openMarket,
    secondaryActionLabel: "취소",
  });

export const useRecommendUpdateModal = () => ({ showRecommendUpdateModal });
