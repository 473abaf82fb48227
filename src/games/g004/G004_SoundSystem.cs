/*
 * Names the machine's music and sounds and tells the base which of them serve as its common cues.
 * Other classes play them by enum value through the hub.
 */
namespace Kavora.Games.G004;

public sealed class G004_SoundSystem(Node node) : MachineSounds<G004_SoundSystem.Music, G004_SoundSystem.Sound>(node)
{
    public enum Music
    {
        BaseGame = 0,
        MoneyBank = 1,
        WheelBonus = 2,
        PickGame = 3,
    }

    /// <summary>
    /// G004_SlotMainGame adds a count to BonusHit and caps it at BonusHit2, so those three must
    /// stay in a row, in this order. A new sound must not be put between them.
    /// </summary>
    public enum Sound
    {
        WheelCoinsResultBoard = 0,
        PickGameRsultBoard = 1,
        AwardWinLoop = 2,
        AwardWinStop = 3,
        FlyCoinAppear = 4,
        FlyCoinHitBar = 5,
        MoneyBankCutScene = 6,
        PickGameObjSound = 7,
        WinForecast = 8,
        WheelBtnSound = 9,
        SmallWheelOpen = 10,
        HitJP = 11,
        MoneyBankUIClose = 12,
        MoneyBankUIOpen = 13,
        ChooseMultipleSound = 14,
        SelectMoneyBankSound = 15,
        BonusReadyHandSound = 16,
        WheelRunning = 17,
        MoneyBankUnlock = 18,
        WheelBonusCutScene = 19,
        WheelPrizeHit = 20,
        BigWheelWin = 21,
        BonusHit = 22,
        BonusHit1 = 23,
        BonusHit2 = 24,
    }

    protected override MachineCues MakeCues() =>
        new(Entry(Music.BaseGame), Entry(Sound.AwardWinLoop), Entry(Sound.AwardWinStop)) { MusicReturns = MusicReturn.WithSpin };
}
