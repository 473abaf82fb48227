/*
 * Numbers the sounds from 0 without gaps, because NamedSounds uses each value as a list position.
 */
namespace Kavora.Client;

public enum SoundJpBall
{
    BGM_VivedadAzuv_Main = 0,
    SE_VivedadAzuv_BallRolling = 1,
    SE_VivedadAzuv_FlyOut = 2,
    SE_VivedadAzuv_Hooray = 3,
}
