export { Card, Section } from '../form/Section';
