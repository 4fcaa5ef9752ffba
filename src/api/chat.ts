import { apiEndpoints } from '../config/endpoints';
import { post } from './call';

export const createFanzoneGroupChat = post(apiEndpoints.createFanzoneGroupChat);
