import { View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { useResultAnnouncement } from "@/components/common/hooks/announcements";
import { GeneratingBox } from "./GeneratingBox";
import { SituationImageControls } from "./SituationImageControls";
import { SituationPicture } from "./SituationPicture";
import type { SituationImageActions } from "./useSituationImageActions";
import { LOOKS, type SituationImageVariant } from "./variants";

type Props = {
  variant: SituationImageVariant;
  actions: SituationImageActions;
  mayRegenerate: boolean;
  /** Whether something can be done with the picture now. */
  hasControls?: boolean;
};

const FAILURE = "이미지 생성에 실패했어요. 페빗는 차감되지 않아요.";

/** The newest picture of an answer, the one being drawn, or why there is none. */
export function SituationImageView({ variant, actions, mayRegenerate, hasControls = true }: Props) {
  const { colors } = useColors();
  const { currentImage, isGenerating } = actions;
  const hasFailed = currentImage?.status === "failed";
  useResultAnnouncement(isGenerating, currentImage && (hasFailed ? FAILURE : "이미지가 완성됐어요."));
  if (isGenerating) return <GeneratingBox variant={variant} />;
  if (!currentImage) return null;

  const { frame, hasCard, failure, textSize } = LOOKS[variant];
  const surface = { backgroundColor: colors.accent };
  return (
    <View style={[frame, hasCard && surface]}>
      {hasFailed ? (
        <View style={[failure, !hasCard && surface]}>
          <Typo size={textSize} leading="paragraph">
            {FAILURE}
          </Typo>
        </View>
      ) : (
        <SituationPicture image={currentImage} variant={variant} />
      )}
      {hasControls && (
        <SituationImageControls actions={actions} variant={variant} mayRegenerate={mayRegenerate} />
      )}
    </View>
  );
}
