// Writes the app's pictures and icons from the drawings in assets/drawings. Run it after changing a drawing.
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { chromium, type Page } from '@playwright/test';
// @ts-expect-error: the package has no types
import gifenc from 'gifenc';
import { findBrowser } from './browser.js';

const red = '#c5281c';
const white = '#fff';
const grey = '#6f7072';
const amber = '#f2a65a';

// What the icon and the opening picture are called in the phones' projects.
const android = '../scripts/native/android/res';
const ios = '../scripts/native/ios/Assets.xcassets';

/** Where the social networks' own signs are, seen from the drawings. */
const ionicons = '../../node_modules/ionicons/dist/svg';

/** The width in pixels of Android's icons for its coarser and finer screens. */
const iconWidths: Record<string, number> = { mdpi: 48, hdpi: 72, xhdpi: 96, xxhdpi: 144, xxxhdpi: 192 };

/** The files that are written from each drawing, seen from assets/. */
const filesOf: Record<string, string[]> = {
  // Insurer
  logo: ['img/Corvanta_logo_Horizontal_white.svg'],
  favicon: [
    'icon/favicon.svg',
    // For Android 7; later ones put the emblem on red themselves.
    ...Object.keys(iconWidths).map((density) => `${android}/mipmap-${density}/ic_launcher.png`),
  ],
  emblem: [`${android}/drawable/emblem.xml`, `${android}/drawable/notification.xml`],
  'app-icon': [`${ios}/AppIcon.appiconset/AppIcon-512@2x.png`],
  splash: [
    `${ios}/Splash.imageset/splash-2732x2732.png`,
    `${ios}/Splash.imageset/splash-2732x2732-1.png`,
    `${ios}/Splash.imageset/splash-2732x2732-2.png`,
  ],

  // Sign-in and its information menu
  eye: ['img/icons/eye-red.svg'],
  'eye-off': ['img/icons/eye-red-barred.svg'],
  fingerprint: ['icon/f59-touch-ID.svg'],
  face: ['icon/f60-face-ID.svg'],
  guide: ['icon/icon-guide.svg'],
  contacts: ['icon/icon-contacts.svg'],
  headset: ['icon/f33-assistance-r.svg'],
  globe: ['icon/g53-site-www-r.svg'],
  [`${ionicons}/logo-facebook`]: ['icon/facebook_mov.svg'],
  [`${ionicons}/logo-twitter`]: ['icon/twitter_mov.svg'],
  [`${ionicons}/logo-youtube`]: ['icon/youtube_mov.svg'],
  [`${ionicons}/logo-linkedin`]: ['icon/linkedin_mov.svg'],
  [`${ionicons}/logo-instagram`]: ['icon/instagram_mov.svg'],

  // Choice of the agent code
  office: ['icon/e16-factory-w.svg'],
  person: ['icon/e09-new-neutral-user.svg', 'img/icons/person-outline.png'],

  // Bottom bar and smart menu
  'home-tasks': ['img/icons/tab-menu02-home.png'],
  calendar: ['img/icons/tab-menu01-appointment.png', 'img/icons/g15-appointment.svg'],
  target: ['img/icons/tab-menu03-performance.png'],
  briefcase: ['img/icons/tab-menu03-portfolio.png'],
  'actions-open': ['img/icons/smart-menu-button-open-cut.svg'],
  'actions-close': ['img/icons/smart-menu-button-close-cut.svg'],
  portal: ['img/icons/d06-investment-transfer-w.svg'],
  calculator: ['img/icons/money-target-white.svg'],
  search: ['img/icons/f11-search-r.svg', 'img/icons/f11-search-w.svg'],
  'task-add': ['img/icons/add-task.svg'],
  'id-card': ['img/icons/f39-i-d-w.svg'],
  sprout: ['img/icons/life.svg'],
  'calendar-move': ['img/icons/g15-appointment-w.svg'],
  'report-write': ['img/icons/f03-report-damage-w.svg'],
  'report-done': ['img/icons/f14-my-coverage-w.svg'],

  // Tasks and schedule
  'shield-flame': ['icon/a01-fire-r.svg'],
  receipt: ['icon/f18-payment-r.svg'],
  claim: ['icon/f02-open-claims-r.svg', 'img/icons/f02-open-claims-r.svg'],
  envelope: ['img/icons/g02-message-r.svg', 'img/icons/f17-envelope.svg', 'img/icons/f17-envelope-white.svg'],
  phone: ['img/icons/g12-phone-r.svg', 'img/icons/g12-phone-w.svg'],
  visit: ['img/icons/e18-connected-people-r.svg'],
  info: ['img/icons/g54-info-outline-r.svg'],
  question: ['img/icons/g22-question-mark-circle.svg'],
  funnel: ['img/icons/filter_Funnel-512.png'],
  'calendar-day': ['img/icons/daily.svg'],
  'calendar-week': ['img/icons/weekly.svg'],
  'calendar-month': ['img/icons/monthly.svg', 'img/icons/calendar-month-r.png'],
  'calendar-diary': ['img/icons/calendar-diary-r.png'],
  refresh: ['img/icons/f53-update-r.svg', 'img/icons/f53-update.svg'],
  clock: ['img/icons/g73-clock.svg'],
  'document-pdf': ['img/icons/g07-pdf-document-r.svg', 'img/icons/pdf.svg'],
  picture: ['img/icons/g08-jpg-file-r.svg'],
  'cross-circle': ['img/icons/close-circle.svg'],
  'tasks-completed': ['img/completed.png'],
  'result-ok': ['img/ok.png'],
  'result-ko': ['img/ko.png'],
  loading: ['img/icons/loading.gif'],

  // Clients and their policies
  avatar: [
    'img/icons/avatar-empty.svg',
    'img/icons/avatar-empty-r.svg',
    'img/icons/default.jpg',
    'img/icons/user-vizezevov.png',
    'img/icons/agent-example.svg',
  ],
  'avatar-upload': ['img/icons/upload-pic@1,5x.svg'],
  pencil: ['icon/f09-edit-r.svg', 'img/icons/f09-edit-r.svg'],
  pin: ['img/icons/f24-find-agent-r.svg', 'img/icons/f24-find-agent-w.svg'],
  policy: ['img/icons/f36-policy-documents-r.svg'],
  coin: ['img/icons/f27-saved-offers.svg'],
  medal: ['img/icons/f44-loyalty.svg'],
  'financial-position': ['img/financialPosition.png'],
  'archived-document': ['img/icons/f62-view_archivied_articles.png'],
  car: ['img/icons/a09-car-insurance-r.svg'],
  home: ['img/icons/a74-house-r.svg'],
  'first-aid': ['img/icons/b02-health-insurance-r.svg', 'img/icons/b02-health-insurance-w.svg'],
  plaster: ['img/icons/b03-accident-insurance-r.svg', 'img/icons/b03-accident-insurance-w.svg'],
  'heart-pulse': ['img/icons/b04-life-insurance-r.svg', 'img/icons/b04-life-insurance-w.svg'],
  family: ['img/icons/e14-family-r.svg', 'img/icons/e14-family-w.svg'],
  suitcase: ['img/icons/c01-holiday-and-journey-1-r.svg'],
  investment: ['img/icons/d01-investments-r.svg'],
  scales: ['img/icons/d04-legal-expenses-r.svg'],
  piggy: ['img/icons/d05-savings-r.svg'],
  factory: ['img/icons/e16-factory-r.svg'],
  'shield-check': ['img/icons/f14-my-coverage-r.svg'],
  warning: ['img/icons/g59-exclamation-mark-r.svg'],
  pension: ['img/icons/pensions.png'],

  // Welcome banners, plans and help
  'banner-visit': ['img/banner1-mediador.png'],
  'banner-agenda': ['img/banner2-mediador.png'],
  'banner-protection': ['img/banner3-mediador.png'],
  'plans-preview': ['img/portfolioDisable.png'],
  chat: ['img/g65-chatbox.png', 'img/icons/g01-ask-question-r.svg'],
  'task-row-legend': ['img/see-all-block-info.png'],
  'swipe-report': ['img/see-all-swipe-opalav.png'],
  'swipe-finish': ['img/see-all-swipe-na.png'],
  'advanced-report': ['img/advanced-report.png'],
  'swipe-sideways': ['img/swipe-x.png'],
  'swipe-upright': ['img/swipe-y.png'],

  // What the tw- components name by themselves
  'alert-full': [
    'icon/g25-exclamation-mark-rounded-pos-r.svg',
    'img/icons/g25-exclamation-mark-rounded-pos-w.svg',
  ],
  cross: ['img/icons/close.svg'],
  camera: ['img/icons/g57-photo-r.svg'],
  bell: ['img/icons/notifications.svg'],
  'chevron-left': ['img/icons/chevron-left-new.svg'],
  'chevron-right': ['img/icons/chevron-right.svg', 'img/icons/chevron-right-new.svg'],
  'chevron-right-circle': ['img/icons/chevron-right-circle-white.svg'],
  'minus-circle': ['img/icons/minus-outline.svg', 'img/icons/minus-outline-red.svg'],
  'plus-circle': ['img/icons/plus-outline.svg', 'img/icons/plus-outline-red.svg'],
  grip: ['img/icons/pointer-range.svg'],
  star: ['img/icons/empty-star.svg', 'img/icons/highlighted.svg'],
  'star-half': ['img/icons/half-star.svg'],
  'star-full': ['img/icons/full-star.svg', 'img/icons/highlighted-y copy 2.svg'],
  heart: ['img/icons/g58-favourite.svg'],
  'heart-full': ['img/icons/g58-favourite-full.svg'],
  bookmark: ['img/icons/bookmark.png'],
  'bookmark-unread': ['img/icons/bookmarked-and-unread.png'],
  'done-badge': ['img/icons/green-tick.svg'],
  play: ['img/icons/Play_Video.svg'],
  document: ['img/icons/file.svg', 'img/icons/other.svg'],
  'document-text': ['img/icons/word.svg'],
  'document-table': ['img/icons/excel.svg'],
  music: ['img/icons/musical-notes-symbols.svg'],
  'phone-app': ['img/icons/apk.svg'],
  upload: ['img/icons/upload-circle-g.svg'],
  send: ['img/icons/g72-agency-Al-line-r.svg'],
  tick: ['img/icons/check_unread.svg'],
  ticks: ['img/icons/check_read.svg'],
  'balloon-tail-left': ['img/icons/triangle-baloon-agent.png'],
  'balloon-tail-right': ['img/icons/triangle-baloon-user.png'],
  directions: ['img/icons/directions.svg'],
  share: ['img/icons/g10-share.svg'],
  locate: ['img/icons/center-location.svg'],
  'map-pin': ['img/icons/f25-find-agent-fill.svg'],
  'map-pin-open': ['img/icons/Pin-Green-Dot.svg'],
  'map-here': ['img/icons/i-am-here.svg'],
  'map-point': ['img/icons/circle-green.svg', 'img/icons/circle-yellow.svg', 'img/icons/circle-orange.svg'],
};

