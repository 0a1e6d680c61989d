export interface DeviceRegistration {
  nameApp: string;
  idDevice: string;
  userId: string;
  platform: string;
  numag: string;
  tablet: 'Y' | 'N';
  status: string;
  latitud: string;
  longitud: string;
  modelo: string;
  imei: string;
}

export interface DeviceRegistrationResponse {
  /** "002" when the device could not be synchronised. */
  result: string;
}

export interface NotificationStatusRequest {
  nameApp: string;
  imei: string;
  userId: string;
  numag: string;
}

export interface NotificationStatusResponse {
  /** "0" off, "1" on, "2" within a range of time, "3" paused; null while the agent has not decided. */
  notificationStatus: string | null;
}

export interface NotificationSettingsRequest {
  nameApp: string;
  idDevice: string;
  /** Left out when the notifications are only switched on or off. */
  configKey?: string;
  imei: string;
  userId: string;
  numag: string;
  status: string | number;
  configValue: string;
}

export interface NotificationSettingsResponse {
  status: string;
}
