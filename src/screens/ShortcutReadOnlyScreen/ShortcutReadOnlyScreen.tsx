/*
 * Shows one hub shortcut as boxes that look like form fields, with a button that adds it to the
 * user's own shortcuts. The id from the route drives the query, the view event and the install
 * call. Until the query has data a skeleton stands under the same header, without the button;
 * after that, a successful install leads back to the previous screen.
 */
import { type ReactNode, useEffect } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import {
  ShortcutCta,
  ShortcutEditSkeleton,
  ShortcutFieldLabel,
  useGoBackOnLoadError,
} from "@/components/shortcuts/ShortcutFormParts";
import { SHORTCUT_EVENT } from "@/features/shortcuts/analytics";
import { useInstallShortcutCommand } from "@/features/shortcuts/mutations";
import { useHubShortcutCommand } from "@/features/shortcuts/queries";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

const CtaFooter = ({ loading, onPress }: { loading: boolean; onPress: () => void }) => (
  <ShortcutCta label="내 단축어에 담기" loading={loading} onPress={onPress} />
);

const ReadonlyField = ({ label, children }: { label: string; children: ReactNode }) => (
  <VStack gap={8}>
    <ShortcutFieldLabel label={label} />
    {children}
  </VStack>
);

/**
 * Leaving out height selects the growing layout: content sits at the top with a vertical padding
 * of 10. With a height, content is centred and the padding is 0.
 */
type Props = { height?: number; minHeight?: number; children: ReactNode };

/** Looks like a text field, but is read-only. */
const ValueBox = ({ height, minHeight, children }: Props) => (
  <HStack
    alignItems={height === undefined ? "flex-start" : "center"}
    height={height}
    minHeight={minHeight}
    ph={12}
    pv={height === undefined ? 10 : 0}
    bgColor="secondary"
    borderWidth={1}
    borderColor="border"
    borderRadius={8}
  >
    {children}
  </HStack>
);

/**
 * The slash is drawn as its own text in a stronger colour, so value is expected without it. Only
 * the name is cut to one line.
 */
const NameValue = ({ value }: { value: string }) => (
  <ValueBox height={40}>
    <Typo size="sm" leading="paragraph" fontColor="foreground">
      /
    </Typo>
    <Typo size="sm" leading="paragraph" fontColor="mutedForeground" numberOfLines={1} flex={1}>
      {value}
    </Typo>
  </ValueBox>
);

const SingleLineValue = ({ value }: { value: string }) => (
  <ValueBox height={40}>
    <Typo size="sm" leading="paragraph" fontColor="mutedForeground" numberOfLines={1} flex={1}>
      {value}
    </Typo>
  </ValueBox>
);

/**
 * Sets no line limit and only a minimum height, so a long prompt stretches the box instead of
 * being cut.
 */
const PromptValue = ({ value }: { value: string }) => (
  <ValueBox minHeight={129}>
    <Typo size="sm" leading="paragraph" fontColor="mutedForeground" flex={1}>
      {value}
    </Typo>
  </ValueBox>
);

const styles = StyleSheet.create({ fields: { paddingHorizontal: 20, paddingVertical: 20, gap: 24 } });
/**
 * Built once at module level, since it depends on no props and both the loading and the loaded
 * layout use it.
 */
const header = <TopNavigation back divider title="단축어 정보" />;

/** Shows a shortcut of the hub before it is imported. */
export default function ShortcutReadOnlyScreen() {
  const { id } = useRootRoute<"ShortcutReadOnlyScreen">().params;
  const { goBack } = useRootNavigation();
  const query = useHubShortcutCommand(id);
  const { mutate: install, isPending } = useInstallShortcutCommand();
  // Has to run before the early return below, like the other hooks, so that the hook order stays
  // the same once data arrives.
  useGoBackOnLoadError(query);

  // Logs the view on mount and again if id changes, without waiting for the shortcut to load.
  useEffect(() => {
    Analytics.logEvent(SHORTCUT_EVENT.VIEW_SHORTCUT_HUB_PROMPT_PAGE, {
      service_detail: "shortcut_hub",
      shortcut_id: id,
    });
  }, [id]);

  if (!query.data) {
    return (
      <KeyboardScreenLayout>
        {header}
        <ShortcutEditSkeleton />
      </KeyboardScreenLayout>
    );
  }
  // The default covers only an undefined prompt, so PromptValue still gets a string.
  const { name, description, prompt = "" } = query.data;
  return (
    <KeyboardScreenLayout
      stickyBottomBgColor="card"
      StickyBottomComponent={
        <CtaFooter loading={isPending} onPress={() => install({ id }, { onSuccess: goBack })} />
      }
    >
      {header}
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.fields}>
        <ReadonlyField label="단축어 이름">
          <NameValue value={name} />
        </ReadonlyField>
        <ReadonlyField label="설명">
          <SingleLineValue value={description} />
        </ReadonlyField>
        <ReadonlyField label="프롬프트 본문">
          <PromptValue value={prompt} />
        </ReadonlyField>
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