/** The colours of the files whose name doesn't tell it. */
const colours: Record<string, string> = {
  'icon/e09-new-neutral-user.svg': white,
  'icon/icon-contacts.svg': red,
  'icon/icon-guide.svg': red,
  'img/icons/Play_Video.svg': white,
  'img/icons/add-task.svg': white,
  'img/icons/bookmark.png': red,
  'img/icons/bookmarked-and-unread.png': red,
  'img/icons/check_read.svg': '#4a9c88',
  'img/icons/circle-green.svg': '#7ed321',
  'img/icons/circle-orange.svg': '#f1654b',
  'img/icons/circle-yellow.svg': '#f8c63d',
  'img/icons/close-circle.svg': white,
  'img/icons/close.svg': white,
  'img/icons/daily.svg': red,
  'img/icons/empty-star.svg': amber,
  'img/icons/f17-envelope.svg': red,
  'img/icons/f27-saved-offers.svg': red,
  'img/icons/f44-loyalty.svg': red,
  'img/icons/filter_Funnel-512.png': red,
  'img/icons/full-star.svg': amber,
  'img/icons/g58-favourite-full.svg': red,
  'img/icons/half-star.svg': amber,
  'img/icons/highlighted-y copy 2.svg': amber,
  'img/icons/life.svg': white,
  'img/icons/monthly.svg': red,
  'img/icons/notifications.svg': white,
  'img/icons/pensions.png': red,
  'img/icons/person-outline.png': white,
  'img/icons/tab-menu01-appointment.png': white,
  'img/icons/tab-menu02-home.png': white,
  'img/icons/tab-menu03-performance.png': white,
  'img/icons/tab-menu03-portfolio.png': white,
  'img/icons/triangle-baloon-agent.png': '#f1efed',
  'img/icons/triangle-baloon-user.png': white,
  'img/icons/upload-pic@1,5x.svg': red,
  'img/icons/weekly.svg': red,
};

