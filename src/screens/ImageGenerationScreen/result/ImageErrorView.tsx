import CircleAlert from "lucide-react-native/icons/circle-alert";
import { StyleSheet } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";

const styles = StyleSheet.create({ box: { borderRadius: 16 } });

export function ImageErrorView({ isNsfwError }: { isNsfwError: boolean }) {
  const side = useWindowFrame().width - 40;
  return (
    <VStack
      role="alert"
      width={side}
      height={side}
      bgColor="accent"
      alignItems="center"
      justifyContent="center"
      gap={12}
      style={styles.box}
    >
      <ThemedIcon color="lineGray2" width={24}>
        <CircleAlert />
      </ThemedIcon>
      <Typo size="sm" fontColor="lineGray2" textAlign="center">
        {isNsfwError
          ? "이미지 모델의 윤리 필터에 의해 거부됐어요.\n다시 시도해 주세요."
          : "이미지 생성에 실패했어요"}
      </Typo>
    </VStack>
  );
}
