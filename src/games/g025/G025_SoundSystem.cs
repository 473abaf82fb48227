/*
 * Names the music and sounds of the game, hands the common cues to the base class and plays rows
 * of similar sounds. Meters use PlayRow for their charges and the reels for their blasts; both
 * give the first and last of a range of Sound values.
 */
namespace Kavora.Games.G025;

public sealed class G025_SoundSystem(Node node) : MachineSounds<G025_SoundSystem.Music, G025_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G025_BGM_FreeGame = 0,
        G025_BGM_Main = 1,
        G025_BGM_WheelGame = 2,
    }

    /// <summary>
    /// The values serve as ranges in PlayRow: 20 to 22 are the charges and 23 to 28 the blasts. A
    /// sound put between them would be played as part of the row.
    /// </summary>
    public enum Sound
    {
        G025_G001_SE_WheelTurn = 0,
        G025_G003_SE_MeterLight = 1,
        G025_G004_SE_BigWheelWin = 2,
        G025_G011_LSE_WinningsLow = 3,
        G025_G011_SE_WinningsLow_Stop = 4,
        G025_G017_SE_Mark_CollectLine = 5,
        G025_G017_SE_Mark_IntoMeter = 6,
        G025_G018_LSE_WheelBonusJP = 7,
        G025_G020_SE_C2Stop = 8,
        G025_G020_SE_SantaHoHoHo = 9,
        G025_LSE_FreeGamesCollect = 10,
        G025_LSE_FreeGamesStart = 11,
        G025_LSE_WheelGameStart = 12,
        G025_SE_CutScence_Boom = 13,
        G025_SE_CutScence_CarMove = 14,
        G025_SE_CutScence_Fuse = 15,
        G025_SE_CutScence_OhHoo = 16,
        G025_SE_CutScence_thorw = 17,
        G025_SE_Forecast = 18,
        G025_SE_S1S3Stop = 19,
        G025_SE_TNTBarCharge = 20,
        G025_SE_TNTBarCharge02 = 21,
        G025_SE_TNTBarCharge03 = 22,
        G025_SE_TNTBlast = 23,
        G025_SE_TNTBlast02 = 24,
        G025_SE_TNTBlast03 = 25,
        G025_SE_TNTBlast04 = 26,
        G025_SE_TNTBlast05 = 27,
        G025_SE_TNTBlast06 = 28,
        G025_SE_TNTPopOut = 29,
        G025_G004_SE_ReadyHand = 30,
        G025_SE_WILD_Stop = 31,
    }

    /// <summary>Sounds in quick succession, each on the first of some equal players that is silent.</summary>
    public IEnumerator<Wait> PlayRow(Sound first, Sound last, int count, float between)
    {
        for (int i = 0; i < count; i++)
        {
            // The players are tried in order at each beat. With charges .08 seconds apart, the
            // second takes the next player if the first still sounds. If all are busy the beat
            // stays silent, but its time passes; a count of 0 plays nothing.
            Enumerable.Range(0, last - first + 1).Select(place => Entry(first + place)).FirstOrDefault(player => !player.Source.IsPlaying)?.Play();
            yield return between;
        }
    }

    protected override MachineCues MakeCues() =>
        new(Entry(Music.G025_BGM_Main), Entry(Sound.G025_G011_LSE_WinningsLow), Entry(Sound.G025_G011_SE_WinningsLow_Stop))
        {
            UnderBigWin = MusicDip.Slowly(0),
            UnderLargeCount = MusicDip.Slowly(.3f),
            RisesFromSilence = true,
        };
}
