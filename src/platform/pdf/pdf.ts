import { printToFileAsync } from 'expo-print';

import type { CreatePdf } from './types';

/** In points. */
const a4 = { width: 595, height: 842 };

/** The policy keeps a remote document from running or fetching anything but its pictures. */
const page = (html: string) => `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src https: data:; style-src 'unsafe-inline'">
<style>@page { margin: 15mm } body { font: 11pt/1.45 sans-serif }</style>
${html}`;

export const createPdf: CreatePdf = async html => (await printToFileAsync({ html: page(html), ...a4 })).uri;
