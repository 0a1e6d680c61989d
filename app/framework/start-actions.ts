/** What a start action ends with; the next one runs only after a success. */
export interface StartActionResult {
  success: boolean;
}

export type StartActions = Record<string, () => StartActionResult | Promise<StartActionResult>>;

/** Runs the named actions one after the other and gives the last result. */
export async function runStartActions(
  names: readonly string[],
  functions: StartActions,
  executed?: (name: string) => void,
): Promise<StartActionResult> {
  let result: StartActionResult = { success: true };
  for (const name of names) {
    const action = functions[name];
    if (!action || result?.success !== true) continue;
    executed?.(name);
    result = await action();
  }
  return result;
}
