import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { useState } from "react";
import { Divider } from "@/components/common/design/Divider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useSafeBottomInset } from "@/components/common/hooks/useSafeBottomInset";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { BulletList } from "@/components/common/popups/BulletList";
import { MegaTalkFAQListContent } from "./MegaTalkFAQListContent";

export function FAQSection() {
  const [isOpen, setOpen] = useState(false);
  const { bottom } = useSafeBottomInset();
  return (
    <VStack>
      <HStack.Pressable
        role="button"
        aria-label="자주 묻는 질문"
        aria-expanded={isOpen}
        height={76}
        ph={20}
        alignItems="center"
        justifyContent="space-between"
        onPress={() => setOpen(!isOpen)}
      >
        <Typo size="lg" weight="semibold">
          자주 묻는 질문
        </Typo>
        <ThemedIcon width={28} color="lineGray2">
          {isOpen ? <ChevronUp /> : <ChevronDown />}
        </ThemedIcon>
      </HStack.Pressable>
      {isOpen ? (
        <>
          <Divider />
          <VStack ph={20} pt={20} gap={20} pb={bottom + 40}>
            {MegaTalkFAQListContent.map((entry) => (
              <BulletList key={entry.title} {...entry} />
            ))}
          </VStack>
        </>
      ) : null}
    </VStack>
  );
}
