/*
 * Shows the image of an answer in one of its states: a placeholder while it is generated, a
 * message when it failed, or the picture with its label. All state and all handlers come from
 * `actions`, so a button press goes back there and the result returns as new props. The variant
 * supplies sizes, spacing, the order of the buttons and whether these lie over the picture. With
 * no image and nothing in progress, nothing is rendered.
 */
import Download from "lucide-react-native/icons/download";
import Images from "lucide-react-native/icons/images";
import RefreshCw from "lucide-react-native/icons/refresh-cw";
import Sparkles from "lucide-react-native/icons/sparkles";
import Trash2 from "lucide-react-native/icons/trash-2";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { useResultAnnouncement } from "@/components/common/hooks/announcements";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CommonImage } from "@/components/common/images/CommonImage";
import { getAspectRatio } from "@/components/common/images/ExternalImageAspectRatioCache";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useOpenMarkdownImage } from "@/components/common/markdown/images";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import type { SituationImage } from "@/features/chat/records";
import { CachedImage } from "@/platform/CachedImage";
import { IMAGE_GENERATING_URL } from "@/services/links/images";
import type { SituationImageActions } from "./useSituationImageActions";
import { type SituationImageVariant, VARIANT_STYLES } from "./variants";

const TEXT_HEIGHT = 50;

const generatingStyles = StyleSheet.create({
  box: { paddingTop: 16, paddingHorizontal: 16 },
  container: { flex: 1, alignItems: "center", justifyContent: "center" },
  animation: { width: 40, height: 40 },
});

/** Placeholder while an image is generated. */
function GeneratingBox({ variant }: { variant: SituationImageVariant }) {
  const { colors, isDark } = useColors();
  const { width } = useWindowFrame();
  const { generating, sides, textSize } = VARIANT_STYLES[variant];
  // A minimum, so longer text can still stretch the box. With a window of 360 and sides of 40, it
  // is 320 * 0.5625 + 50 = 230.
  const minHeight = (width - sides) * 0.5625 + TEXT_HEIGHT;
  return (
    <View
      aria-live="polite"
      style={[generatingStyles.box, generating, { backgroundColor: colors.accent, minHeight }]}
    >
      <Typo size={textSize} leading="paragraph">
        AI가 이미지를 생성하는 중이에요. 15초 가량 소요돼요.
      </Typo>
      <View style={generatingStyles.container}>
        <CachedImage
          uri={IMAGE_GENERATING_URL[isDark ? "dark" : "light"]}
          style={generatingStyles.animation}
        />
      </View>
    </View>
  );
}

/**
 * Serves as the picture's accessibility label and as the visible badge. The badge is hidden from
 * screen readers, which would otherwise meet the same words twice.
 */
const LABEL = "AI로 생성된 이미지";

/**
 * The shade and the label lie above the picture and take no pointer events, so a press on them
 * still opens the viewer.
 */
const pictureStyles = StyleSheet.create({
  // Keeps white icons readable on any image.
  shade: { position: "absolute", bottom: 0, left: 0, right: 0, height: "60%", pointerEvents: "none" },
  label: {
    position: "absolute",
    top: 12,
    left: 12,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    pointerEvents: "none",
  },
});

type SituationPictureProps = { image: SituationImage; variant: SituationImageVariant };

/** A finished image; a press opens the viewer. */
function SituationPicture({ image: { imageUrl = "", metadata }, variant }: SituationPictureProps) {
  const { sides, pictureRadius, isOverPicture } = VARIANT_STYLES[variant];
  // The height follows from this width and the image's ratio of width to height. A width of 300
  // and a ratio of 1.5 give 200; without a known ratio the picture is square.
  const width = useWindowFrame().width - sides;
  // Hooks must run on every render, so this is called even without a URL; the press handler is
  // then left off below.
  const open = useOpenMarkdownImage(imageUrl);
  return (
    <View>
      <CommonImage
        uri={imageUrl}
        width={width}
        height={Math.round(width / (getAspectRatio(metadata) ?? 1))}
        resizeMode="cover"
        borderRadius={pictureRadius}
        onPress={imageUrl ? open : undefined}
        accessibilityLabel={LABEL}
      />
      {isOverPicture && (
        <LinearGradient
          colors={["#00000000", "#000000CC"]}
          style={[pictureStyles.shade, { borderRadius: pictureRadius }]}
        />
      )}
      <View aria-hidden style={pictureStyles.label}>
        <ThemedIcon color="whiteAllMode" width={16}>
          <Sparkles />
        </ThemedIcon>
        <Typo size="xs" weight="medium" fontColor="whiteAllMode">
          {LABEL}
        </Typo>
      </View>
    </View>
  );
}

