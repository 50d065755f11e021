/*
 * Shows a story's image count, genre, target and chat type as a wrapping row of badges, with the
 * images first.
 */
import ImageIcon from "lucide-react-native/icons/image";
import { Badge } from "@/components/common/design/Badge";
import { HStack } from "@/components/common/design/stacks/HStack";
import type { Story } from "@/features/content/records";

type Props = Partial<Pick<Story, "imageCount" | "genre" | "target" | "chatType">>;

/** What kind of story it is, in a few words. */
export function InvitationBadgeInfo({ imageCount = 0, genre, target, chatType }: Props) {
  // A missing fact or an empty name turns into an empty array, which flatMap drops, so no blank
  // badge appears.
  const names = [genre, target, chatType].flatMap((fact) => fact?.name || []);
  // Returning null also spares the parent's column a gap around an empty row.
  if (!names.length && imageCount <= 0) return null;
  return (
    <HStack flexWrap="wrap" gap={4} ph={12}>
      {imageCount > 0 && <Badge type="outline" leftIcon={ImageIcon} label={`이미지 ${imageCount}장`} />}
      {names.map((name) => (
        <Badge key={name} type="outline" label={name} />
      ))}
    </HStack>
  );
}
