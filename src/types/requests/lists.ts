import type { Id } from '../records';

export type Result<Value> = { result: Value };

export type List<Row> = Result<Row[]>;

/** A list that lies one step deeper, as feeds and account searches have it. */
export type DeepList<Row> = Result<{ data: Row[] }>;

export type PageOf = { page: number; perPage: number };

export type PageOfUser = PageOf & { user: Id };
