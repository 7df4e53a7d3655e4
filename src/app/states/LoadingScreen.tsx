export { FullScreenSpinner as LoadingScreen } from '@/components/FullScreenSpinner';
