using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>The boards of free games, mega games and super games and of the wheel's jackpots, and the passages between the skies.</summary>
public sealed class G039_PanelManager : Component
{
    private readonly G039_GameManager _hub;
    private readonly SlotStage _stage;
    private readonly AskingBoard _jackpot;
    private readonly Dictionary<Gs.EnumGameType, Kind> _kinds;

    internal G039_PanelManager(Node node, G039_GameManager hub, SlotStage stage) : base(node)
    {
        (_hub, _stage) = (hub, stage);
        var boards = new FeatureBoards(node, stage.Theme, hub);
        _jackpot = boards.Add("jackpot", BoardStyle.Jackpot("cupcake") with
        {
            Caption = "g039_on_wheel",
            Sound = hub.soundSystem.Entry(Sound.G039_015_LSE_JPResult),
        });
        _kinds = new()
        {
            [Gs.EnumGameType.GameFree] = KindOf(BoardDress.Free, "slot_free_games", "slot_free_won", "gumball-machine", "sky-free", 1),
            [Gs.EnumGameType.GameMega] = KindOf(BoardDress.Mega, "g039_mega", "g039_mega_won", "station-2", "sky-mega", 1.7f),
            [Gs.EnumGameType.GameSuperfree] = KindOf(BoardDress.Super, "g039_super", "g039_super_won", "station-4", "sky-super", 1.7f),
        };

        Kind KindOf(BoardDress dress, string title, string caption, string figure, string sky, float covers)
        {
            var intro = hub.soundSystem.Entry(dress == BoardDress.Free ? Sound.G039_LSE_FreeGamesIntro : Sound.G039_LSE_MegaBonusIntro);
            var result = hub.soundSystem.Entry(dress == BoardDress.Free ? Sound.G039_LSE_FreeGamesResult : Sound.G039_LSE_MegaBonusResult);
            return new(
                boards.Add($"{dress}-start", BoardStyle.Start(figure, title, caption) with { Dress = dress, Sound = intro }),
                boards.Add($"{dress}-more", BoardStyle.MoreGames(figure) with { Dress = dress, Sound = intro }),
                boards.Add($"{dress}-total", BoardStyle.Total(figure) with { Dress = dress, Sound = result }),
                sky,
                covers,
                PassageKit.Passage(node, stage.Theme, sky, figure, covers + .9f));
        }
    }

    private Gs.EnumGameType Game => _hub.Rounds.CurrGame;

    public IEnumerator<Wait> ShowFreeGameStart() => _kinds[Game].Start.Ask(_hub.Rounds.MaxRound);

    public IEnumerator<Wait> ShowFreeGameExtra() => _kinds[Game].Extra.Ask(_hub.Rounds.ExtraRound);

    /// <summary>Ends when the win is collected.</summary>
    public IEnumerator<Wait> ShowFreeGameCollect(decimal decWin) => _kinds[Game].Total.Collect(decWin);

    /// <summary>The same for a jackpot of the wheel.</summary>
    public IEnumerator<Wait> ShowJackpotCollect(decimal decWin, string name) => _jackpot.Dress(name).Collect(decWin);

    /// <summary>Covers the screen in the look of these games, changes what is behind, and ends when it is seen again.</summary>
    public IEnumerator<Wait> ShowTransitions(Gs.EnumGameType game, Action change)
    {
        var kind = _kinds[game];
        kind.Passage.Play();
        _hub.soundSystem.Play(game == Gs.EnumGameType.GameFree ? Sound.G039_SE_FreeGamesCutSence : Sound.G039_SE_MegaBonusCutSence);
        yield return GameWait.Seconds(kind.Covers);
        change();
        yield return Wait.While(() => kind.Passage.Node.Active);
    }

    public void SetGameUI(Gs.EnumGameType eGameType) => _stage.ShowSky(_kinds.GetValueOrDefault(eGameType)?.Sky ?? "sky");

    /// <summary>How one kind of free games looks; its passage covers the screen after so many seconds.</summary>
    private sealed record Kind(AskingBoard Start, AskingBoard Extra, AskingBoard Total, string Sky, float Covers, OneShot Passage);
}
