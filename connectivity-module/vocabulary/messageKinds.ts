/** What a frame of a second-generation tool is: said unasked, asked, answered or refused. */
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
