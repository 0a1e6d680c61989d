import type { Sample } from '../samples.ts';

export default [{ title: 'Nothing at this address, which is none of its own' }] satisfies Sample[];
