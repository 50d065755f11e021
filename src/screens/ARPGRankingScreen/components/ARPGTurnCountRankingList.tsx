/*
 * Sets the type of the shared ranking list to turns.
 */
import { RankingList, type RankingListProps } from "./RankingList";

export const ARPGTurnCountRankingList = (props: RankingListProps) => <RankingList {...props} type="turn" />;
