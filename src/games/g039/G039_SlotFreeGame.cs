/*
 * Runs free games, mega games and super games as one feature, with the boards, sounds and stage
 * that each kind needs. The constructor builds one style for each game type, and BoardStyles picks
 * among them by FreeCount.CurrGame. For mega and super games EnterStage puts up the shared card,
 * and LeaveStage brings back the card of the bet. The hub's panel manager and sound system must be
 * set before this is built, since the constructor reads both.
 */
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>Free games, mega games and super games. The last two have a card and a bet of their own.</summary>
public sealed class G039_SlotFreeGame : FreeGame
{
    private readonly G039_GameManager _hub;
    private readonly Dictionary<Gs.EnumGameType, FreeBoardStyles> _styles;

    internal G039_SlotFreeGame(Node node, G039_GameManager hub) : base(node, hub.panelManager, "gumball-machine")
    {
        _hub = hub;
        var (intro, result) = (hub.soundSystem.Entry(Sound.G039_LSE_MegaBonusIntro), hub.soundSystem.Entry(Sound.G039_LSE_MegaBonusResult));
        _styles = new()
        {
            [GameFree] = FreeBoardStyles.Of(
                "gummy-bear", hub.soundSystem.Entry(Sound.G039_LSE_FreeGamesIntro), hub.soundSystem.Entry(Sound.G039_LSE_FreeGamesResult)),
            [GameMega] = Greater("mega-cup", BoardDress.Mega, "g039_mega"),
            [GameSuperfree] = Greater("super-cake", BoardDress.Super, "g039_super"),
        };

        // They are counted by their own names.
        FreeBoardStyles Greater(string figure, BoardDress dress, string title)
        {
            var styles = FreeBoardStyles.Of(figure, intro, result).As(dress, title);
            // With the title g039_mega, the start board gets the caption g039_mega_won and the
            // board for more games the title g039_mega_more.
            return styles with { Start = styles.Start with { Caption = title + "_won" }, More = styles.More with { Title = title + "_more" } };
        }
    }

    public override AudioSourceCtrl Music => _hub.PlayingMusic;

    /// <summary>
    /// A game without an entry, such as the base game, falls back to the style of the free games.
    /// </summary>
    protected override FreeBoardStyles BoardStyles => _styles.GetValueOrDefault(FreeCount.CurrGame) ?? _styles[GameFree];

    public override bool IsAtAverage => FreeCount.CurrGame != GameFree;

    protected override float TotalComesAfter => .1f;

    protected override float PauseAfterReturn => 0;

    protected override void EnterStage()
    {
        base.EnterStage();
        if (FreeCount.CurrGame != GameFree)
        {
            // Plain free games skip this and keep the card that is already up.
            _hub.bingoManager.UpdateBingoState(G039_BingoManager.SharedCard);
        }
    }

    protected override void LeaveStage()
    {
        Bar.SetFreePanelClose();
        _hub.cells.SetReelFace(_hub.Data.bgScreenTable);
        _hub.bingoManager.UpdateBingoState(_hub.CardOfBet);
    }

    protected override IEnumerator<Wait> BeforeFirstSpin() => GameWait.Nothing();

    /// <summary>When more games have been told, the music is back as fast as with any spin.</summary>
    protected override void BringMusicBack() => Game.PlayMusic();
}
