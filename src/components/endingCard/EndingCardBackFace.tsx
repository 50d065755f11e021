/*
 * Draws the back of a card in layers: the blurred picture if there is one, a dark overlay, and one
 * of three contents on top. A private card shows its title and a fixed picture, a loading one a
 * spinner, and others the scrollable epilogue. `EpilogueText` scrolls to the end whenever its text
 * has grown.
 */
import { useRef } from "react";
import { ActivityIndicator, ScrollView, StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { layout } from "@/components/common/layouts/layout";
import Markdown from "@/components/common/markdown/Markdown";
import { getNovelFontFamily, type NovelFontId } from "@/components/common/markdown/novelFonts";
import { PRIVATE_EPILOGUE_IMAGE_URL } from "@/services/links/images";
import { CARD_RADIUS } from "./geometry";

const PADDING = 20;

/**
 * The title frame and the spinner's container ignore touches, so these reach the card around them.
 */
const styles = StyleSheet.create({
  card: { borderRadius: CARD_RADIUS, overflow: "hidden" },
  overlay: { backgroundColor: "rgba(0, 0, 0, 0.6)" },
  title: { height: 52, alignItems: "center", justifyContent: "center" },
  titleFrame: { position: "absolute", top: PADDING, left: PADDING, right: PADDING, pointerEvents: "none" },
  center: { alignItems: "center", justifyContent: "center", gap: 12, pointerEvents: "none" },
  text: { padding: PADDING, gap: 8 },
});

type Props = {
  width: number;
  height: number;
  title?: string;
  content?: string;
  loading?: boolean;
  /**
   * If it is missing or empty, the overlay is the only background.
   */
  blurredImageUrl?: string;
  /**
   * Takes precedence over `loading`, and `content` isn't rendered even if it is passed.
   */
  isPrivate?: boolean;
  /**
   * Used for the epilogue and the title above it. The title of a private card doesn't get it.
   */
  novelFontId?: NovelFontId;
};

/**
 * The height is fixed and fits up to two lines, so what follows starts at the same place for short
 * and long titles.
 */
function Title({ title, fontFamily }: { title: string; fontFamily?: string }) {
  return (
    <View style={styles.title}>
      <Typo
        size="md"
        weight="medium"
        fontColor="whiteAllMode"
        textAlign="center"
        numberOfLines={2}
        style={fontFamily ? { fontFamily } : undefined}
      >
        {title}
      </Typo>
    </View>
  );
}

function EpilogueText({
  title,
  content = "",
  novelFontId,
}: Pick<Props, "title" | "content" | "novelFontId">) {
  const scrollRef = useRef<ScrollView>(null);
  // Starts with the length at mount, so a text that is already complete opens at its top instead
  // of scrolling to the end.
  const lastLength = useRef(content.length);
  return (
    <ScrollView
      ref={scrollRef}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.text}
      style={layout.absoluteFill}
      onContentSizeChange={() => {
        // Follow the text while it streams, but don't scroll when an image has loaded.
        if (content.length > lastLength.current) scrollRef.current?.scrollToEnd({ animated: true });
        // Stored after each change of size. Growth from 100 to 140 characters scrolls once; an
        // image that loads later finds 140 on both sides and doesn't. A shorter text lowers the
        // value, so growth after it counts again.
        lastLength.current = content.length;
      }}
    >
      {title ? <Title title={title} fontFamily={getNovelFontFamily("140-15-med", novelFontId)} /> : null}
      {content ? <Markdown contents={content} isUserMessage novelFontId={novelFontId} /> : null}
    </ScrollView>
  );
}

/** The back of an ending card: the epilogue over the blurred picture. */
export function EndingCardBackFace({
  width,
  height,
  title,
  content,
  loading,
  blurredImageUrl,
  isPrivate,
  novelFontId,
}: Props) {
  // The order of the conditions sets the priority: private, then loading, then the text. The
  // checks on strings end in null, because an empty string left as a direct child of a `View` is
  // an error in React Native.
  return (
    <View style={[styles.card, { width, height }]}>
      {blurredImageUrl ? <Image uri={blurredImageUrl} width={width} height={height} /> : null}
      <View style={[layout.absoluteFill, styles.overlay]} />
      {isPrivate ? (
        <>
          {title ? (
            <View style={styles.titleFrame}>
              <Title title={title} />
            </View>
          ) : null}
          <View style={layout.absoluteFill}>
            <Image
              uri={PRIVATE_EPILOGUE_IMAGE_URL}
              width={width}
              height={height}
              accessibilityLabel="비공개 에필로그"
            />
          </View>
        </>
      ) : loading ? (
        <View style={[layout.absoluteFill, styles.center]}>
          <ActivityIndicator size="large" color="#fff" />
          <Typo size="sm" weight="medium" fontColor="lineGray3">
            엔딩 에필로그 생성중..
          </Typo>
        </View>
      ) : (
        <EpilogueText title={title} content={content} novelFontId={novelFontId} />
      )}
    </View>
  );
}
