/**
 * Route params of the API logger's stack: the detail screen gets an id, not the entry, so it
 * follows the store.
 */
export type ApiLoggerParamList = {
  ApiLoggerListScreen: undefined;
  ApiLoggerDetailScreen: { logId: string };
};
