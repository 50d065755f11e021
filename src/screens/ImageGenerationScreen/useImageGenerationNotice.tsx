import { useEffect, useEffectEvent, useRef } from "react";
import { Dialog } from "@/components/common/popups/Dialog";
import { usePatchProfileAgreement, useUserProfileStore } from "@/features/userProfile/myProfile";
import { ImageGenerationNoticeDialogContent } from "./components/ImageGenerationNoticeDialogContent";

const type = "IMAGE_GENERATION";

/** Tells those who haven't agreed yet what holds for made pictures, once a visit. */
export function useImageGenerationNotice() {
  const profileId = useUserProfileStore(({ userProfile }) => userProfile?._id);
  const hasAgreed = useUserProfileStore(({ userProfile }) =>
    userProfile?.agreements?.some((agreement) => agreement.type === type && agreement.isAgreed),
  );
  const { mutate } = usePatchProfileAgreement();
  const hasShown = useRef(false);
  const showOnce = useEffectEvent((id: string) => {
    hasShown.current = true;
    void Dialog.show({
      CenterComponent: <ImageGenerationNoticeDialogContent />,
      primaryActionLabel: "내용을 확인했습니다.",
      onPressPrimaryAction: () => mutate({ profileId: id, isAgreed: true, type }),
    });
  });
  // Who is using the app must be known: they may have agreed long ago.
  useEffect(() => {
    if (profileId && !hasAgreed && !hasShown.current) showOnce(profileId);
  }, [profileId, hasAgreed]);
}
