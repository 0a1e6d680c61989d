import type {
  DeviceRegistration,
  DeviceRegistrationResponse,
  NotificationSettingsRequest,
  NotificationSettingsResponse,
  NotificationStatusRequest,
  NotificationStatusResponse,
} from '../app/services/notifications/push-notifications.records.ts';
import { operation } from './operation.ts';

const agent = {
  nameApp: 'APPVELMORA',
  imei: '00000000-0000-4000-8000-000000000001',
  userId: 'AGT0001',
  numag: '01234',
};

export const pushNotifications = {
  'pcp_mobilePortalFormWeb/rest/registerDeviceHandler': operation(
    {
      ...agent,
      idDevice: 'registration-1',
      platform: 'Firebase',
      tablet: 'N',
      status: '1',
      latitud: '0',
      longitud: '0',
      modelo: 'Browser',
    },
    ({ userId, numag, status }: DeviceRegistration, { state }): DeviceRegistrationResponse => {
      state.notificationStatus.set(`${userId} ${numag}`, status);
      return { result: '000' };
    },
  ),

  'pcp_mobilePortalFormWeb/rest/checkNotificationsStatusHandler': operation(
    agent,
    ({ userId, numag }: NotificationStatusRequest, { state }): NotificationStatusResponse => ({
      notificationStatus: state.notificationStatus.get(`${userId} ${numag}`) ?? null,
    }),
  ),

  'pcp_mobilePortalFormWeb/rest/manageNotificationsHandler': operation(
    { ...agent, idDevice: 'registration-1', status: '1', configValue: '' },
    ({ userId, numag, status }: NotificationSettingsRequest, { state }): NotificationSettingsResponse => {
      state.notificationStatus.set(`${userId} ${numag}`, String(status));
      return { status: 'OK' };
    },
  ),
};