function colourOf(file: string): string {
  if (colours[file]) return colours[file];
  if (/-(r|red)\b/.test(file)) return red;
  return /[-_](w|white)\b/.test(file) ? white : grey;
}

/** Shows a drawing alone on the page, as wide as the file asks, else large enough for a sharp picture. */
async function show(page: Page, svg: string, file: string): Promise<void> {
  const [width, height] = ['width', 'height'].map((side) => Number(svg.match(`${side}="(\\d+)"`)?.[1]));
  const asked = iconWidths[file.match(/mipmap-(\w+)/)?.[1] ?? ''];
  // Icons are also shown larger than they're drawn.
  const scale = asked ? asked / width : width <= 24 ? 4 : 2;
  await page.setViewportSize({ width: width * scale, height: height * scale });
  await page.setContent(
    `<style>body { margin: 0 } svg { display: block; width: 100vw; height: 100vh }</style>${svg}`,
  );
}

/** A GIF of the drawing turning round once a second, without end. */
async function turning(page: Page, svg: string, file: string): Promise<Uint8Array> {
  const frames = 25;
  const gif = gifenc.GIFEncoder();
  await show(page, svg, file);
  for (let frame = 0; frame < frames; frame++) {
    const { pixels, width, height } = await page.evaluate(
      async (degrees) => {
        const drawing = document.querySelector('svg')!;
        const image = new Image();
        image.src = `data:image/svg+xml,${encodeURIComponent(drawing.outerHTML)}`;
        await image.decode();
        const canvas = new OffscreenCanvas(drawing.clientWidth, drawing.clientHeight);
        const context = canvas.getContext('2d')!;
        // A GIF has no half-transparent edges, so they are blended with white, which then becomes the transparent colour.
        context.fillStyle = 'white';
        context.fillRect(0, 0, canvas.width, canvas.height);
        context.translate(canvas.width / 2, canvas.height / 2);
        context.rotate((degrees * Math.PI) / 180);
        context.drawImage(image, -canvas.width / 2, -canvas.height / 2, canvas.width, canvas.height);
        const { data } = context.getImageData(0, 0, canvas.width, canvas.height);
        return { pixels: [...data], width: canvas.width, height: canvas.height };
      },
      (360 / frames) * frame,
    );
    const rgba = Uint8Array.from(pixels);
    const palette = gifenc.quantize(rgba, 32);
    gif.writeFrame(gifenc.applyPalette(rgba, palette), width, height, {
      palette,
      transparent: true,
      transparentIndex: gifenc.nearestColorIndex(palette, [255, 255, 255]),
      delay: 1000 / frames,
      dispose: 2,
    });
  }
  gif.finish();
  return gif.bytes();
}

