/*
 * Sets the type of the shared ranking list to stats.
 */
import { RankingList, type RankingListProps } from "./RankingList";

export const ARPGStatsRankingList = (props: RankingListProps) => <RankingList {...props} type="stat" />;
