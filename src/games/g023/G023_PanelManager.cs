using Sound = Kavora.Games.G023.G023_SoundSystem.Sound;

namespace Kavora.Games.G023;

/// <summary>The panels of free games, super free games and jackpots. Each is a step of a task, over when the panel has gone.</summary>
public sealed class G023_PanelManager
{
    private readonly G023_GameManager _hub;
    public readonly AskingBoard objFreeGameStart;
    public readonly AskingBoard objFreeGameExtra;
    public readonly AskingBoard objFreeGameCollect;
    public readonly AskingBoard objSuperFreeGameExtra;
    public readonly AskingBoard objSuperFreeGameCollect;
    private readonly AskingBoard _superStart;
    private readonly AskingBoard _jackpot;

    public G023_PanelManager(Node screen, SlotTheme theme, G023_GameManager hub)
    {
        _hub = hub;
        var boards = new FeatureBoards(screen, theme, hub);
        objFreeGameStart = Add("free", BoardStyle.FreeGames("imp"), Sound.G023_LSE_FreeGamesIntro);
        objFreeGameExtra = Add("more-free", BoardStyle.MoreGames("imp") with { GoesAfter = 3.5f }, Sound.G023_LSE_FreeGamesIntro);
        objFreeGameCollect = Add("free-result", BoardStyle.FreeTotal("cauldron").WithoutJackpots(), Sound.G023_LSE_FreeGamesResult);
        _superStart = Add("super-free", BoardStyle.SuperGames("imp"), Sound.G023_LSE_SuperFreeGamesIntro);
        objSuperFreeGameExtra = Add(
            "more-super",
            BoardStyle.MoreGames("imp") with { HasCount = false, Caption = "", Dress = BoardDress.Super },
            Sound.G023_LSE_SuperFreeGamesIntro);
        objSuperFreeGameCollect = Add("super-free-result", BoardStyle.SuperTotal("cauldron").WithoutJackpots(), Sound.G023_LSE_SuperFreeGamesResult);
        _jackpot = Add("jackpot", BoardStyle.Jackpot("imp") with { Caption = "slot_on_jackpot_reel", VoiceAfter = 1 }, Sound.G023_G001_SE_JackpotFire);
        objFreeGameStart.Log("ShowFreeGameStart", "FreeGameStartClicked");
        objFreeGameExtra.Log("ShowFreeGameExtra");
        objFreeGameCollect.Log("ShowFreeGameCollect", "FreeGameCollectClicked", "FreeGameCollectResponseReceive");
        _superStart.Log("ShowSuperFreeGameStart", "SuperFreeGameStartClicked");
        objSuperFreeGameExtra.Log("ShowSuperFreeGameExtra");
        objSuperFreeGameCollect.Log("ShowSuperFreeGameCollect", "SuperFreeGameCollectClicked", "SuperFreeGameCollectResponseReceive");
        _jackpot.Log("ShowJackpotBoard");

        AskingBoard Add(string name, BoardStyle style, Sound sound) => boards.Add(name, style with { Sound = hub.soundSystem.Entry(sound) });
    }

    /// <summary>Tells the least and the greatest multiplier of the house that was reached.</summary>
    public IEnumerator<Wait> ShowSuperFreeGameStart(int mapStep, uint games)
    {
        int house = Math.Max(0, _hub.gameData.Plan.BuildingAt(mapStep));
        var odds = _hub.World.Art.Facts(_hub.Stage.Theme.Game).Numbers(FormattableString.Invariant($"map.houses.{house}.odds"));
        return _superStart.Brings("wild-flame").Caption("g023_super_free_won", $"{odds.Min()}X", $"{odds.Max()}X").Ask(games);
    }

    /// <summary>However soon it is pressed, it stays until its jackpot has been called.</summary>
    /// <param name="jackpot">1 is MINI.</param>
    public IEnumerator<Wait> ShowJackpotBoard(decimal win, int jackpot)
    {
        _jackpot.Dress(jackpot - 1).ShowWin(win);
        yield return _jackpot.Style.VoiceAfter;
        yield return _jackpot.Answer();
        yield return Wait.For(_jackpot.Collect());
    }
}
