/** Ids come as numbers or as texts of digits. */
export type RecordId = string | number;
