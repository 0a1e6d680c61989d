import type { State } from '../state.ts';
import { addSampleClients } from './clients.ts';
import { addSampleTasks } from './tasks.ts';

/** The sample data as it is on every start, with its dates around today. */
export function createSampleState(): State {
  const state: State = {
    // The other agents are still to be asked.
    notificationStatus: new Map([
      ['AGT0001 01234', '1'],
      ['AGT0001 05678', '1'],
    ]),
    clients: [],
    tasks: [],
    files: new Map(),
    lastId: 700_000,
  };
  addSampleClients(state);
  addSampleTasks(state);
  return state;
}
