import type { Sample } from '../../showcase/samples.ts';

const msg = {
  agent: false,
  chatType: 'chat',
  type: 'message',
  username: 'Ana Pérez',
  content:
    'Buenos días, <b>mañana</b> no puedo. ¿Le va bien el <a href="https://example.org/calendario">jueves a las diez</a>?',
  read: true,
  createdAt: '2026-03-05T09:07:00',
  showAvatar: true,
};
const reply = {
  ...msg,
  agent: true,
  username: 'Luis Ortega',
  content: 'Perfecto, el jueves a las diez.\n¿Llevo la póliza?',
};
const picture = './assets/img/icons/default.jpg';

export default [
  { title: 'From the other side', properties: { appAgent: true, showAvatar: true, msg } },
  { title: 'The own answer, not read yet', properties: { appAgent: true, msg: { ...reply, read: false } } },
  {
    title: 'An image with its caption',
    properties: {
      appAgent: true,
      msg: { ...msg, type: 'image', thumbnail: picture, description: 'La mancha del <i>techo</i>' },
    },
    taps: [{ on: '.image', raises: 'eventDownloadFile' }],
  },
  {
    title: 'A file',
    properties: { appAgent: true, msg: { ...reply, type: 'file', content: 'Presupuesto.pdf' } },
    taps: [
      { on: '.file button', raises: 'eventDownloadFile' },
      { on: '.file .text', raises: 'eventDownloadFile' },
    ],
  },
  {
    title: 'A prospect, by name',
    properties: {
      appAgent: true,
      surname: 'Gil',
      name: 'Marta',
      msg: { ...msg, chatType: 'prospect_chat', content: '¿Cubre la póliza los daños por agua?' },
    },
  },
] satisfies Sample[];
