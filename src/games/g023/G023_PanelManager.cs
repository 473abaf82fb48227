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
        objFreeGameStart = boards.Add("free", BoardStyle.FreeGames("imp"), Sound.G023_LSE_FreeGamesIntro);
        objFreeGameExtra = boards.Add("more-free", BoardStyle.MoreGames("imp") with { GoesAfter = 3.5f }, Sound.G023_LSE_FreeGamesIntro);
        objFreeGameCollect = boards.Add("free-result", BoardStyle.FreeTotal("cauldron").WithoutJackpots(), Sound.G023_LSE_FreeGamesResult);
        _superStart = boards.Add("super-free", BoardStyle.SuperGames("imp"), Sound.G023_LSE_SuperFreeGamesIntro);
        objSuperFreeGameExtra = boards.Add(
            "more-super",
            BoardStyle.MoreGames("imp") with { Caption = "", Dress = BoardDress.Super },
            Sound.G023_LSE_SuperFreeGamesIntro);
        objSuperFreeGameCollect = boards.Add("super-free-result", BoardStyle.SuperTotal("cauldron").WithoutJackpots(), Sound.G023_LSE_SuperFreeGamesResult);
        _jackpot = boards.Add("jackpot", BoardStyle.Jackpot("imp") with { Caption = "slot_on_jackpot_reel", CalledAfter = 1 }, Sound.G023_G001_SE_JackpotFire);
    }

    /// <summary>Tells the least and the greatest multiplier of the house that was reached.</summary>
    public IEnumerator<Wait> ShowSuperFreeGameStart(int mapStep, uint games)
    {
        int house = Math.Max(0, _hub.gameData.Plan.BuildingAt(mapStep));
        var odds = _hub.World.Art.Facts(_hub.Stage.Theme.Game).Numbers(FormattableString.Invariant($"map.houses.{house}.odds"));
        return _superStart.Brings("wild-flame").Caption("g023_super_free_won", $"{odds.Min()}X", $"{odds.Max()}X").Ask(games);
    }

    /// <summary>However soon the board is pressed, it stays until its jackpot has been called.</summary>
    /// <param name="jackpot">1 is MINI.</param>
    public IEnumerator<Wait> ShowJackpotBoard(decimal win, int jackpot)
    {
        _jackpot.Dress(jackpot - 1).ShowPrize(win);
        yield return _jackpot.Style.CalledAfter;
        yield return _jackpot.Answer();
        yield return Wait.For(_jackpot.Collect());
    }
}
