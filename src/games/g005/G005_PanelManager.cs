/*
 * Creates the boards that the features ask the player with, and ties their sounds to them. Boards
 * are made through Add, or through AddTotal when they show a win that rolls up; the free game and
 * the super free game then show them. CollectTotal starts the winnings sound and the board's
 * Rolled event stops it, so the two belong together.
 */
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>Boards of the free games and the respin.</summary>
public sealed class G005_PanelManager
{
    private const string Tiger = "cloud-tiger";

    private readonly FeatureBoards _boards;
    private readonly AskingBoard _superTotal;

    /// <summary>The board that comforts a player whose super free games have won nothing.</summary>
    private readonly AskingBoard _superNothing;

    /// <summary>The least and the most that the wild can multiply by.</summary>
    private readonly Label _odds;

    public G005_PanelManager(Node node, SlotTheme theme, G005_GameManager hub)
    {
        (Hub, _boards) = (hub, new FeatureBoards(node, theme, hub) { HoldAfterCut = new(.2f, FromPress: true) });
        FreeStart = Add("free-start", BoardStyle.FreeGames(Tiger), Sound.G005_LSE_FreeGamesIntro);
        // No sound is given, so this board is added with null for its sound.
        FreeExtra = Add("free-extra", BoardStyle.MoreGames(Tiger));
        FreeCollect = AddTotal("free-collect", BoardStyle.FreeTotal(Tiger), Sound.G005_LSE_FreeGamesResult);
        SuperStart = Add("super-start", BoardStyle.SuperGames(Tiger) with { NumberSize = 130 }, Sound.G005_LSE_FreeGamesIntro);
        var start = SuperStart.Board;
        // Number and caption are moved to make room for the two lines of odds beneath them.
        start.Number.MoveTo(420, 192);
        start.Caption.MoveTo(420, 278);
        start.Node.Text("", 420, 332, Looks.Small with { Size = 26 }, fit: 560).Says("g005_wild_odds");
        // The label stays empty until ShowSFG_Start writes the range for the building that was
        // reached.
        _odds = start.Node.Text("", 420, 388, new TextLook(56, Face.Gold, 9), fit: 420);
        _superTotal = AddTotal("super-collect", BoardStyle.SuperTotal(Tiger), Sound.G005_LSE_FreeGamesResult);
        // A record copy of the super free style: what is not named here, such as the rest of the
        // look, stays the same as on the start board.
        var nothing = BoardStyle.SuperGames(Tiger) with { Caption = "g005_better_next", Button = "slot_ok", Symbol = Tiger, PressSound = null };
        _superNothing = Add("super-nothing", nothing, Sound.G005_LSE_FreeGamesResult);
        var respin = new BoardStyle(Tiger, "g005_respin", "g005_respin_start", null) { GoesAfter = 2.5f };
        Voltaris = Add("respin", respin, Sound.G005_LSE_FeatureIntro);
    }

    private G005_GameManager Hub { get; }

    public AskingBoard FreeStart { get; }

    public AskingBoard FreeExtra { get; }

    public AskingBoard FreeCollect { get; }

    public AskingBoard SuperStart { get; }

    public AskingBoard Voltaris { get; }

    /// <summary>
    /// Not an iterator, so the odds are written at the call itself, before the returned steps
    /// begin.
    /// </summary>
    public IEnumerator<Wait> ShowSFG_Start()
    {
        int building = Hub.gameData.Plan.BuildingAt(Hub.gameData.MapStep);
        // The odds are looked up by the building at the player's map step. Odds of 2, 3 and 5 read
        // "2X - 5X"; if the list is missing or empty, the label keeps its former text.
        if (Hub.World.Art.Facts(Hub.Stage.Theme.Game).Numbers(FormattableString.Invariant($"superFree.wildOdds.{building}")) is { Count: > 0 } odds)
        {
            _odds.Text = FormattableString.Invariant($"{odds.Min()}X - {odds.Max()}X");
        }

        return SuperStart.Ask(Hub.FreeCount.MaxRound, untilGone: false);
    }

    /// <summary>
    /// A win of exactly zero has nothing to roll up, so it leads to the comforting board instead of
    /// the total.
    /// </summary>
    public IEnumerator<Wait> ShowSFG_Collect(decimal decWin) => decWin > 0 ? CollectTotal(_superTotal, decWin) : ShowSFG_BetterNext();

    /// <summary>
    /// The board must come from AddTotal: only there is the winnings sound stopped when the number
    /// has rolled. It starts at the call, before the returned steps run.
    /// </summary>
    public IEnumerator<Wait> CollectTotal(AskingBoard board, decimal win)
    {
        Hub.soundSystem.Play(Sound.G005_SE_FreeGamesResultWinnings);
        return board.Collect(win);
    }

    /// <summary>
    /// The board has to be shown before its answer is awaited, and is collected only after the
    /// press.
    /// </summary>
    private IEnumerator<Wait> ShowSFG_BetterNext()
    {
        _superNothing.Show();
        yield return _superNothing.Answer();
        yield return Wait.For(_superNothing.Collect());
    }

    /// <summary>
    /// The closing sound is attached here, so a board added past this method would close without
    /// it.
    /// </summary>
    private AskingBoard Add(string name, BoardStyle style, Sound? sound = null)
    {
        var board = _boards.Add(name, style, sound);
        board.Closing += () => Hub.soundSystem.Play(Sound.G005_SE_TipClose);
        return board;
    }

    /// <summary>
    /// When the roll ends, the running sound is stopped first and the closing one then takes its
    /// place.
    /// </summary>
    private AskingBoard AddTotal(string name, BoardStyle style, Sound sound)
    {
        var board = Add(name, style, sound);
        board.Rolled += () =>
        {
            Hub.soundSystem.Stop(Sound.G005_SE_FreeGamesResultWinnings);
            Hub.soundSystem.Play(Sound.G005_SE_FreeGamesResultWinningsStop);
        };
        return board;
    }
}
