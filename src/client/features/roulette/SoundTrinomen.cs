/*
 * Names the sounds of the wheels, by which SoundSys_Trinomen is told what to play or fade.
 */
namespace Kavora.Client;

public enum SoundTrinomen
{
    Trinomen_BGM_Main = 0,
    Trinomen_LSE_RunWheel = 1,
    Trinomen_SE_Wining = 2,
    Trinomen_SE_Hooray = 3,
    Trinomen_SE_LightPoint = 4,
    Trinomen_SE_UnLock = 5,
    Trinomen_SE_PointBurst = 6,
}
