import type { Id } from '../records';

export type Result<Value> = { result: Value };

export type List<Row> = Result<Row[]>;

/** A list that lies one step deeper, as feeds and account searches have it. */
export type DeepList<Row> = Result<{ data: Row[] }>;

/** What a search through everything brings. */
export type FoundAnything = { resultData: { data: unknown[] } };

export type PageOf = { page: number; perPage: number };

export type PageOfUser = PageOf & { user: Id };
