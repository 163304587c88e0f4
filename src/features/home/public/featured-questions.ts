export { useHomeFeaturedQuestions } from '../today/use-home-featured-questions';
