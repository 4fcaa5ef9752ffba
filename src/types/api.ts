/** The body of every reply of the REST backend, refusals included. */
export type ApiEnvelope<Data = unknown> = {
  /** 1 is success. */
  status: number;
  /** Shown to the person as it is. Where it is missing the app says something itself. */
  message?: string;
  data: Data;
};

/** What is said of a failure, in the form of the server's own refusals. */
export type Refusal = ApiEnvelope & { message: string };

/** A reply as the HTTP client delivers it. */
export type HttpReply<Data = unknown> = { status: number; data: ApiEnvelope<Data> };

/** A failed request: `response` is missing when no reply came. */
export type HttpFailure = { message?: string; response?: HttpReply };

/**
 * An endpoint's address is a plain text whose type remembers its method, what is sent
 * and what comes back under `data`. App and server both take their types from it.
 */
type Endpoint<Method extends string, Sent, Data> = string & {
  is?: [Method, (sent: Sent) => Data];
};

export type Get<Data, Query = void> = Endpoint<'GET', Query, Data>;
/** An address that is followed by one id or user name. */
export type GetOne<Data> = Endpoint<'GET one', string, Data>;
export type Post<Sent, Data> = Endpoint<'POST', Sent, Data>;
/** A body that is followed by an id in the address. */
export type PostOne<Sent, Data> = Endpoint<'POST one', Sent, Data>;
export type Patch<Sent, Data> = Endpoint<'PATCH', Sent, Data>;
export type Delete<Data = unknown> = Endpoint<'DELETE', string, Data>;
