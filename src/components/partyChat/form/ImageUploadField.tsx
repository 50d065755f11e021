/*
 * Previews a member's profile as a card with picture, name and optional texts, above a button for
 * changing the image. It holds no state; picking and uploading are left to the callback.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { NicknameField } from "@/components/partyChat/NicknameField";
import { ProfileImageField } from "@/components/partyChat/ProfileImageField";

type Props = {
  /** Of the party. */
  title?: string;
  /**
   * Shown on one line and cut off if it is too long for the card.
   */
  nickname: string;
  /**
   * Undefined and "" both leave the line out, and the same test hides the title with its divider.
   */
  description?: string;
  isManager?: boolean;
  /**
   * Adds the model's ring and icon round the picture; without it the picture is plain.
   */
  chatModelId?: string;
  imageUrl: string;
  /**
   * Puts the button into its loading state, while the picture keeps showing imageUrl.
   */
  isUploading: boolean;
  onPressUploadImage: () => void;
};

/** How a member will look in the party. */
export const ImageUploadField = ({
  title,
  nickname,
  description,
  isManager,
  chatModelId,
  imageUrl,
  isUploading,
  onPressUploadImage,
}: Props) => (
  <VStack alignItems="center" gap={12} ph={16} pv={20} borderRadius={12} borderColor="border" bgColor="card">
    {title ? (
      <VStack alignSelf="stretch" pb={16} mb={4} borderBottomWidth={1} borderBottomColor="border">
        <Typo size="lg" weight="semibold" textAlign="center">
          {title}
        </Typo>
      </VStack>
    ) : null}
    <ProfileImageField imageUrl={imageUrl} chatModelId={chatModelId} />
    <NicknameField nickname={nickname} isManager={isManager} />
    {description ? (
      <Typo size="sm" leading="none" fontColor="lineGray2" textAlign="center">
        {description}
      </Typo>
    ) : null}
    <Button
      label="이미지 수정"
      variant="outline"
      size="small"
      loading={isUploading}
      onPress={onPressUploadImage}
    />
  </VStack>
);
