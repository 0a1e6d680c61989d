import type { ScopeKey } from '../session/agent-code.records.ts';
import type { Sparse } from '../sparse.ts';
import type { ListedTaskState } from '../tasks/task-codes.ts';

export interface TimelineRequest {
  customerId: string;
  potentialId: string;
  holder: boolean;
  numPag: number;
  numResultsPag: number;
  mediator: boolean;
  potencial: boolean;
  scopeList: ScopeKey[];
}

export type ClientTimelineItem = Sparse<{
  /** ISO day and time. */
  itemDate: string;
  itemText: string;
}>;

export interface TimelineResponse {
  timelineData: ClientTimelineItem[];
}

export interface RelationsRequest {
  /** The potential client's identifier when there is one. */
  customerId: string;
  reference: string;
  holder: boolean;
  mediator: boolean;
  potencial: boolean;
  scopeList: ScopeKey[];
}

export type RelationGroup = Sparse<{
  /** "BUS" business, "EMP" employment, "FAM" family, "AMI" friends. */
  code: string;
  relationTags: Sparse<{ name: string; relations: Sparse<{ name: string; surNames: string }>[] }>[];
}>;

export type ClientRelations = Record<string, RelationGroup | null>;

export interface RelationsResponse {
  client: ClientRelations;
}

export interface OpalavRequest {
  customerId: string;
  /** Spelt so in this call only. */
  potencialId: string;
  scopeList: ScopeKey[];
}

/** One open task of a client. */
export type OpalavItem = { subtaskId: string } & Sparse<{
  /** A `TaskKind`. */
  tipoOPALAV: string;
  status: ListedTaskState;
  /** ISO days. */
  fechaInicio: string;
  fechaFin: string;
  /** The task is about a policy of another insurer that falls due. */
  esVencimiento: boolean;
  tipo: string;
  descripcion: string;
  ramo: string;
  prima: string;
}>;

export interface OpalavResponse {
  listaOPALAV: OpalavItem[];
}

export interface ProjectsRequest {
  customerId: string;
  potentialId: string;
  scopeList: ScopeKey[];
}

export type ClientProject = Sparse<{
  /** ISO day. */
  emissionDate: string;
  clusterName: string;
  totalAmount: string;
}>;

export interface ProjectsResponse {
  projects: ClientProject[];
}

export interface NbpRequest {
  customerId: string;
  personType: string | null;
}

export type CommercialSupportGroup = Sparse<{
  /** `documentCode` is the address of the document or page. */
  listDocumentation: Sparse<{ documentCode: string; name: string }>[];
}>;

export type CommercialSupports = Sparse<{
  documentos: CommercialSupportGroup[];
  urls: CommercialSupportGroup[];
}>;

/** The product recommended to a client. */
export interface NbpTable {
  rows: Sparse<{ hiredCluster: string; soportesComerciales: CommercialSupports }>[];
}

export interface NbpResponse {
  table: NbpTable;
}

export interface BusinessAmountRequest {
  customerId: string;
  reference: string;
  scopeList: ScopeKey[];
}

export type CustomerBusinessAmount = Sparse<{
  insuranceCost: number;
  rankingPosition: number;
  rankingTotal: number;
  /** 0 to 10; null when the client was not asked. */
  likelihoodrecommend: { value: number | null };
}>;

export interface BusinessAmountResponse {
  economicData: CustomerBusinessAmount;
}

export interface CurrentBusinessRequest {
  customerId: string;
  holder: boolean;
  scopeList: ScopeKey[];
}

export type PolicyRow = Sparse<{
  /** An `InsuranceBranch`. */
  cluster: string;
  polizyNumber: string;
  /** Years. */
  antiquity: number;
  /** The client holds the policy; otherwise only is insured by it. */
  tomador: boolean;
  tap: Sparse<{ tap: number; status: string }>;
  insuredRisk: string;
  yearlyFee: string;
  /** Days are "DD/MM/YYYY". */
  effectiveDate: string;
  dueDate: string;
  cancellationDate: string;
  urlCorvanetPoliciesCurrentDate: string;
}>;

export interface CurrentBusinessResponse {
  numHolderPolicies: number;
  tablePolicies: { rows: PolicyRow[] };
}

export interface CurrentCustomerBusiness {
  numHolderPolicies: number;
  rows: PolicyRow[];
}

export interface ClaimsRequest {
  customerId: string;
  potentialCustomer: boolean;
  holderCustomer: boolean;
  scopeList: ScopeKey[];
}

export type ClaimRow = Sparse<{
  /** An `InsuranceBranch`, for the icon. */
  ramoGroup: string;
  /** The two-character branch code of the claims office. */
  ramo: string;
  claimNumber: string;
  domRiesgo: string;
  numPolice: string;
  causeCode: string;
  causeDesc: string;
  cost: number;
  /** Days are "DD-MM-YYYY". */
  dateAperture: string;
  dateClosed: string;
  dateLastPayed: string;
  urlTracking: string;
  urlCorvanet: string;
}>;

export type ClaimList = Sparse<{
  codeError: number;
  listClaims: ClaimRow[];
}>;

export interface ClaimsResponse {
  clientClaimsOpened: ClaimList;
  clientClaimsClosed: ClaimList;
}

export interface SuitabilityTestRequest {
  customerId: string;
  mediatorCode: string;
}

export interface SuitabilityTestResponse {
  /** Empty when the client has not taken the test. */
  profile: string;
  url: string;
}

export interface FinancialPositionRequest {
  customerId: string;
}

export interface FinancialPositionResponse {
  financialPosition: boolean;
}

export interface FinancialPositionUrlRequest {
  id: string;
}

export interface FinancialPositionUrlResponse {
  refId: string | null;
}

export interface PolicyConditionsRequest {
  policyNumber: string;
  effectiveDate: string;
}

export interface PolicyConditionsResponse {
  urlCorvanetDocumentoCondicionesParticulares: string | null;
}

export interface ReceiptsRequest {
  customerId: string;
  scopeList: ScopeKey[];
}

export type Receipt = Sparse<{
  /** An `InsuranceBranch`. */
  ramoComun: string;
  ciaPoliza: string;
  ramoExterno: string;
  numPoliza: string;
  estadoRecibo: string;
  /** "white", "gold", "green", "orange" or "blue". */
  colorTag: string;
  numRecibo: string;
  primaTota: string;
  medioCobro: string;
  /** "YYYYMMDD". */
  fechaVencimiento: string;
  urlCorvanetRecibo: string;
}>;

/** Null when the client has no receipts. */
export type ReceiptsResponse = { rows: Receipt[] } | null;
