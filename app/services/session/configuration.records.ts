export interface AppConfigRequest {
  wident: 'ZENTO';
}

export interface AppConfig {
  /** The oldest version of the app that may sign in, such as "1.3.0". */
  version: string;
  showMiCorvanta: boolean;
  showWellgrid: boolean;
  showTarjetaVisita: boolean;
}

export interface MediatorDataRequest {
  company: 'Q';
  mediatorCode: string;
}

export interface MediatorData {
  /** Address without its scheme ("//..."); empty when there is no picture. */
  profileImageUrl: string;
}

export interface MediatorDataResponse {
  mediatorData: MediatorData;
}

export interface FunctionalityRequest {
  /** "POSFIN" is the financial position of clients. */
  funcionality: string;
}

export interface FunctionalityResponse {
  userFuncionality: boolean;
}
