/** The kind of a second-generation tool's frame. Events come without a request. */
export enum MessageType {
  Event = 0,
  Request = 1,
  Response = 2,
  Error = 3,
}

export enum CommandType {
  Read = 0,
  Write = 1,
  Execute = 2,
  Notify = 3,
}
