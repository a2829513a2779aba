// First, so that native modules find their registry however late they load.
import 'expo-modules-core';

import './src/app/entry';
