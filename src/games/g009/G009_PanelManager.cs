/*
 * Builds the five boards that open and close the features, each with its look, its timing and its
 * sound. The first boards of free games and respin also close the panel of the lions' dance once
 * they are answered. The free games' board gets an extra label for added wilds, which
 * SetWildNumber must fill before that board is shown, as G009_SlotFreeGame does.
 */
using System.Globalization;
using Sound = Kavora.Games.G009.G009_SoundSystem.Sound;

namespace Kavora.Games.G009;

/// <summary>The boards that begin and end free games and respin. The lions stay below a feature's first board until that is pressed.</summary>
public sealed class G009_PanelManager
{
    private const float EXTRA_FREE_SHOWING_TIME = 4;

    /// <summary>
    /// Sits on the free games' first board and stays empty until SetWildNumber is called.
    /// </summary>
    private readonly Label _wilds;

    public G009_PanelManager(FeatureBoards boards, SlotTheme theme, G009_GameManager hub)
    {
        m_FreeGameStartUI = boards.Add("free", BoardStyle.FreeGames("lion-left") with { ClosesFor = .4f }, Sound.G009_LSE_FreeGamesIntro);
        var more = BoardStyle.MoreGames("lion-left") with { GoesAfter = EXTRA_FREE_SHOWING_TIME, ClosesFor = .7f };
        m_FreeExtraUI = boards.Add("free-more", more, Sound.G009_LSE_FreeGamesIntro);
        var free = BoardStyle.FreeTotal("lion-left") with { LockedFor = 2, ClosesFor = .2f };
        m_FreeGameCollectUI = boards.Add("free-total", free, Sound.G009_LSE_FreeGamesResult);
        var start = BoardStyle.Start("lion-right", "g009_respin", "g009_respin_start") with { Symbol = "ingot", LockedFor = 1, ClosesFor = .45f };
        m_VoltarisStartUI = boards.Add("respin", start, Sound.G009_LSE_VoltarisIntro);
        var total = BoardStyle.Win("lion-right", "g009_respin_win") with { LockedFor = 2.15f, ClosesFor = .5f };
        m_VoltarisCollectUI = boards.Add("respin-total", total, Sound.G009_LSE_VoltarisResult);
        // The handler is bound to the special game that the hub holds at this moment, so
        // hub.specialGame must be set before this constructor runs.
        m_FreeGameStartUI.Answered += hub.specialGame.Close;
        m_VoltarisStartUI.Answered += hub.specialGame.Close;

        // The count and its caption go to the left half, which makes room for the god and the
        // number of wilds on the right.
        var board = m_FreeGameStartUI.Board;
        board.Number.MoveTo(310, 240);
        board.Caption.MoveTo(330, 360).FitWidth = 230;
        board.Node.Picture(theme.Own("fortune-god"), 520, 112, 140);
        _wilds = board.Node.Text("", 590, 300, new TextLook(70, Face.Gold, 12));
        board.Node.Text("", 590, 360, Looks.Name with { Size = 34, Edge = -1 }, fit: 230).Says("g009_extra_wilds");
    }

    public AskingBoard m_FreeGameStartUI { get; }

    public AskingBoard m_FreeExtraUI { get; }

    public AskingBoard m_FreeGameCollectUI { get; }

    public AskingBoard m_VoltarisStartUI { get; }

    public AskingBoard m_VoltarisCollectUI { get; }

    /// <summary>The start board tells how many wilds were added to the reels, where the server has.</summary>
    public void SetWildNumber(uint wilds) => _wilds.Text = wilds > 0 ? "+" + wilds.ToString(CultureInfo.InvariantCulture) : "";
}
