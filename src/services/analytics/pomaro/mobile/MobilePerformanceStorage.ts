/*
 * Passes storage calls on to a native module that is addressed by record and key. Numbers are
 * written as text and parsed again on reading, so 42 is stored as "42".
 */
import { PerformanceStorageModule } from "@/platform/eventLibrary/PerformanceStorageModule";
import { type PomaroStorage, readNumber } from "@/services/analytics/pomaro/delivery/PomaroStorage";

export class MobilePerformanceStorage implements PomaroStorage {
  getAll = (record: string) => PerformanceStorageModule.getAll(record);
  getKeys = (record: string) => PerformanceStorageModule.getKeys(record);
  getString = (record: string, key: string) => PerformanceStorageModule.getValue(record, key, null);
  /**
   * Goes through getString, so that an absent number and an absent text are detected in the same
   * way.
   */
  getNumber = async (record: string, key: string) => readNumber(await this.getString(record, key));
  set = (record: string, key: string, value: string | number) =>
    PerformanceStorageModule.putValue(record, key, String(value));
  remove = (record: string, key: string) => PerformanceStorageModule.removeValue(record, key);
  exists = (record: string, key: string) => PerformanceStorageModule.exists(record, key);
}
