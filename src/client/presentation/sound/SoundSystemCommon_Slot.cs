/*
 * Makes the slot games' shared sounds from an enumeration and plays, delays or stops them by key.
 * The constructor fills the base's sound list, so OnCreated finds entries there and does not
 * search the children. From then on a key's number is its index in that list.
 */
namespace Kavora.Client;

/// <summary>Sounds that all slot games share.</summary>
public class SoundSystemCommon_Slot : SoundSystemBase
{
    /// <summary>
    /// Each name is also the key for World.Sounds, so renaming a member changes which sound is
    /// looked up. The numbers follow the order: SE_Slot_BetButton_01 is 3, SE_Slot_BetButton_25 is
    /// 27 and SE_Slot_BigWinStop is 28. A name with "BGM" would go to the music list, and the keys
    /// after it would hit the wrong sound.
    /// </summary>
    public enum SlotCommonAudioSource
    {
        LSE_Slot_BigWin,
        SE_Slot_Alarm,
        SE_Slot_AutoSpin,
        SE_Slot_BetButton_01,
        SE_Slot_BetButton_02,
        SE_Slot_BetButton_03,
        SE_Slot_BetButton_04,
        SE_Slot_BetButton_05,
        SE_Slot_BetButton_06,
        SE_Slot_BetButton_07,
        SE_Slot_BetButton_08,
        SE_Slot_BetButton_09,
        SE_Slot_BetButton_10,
        SE_Slot_BetButton_11,
        SE_Slot_BetButton_12,
        SE_Slot_BetButton_13,
        SE_Slot_BetButton_14,
        SE_Slot_BetButton_15,
        SE_Slot_BetButton_16,
        SE_Slot_BetButton_17,
        SE_Slot_BetButton_18,
        SE_Slot_BetButton_19,
        SE_Slot_BetButton_20,
        SE_Slot_BetButton_21,
        SE_Slot_BetButton_22,
        SE_Slot_BetButton_23,
        SE_Slot_BetButton_24,
        SE_Slot_BetButton_25,
        SE_Slot_BigWinStop,
        SE_Slot_MaxBet,
        SE_Slot_PressButton,
        SE_Slot_ReelStop,
        VO_ApocalypticWin,
        VO_BigWin,
        VO_Bingo1,
        VO_Bingo2,
        VO_Excellent,
        VO_GrandJackpot,
        VO_Great,
        VO_Kavora,
        VO_HugeWin,
        VO_VivedadAzuv,
        VO_MajorJackpot,
        VO_MassiveWin,
        VO_MaxiJackpot,
        VO_MiniJackpot1,
        VO_MiniJackpot2,
        VO_MinorJackpot,
        VO_Trinomen,
        VO_Wow,
        SE_Slot_Jplock,
        SE_Slot_JPUnlock,
    }

    public SoundSystemCommon_Slot(Node node)
        : base(node) => MakeEntries<SlotCommonAudioSource>();

    /// <summary>
    /// Hands out the entry itself, so what a caller changes on it holds for later plays of the same
    /// key.
    /// </summary>
    public AudioSourceCtrl Entry(SlotCommonAudioSource key) => listAudioSourceCtrl_Sound[(int)key];

    public void Play(SlotCommonAudioSource key) => listAudioSourceCtrl_Sound[(int)key].Play();

    public void Play(SlotCommonAudioSource key, float delay) => listAudioSourceCtrl_Sound[(int)key].PlayWithDelay(delay);

    public void Stop(SlotCommonAudioSource key) => listAudioSourceCtrl_Sound[(int)key].Stop();
}
