import { Button } from "@/components/common/design/Button";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";

/** Stands in for messages that could not be loaded. */
export const FailedList = ({ onPressRetry }: { onPressRetry: () => void }) => (
  <View flex items="center" justify="center" gap={12}>
    <Typo fontColor="mutedForeground">메시지를 불러오지 못했어요</Typo>
    <Button label="다시 시도" variant="outline" onPress={onPressRetry} />
  </View>
);
