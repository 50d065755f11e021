import type { ReactNode } from "react";
import { View } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

type Props = {
  title: string;
  isRequired?: boolean;
  note?: string;
  height?: number;
  children: ReactNode;
};

/** A heading over what can be chosen; one thing always is. */
export const OptionSection = ({ title, isRequired = true, note, height, children }: Props) => (
  <VStack gap={12} height={height}>
    <VStack gap={6}>
      <HStack gap={2}>
        <Typo leading="none" weight="semibold">
          {title}
        </Typo>
        {isRequired && (
          <Typo leading="none" weight="semibold" fontColor="brandStroke">
            *
          </Typo>
        )}
      </HStack>
      {note && (
        <Typo size="xs" leading="none" fontColor="lineGray2">
          {note}
        </Typo>
      )}
    </VStack>
    <View role={isRequired ? "radiogroup" : undefined} aria-label={title}>
      {children}
    </View>
  </VStack>
);
