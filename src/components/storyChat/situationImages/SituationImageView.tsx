/*
 * Chooses what stands under an answer: a box while a picture is being drawn, nothing if there is
 * none, or else the picture or a failure text with the controls below. The state comes from
 * useEpisodeSituationImageActions, and the variant picks the sizes and the card from LOOKS.
 */
import { View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { GeneratingBox } from "./GeneratingBox";
import { SituationImageControls } from "./SituationImageControls";
import { SituationPicture } from "./SituationPicture";
import { useEpisodeSituationImageActions } from "./useEpisodeSituationImageActions";
import { LOOKS, type SituationImageVariant } from "./variants";

/** The picture drawn for an answer, under it. */
export function SituationImageView({ variant }: { variant: SituationImageVariant }) {
  const { colors } = useColors();
  const actions = useEpisodeSituationImageActions();
  const { currentImage, runningImage, runningImageStatus } = actions;
  // Comes before the check for a current image, so a new drawing hides the older picture and its
  // controls until it ends.
  if (runningImage || runningImageStatus === "running") return <GeneratingBox variant={variant} />;
  if (!currentImage) return null;

  // The surface colour goes on the frame when the variant has a card, and otherwise on the failure
  // box, so a failure has one background and not two.
  const { frame, hasCard, failure, textSize } = LOOKS[variant];
  const surface = { backgroundColor: colors.accent };
  return (
    <View style={[frame, hasCard && surface]}>
      {currentImage.status === "failed" ? (
        <View style={[failure, !hasCard && surface]}>
          <Typo size={textSize} leading="paragraph">
            이미지 생성에 실패했어요. 페빗는 차감되지 않아요.
          </Typo>
        </View>
      ) : (
        <SituationPicture image={currentImage} variant={variant} />
      )}
      <SituationImageControls actions={actions} variant={variant} />
    </View>
  );
}
