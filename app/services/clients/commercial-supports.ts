import type { CommercialSupports } from './client-profile.records';
import { HandOverKey } from '../screens/hand-over.service';

/** The sales material of a recommended product, on its way from the client profile to its own screen. */
export const COMMERCIAL_SUPPORTS = new HandOverKey<CommercialSupports>();
