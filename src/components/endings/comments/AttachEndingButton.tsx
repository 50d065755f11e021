/*
 * A small secondary button that offers to attach an ending card and leaves the press to its
 * parent.
 */
import GalleryVerticalEnd from "lucide-react-native/icons/gallery-vertical-end";
import { Button } from "@/components/common/design/Button";

export const AttachEndingButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    size="small"
    variant="secondary"
    label="엔딩 카드"
    leftIcon={GalleryVerticalEnd}
    onPress={onPress}
  />
);
