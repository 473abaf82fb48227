using Music = Kavora.Games.G026.G026_SoundSystem.Music;
using Sound = Kavora.Games.G026.G026_SoundSystem.Sound;

namespace Kavora.Games.G026;

/// <summary>The windmill's wheel and super wheel.</summary>
public sealed class G026_WheelGame(Node node, G026_SlotMainGame game, WheelPair wheels, FeatureBoards boards, SceneCover cover)
    : LightWheelGame(
        node,
        game.g026_GameManager.Stage,
        wheels,
        boards,
        cover,
        BoardStyle.Start("windmill", "slot_wheel", "slot_wheel_spin_won") with
        {
            Sound = game.g026_GameManager.soundSystem.Entry(Sound.G026_LSE_WheelBonus_Intro),
        },
        BoardStyle.Jackpot("windmill") with { Sound = game.g026_GameManager.soundSystem.Entry(Sound.G026_SE_WheelWin_JP) })
{
    private readonly G026_GameManager _hub = game.g026_GameManager;

    protected override AudioSourceCtrl WheelMusic => _hub.soundSystem.Entry(Music.G026_BGM_WheelBonus);

    protected override AudioSourceCtrl TurnSound => _hub.soundSystem.Entry(Sound.G026_G001_SE_WheelTurn);

    protected override AudioSourceCtrl WinSound => _hub.soundSystem.Entry(Sound.G026_SE_WheelWinnings);

    protected override float ResultStays => 3;

    protected override IEnumerable<WheelSector> Sectors =>
        from grid in Prizes.GridList
        let jackpot = grid.PrizeList.Jackpot()
        select WheelSector.Games(jackpot is null ? null : JackpotNames.LevelIn(jackpot.JP), grid.PrizeList.Sum(prize => (decimal)(prize.MaxRound?.Value ?? 0)));

    /// <summary>The reply brings the wheel, and tells already where it will rest.</summary>
    protected override IEnumerator<Wait> LeadIn()
    {
        yield return Send();
    }

    protected override IEnumerator<Wait> WindUp()
    {
        _hub.soundSystem.Play(Sound.G026_G020_SE_WheelWinLine);
        yield return Seconds(1.3f);
    }

    protected override void ShowWheel()
    {
        base.ShowWheel();
        _hub.HoldJackpots(true);
    }

    protected override void ShowBaseGame()
    {
        base.ShowBaseGame();
        _hub.HoldJackpots(false);
    }
}
