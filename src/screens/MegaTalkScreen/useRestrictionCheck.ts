import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { Dialog } from "@/components/common/popups/Dialog";
import { getPebbitAbuse } from "@/features/wallet/api";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Sends people away who may no longer buy, each time they come to buy. */
export function useRestrictionCheck(isBuying: boolean) {
  const navigation = useRootNavigation();
  const isFocused = useIsFocused();

  const turnAway = useEffectEvent(() => {
    if (!isFocused) return;
    void Dialog.show({
      title: "구매 제한 안내",
      description: "반복적인 환불 요청으로 구매가 제한되었습니다.\n고객센터로 문의해 주세요.",
      primaryActionLabel: "확인",
      onPressPrimaryAction: () => navigation.goBack(),
    });
  });

  useEffect(() => {
    if (!isBuying) return;
    // An answer that comes after the person has moved on is of no use.
    let isCurrent = true;
    getPebbitAbuse().then(
      (isRestricted) => isCurrent && isRestricted && turnAway(),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [isBuying]);
}
