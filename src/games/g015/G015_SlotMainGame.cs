using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G015.G015_SoundSystem.Sound;

namespace Kavora.Games.G015;

/// <summary>The base game: pyramids that win free games, and scarabs that fly into the cabinet.</summary>
public sealed partial class G015_SlotMainGame : MatchMainGame
{
    private const int Rows = 3;
    internal const int Pyramid = 0;
    private const int Scarab = 1;

    /// <summary>Symbols that pass before a reel lands from which nothing is expected any more.</summary>
    private const int AfterSuspense = 8;

    public G015_GameManager g015gm;

    /// <summary>Lets the player feel that free games are coming.</summary>
    private readonly OneShot _omen;

    public static G015_SlotMainGame Instance => SceneSingleton<G015_SlotMainGame>.Instance;

    /// <summary>How many reels after the first went on with the pyramids of that when it last had any.</summary>
    public int PlayFocusFreeCount { get; private set; }

    /// <summary>By reel from the second on: 1 goes on with the pyramids of the first, 2 does not. Empty when that has none.</summary>
    public List<int> FocusFreeNumber => wins.Lands(0, symbol => symbol == Pyramid) == 0
        ? []
        : [.. Enumerable.Range(1, Reels.Count - 1).Select(reel => wins.Lands(reel, IsInRun) > 0 ? 1 : 2)];

    protected override G015_GameManager Hub => g015gm;

    protected override bool AddsWins => true;

    protected override int ScatterId => Pyramid;

    protected override int WildId => Scarab;

    protected override bool MayLand => base.MayLand && !Hub.waitFor30Added;

    protected override WayBack[] WaysBack =>
    [
        new(GameSuperfree, CollectG015Jp, null, WithinFree(ResumeMatchToTune)),
        new(null, CollectG015Jp, null, WithinFree(ResumeMatch)),
        new(GameJp, null, null, WithinFree(ResumeMatch)),
        FreeGamesUnderWay,
        FreeTotal,
    ];

    public override void SoundAlarm() => Hub.soundSystem.Play(Sound.G015_SlotCommon_SE_Alarm);

    /// <summary>Behind a match or free games the tune of the base game comes with their win. A great one has a tune of its own.</summary>
    public override void ShowWinCB()
    {
        if (!IsBigWin && Data.nextGameType == GameBase && (Hub.bShowTotalWin || Hub.m_bShowJpWin))
        {
            Hub.Sounds.KeepPlaying(Cues.Music!);
        }

        base.ShowWinCB();
    }

    /// <summary>Where a match has ended free games, the tune of the base game goes on under their total.</summary>
    protected override IEnumerator<Wait> GoOnBase()
    {
        if (Data.currentGameType == GameJp)
        {
            Hub.Sounds.KeepPlaying(Cues.Music!);
        }

        return base.GoOnBase();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SceneSingleton<G015_SlotMainGame>.Enter(this);
    }

    /// <summary>The pyramids that the server names, wherever they stand.</summary>
    protected override List<(int Reel, int Row)> Scatters() =>
        Hub.Data.TriggerOf(Hub.bInFreeGame ? Data.nextGameType : GameBase, Data.nextGameType)?.HitWinTable is { Points.Count: > 0 } named
            ? [.. named.Points.Select(point => (point.X, point.Y))]
            : base.Scatters();

    /// <summary>The reel after a run from the first one on that shows a pyramid and something that goes with it. Without one on the first none is held.</summary>
    protected override int FirstFocus()
    {
        if (FocusFreeNumber is [])
        {
            return -1;
        }

        bool hasPyramid = false;
        foreach (var (reel, screen) in (Data.currentScreenScoreTable?.Screens ?? []).Index())
        {
            if (screen.Symbols.Take(Rows).FirstOrDefault(symbol => IsInRun(symbol.Id)) is not { } found)
            {
                return -1;
            }

            hasPyramid |= found.Id == ScatterId;
            if (hasPyramid && reel > 0)
            {
                return reel + 1;
            }
        }

        return -1;
    }

    /// <summary>A reel behind one that was held in vain takes its time, and so does the last when just two go on with the first.</summary>
    protected override int MoreWraps(int reel)
    {
        int run = Enumerable.Range(0, Reels.Count).TakeWhile(held => wins.Lands(held, IsInRun) > 0).Count();
        bool wasHeldInVain = reel == run + 1 && FirstFocus() is > 0 and var first && first <= run;
        return wasHeldInVain || (reel == Reels.Count - 1 && PlayFocusFreeCount == 2) ? AfterSuspense - Reels.m_iRestStopTimes : 0;
    }

    protected override void ReplyCame(Gs.APISpinResponse reply)
    {
        base.ReplyCame(reply);
        if (reply.CurrGame != GameJp)
        {
            Hub.ReadResult();
            PlayFocusFreeCount = FocusFreeNumber is { Count: > 0 } run ? run.Count(static reel => reel == 1) : PlayFocusFreeCount;
        }
    }

    /// <summary>Reels that the player has stopped sound as one, not each for itself.</summary>
    protected override void ReelWaitStopCB(int reel)
    {
        if (IsHeard(reel))
        {
            int first = HeardWith(reel).First;
            if (Enumerable.Range(first, reel + 1 - first).Any(stopped => Hub.listScatterSound.ElementAtOrDefault(stopped)))
            {
                cues.ScatterStop.Play();
            }
            else
            {
                Play(SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_ReelStop);
            }
        }

        if (reel == 0 && !Hub.bInFreeGame && Data.nextGameType is GameFree or GameSuperfree)
        {
            FadeMusicTo(.5f, 0);
            Hub.soundSystem.Play(Sound.G015_LSE_Omen);
            Hub.HolyCabinet.Cheer();
            _omen.Play();
        }
    }

    protected override IEnumerator<Wait> WaitShowWin()
    {
        yield return Wait.For(base.WaitShowWin());
        Hub.m_bShowJpWin = false;
    }

    protected override void ReelStopOverCB(int reel)
    {
        base.ReelStopOverCB(reel);
        Hub.HolyCabinet.CollectScarabs(wins.Find(symbol => symbol == Scarab, reel).ConvertAll(wins.MiddleOf));
    }

    /// <summary>Only super free games are heard while a match that was won in them waits to be collected.</summary>
    private void ResumeMatchToTune()
    {
        Hub.Sounds.KeepPlaying(cues.FreeMusic);
        ResumeMatch();
    }
}
