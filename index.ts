// Must come first for fast refresh to work.
import '@expo/metro-runtime';
import './src/start';
