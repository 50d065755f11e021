import { useRef } from "react";
import { ActivityIndicator, ScrollView, StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { layout } from "@/components/common/layouts/layout";
import Markdown from "@/components/common/markdown/Markdown";
import { getNovelFontFamily, type NovelFontId } from "@/components/common/markdown/novelFonts";
import { PRIVATE_EPILOGUE_IMAGE_URL } from "@/services/links/images";
import { CORNER } from "./geometry";

const INSET = 20;

const styles = StyleSheet.create({
  card: { borderRadius: CORNER, overflow: "hidden" },
  veil: { backgroundColor: "rgba(0, 0, 0, 0.6)" },
  title: { height: 52, alignItems: "center", justifyContent: "center" },
  above: { position: "absolute", top: INSET, left: INSET, right: INSET, pointerEvents: "none" },
  centre: { alignItems: "center", justifyContent: "center", gap: 12, pointerEvents: "none" },
  text: { padding: INSET, gap: 8 },
});

type Props = {
  width: number;
  height: number;
  title?: string;
  content?: string;
  loading?: boolean;
  blurredImageUrl?: string;
  isPrivate?: boolean;
  novelFontId?: NovelFontId;
};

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

function Text({ title, content = "", novelFontId }: Pick<Props, "title" | "content" | "novelFontId">) {
  const scroll = useRef<ScrollView>(null);
  const shownLength = useRef(content.length);
  return (
    <ScrollView
      ref={scroll}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.text}
      style={layout.absoluteFill}
      onContentSizeChange={() => {
        // A picture that has come moves nobody away from what they read.
        if (content.length > shownLength.current) scroll.current?.scrollToEnd({ animated: true });
        shownLength.current = content.length;
      }}
    >
      {title ? <Title title={title} fontFamily={getNovelFontFamily("140-15-med", novelFontId)} /> : null}
      {content ? <Markdown contents={content} isUserMessage novelFontId={novelFontId} /> : null}
    </ScrollView>
  );
}

/** The back of an ending card: the epilogue over the picture's own colours. */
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
  return (
    <View style={[styles.card, { width, height }]}>
      {blurredImageUrl ? <Image uri={blurredImageUrl} width={width} height={height} /> : null}
      <View style={[layout.absoluteFill, styles.veil]} />
      {isPrivate ? (
        <>
          {title ? (
            <View style={styles.above}>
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
        <View style={[layout.absoluteFill, styles.centre]}>
          <ActivityIndicator size="large" color="#fff" />
          <Typo size="sm" weight="medium" fontColor="lineGray3">
            엔딩 에필로그 생성중..
          </Typo>
        </View>
      ) : (
        <Text title={title} content={content} novelFontId={novelFontId} />
      )}
    </View>
  );
}
