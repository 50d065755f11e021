/*
 * Shows works as a grid inside a tabbed page. The works are cut into rows, the list handles one
 * row at a time, and each row draws its cards through `renderCard`. Impressions take the opposite
 * way: the list reports a row, which is split into one call per card. Loading, failure and
 * emptiness arrive as props and decide which placeholder or footer is handed to the list.
 */
import { chunk } from "es-toolkit/array/chunk";
import type { ReactElement, ReactNode } from "react";
import { View } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { TabbedPageList } from "@/components/common/tabs/TabbedPage";
import { CardGridRow, type GridColumns, getGridFrame } from "@/components/content/CardGrid";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

type ProfileCardGridProps<Work> = {
  works: Work[];
  columns: GridColumns;
  renderCard: (work: Work, index: number) => ReactElement;
  onCardImpression: (work: Work, index: number, impId: string) => void;
  header: ReactElement;
  /** Shown until the first page has loaded. */
  skeleton: ReactElement;
  /**
   * May be left out, for example while a fetch is still running; the list then gets no
   * placeholder.
   */
  empty?: ReactElement;
  rowGap: number;
  isLoading: boolean;
  isFetching: boolean;
  /**
   * `all` picks the failure view as the placeholder, while `next` adds one as the footer under the
   * rows.
   */
  failure?: "all" | "next";
  retry: () => void;
  fetchNextPage: () => void;
};

/** Space for the floating button. */
const PADDING_BOTTOM = 80;

/** A profile tab with a grid of cards. */
export function ProfileCardGrid<Work extends { _id: string }>({
  works,
  columns,
  renderCard,
  onCardImpression,
  header,
  skeleton,
  empty,
  rowGap,
  isLoading,
  isFetching,
  failure,
  retry,
  fetchNextPage,
}: ProfileCardGridProps<Work>) {
  const { width } = useWindowFrame();
  const { columnCount, imageWidth } = columns;
  // The order matters: loading hides a failure, and a failure hides the empty state, so a failed
  // request isn't presented as a profile without works.
  const getPlaceholder = () => {
    if (isLoading) return skeleton;
    return failure === "all" ? <ListFailure onRetry={retry} /> : empty;
  };
  return (
    <TabbedPageList
      items={chunk(works, columnCount)}
      getKey={([first], index) => first?._id ?? String(index)}
      renderItem={(row, index) => (
        <View style={[getGridFrame(width, columns), { paddingBottom: rowGap }]}>
          <CardGridRow
            works={row}
            rowIndex={index}
            columnCount={columnCount}
            cardWidth={imageWidth}
            renderCard={renderCard}
          />
        </View>
      )}
      onItemSeen={(row, index, impId) =>
        row.forEach((work, column) => {
          // Turns row and column back into the position in `works`: with 3 columns, row 2 and
          // column 1 give 2 * 3 + 1 = 7. The column is appended to `impId` because the cards of a
          // row would otherwise share one id.
          onCardImpression(work, index * columnCount + column, `${impId}-${column}`);
        })
      }
      header={header}
      placeholder={getPlaceholder()}
      footer={failure === "next" ? <NextPageFailure isRetrying={isFetching} onRetry={retry} /> : undefined}
      paddingBottom={PADDING_BOTTOM}
      onEndReached={fetchNextPage}
    />
  );
}

type EmptyTabProps = { imageSize: number; gap: number; children: ReactNode };

/** Height of the profile above and below the list. */
const PROFILE_HEIGHT = 500;
const MIN_HEIGHT = 240;

/** The placeholder of an empty tab. */
export function EmptyTab({ imageSize, gap, children }: EmptyTabProps) {
  // The tab fills what the window leaves beside the profile, but not less than the minimum: a
  // height of 900 gives 400, while 700 would give 200 and is raised to 240.
  const { height } = useWindowFrame();
  return (
    <VStack
      minHeight={Math.max(MIN_HEIGHT, height - PROFILE_HEIGHT)}
      alignItems="center"
      justifyContent="center"
      gap={gap}
      ph={20}
    >
      <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={imageSize} height={imageSize} />
      {children}
    </VStack>
  );
}
