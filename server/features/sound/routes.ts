import type { Routes } from '../../router';
import * as sound from './sound';

export const routes: Routes = {
  'POST /api/classroom/audio/word': sound.wordAudio,
  'GET /api/public/words/audio/{wordId}': sound.wordAudio,
};
