/*
 * Names the machine's music and sounds and tells the base class which of them accompany wins.
 * Other classes fetch an entry by its enum value and then play or fade it. The sound numbers
 * double as positions in the base class's sound list, so variants of one sound must stay adjacent
 * and in step with that list.
 */
namespace Kavora.Games.G036;

public sealed class G036_SoundSystem(Node node) : MachineSounds<G036_SoundSystem.Music, G036_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G036_BGM_WyrmcrownWinner = 0,
        G036_BGM_FreeGames = 1,
        G036_BGM_Main = 2,
    }

    /// <summary>
    /// Inserting a value in the middle shifts the later ones away from their sounds unless the list
    /// shifts with them.
    /// </summary>
    public enum Sound
    {
        G036_G001_SE_JackpotFire = 0,
        G036_G004_SE_CoinsToMeter = 1,
        G036_G004_SE_MapUiClose = 2,
        G036_G004_SE_MapUiClose01 = 3,
        G036_G004_SE_MapUiClose02 = 4,
        G036_G004_SE_MapUiClose03 = 5,
        G036_G004_SE_MapUiClose04 = 6,
        G036_G004_SE_MapUiOpen = 7,
        G036_G011_SE_DenmoorBonusLightPoint = 8,
        G036_G011_SE_DenmoorCollections_Reward = 9,
        G036_G011_SE_DenmoorCollections_Reward01 = 10,
        G036_G011_SE_DenmoorCollections_Reward02 = 11,
        G036_G011_SE_DenmoorCollections_Reward03 = 12,
        G036_G011_SE_DenmoorCollections_Reward04 = 13,
        G036_G015_SE_MeterON = 14,
        G036_G018_SE_MeterAdded = 15,
        G036_G018_SE_MeterAdded01 = 16,
        G036_G018_SE_MeterAdded02 = 17,
        G036_G018_SE_MeterAdded03 = 18,
        G036_G019_SE_Jplock = 19,
        G036_G019_SE_JPUnlock = 20,
        /// <summary>
        /// Four variants, 21 to 24; PlayOneOf with a count of 5 would run on into 25, a different
        /// sound.
        /// </summary>
        G036_G023_SE_FlameSwirl = 21,
        G036_G023_SE_FlameSwirl01 = 22,
        G036_G023_SE_FlameSwirl02 = 23,
        G036_G023_SE_FlameSwirl03 = 24,
        G036_G023_SE_ReadyHand = 25,
        /// <summary>
        /// PlayOneOf with this value and 4 checks 38 to 41 and plays the first silent one; if all
        /// four are playing, nothing starts.
        /// </summary>
        G036_G025_SE_TNTBarCharge = 26,
        G036_G028_LSE_WinningsLow = 27,
        G036_G028_SE_WinningsLow_Stop = 28,
        G036_G029_SE_C1_Stop = 29,
        G036_G034_SE_Gorilla_SmallRoar = 30,
        G036_G034_SE_Kaiju_BigRoar = 31,
        G036_LSE_WyrmcrownWinner_Intro = 32,
        G036_LSE_WyrmcrownWinners_Result = 33,
        G036_LSE_FreeGames_Intro = 34,
        G036_LSE_FreeGames_Result = 35,
        G036_LSE_Jackpot_Result = 36,
        G036_LSE_Pairing_Intro = 37,
        G036_SE_Dragon_Fly = 38,
        G036_SE_Dragon_Fly01 = 39,
        G036_SE_Dragon_Fly02 = 40,
        G036_SE_Dragon_Fly03 = 41,
        G036_SE_Dragon_SprayFlame = 42,
        G036_SE_DragonFlame = 43,
        G036_SE_Timer_Count = 44,
    }

    /// <summary>Of so many like sounds in a row, plays the first that is silent.</summary>
    public void PlayOneOf(Sound first, int count) =>
        listAudioSourceCtrl_Sound.Skip((int)first).Take(count).FirstOrDefault(sound => !sound.Source.IsPlaying)?.Play();

    /// <summary>
    /// The main tune dips to 0 under a big win but only to .3 under a large count.
    /// </summary>
    protected override MachineCues MakeCues() =>
        new(Entry(Music.G036_BGM_Main), Entry(Sound.G036_G028_LSE_WinningsLow), Entry(Sound.G036_G028_SE_WinningsLow_Stop))
        {
            UnderBigWin = MusicDip.Slowly(0),
            UnderLargeCount = MusicDip.Slowly(.3f),
            MusicRests = true,
        };
}
