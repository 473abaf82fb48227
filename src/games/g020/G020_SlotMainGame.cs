using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G020.G020_SoundSystem.Sound;

namespace Kavora.Games.G020;

/// <summary>The spins of the base game and of free games, bells and candy wheels that land, and the way into the features.</summary>
public sealed partial class G020_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;

    /// <summary>The bell.</summary>
    public const int C1 = 0;

    /// <summary>The candy wheel.</summary>
    public const int C2 = 1;
    public const int Wild = 3;
    public const int FirstWheelReel = 1;
    public const int LastWheelReel = 3;

    public G020_GameManager g020gm;

    private readonly G020_DeSymGame _gifts;
    private readonly G020_WheelGame _wheels;
    private bool _areMegaWildsOver;
    private bool _isMegaWildShowOver;

    /// <summary>By reel: its bell rings in this spin.</summary>
    private readonly bool[] _arrC1SoundPlay = new bool[5];

    protected override G020_GameManager Hub => g020gm;

    public new G020_FreeGame FreeGames => (G020_FreeGame)base.FreeGames!;

    protected override bool IsFree(Gs.EnumGameType game) => game == GameMega || base.IsFree(game);

    /// <summary>The reels turn on until the spin's new wilds stand on them.</summary>
    protected override bool MayLand => base.MayLand && (!IsWildSpin || AreWildsShown());

    protected override WayBack[] WaysBack =>
    [
        new(null, CollectG020WheelGame, null, WithinFree(() => _wheels.Begin(Phase.Play))),
        new(null, CollectG020WheelJp, null, WithinFree(() => _wheels.Begin(Phase.Play))),
        new(GameWheel, null, null, WithinFree(() => _wheels.Begin(Phase.Play))),
        new(GameNextDeSymbol, null, null, () => _gifts.Begin(Phase.Play)),
        FreeGamesUnderWay,
        FreeTotal,
    ];

    private G020_SoundSystem Sounds => Hub.soundSystem;

    private new G020_GameData Data => Hub.gameData;

    private bool IsWildSpin => Data.currentGameType is GameMega or GameSuperfree;

    private G020_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    /// <summary>The gifts are open.</summary>
    public void SpinFreeGames() => GoOnToFreeSpin();

    protected override void SpinBegins()
    {
        base.SpinBegins();
        _areMegaWildsOver = _isMegaWildShowOver = false;
        Array.Clear(_arrC1SoundPlay);
        if (Data.nextGameType == GameSuperfree)
        {
            Wins.HoldWilds();
        }
        else
        {
            Wins.MegaUltraWildHide();
        }
    }

    /// <summary>Bells hold every further reel back, candy wheels only their last one.</summary>
    protected override int FocusBegins(int reel)
    {
        SuspenseOf(reel).Begin(reel);
        return Hub.gameNetwork.BellFocus < 0 ? -1 : reel + 1;
    }

    /// <summary>A bell rings on the first two reels, after another one, and after a suspense; on stopped reels only if it has won.</summary>
    protected override void ReelWaitStopCB(int reel)
    {
        bool wasHeld = Hub.Stage.View.FocusFrames[reel].Active;
        SuspenseOf(reel).End(reel);

        bool canWin = bStopClicked
            ? Data.nextGameType == GameNextDeSymbol || FreeCount.ExtraRound != 0
            : reel <= 1 || wasHeld || reel < Reels.Count - 1 && _arrC1SoundPlay.Contains(true);
        _arrC1SoundPlay[reel] = canWin && Data.Shows(C1, reel);
        if (_arrC1SoundPlay[reel])
        {
            Sounds.Play(Sound.G020_SE_C1Stop);
            Wins.Land(reel, Data.RowsOf(C1, reel).First());
        }

        if (Wins.FollowWheelChain(reel))
        {
            Sounds.Play(Sound.G020_SE_C2Stop);
        }
        else if (!_arrC1SoundPlay[reel])
        {
            base.ReelWaitStopCB(reel);
        }
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        if (IsWildSpin)
        {
            Wins.SettleWilds();
        }

        return base.BeforeWins();
    }

    protected override AudioSourceCtrl? CountLoop(bool isLarge) => isLarge ? Sounds.Entry(Sound.G020_LSE_WinningsRed) : base.CountLoop(isLarge);

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameWheel => LeadTo(_wheels.Begin, Announce(Data.TriggerOf(Data.currentGameType, GameWheel))),
        GameNextDeSymbol => LeadTo(_gifts.Begin, ShowTrigger(isMore: false)),
        _ => base.LeadTo(feature),
    };

    /// <summary>Shows what has won free games; wheels may have turned since then.</summary>
    protected override IEnumerator<Wait> ShowTrigger(bool isMore) => isMore
        ? Announce(Data.TriggerOf(Data.nextGameType, Data.nextGameType))
        : Announce(
            new[] { GameFree, GameMega, GameSuperfree }.Select(grade => Data.TriggerOf(GameBase, grade)).FirstOrDefault(hit => hit is not null),
            () => Hub.collectMgr.AddOneProgress(bShowEft: true));

    private ReelSuspense SuspenseOf(int reel) => reel == LastWheelReel && Wins.IsWheelChainAt(reel - 1) ? Wins.Candies : Wins.Bells;

    private bool AreWildsShown()
    {
        if (!_areMegaWildsOver)
        {
            _areMegaWildsOver = true;
            Run(ShowWilds());
        }

        return _isMegaWildShowOver;
    }

    private IEnumerator<Wait> ShowWilds()
    {
        yield return Wait.For(Wins.WaitShowMegaSuperWild());
        _isMegaWildShowOver = true;
    }

    /// <summary>What has won a feature dances to the alarm.</summary>
    private IEnumerator<Wait> Announce(Gs.WinSPGame? hit, Action? withAlarm = null)
    {
        ClearWins();
        Wins.LiftWilds();
        yield return MusicFades();
        withAlarm?.Invoke();
        SoundAlarm();
        Wins.Cheer(hit?.HitWinTable);
        yield return 2;
    }
}