/** A drawing that consists of paths alone, as Android writes it. */
function vectorDrawable(svg: string, file: string): string {
  // Phones cut the icon into a shape of their own, so it needs room around the emblem.
  const margin = file.endsWith('notification.xml') ? 0 : 31;
  const side = Number(svg.match(/width="(\d+)"/)?.[1]) + 2 * margin;
  const paths = [...svg.matchAll(/ d="([^"]+)"/g)].map(
    ([, path]) => `        <path android:fillColor="#fff" android:pathData="${path}" />\n`,
  );
  return `<?xml version="1.0" encoding="utf-8"?>
<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="24dp" android:height="24dp"
    android:viewportWidth="${side}" android:viewportHeight="${side}">
    <group android:translateX="${margin}" android:translateY="${margin}">
${paths.join('')}    </group>
</vector>
`;
}

async function render(page: Page, svg: string, file: string): Promise<Uint8Array | string> {
  if (file.endsWith('.svg')) return svg;
  if (file.endsWith('.xml')) return vectorDrawable(svg, file);
  if (file.endsWith('.gif')) return turning(page, svg, file);
  await show(page, svg, file);
  return file.endsWith('.jpg')
    ? page.screenshot({ type: 'jpeg', quality: 80 })
    : page.screenshot({ omitBackground: true });
}

const assets = new URL('../assets/', import.meta.url);
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
for (const [drawing, files] of Object.entries(filesOf)) {
  const shapes = await readFile(new URL(`drawings/${drawing}.svg`, assets), 'utf8');
  for (const file of files) {
    const target = new URL(file, assets);
    await mkdir(new URL('.', target), { recursive: true });
    await writeFile(target, await render(page, shapes.replaceAll('currentColor', colourOf(file)), file));
  }
}
await browser.close();
