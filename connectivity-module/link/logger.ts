export enum LogLevel {
  Debug = 0,
  Info = 1,
  Warn = 2,
  Error = 3,
  Off = 4,
}

let level = LogLevel.Warn;

export function getLogLevel(): LogLevel {
  return level;
}

export function setLogLevel(next: LogLevel): void {
  level = next;
}

type Log = (message: string, ...details: unknown[]) => void;

const at =
  (own: LogLevel, write: Log): Log =>
  (message, ...details) => {
    if (own >= level) write(message, ...details);
  };

/** Logs leave the phone: no access token, no one-time code, no whole reply may be written here. */
export const Logger = {
  debug: at(LogLevel.Debug, (...line) => console.debug(...line)),
  info: at(LogLevel.Info, (...line) => console.info(...line)),
  warn: at(LogLevel.Warn, (...line) => console.warn(...line)),
  error: at(LogLevel.Error, (...line) => console.error(...line)),
};
