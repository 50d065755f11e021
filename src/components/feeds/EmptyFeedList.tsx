/*
 * Fills the place of an empty feed list with a picture, a short text and, if a handler is given, a
 * button to write a post.
 */
import Pencil from "lucide-react-native/icons/pencil";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

type Props = {
  /** Only who could write here is invited to. */
  onPressWrite?: () => void;
};

/** What stands above and below the list on a profile. */
const AROUND = 450;

/**
 * Without `onPressWrite` the button is left out altogether, not disabled.
 */
export function EmptyFeedList({ onPressWrite }: Props) {
  const { height } = useWindowFrame();
  // The minimum height centres the content in the space the profile leaves: a window of 844 gives
  // 394. It is a minimum, so taller content can still grow.
  return (
    <VStack minHeight={height - AROUND} alignItems="center" justifyContent="center" gap={12} pv={24}>
      <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
      <Typo weight="medium" fontColor="lineGray1" textAlign="center">
        아직 작성된 피드가 없어요
      </Typo>
      {onPressWrite && (
        <VStack borderRadius={20} overflow="hidden">
          <Button size="default" label="글쓰기" leftIcon={Pencil} onPress={onPressWrite} />
        </VStack>
      )}
    </VStack>
  );
}
