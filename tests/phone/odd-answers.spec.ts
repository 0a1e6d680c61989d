import { goTo, screen, sendCredentials } from '../steps';
import { expect, type Phone, test } from './phone';

const dialog = (phone: Phone) => phone.page.locator('ion-alert');

async function signIn(phone: Phone, answer: string): Promise<void> {
  await sendCredentials(phone.page, 'AGT0002');
  await dialog(phone).getByRole('button', { name: answer }).click();
  await expect(phone.page).not.toHaveURL(/\/login$/);
}

test('a badly read finger is asked for again; a password that can’t be read is asked for anew', async ({
  phone,
}) => {
  await phone.start();
  await signIn(phone, 'Aceptar');
  phone.refuseNext('NativeBiometric.getSecureData', 'Too many failed attempts', '4');
  await phone.restart();
  await expect(phone.page).not.toHaveURL(/\/login$/);

  phone.refuseNext('NativeBiometric.getSecureData', 'Biometric crypto object unavailable', '0');
  await phone.restart();
  await expect.poll(() => phone.callsOf('NativeBiometric.deleteData')).toHaveLength(1);
  await expect(phone.page.getByRole('button', { name: 'Touch ID' })).toHaveCount(0);
  await signIn(phone, 'Aceptar');
});

test('only a PDF is attached as such, and it opens beside an older file of its name', async ({
  phone,
  page,
}) => {
  await phone.start();
  await signIn(phone, 'Cancelar');
  await screen(page).getByRole('button', { name: 'Entrar' }).click();
  await dialog(phone).getByRole('button', { name: 'Permitir' }).click();
  await page.locator('app-sliding').first().click();
  const papers = page.locator('app-task-documents');
  await papers.getByRole('button', { name: 'Editar' }).click();
  const attach = async (content: string, name: string) => {
    phone.document = new File([content], name);
    await papers.getByRole('button', { name: 'Adjuntar documentación' }).click();
    await page.locator('ion-action-sheet').getByRole('button', { name: 'Documento' }).click();
  };
  await attach('PK\u0003\u0004', 'Contrato.docx');
  await expect(dialog(phone)).toContainText('El tipo de documento no es válido');
  await dialog(phone).getByRole('button', { name: 'Aceptar' }).click();
  await attach('%PDF-1.4', 'Contrato.pdf');
  await papers.getByRole('button', { name: 'Cerrar' }).click();

  phone.refuseNext('FileTransfer.downloadFile', 'The file does not exist.', 'OS-PLUG-FLTR-0007');
  await papers.getByRole('button', { name: 'Abrir' }).click();
  await dialog(phone).getByRole('button', { name: 'Aceptar' }).click();
  await expect.poll(() => phone.opened).toEqual([expect.stringMatching(/\/Download\/Contrato_\d{14}\.pdf$/)]);
});

test.describe('on an iPhone', () => {
  test.use({ platform: 'ios' });

  test('the hidden page is emptied at sign-out, and the next user gets one as well', async ({
    phone,
    page,
  }) => {
    const signOn = async (user: string) => {
      const gateway = page.context().waitForEvent('response', (answer) => /authEai/.test(answer.url()));
      await sendCredentials(page, user);
      expect((await gateway).status()).toBe(200);
    };
    await phone.start();
    await signOn('AGT0002');
    const hidden = phone.window!;
    await dialog(phone).getByRole('button', { name: 'Cancelar' }).click();
    await expect(page).toHaveURL(/\/landing$/);
    await goTo(page, '/login');
    await expect.poll(() => hidden.url()).toBe('about:blank');
    await signOn('AGT0001');
  });
});
