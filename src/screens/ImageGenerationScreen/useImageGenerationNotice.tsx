import { useEffect, useEffectEvent, useRef } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { BulletList } from "@/components/common/popups/BulletList";
import { Dialog } from "@/components/common/popups/Dialog";
import { usePatchProfileAgreement, useUserProfileStore } from "@/features/userProfile/myProfile";

const IMAGE_GENERATION_NOTICES = [
  {
    title: "이미지 생성에는 페빗가 사용됩니다.",
    bullets: ["이미지 생성에 사용된 페빗는 돌려받을 수 없습니다."],
  },
  {
    title: "부적절한 이미지는 생성 및 배포 할 수 없습니다.",
    bullets: [
      "아래와 같은 내용의 이미지 생성을 엄격히 금지합니다.",
      "아동/청소년을 대상으로 한 성적 콘텐츠, 마약, 무기등과 관련된 콘텐츠 생성",
      "아동 성적 학대 또는 착취와 관련된 콘텐츠 생성",
      "모든 유형의 범죄를 조장 또는 종용하는 콘텐츠 생성",
    ],
  },
  {
    title: "생성된 이미지의 저작권은 사용자에게 있습니다.",
    bullets: [
      "단, 생성된 이미지를 활용하며 생기는 문제 및 분쟁의 책임 또한 사용자에게 있습니다.",
      "이미지 생성 기능을 사용하는 경우, 위의 모든 내용을 확인하고 동의한 것으로 간주합니다.",
    ],
  },
];

const ImageGenerationNoticeDialogContent = () => (
  <VStack gap={20}>
    <Typo size="lg" leading="none" weight="semibold" accessibilityRole="header">
      이미지 생성 유의사항
    </Typo>
    <VStack gap={12}>
      {IMAGE_GENERATION_NOTICES.map(({ title, bullets }) => (
        <BulletList
          key={bullets[0]}
          title={title}
          titleSize="sm"
          titleWeight="semibold"
          bullets={bullets}
          bulletSize="xs"
          bulletLeading="none"
          bulletWeight="medium"
          gap={4}
        />
      ))}
    </VStack>
  </VStack>
);

const type = "IMAGE_GENERATION";

/** Shows the terms of image generation until the user agrees. */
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
  // Wait for the profile, as it says whether the user has agreed.
  useEffect(() => {
    if (profileId && !hasAgreed && !hasShown.current) showOnce(profileId);
  }, [profileId, hasAgreed]);
}
