import { setTimeout } from 'node:timers/promises';
import { pause, screen, sendCredentials } from '../steps';
import { swipe } from '../swipe';
import { expect, type Phone, test } from './phone';

const dialog = (phone: Phone) => phone.page.locator('ion-alert');
const detail = (phone: Phone) => phone.page.locator('app-task-detail');

/** Signs in for the first time and answers whether a finger or face may do so from now on. */
async function signIn(phone: Phone, answer = 'Cancelar'): Promise<void> {
  await phone.start();
  await sendCredentials(phone.page, 'AGT0002');
  await dialog(phone).getByRole('button', { name: answer }).click();
}

async function openTasks(phone: Phone): Promise<void> {
  await signIn(phone);
  await screen(phone.page).getByRole('button', { name: 'Entrar' }).click();
  await dialog(phone).getByRole('button', { name: 'Permitir' }).click();
  await expect(dialog(phone)).toHaveCount(0);
}

for (const { platform, check, opens } of [
  { platform: 'android', check: 'Touch ID', opens: 'file:///storage/emulated/0/Download/Contrato.pdf' },
  { platform: 'ios', check: 'Face ID', opens: /^https:.+documentId=.+token=/ },
] as const)
  test.describe(platform, () => {
    test.use({ platform });

    test('a hidden page signs on to the web tools', async ({ phone, page }) => {
      const gateway = page.context().waitForEvent('response', (answer) => /authEai/.test(answer.url()));
      const isDone = page.waitForEvent('console', (line) => /silent sso ends/.test(line.text()));
      await signIn(phone);
      expect((await gateway).status()).toBe(200);
      await isDone;
    });

    test('a finger or face signs in from the second start on', async ({ phone }) => {
      const isSignedIn = () => expect(phone.page).toHaveURL(/\/(landing|tasks)$/);
      await signIn(phone, 'Aceptar');
      await isSignedIn();
      phone.refuseNext('NativeBiometric.getSecureData', 'User canceled biometric authentication', '16');
      await phone.restart();
      await expect.poll(() => phone.callsOf('NativeBiometric.getSecureData')).toHaveLength(1);
      await phone.page.getByRole('button', { name: check }).click();
      await isSignedIn();

      const isAvailable = phone.answers['NativeBiometric.isAvailable'];
      phone.answers['NativeBiometric.isAvailable'] = (options) =>
        setTimeout(500).then(() => isAvailable(options));
      await phone.restart();
      await isSignedIn();
    });

    test('a tapped notification starts the app and leads to its task', async ({ phone, page }) => {
      await phone.tapNotification('Nueva tarea', 'Llama a tu cliente', {
        taskid: '500001',
        codTypeTask: 'OP',
        titleBackground: 'Nueva tarea',
        messageBackground: 'Llama a tu cliente',
      });
      await openTasks(phone);
      await page.getByRole('alert').getByText('Nueva tarea').click();
      await expect(page).toHaveURL('/main/task-detail/500001/OP/true');
      await expect(detail(phone).getByText('Historial')).toBeVisible();
    });

    test('photo and PDF are attached to a task after what was refused or given up, and open', async ({
      phone,
      page,
      backend,
    }) => {
      await openTasks(phone);
      await page.locator('app-sliding').first().click();
      const papers = detail(phone).locator('app-task-documents');
      const files = papers.getByRole('button', { name: 'Abrir' });
      const attach = async (source: string) => {
        await papers.getByRole('button', { name: 'Adjuntar documentación' }).click();
        await page.locator('ion-action-sheet').getByRole('button', { name: source }).click();
        await expect(page.locator('ion-action-sheet')).toHaveCount(0);
      };
      await papers.getByRole('button', { name: 'Editar' }).click();
      phone.refuseNext('Camera.takePhoto', "Couldn't access camera.", 'OS-PLUG-CAMR-0003');
      await attach('Cámara');
      phone.refuseNext('Camera.chooseFromGallery', 'The process was canceled.', 'OS-PLUG-CAMR-0020');
      await attach('Fotos desde galería');
      await expect(files).toHaveCount(0);
      await attach('Cámara');
      await expect(files).toHaveCount(1);
      await attach('Documento');
      await expect(files).toHaveCount(2);
      expect((await backend.posted('addDocumentTask')).map(({ body }) => body)).toMatchObject([
        { documents: [{ filename: 'Fachada.jpeg' }] },
        { documents: [{ filename: 'Contrato.pdf' }] },
      ]);
      await papers.getByRole('button', { name: 'Cerrar' }).click();
      await files.last().click();
      if (platform === 'android') await dialog(phone).getByRole('button', { name: 'Aceptar' }).click();
      await expect.poll(() => phone.opened).toEqual([expect.stringMatching(opens)]);
    });

    test('without a network nothing is sent, and the app goes on when it is back', async ({
      phone,
      page,
      backend,
    }) => {
      await openTasks(phone);
      // The phone has yet to be registered for notifications.
      await expect.poll(() => backend.posted('registerDeviceHandler')).toHaveLength(1);
      const task = page.locator('app-sliding').first();
      await phone.connect('none');
      await swipe(task, 'OK');
      await expect(page.getByText('¡No hay conexión')).toBeVisible();
      await page.locator('app-sliding').last().click();
      await expect(dialog(phone)).toContainText('no es posible realizar la operación');
      expect(await backend.posted('getDetailTask')).toEqual([]);

      await pause(page);
      await dialog(phone).getByRole('button', { name: 'Aceptar' }).click();

      await phone.connect('wifi');
      await detail(phone).getByRole('button', { name: 'Volver' }).click();
      await task.click();
      await expect(detail(phone).getByText('Historial')).toBeVisible();
    });
  });

test('the back key of Android leaves questions alone, leads back, and out of the app at last', async ({
  phone,
  page,
}) => {
  const departures = () => phone.callsOf('App.minimizeApp');
  await openTasks(phone);
  await page.locator('app-sliding').first().click();
  await detail(phone).getByRole('button', { name: 'Con éxito' }).click();
  const form = page.locator('ion-modal.show-modal');
  // A form that is still opening stays.
  await expect(async () => {
    await phone.pressBack();
    await expect(dialog(phone)).toBeVisible({ timeout: 1000 });
  }).toPass();
  await phone.pressBack();
  await expect(dialog(phone)).toBeVisible();
  await dialog(phone).getByRole('button', { name: 'Aceptar' }).click();
  await expect(form).toHaveCount(0);
  await phone.pressBack();
  await expect(page).toHaveURL(/\/tasks$/);
  await expect(detail(phone)).toHaveCount(0);
  expect(departures()).toHaveLength(0);
  await phone.pressBack();
  await expect.poll(departures).toHaveLength(1);
});
