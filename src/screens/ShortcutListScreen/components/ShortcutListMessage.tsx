/*
 * Lays out a centred title, description and button. The texts and the action come from the caller,
 * so different states can share one look. It grows with flex, so its parent must have free height
 * for the centring to show.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

type Props = {
  title: string;
  description: string;
  buttonLabel: string;
  onPress: () => void;
};

/** Stands in place of the list, with the one thing to do about it. */
export const ShortcutListMessage = ({ title, description, buttonLabel, onPress }: Props) => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={8} ph={20}>
    <Typo weight="semibold" textAlign="center">
      {title}
    </Typo>
    <Typo size="sm" fontColor="mutedForeground" textAlign="center">
      {description}
    </Typo>
    <Button mt={12} label={buttonLabel} onPress={onPress} />
  </VStack>
);
