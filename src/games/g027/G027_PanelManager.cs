using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>The boards that begin and end the features, and what the jackpot bars show in them.</summary>
public sealed class G027_PanelManager
{
    /// <summary>Seconds that a board stands once its win is collected.</summary>
    public const float Stays = .5f;

    private const string Figure = "rabbit";

    private readonly G027_GameManager _hub;
    private readonly AskingBoard _jackpot;

    public G027_PanelManager(Node screen, SlotTheme theme, G027_GameManager hub)
    {
        _hub = hub;
        var boards = new FeatureBoards(screen, theme, hub);
        var more = new BoardStyle(Figure, "g027_more_title", "g027_more_rounds", null) { GoesAfter = 3.5f };
        objFreeGameStart = Add("lock-up", BoardStyle.Start(Figure, "g027_lockup", "g027_rounds_won"), Sound.G027_LSE_FreeGamesIntro);
        objFreeGameExtra = Add("lock-up-more", more, Sound.G027_LSE_FreeGamesIntro);
        objFreeGameCollect = Add("lock-up-total", BoardStyle.Total(Figure), Sound.G027_LSE_FreeGamesResult);
        objSuperFreeGameStart = Add("super-free", BoardStyle.SuperGames(Figure) with { Title = "g027_super" }, Sound.G027_LSE_SuperFreeGamesIntro);
        objSuperFreeGameCollect = Add("super-free-total", BoardStyle.SuperTotal(Figure), Sound.G027_LSE_SuperFreeGamesResult);
        goMapPointGameCollect = Add("map-coins", BoardStyle.Win(Figure, "g027_on_the_map"), Sound.G027_LSE_SuperFreeGamesResult, hold: 0);
        _jackpot = Add("jackpot", BoardStyle.Jackpot("egg-ruby"), Sound.G027_SE_JPResult, hold: 0);

        AskingBoard Add(string name, BoardStyle style, Sound sound, float hold = Stays) =>
            boards.Add(name, style with { Hold = style.Button == "collect" ? hold : 0 }, sound);
    }

    public AskingBoard objFreeGameStart { get; }

    public AskingBoard objFreeGameExtra { get; }

    public AskingBoard objFreeGameCollect { get; }

    public AskingBoard objSuperFreeGameStart { get; }

    public AskingBoard objSuperFreeGameCollect { get; }

    public AskingBoard goMapPointGameCollect { get; }

    /// <summary>The board of a jackpot no longer covers the frames.</summary>
    public Wait JackpotHasGone => Wait.While(() => _jackpot.IsOpen);

    /// <summary>Tells what the wild reel multiplies by in the house that was reached.</summary>
    public IEnumerator<Wait> ShowSuperFreeGameStart(int rMapStep) =>
        objSuperFreeGameStart.Brings("rabbit-wild").Caption("g027_range", _hub.WordAt(rMapStep)).Ask(_hub.gameData.SuperCount.MaxRound);

    /// <summary>The server pays the jackpot with the whole lock-up game. It counts while the board goes.</summary>
    public IEnumerator<Wait> ShowJackpotBoard(decimal win, string name)
    {
        _jackpot.Dress(name).ShowPrize(win);
        yield return _jackpot.Answer();
        yield return Stays;
        _ = _jackpot.Close();
    }

    /// <summary>In the lock-up game the jackpots stand on what they will pay, or as they are when the server names nothing.</summary>
    public void ShowFgJP()
    {
        var prizes = _hub.gameData.extraInfo.JpRandEachPrize;
        _hub.gameJpManager!.Freeze(prizes is ["", ..] ? [] : prizes);
    }

    public void ResetBgJP() => _hub.gameJpManager!.Enabled = true;
}