type SituationImageControlsProps = {
  actions: SituationImageActions;
  variant: SituationImageVariant;
  mayRegenerate: boolean;
};

const MAX_IMAGES = 5;
/** Must not overlap the neighbouring button. */
const HIT_AREA = { top: 12, bottom: 12, left: 5, right: 5 };

type ControlProps = { label: string; color: ColorToken; onPress: () => void; children: ReactNode };

const Control = ({ label, color, onPress, children }: ControlProps) => (
  <Pressable role="button" accessibilityLabel={label} onPress={onPress} hitSlop={HIT_AREA}>
    <ThemedIcon color={color} width={20}>
      {children}
    </ThemedIcon>
  </Pressable>
);

/**
 * Derives from the image's state which buttons make sense, then lays them out as the variant asks.
 */
function SituationImageControls({ actions, variant, mayRegenerate }: SituationImageControlsProps) {
  const { currentImage, successImages } = actions;
  const hasFailed = currentImage?.status === "failed";
  // A finished current image is one of the successes, so choosing needs a second one. A failed
  // image is not, so a single success is already an alternative.
  const canChoose = successImages.length >= (hasFailed ? 1 : 2);
  // Failed attempts do not use up the limit, because `successImages` holds completed images only.
  const canRegenerate = successImages.length < MAX_IMAGES && mayRegenerate;
  const { controls, row, isOverPicture } = VARIANT_STYLES[variant];
  // After a failure there is no picture behind the icons, so white is kept for finished images.
  const color = isOverPicture && !hasFailed ? "whiteAllMode" : "lineGray1";

  // `controls` picks from these by name and sets their order. A false entry leaves no gap, since
  // React renders nothing for it.
  const buttons = {
    regenerate: canRegenerate && (
      <Control key="regenerate" color={color} label="이미지 다시 생성" onPress={actions.handleRegenerate}>
        <RefreshCw />
      </Control>
    ),
    delete: (
      <Control key="delete" color={color} label="이미지 삭제" onPress={actions.handleDelete}>
        <Trash2 />
      </Control>
    ),
    download: !hasFailed && (
      <Control key="download" color={color} label="이미지 저장" onPress={actions.handleDownload}>
        <Download />
      </Control>
    ),
  };

  // The left side needs a child even without the gallery button: with a single child,
  // `space-between` would put the other buttons on the left.
  return (
    <HStack justifyContent="space-between" alignItems="center" style={row}>
      {canChoose ? (
        <Control label="이미지 모아 보기" color={color} onPress={actions.handleOpenLibrary}>
          <Images />
        </Control>
      ) : (
        <View />
      )}
      <HStack alignItems="center" gap={10}>
        {controls.map((name) => buttons[name])}
      </HStack>
    </HStack>
  );
}

type Props = {
  variant: SituationImageVariant;
  actions: SituationImageActions;
  mayRegenerate: boolean;
  /**
   * When false, the buttons are left out, but a press on the picture still opens the viewer.
   */
  hasControls?: boolean;
};

const FAILURE = "이미지 생성에 실패했어요. 페빗는 차감되지 않아요.";

/** The selected image of an answer, its progress, or its failure. */
export function SituationImageView({ variant, actions, mayRegenerate, hasControls = true }: Props) {
  const { colors } = useColors();
  const { currentImage, isGenerating } = actions;
  const hasFailed = currentImage?.status === "failed";
  // Stands above the early returns, because hooks must run in the same order on every render. With
  // no current image, the message is undefined.
  useResultAnnouncement(isGenerating, currentImage && (hasFailed ? FAILURE : "이미지가 완성됐어요."));
  // Progress comes before any image, including an older finished one. The buttons are gone as
  // well, so nothing can be deleted or requested again from here meanwhile.
  if (isGenerating) return <GeneratingBox variant={variant} />;
  if (!currentImage) return null;

  const { frame, hasCard, failure, textSize } = VARIANT_STYLES[variant];
  // Goes to one place at a time: the whole frame if the variant has a card, otherwise just the
  // failure box, so that the failure text has a background either way.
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
