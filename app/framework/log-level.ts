export const LogLevel = { all: 0, debug: 1, info: 2, warning: 3, error: 4, none: 5 } as const;

export type LogLevelName = keyof typeof LogLevel;

/** The name of a level's number; undefined when there is no such level. */
export function logLevelName(level: number): LogLevelName | undefined {
  return (Object.keys(LogLevel) as LogLevelName[]).find((name) => LogLevel[name] === level);
}
