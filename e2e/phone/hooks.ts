import { closePhone } from './openPhone';

afterEach(closePhone);
