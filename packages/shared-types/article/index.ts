export * from './article';
export * from './blocks';
export * from './lists';
export * from './locale';
export * from './markdown';
export * from './translation';
