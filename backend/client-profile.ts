import type {
  BusinessAmountRequest,
  BusinessAmountResponse,
  ClaimsRequest,
  ClaimsResponse,
  CurrentBusinessRequest,
  CurrentBusinessResponse,
  FinancialPositionRequest,
  FinancialPositionResponse,
  FinancialPositionUrlRequest,
  FinancialPositionUrlResponse,
  NbpRequest,
  NbpResponse,
  OpalavRequest,
  OpalavResponse,
  PolicyConditionsRequest,
  PolicyConditionsResponse,
  ProjectsRequest,
  ProjectsResponse,
  ReceiptsRequest,
  ReceiptsResponse,
  RelationsRequest,
  RelationsResponse,
  SuitabilityTestRequest,
  SuitabilityTestResponse,
  TimelineRequest,
  TimelineResponse,
} from '../app/services/clients/client-profile.records.ts';
import { branchName } from './catalogues.ts';
import { isoDay } from './dates.ts';
import { operation } from './operation.ts';
import { documentAddress } from './pages.ts';
import { findClient, newId } from './state.ts';

const customerId = '0010000001';
const scopeList: never[] = [];

export const clientProfile = {
  'portalapc/getTimelineClient': operation(
    {
      customerId,
      potentialId: '',
      holder: true,
      numPag: 1,
      numResultsPag: 6,
      mediator: true,
      potencial: false,
      scopeList,
    },
    ({ customerId, potentialId, numPag, numResultsPag }: TimelineRequest, { state }): TimelineResponse => {
      const end = numPag * numResultsPag;
      return {
        timelineData: (findClient(state, customerId, potentialId)?.timeline ?? []).slice(
          end - numResultsPag,
          end,
        ),
      };
    },
  ),

  'portalapc/getRelacionesClient': operation(
    { customerId, reference: 'Q01234', holder: true, mediator: true, potencial: false, scopeList },
    ({ customerId }: RelationsRequest, { state }): RelationsResponse => ({
      client: findClient(state, customerId)?.relations ?? {},
    }),
  ),

  'portalapc/opalav/getOPALAVClient': operation(
    { customerId, potencialId: '', scopeList },
    ({ customerId, potencialId }: OpalavRequest, { state }): OpalavResponse => {
      const client = findClient(state, customerId, potencialId);
      const open = state.tasks.filter(
        (task) => client && task.client === client && !'FSV'.includes(task.state),
      );
      return {
        listaOPALAV: open.map((task) => ({
          subtaskId: task.id,
          tipoOPALAV: task.plan.kind,
          status: task.state,
          fechaInicio: isoDay(task.start),
          fechaFin: isoDay(task.end),
          esVencimiento: ['PROVEN', 'PRMVCP'].includes(task.plan.code),
          tipo: task.plan.name,
          descripcion: task.description,
          ramo: branchName(task.branch),
          prima: task.premium,
        })),
      };
    },
  ),

  'portalapc/getClientProjects': operation(
    { customerId, potentialId: '', scopeList },
    ({ customerId, potentialId }: ProjectsRequest, { state }): ProjectsResponse => ({
      projects: findClient(state, customerId, potentialId)?.projects ?? [],
    }),
  ),

  'portalapc/getNBP': operation(
    { customerId, personType: '2' },
    ({ customerId }: NbpRequest, { state, host }): NbpResponse => {
      const branch = findClient(state, customerId)?.recommended;
      if (!branch) return { table: { rows: [] } };
      const address = (page: string) => `${host}/mkt_campaignsWeb/${page}?branch=${branch}`;
      const soportesComerciales = {
        documentos: [
          {
            listDocumentation: [
              {
                documentCode: `${host}/${documentAddress(`argumentario-${branch}`)}`,
                name: `Argumentario ${branchName(branch)}`,
              },
              {
                documentCode: `${host}/${documentAddress(`folleto-${branch}`)}`,
                name: `Folleto ${branchName(branch)}`,
              },
            ],
          },
        ],
        urls: [{ listDocumentation: [{ documentCode: address('producto'), name: 'Página del producto' }] }],
      };
      return { table: { rows: [{ hiredCluster: branch, soportesComerciales }] } };
    },
  ),

  'portalapc/getCustomerBusinessAmount': operation(
    { customerId, reference: 'Q01234', scopeList },
    ({ customerId }: BusinessAmountRequest, { state }): BusinessAmountResponse => ({
      economicData: findClient(state, customerId)?.business ?? {
        insuranceCost: 0,
        rankingPosition: 0,
        rankingTotal: 0,
        likelihoodrecommend: { value: null },
      },
    }),
  ),

  'portalapc/getCurrentCustomerBusiness': operation(
    { customerId, holder: true, scopeList },
    ({ customerId }: CurrentBusinessRequest, { state }): CurrentBusinessResponse => {
      const rows = findClient(state, customerId)?.policies ?? [];
      const held = rows.filter(({ tomador, cancellationDate }) => tomador && cancellationDate === null);
      return { numHolderPolicies: held.length, tablePolicies: { rows } };
    },
  ),

  'portalapc/getClaims': operation(
    { customerId, potentialCustomer: false, holderCustomer: true, scopeList },
    ({ customerId }: ClaimsRequest, { state }): ClaimsResponse => {
      const claims = findClient(state, customerId)?.claims ?? [];
      return {
        clientClaimsOpened: {
          codeError: 0,
          listClaims: claims.filter(({ dateClosed }) => dateClosed === null),
        },
        clientClaimsClosed: {
          codeError: 0,
          listClaims: claims.filter(({ dateClosed }) => dateClosed !== null),
        },
      };
    },
  ),

  'portalapc/getSuitabilityTest': operation(
    { customerId, mediatorCode: '01234' },
    ({ customerId }: SuitabilityTestRequest, { state }): SuitabilityTestResponse => {
      const profile = findClient(state, customerId)?.riskProfile ?? '';
      return { profile, url: profile && `lif_suitabilityWeb/test?customer=${customerId}` };
    },
  ),

  'portalapc/getFinancialPosition': operation(
    { customerId },
    ({ customerId }: FinancialPositionRequest, { state }): FinancialPositionResponse => ({
      financialPosition: Boolean(findClient(state, customerId)?.projects.length),
    }),
  ),

  'lif_financialWebServices/rest/accessFinancialPositionUrl': operation(
    { id: customerId },
    // The reference holds for one visit, so each call gives another.
    (_request: FinancialPositionUrlRequest, { state }): FinancialPositionUrlResponse => ({
      refId: `FP${newId(state)}`,
    }),
  ),

  'portalapc/getCCPPUrl': operation(
    { policyNumber: 'QU048213370', effectiveDate: '01/03/2024' },
    ({ policyNumber }: PolicyConditionsRequest, { state }): PolicyConditionsResponse => {
      const policies = state.clients.flatMap((client) => client.policies);
      const policy = policies.find(({ polizyNumber }) => polizyNumber === policyNumber);
      if (!policy || policy.cancellationDate !== null)
        return { urlCorvanetDocumentoCondicionesParticulares: null };
      return { urlCorvanetDocumentoCondicionesParticulares: documentAddress(policyNumber) };
    },
  ),

  'portalapc/getReceiptsClient': operation(
    { customerId, scopeList },
    ({ customerId }: ReceiptsRequest, { state }): ReceiptsResponse => {
      const rows = findClient(state, customerId)?.receipts ?? [];
      return rows.length > 0 ? { rows } : null;
    },
  ),
};
