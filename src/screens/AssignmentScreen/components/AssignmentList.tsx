/*
 * Lays out the badge page as one vertical FlatList, so header, challenges and footer scroll
 * together. The rows are the open challenges, the header receives the props not used here, and the
 * footer shows loading and failures.
 */
import { FlatList, StyleSheet } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import type { AssignmentState } from "../useAssignment";
import { AssignmentListHeader } from "./AssignmentListHeader";
import { AssignmentListItem } from "./AssignmentListItem";

/**
 * Leaves out the two actions on the representative badge, which nothing in this list calls.
 */
type Props = Omit<AssignmentState, "settingRepresentativeBadge" | "removeRepresentativeBadge">;

/**
 * Growing lets a short list fill the screen, with the footer taking the height that the header and
 * rows leave free.
 */
const styles = StyleSheet.create({
  footer: { flexGrow: 1 },
  content: { flexGrow: 1, gap: 16, paddingVertical: 24, paddingHorizontal: 20 },
});

const Heading = () => (
  <VStack gap={12} mt={40}>
    <Typo size="lg" weight="semibold" role="heading">
      도전 과제
    </Typo>
    <Typo size="sm" leading="paragraph" fontColor="lineGray2">
      배지를 획득하여 페빗를 받아보세요
    </Typo>
  </VStack>
);

export function AssignmentList({
  challengingAssignments,
  hasNextChallengingPage,
  fetchNextChallengingPage,
  isLoading,
  challengingFailure,
  retryChallenging,
  receivingId,
  onPressReceiveButton,
  successFailure,
  ...header
}: Props) {
  // Controls just the heading. The footer is independent of it, so a first load or a full failure
  // shows without any rows.
  const hasOpen = challengingAssignments.length > 0;
  // Reaching the end loads more only while hasNextChallengingPage is true. A failed next page
  // keeps the rows and adds a retry under them, through the same retryChallenging as a full
  // failure.
  return (
    <FlatList
      data={challengingAssignments}
      keyExtractor={({ _id = "" }) => _id}
      renderItem={({ item }) => (
        <AssignmentListItem
          item={item}
          receivingId={receivingId}
          onPressReceiveButton={onPressReceiveButton}
        />
      )}
      ListHeaderComponent={
        <VStack>
          <AssignmentListHeader
            {...header}
            successFailure={successFailure}
            // Nothing at all has come: that is said once, below.
            isFailureShown={challengingFailure !== "all"}
          />
          {hasOpen && <Heading />}
        </VStack>
      }
      ListFooterComponent={
        <>
          {isLoading && <ListLoading />}
          {challengingFailure === "all" && <ListFailure onRetry={retryChallenging} />}
          {challengingFailure === "next" && <NextPageFailure onRetry={retryChallenging} />}
        </>
      }
      ListFooterComponentStyle={styles.footer}
      onEndReached={() => hasNextChallengingPage && fetchNextChallengingPage()}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}
