import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import { useClearBlock } from "@/features/blocks/useClearBlock";
import type { OwnBlock } from "@/features/content/records";
import { explainBlock } from "@/lib/explainBlock";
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
    /** The viewer can let it back. */
    ownBlock?: OwnBlock;
    isAdult?: boolean;
    /** Private works stay closed, for adults too. */
    visibility?: string;
    isOriginal?: boolean;
  };
};

const WIDEST_COVER = 375;

type Character = NonNullable<Props["character"]>;

const isClosedToAll = ({ status, visibility }: Character) =>
  status === "blocked" || status === "deleted" || visibility === "private";

function explain({ status, visibility, isAdult, ownBlock }: Character): string {
  if (status === "deleted") return "삭제된 작품이에요";
  if (status === "blocked") return "지금은 이용할 수 없는 작품이에요";
  if (visibility === "private") return "비공개 작품이에요";
  if (ownBlock) return explainBlock(ownBlock);
  return isAdult ? "성인 인증이 필요한 작품이에요" : "지금은 이용할 수 없는 작품이에요";
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  texts: { gap: 12, paddingHorizontal: 20, paddingVertical: 24 },
  bar: { padding: 20, gap: 12 },
});

/** Stands for a work that is blocked (by its viewer, too), deleted, somebody's own, or for verified adults. */
export function UnavailableCharacter({ character }: Props) {
  const { width } = useWindowFrame();
  const navigation = useRootNavigation();
  const clearBlock = useClearBlock();
  if (!character) return null;
  const { name, description, profileImage, isAdult, ownBlock } = character;
  const renderButton = () => {
    if (ownBlock && !isClosedToAll(character))
      return (
        <Button
          label="차단 해제"
          size="large"
          fullWidth
          variant="secondary"
          onPress={() => clearBlock(ownBlock.type, ownBlock)}
        />
      );
    if (isClosedToAll(character) || !isAdult)
      return <Button label="대화 나누기" size="large" fullWidth disabled />;
    return (
      <Button
        label="설정 변경하기"
        size="large"
        fullWidth
        variant="secondary"
        onPress={() => navigation.push("PersonalizedSettingsScreen")}
      />
    );
  };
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
        {renderButton()}
      </View>
    </View>
  );
}
