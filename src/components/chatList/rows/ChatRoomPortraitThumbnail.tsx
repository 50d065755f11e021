import { Avatar } from "@/components/common/design/Avatar";
import type { ImageSet } from "@/lib/ImageSet";
import { getProfileImageUrl } from "@/services/links/imageUrls";

type Props = { profileImage?: ImageSet; portraitImage?: ImageSet };

/** Whom a chat is with, or what it plays. */
export function ChatRoomPortraitThumbnail({ profileImage, portraitImage }: Props) {
  const image = portraitImage ?? profileImage;
  return image ? (
    <Avatar size="xl" source={{ uri: getProfileImageUrl({ profileImage: image }) }} />
  ) : (
    <Avatar size="xl" type="Fallback" />
  );
}
