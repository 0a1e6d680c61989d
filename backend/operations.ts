import { catalogues } from './catalogues.ts';
import { clientData } from './client-data.ts';
import { clientNotes } from './client-notes.ts';
import { clientProfile } from './client-profile.ts';
import { configuration } from './configuration.ts';
import { documents } from './documents.ts';
import type { Operation } from './operation.ts';
import { pushNotifications } from './push-notifications.ts';
import { signIn } from './sign-in.ts';
import { taskDetail } from './task-detail.ts';
import { taskFilters } from './task-filters.ts';
import { taskReports } from './task-reports.ts';
import { tasks } from './tasks.ts';

const BUSINESS_API = 'com_commercialAppsWebServices/rest/';

const all: Record<string, Operation> = {
  ...signIn,
  ...configuration,
  ...pushNotifications,
  ...catalogues,
  ...tasks,
  ...taskFilters,
  ...taskDetail,
  ...taskReports,
  ...clientData,
  ...clientProfile,
  ...clientNotes,
  ...documents,
};

/** Every operation by its whole path. Those that name no service of their own belong to the business API. */
export const operations: ReadonlyMap<string, Operation> = new Map(
  Object.entries(all).map(([path, operation]) => [
    path.includes('/rest/') ? path : BUSINESS_API + path,
    operation,
  ]),
);
