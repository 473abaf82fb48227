using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>The boards of a jackpot and of the map's coins.</summary>
public sealed class G027_PanelManager
{
    private readonly AskingBoard goMapPointGameCollect;
    private readonly AskingBoard objJackpotBoard;

    public G027_PanelManager(Node screen, SlotTheme theme, G027_GameManager hub)
    {
        var boards = new FeatureBoards(screen, theme, hub);
        goMapPointGameCollect = Add("map-coins", BoardStyle.Win("rabbit", "g027_on_the_map"), Sound.G027_LSE_SuperFreeGamesResult);
        objJackpotBoard = Add("jackpot", BoardStyle.Jackpot("egg-ruby"), Sound.G027_SE_JPResult);

        AskingBoard Add(string name, BoardStyle style, Sound sound) =>
            boards.Add(name, style with { Sound = hub.soundSystem.Entry(sound), SoundFades = 0, Hold = .5f, HoldAfterCut = .5f });
    }

    public IEnumerator<Wait> ShowMapCoinCollect(decimal win) => goMapPointGameCollect.Collect(win);

    /// <summary>The server pays the jackpot with the whole lock-up game.</summary>
    public IEnumerator<Wait> ShowJackpotBoard(decimal win, string name) => objJackpotBoard.Dress(name).AskWin(win);
}
