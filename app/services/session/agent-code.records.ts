/** AG: agent; EM and EI: staff who choose an agent; CO: office. */
export type UserType = 'AG' | 'EM' | 'EI' | 'CO';

export interface AgentScope {
  codigoCompanyia: string;
  codigoDivision: string;
  codigoTerritorial: string;
  nombreTerritorial: string | null;
  codigoSucursal: string;
  nombreSucursal: string | null;
  codigoCentro: string;
  codigoComercial: string;
  nombreComercial: string | null;
  /** Null in the scopes of a simple employee. */
  codigoMediador: string | null;
  /** Null in the answer to a code look-up that found nothing. */
  nombreMediador: string | null;
  esAPC: boolean;
}

/** The short form of a scope that requests carry. */
export interface ScopeKey {
  cia: string;
  division: string;
  territorial: string;
  branchOffice: string;
  center: string;
  commercial: string;
  mediatorCode: string | null;
}

export interface AgentProfileRequest {
  userCod: string;
}

export interface AgentProfileResponse {
  data: {
    perfil: { tipo: UserType };
    ambitos: AgentScope[];
    /** Two forms of the agent's name; the second stands in when the first is empty. */
    wpropi: string | null;
    wsocia: string | null;
  };
}

export interface ScopeFilterRequest {
  codigoCompanyia: 'Q';
  codigoTerritorial?: string;
  codigoSucursal?: string;
  codigoDivision?: string;
  codigoCentro?: string;
  codigoComercial?: string;
  codigoMediador?: string;
}

export interface ScopeFilterResponse {
  ambitos: AgentScope[];
}
