/*
 * Shows the current profile picture next to a hint and the buttons that change it. It keeps no
 * state: a press calls the parent, and the new picture arrives through `profileImage`.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import type { ProfileImage } from "../useProfileImage";
import { ImageEditButton } from "./ImageEditButton";

type Props = { profileImage?: ProfileImage; onUploadImage: () => void; resetImageField: () => void };

/**
 * One value for width and height keeps the picture square.
 */
const FRAME = 140;

/**
 * Tests `url` rather than the object, so a deleted picture that has no replacement yet offers only
 * the add button. With a `url` there are two buttons, and the one for changing runs the same
 * callback as adding.
 */
export const ProfileImageField = ({ profileImage, onUploadImage, resetImageField }: Props) => (
  <VStack gap={12}>
    <Typo weight="medium" accessibilityRole="header">
      이미지
    </Typo>
    <HStack gap={16} alignItems="center">
      <VStack borderRadius={12} bgColor="accent">
        <Image
          uri={profileImage?.url}
          width={FRAME}
          height={FRAME}
          borderRadius={12}
          borderWidth={1}
          accessibilityLabel="프로필 이미지"
        />
      </VStack>
      <VStack flex={1} gap={12}>
        <VStack gap={6}>
          <Typo size="sm" leading="paragraph" weight="medium" numberOfLines={2}>
            나를 대표하는 이미지를 업로드해 주세요
          </Typo>
          <Typo size="xs" leading="paragraph" fontColor="mutedForeground">
            부적절한 이미지는 업로드가 제한돼요
          </Typo>
        </VStack>
        <HStack gap={8}>
          {profileImage?.url ? (
            <>
              <ImageEditButton title="수정" onPress={onUploadImage} />
              <ImageEditButton title="삭제" onPress={resetImageField} />
            </>
          ) : (
            <ImageEditButton title="이미지 추가" onPress={onUploadImage} />
          )}
        </HStack>
      </VStack>
    </HStack>
  </VStack>
);
