/*
 * Shows three boards: one before free games, one for their total and one for a jackpot of the
 * wheel. The first two serve all four kinds of games, so they are dressed anew for the kind before
 * each showing. A kind is an index into Kinds, 0 to 2 for the coloured games and Super for the
 * rest. The Show methods hand the board's steps to Hub.Run, and the caller waits on the task that
 * comes back; scripts can accept or close the same boards from outside.
 */
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>The boards that begin and end free games, in the colour of those, and that of the wheel's jackpots.</summary>
public sealed partial class G041_PanelManager
{
    private const int Super = 3;

    /// <summary>Red, purple, green and the super games.</summary>
    private static readonly (string Lantern, JackpotLevel? Colour)[] Kinds =
        [("paper-lantern", JackpotLevel.Grand), ("moon-lantern", JackpotLevel.Major), ("leaf-lantern", JackpotLevel.Mini), ("raccoon", null)];

    private readonly G041_PanelStart _panelStart;
    private readonly AskingBoard _panelCollect;
    private readonly AskingBoard _panelJackpotCollect;

    public G041_PanelManager(FeatureBoards boards, G041_GameManager hub)
    {
        // Must come first, because StyleOf reads the sounds through Hub. The styles of kind 0
        // given below last only until the first Dress.
        Hub = hub;
        _panelStart = new G041_PanelStart(boards.Add("free", StyleOf(0).Start), hub);
        _panelCollect = boards.Add("free-total", StyleOf(0).Total);
        var jackpot = BoardStyle.Jackpot("hex-lantern") with { Caption = "slot_on_wheel", Call = JackpotCall.VoiceOrTune };
        _panelJackpotCollect = boards.Add("jackpot", jackpot, Sound.G041_LSE_JPResult);
    }

    /// <summary>
    /// Panel colours start two above the kind: red is kind 0 and colour 2, green is kind 2 and
    /// colour 4. The super games take Gold instead.
    /// </summary>
    private G041_GameManager Hub { get; }

    /// <param name="rIndex">From 0 red, purple and green.</param>
    public StepTask ShowFreeGameStart(long rRounds, int rWildCount, int rIndex, bool rIsShowWildCapReached) =>
        ShowStart(rIndex, rRounds, rWildCount, rIndex + 2, rIsShowWildCapReached);

    public StepTask ShowSuperFreeGameStart(long rRounds, int rWildCount, bool rIsShowWildCapReached) =>
        ShowStart(Super, rRounds, rWildCount, G041_GameManager.Gold, rIsShowWildCapReached);

    /// <summary>Ends when the win is collected.</summary>
    public StepTask ShowFreeGameCollect(decimal rDecWin, int rIndex)
    {
        Dress(_panelCollect, StyleOf(rIndex).Total, rIndex);
        return Hub.Run(_panelCollect.Collect(rDecWin));
    }

    /// <summary>
    /// Super serves as the index here, so the same board turns to the super style and its sounds.
    /// </summary>
    public StepTask ShowSuperFreeGameCollect(decimal rDecWin) => ShowFreeGameCollect(rDecWin, Super);

    /// <param name="rJackpotId">From 1 for the smallest.</param>
    public StepTask ShowJackpotCollect(decimal rDecWin, int rJackpotId) => Hub.Run(_panelJackpotCollect.Dress(rJackpotId - 1).Collect(rDecWin));

    private StepTask ShowStart(int kind, long rounds, int wilds, int colour, bool isFull)
    {
        var data = Hub.gameData;
        // The first match wins: games without letters keep that caption even if they also have
        // wild reels.
        string caption = data.HasNoLetters ? "g041_games_no_letters" : data.WildReels.Count > 0 ? "g041_games_wild_reel" : "g041_games";
        Dress(_panelStart.Board, StyleOf(kind).Start with { Caption = caption }, kind);
        return Hub.Run(_panelStart.Show(rounds, wilds, colour, isFull));
    }

    /// <summary>Panel and ribbon are in the colour of the lantern.</summary>
    private static void Dress(AskingBoard board, BoardStyle style, int kind)
    {
        // Style and frame change together, or the board would keep the colour of the games before.
        // The super games have no colour in Kinds and pass null.
        board.Style = style;
        board.Board.Frame.Wear(style.Dress, Kinds[kind].Colour);
    }

    private FreeBoardStyles StyleOf(int kind)
    {
        var sounds = Hub.soundSystem;
        bool isSuper = kind == Super;
        return FreeBoardStyles.Of(
            Kinds[kind].Lantern,
            sounds.Entry(isSuper ? Sound.G041_LSE_SuperFreeGameslntro : Sound.G041_LSE_FreeGamesIntro),
            sounds.Entry(isSuper ? Sound.G041_LSE_SuperFreeGamesResult : Sound.G041_LSE_FreeGamesResult))
            .As(isSuper ? BoardDress.Super : BoardDress.Free, isSuper ? "slot_super_free_games" : "slot_free_games");
    }
}
