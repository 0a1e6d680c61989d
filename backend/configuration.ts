import type {
  AppConfig,
  AppConfigRequest,
  FunctionalityRequest,
  FunctionalityResponse,
  MediatorDataRequest,
  MediatorDataResponse,
} from '../app/services/session/configuration.records.ts';
import type {
  BannersRequest,
  BannersResponse,
  EnabledQuotesResponse,
  LinksResponse,
  SignedLinkRequest,
  SignedLinkResponse,
} from '../app/services/links/links.records.ts';
import { operation, publicOperation, Refusal } from './operation.ts';
import { PICTURES } from './pages.ts';

const OUTSIDE_LINKS = [
  'Garages',
  'Doctors',
  'Telephones',
  'Offices',
  'TramitesSalud',
  'Pensavo',
  'DUDI',
  'PayCard',
  'Private_Agent',
  'Autoverification',
  'Facebook',
  'Twitter',
  'Youtube',
  'Linkedin',
  'Instagram',
];

export const configuration = {
  'public/portalapc/login/getConfigurationData': publicOperation(
    { wident: 'ZENTO' } satisfies AppConfigRequest,
    (): AppConfig => ({
      version: '1.3.0',
      showMiCorvanta: true,
      showWellgrid: true,
      showTarjetaVisita: true,
    }),
  ),

  'pcp_mobilePortalFormWeb/rest/checkSystemConfigHandler': publicOperation({}, () => ({ status: 'OK' })),

  'portalapc/login/getMediatorData': operation(
    { company: 'Q', mediatorCode: '01234' },
    ({ mediatorCode }: MediatorDataRequest, { host }): MediatorDataResponse => ({
      mediatorData: {
        profileImageUrl: mediatorCode === '01234' ? `${host.replace('http:', '')}/${PICTURES}/agent.svg` : '',
      },
    }),
  ),

  'portalapc/login/checkUserFuncionality': operation(
    { funcionality: 'POSFIN' },
    ({ funcionality }: FunctionalityRequest): FunctionalityResponse => ({
      userFuncionality: funcionality === 'POSFIN',
    }),
  ),

  'portalapc/login/loadEnabledQuotes': operation({}, (): EnabledQuotesResponse => ({
    enabledQuotesList: ['HEALTH', 'PROTECT', 'RISK', 'ACCIDEN'],
  })),

  'portalapc/login/buildUrlWithToken': operation(
    { url: 'http://localhost/webapps/agentCard/', token: 'token' },
    ({ url, token }: SignedLinkRequest): SignedLinkResponse => {
      if (!URL.canParse(url)) throw new Refusal(2, `"${url}" is no address.`);
      const signed = new URL(url);
      signed.searchParams.set('token', token);
      return { urlWithToken: signed.href };
    },
  ),

  'portalapc/getBannerImagesUrl': operation(
    { userType: 'MEDIADOR', mediatorCode: '01234' },
    ({ userType }: BannersRequest, { host }): BannersResponse => ({
      bannerImagesUrl: (userType === 'APC' ? ['apc', 'health'] : ['home', 'health', 'savings']).map(
        (name) => ({
          image: `${host}/${PICTURES}/banner-${name}.svg`,
          link: `${host}/mkt_campaignsWeb/${name}`,
        }),
      ),
    }),
  ),

  'dig_customerPortalWebServices/rest/getTidewellLinksService': publicOperation(
    {},
    (_request: object, { host }): LinksResponse => ({
      links: OUTSIDE_LINKS.map((name) => ({
        key: `url${name}`,
        value: `${host}/pub_siteWeb/${name.toLowerCase()}`,
      })),
    }),
  ),
};
