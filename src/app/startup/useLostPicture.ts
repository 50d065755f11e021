import { useEffect, useEffectEvent } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { hasLostPicture } from "@/platform/pictures/hasLostPicture";

/** Says that a photo must be chosen again: the screen that wanted it is gone. */
export function useLostPicture() {
  const toast = useToast();
  const tell = useEffectEvent(() => toast({ title: "사진을 받지 못했어요. 다시 선택해 주세요" }));
  useEffect(() => {
    void hasLostPicture().then(
      (isLost) => isLost && tell(),
      () => {},
    );
  }, []);
}
