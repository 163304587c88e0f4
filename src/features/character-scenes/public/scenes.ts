export { OrlavoLightScene } from '../light/OrlavoLightScene';
export { RazMagicScene } from '../raz/RazMagicScene';
export { ZizuduvaMagicScene } from '../zizuduva/ZizuduvaMagicScene';
export { ZozezurMagicScene } from '../zozezur/ZozezurMagicScene';
