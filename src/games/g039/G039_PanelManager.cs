using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>The boards of free games, mega games and super games and of the wheel's jackpots, and the passages between the skies.</summary>
public sealed class G039_PanelManager : Component
{
    private const float SoundFades = 1;

    private static readonly SlotCommonAudioSource[] Voices =
    [
        SlotCommonAudioSource.LSE_Slot_BigWin, SlotCommonAudioSource.VO_MiniJackpot1, SlotCommonAudioSource.VO_MinorJackpot,
        SlotCommonAudioSource.VO_MajorJackpot, SlotCommonAudioSource.VO_MaxiJackpot, SlotCommonAudioSource.VO_GrandJackpot,
    ];

    private readonly G039_GameManager _hub;
    private readonly SlotStage _stage;
    private readonly AnsweredBoard _start;
    private readonly AnsweredBoard _extra;
    private readonly AnsweredBoard _collect;
    private readonly AnsweredBoard _jackpot;
    private readonly Dictionary<Gs.EnumGameType, Kind> _kinds;

    internal G039_PanelManager(Node node, G039_GameManager hub, SlotStage stage) : base(node)
    {
        (_hub, _stage) = (hub, stage);
        var boards = new FeatureBoards(node, stage.Theme);
        _start = new(node, boards, boards.Add("free-start", "gumball-machine", "slot_free_games", "slot_free_won", "slot_start"), hub) { Locked = .3f };
        _extra = new(node, boards, boards.Add("free-more", "gumball-machine", "slot_more_free_games", "slot_free_more", null), hub) { Locked = 3 };
        _collect = new(node, boards, boards.Add("free-result", "gumball-machine", "slot_total", "slot_in_free_games", "collect", 104), hub) { Locked = .3f };
        _jackpot = new(node, boards, boards.Add("jackpot", "cupcake", "slot_jackpot", "g039_on_wheel", "collect", 104), hub) { Locked = .3f };
        _kinds = new()
        {
            [Gs.EnumGameType.GameFree] = KindOf("slot_free_games", "slot_free_won", "gumball-machine", "sky-free", 1),
            [Gs.EnumGameType.GameMega] = KindOf("g039_mega", "g039_mega_won", "station-2", "sky-super", 1.7f),
            [Gs.EnumGameType.GameSuperfree] = KindOf("g039_super", "g039_super_won", "station-4", "sky-super", 1.7f),
        };

        Kind KindOf(string title, string caption, string figure, string sky, float covers) =>
            new(title, caption, figure, sky, covers, PassageKit.Passage(node, stage.Theme, sky, figure, covers + .9f));
    }

    private Gs.EnumGameType Game => _hub.Rounds.CurrGame;

    private Sound Intro => Game == Gs.EnumGameType.GameFree ? Sound.G039_LSE_FreeGamesIntro : Sound.G039_LSE_MegaBonusIntro;

    public IEnumerator<Wait> ShowFreeGameStart()
    {
        Dress(_start).Board.Says(_kinds[Game].Title, _kinds[Game].Caption);
        _start.Show(_hub.Rounds.MaxRound);
        return WithSound(Intro, _start.Closed());
    }

    public IEnumerator<Wait> ShowFreeGameExtra()
    {
        Dress(_extra).Show(_hub.Rounds.ExtraRound);
        return WithSound(Intro, _extra.Closed());
    }

    /// <summary>Ends when the win is collected.</summary>
    public IEnumerator<Wait> ShowFreeGameCollect(decimal decWin)
    {
        Dress(_collect).ShowWin(decWin);
        return WithSound(Game == Gs.EnumGameType.GameFree ? Sound.G039_LSE_FreeGamesResult : Sound.G039_LSE_MegaBonusResult, Wait.For(_collect.Collect()));
    }

    /// <summary>The same for a jackpot of the wheel.</summary>
    public IEnumerator<Wait> ShowJackpotCollect(decimal decWin, int iJackpotId, string name)
    {
        _jackpot.Board.Title.Says("g039_jackpot", name);
        _jackpot.ShowWin(decWin);
        _hub.soundSystemCommon_Slot.Play(Voices[Math.Max(0, iJackpotId)]);
        return WithSound(Sound.G039_015_LSE_JPResult, Wait.For(_jackpot.Collect()));
    }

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

    public void SetGameUI(Gs.EnumGameType eGameType) => _stage.Sky.Picture = World.Art[_stage.Theme.Own(_kinds.GetValueOrDefault(eGameType)?.Sky ?? "sky")];

    private AnsweredBoard Dress(AnsweredBoard board)
    {
        board.Board.Figure.Picture = World.Art[_stage.Theme.Own(_kinds[Game].Figure)];
        return board;
    }

    private IEnumerator<Wait> WithSound(Sound sound, Wait board)
    {
        var entry = _hub.soundSystem.Entry(sound);
        entry.StopFadeTween();
        entry.ResumeOriVolume();
        entry.Play();
        yield return board;
        entry.FadeStop(SoundFades, false);
    }

    /// <summary>How one kind of free games looks; its passage covers the screen after so many seconds.</summary>
    private sealed record Kind(string Title, string Caption, string Figure, string Sky, float Covers, OneShot Passage);
}
