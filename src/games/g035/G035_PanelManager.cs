using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>The boards of the respin: its start, the wheel's jackpot, its total.</summary>
public sealed class G035_PanelManager
{
    private const string Figure = "fennec-figure";
    private const int SmallJackpots = 2;

    private readonly AskingBoard _total;
    private readonly AskingBoard _jackpot;

    public G035_PanelManager(Node screen, SlotTheme theme, G035_GameManager hub)
    {
        var boards = new FeatureBoards(screen, theme, hub) { Darkness = .8f, HoldAfterCut = new(1), SoundFades = 1 };
        SpecialStart = boards.Add("respin", BoardStyle.Start(Figure, "g035_respin", "g035_respins_won") with { Symbol = "pouch" }, Sound.G035_LSE_TitanexIntro);
        _total = boards.Add("respin-result", BoardStyle.Total(Figure), Sound.G035_LSE_TitanexResult);
        _jackpot = boards.Add("jackpot", BoardStyle.Jackpot(Figure) with { Caption = "g035_wheel_win" }, Sound.G035_LSE_JPResult);
    }

    public AskingBoard SpecialStart { get; }

    /// <summary>Tells all that the round has won. Where free games go on after the respin, that is no total yet.</summary>
    public IEnumerator<Wait> CollectRespin(decimal win, bool isInFreeGames)
    {
        var (title, caption) = isInFreeGames ? ("slot_you_win", "g035_so_far") : ("slot_total", "slot_in_round");
        _total.Style = _total.Style with { Title = title, Caption = caption };
        return _total.Collect(win);
    }

    /// <summary>The two smallest jackpots have no board.</summary>
    public IEnumerator<Wait> ShowSpecialGameJackpot(decimal win, string name)
    {
        if (G035_GameManager.ReturnJpResult(name) > SmallJackpots)
        {
            yield return Wait.For(_jackpot.Dress(name).AskWin(win));
        }
    }
}
