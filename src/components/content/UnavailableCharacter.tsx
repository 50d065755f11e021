import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/home/layout";
import type { ImageSet } from "@/lib/ImageSet";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { CharacterImage } from "./CharacterImage";

type Props = {
  /** What may be told of a story or character that the viewer may not open. */
  character?: {
    name: string;
    description?: string;
    profileImage?: ImageSet;
    isLiked: boolean;
    likeCount: number;
    status: string;
    isAdult?: boolean;
    /** Private works stay closed, for adults too. */
    visibility?: string;
    isOriginal?: boolean;
  };
};

const WIDEST_COVER = 375;

function explain({ status, visibility, isAdult }: NonNullable<Props["character"]>): string {
  if (status === "deleted") return "삭제된 작품이에요";
  // Also for those who blocked it themselves.
  if (status === "blocked") return "지금은 이용할 수 없는 작품이에요";
  if (visibility === "private") return "비공개 작품이에요";
  return isAdult ? "성인 인증이 필요한 작품이에요" : "지금은 이용할 수 없는 작품이에요";
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  texts: { gap: 12, paddingHorizontal: 20, paddingVertical: 24 },
  bar: { padding: 20, gap: 12 },
});

/** Stands for a work that is blocked, deleted, somebody's own, or for verified adults. */
export function UnavailableCharacter({ character }: Props) {
  const { width } = useWindowFrame();
  const navigation = useRootNavigation();
  if (!character) return null;
  const { name, description, profileImage, status, isAdult, visibility } = character;
  const isClosed = status === "blocked" || status === "deleted" || visibility === "private" || !isAdult;
  return (
    <View style={styles.fill}>
      <ScrollView style={styles.fill}>
        <CharacterImage
          uri={profileImage?.w600}
          imageLength={width > MAX_MOBILE_SCREEN_WIDTH ? WIDEST_COVER : width}
          isLiked={character.isLiked}
          likeCount={character.likeCount}
          isOriginal={character.isOriginal}
        />
        <View style={styles.texts}>
          <Typo size="xl" leading="none" weight="semibold" role="heading">
            {name}
          </Typo>
          {description?.trim() ? (
            <Typo size="md" leading="paragraph" weight="medium">
              {description.trim()}
            </Typo>
          ) : null}
        </View>
      </ScrollView>
      <View style={styles.bar}>
        <Typo size="sm" fontColor="mutedForeground" textAlign="center">
          {explain(character)}
        </Typo>
        {isClosed ? (
          <Button label="대화 나누기" size="large" fullWidth disabled />
        ) : (
          <Button
            label="설정 변경하기"
            size="large"
            fullWidth
            variant="secondary"
            onPress={() => navigation.push("PersonalizedSettingsScreen")}
          />
        )}
      </View>
    </View>
  );
}
