using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G018.G018_GameData;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>The base game: spins, symbols that change, buffalos that are collected, the way to the wheels and back.</summary>
public sealed partial class G018_SlotMainGame : FeatureMainGame
{
    public const int MainReels = 5;
    public const int VisibleRows = 4;

    private const float AlarmTime = 2;
    private const float WagonWheelsTurn = 1.4f;

    /// <summary>Symbols that pass on each reel in a spin without suspense.</summary>
    private const int PlainStopTimes = 6;

    private static readonly string[] FactorTexts = [.. Enumerable.Range(0, 11).Select(factor => FormattableString.Invariant($"x{factor}"))];

    private readonly G018_SlotFreeGame _freeGame;
    private readonly G018_SlotFreeGame _superFreeGame;
    private readonly ChangeNotice _notice;
    private readonly ReelSuspense _suspense;

    internal int iScatterSoundCount { get; private set; }

    /// <summary>A reel of this spin is held in suspense.</summary>
    internal bool hC1C2 { get; private set; }

    /// <summary>When the last reel did.</summary>
    internal double RestedAt { get; private set; } = double.NegativeInfinity;

    protected override G018_GameManager Hub { get; }

    protected override FreeGame Free => (IsFreeNext ? Data.nextGameType : Data.currentGameType) == GameSuperfree ? _superFreeGame : _freeGame;

    /// <summary>A wheel that is shown again adds its prizes again.</summary>
    protected override decimal WonSoFar => base.WonSoFar - (IsWheelUnseen ? Hub.jackpotwheel.totalGameWin : 0);

    protected override ResumeRow[] Resumes =>
    [
        new(GameWheel, null, GameSuperfree, ResumeFree, () => HasSpunFree),
        new(GameWheel, null, null, BeginWheel),
        new(GameBase, null, null, () => Hub.wheelBonus.Begin(Phase.Collect), () => Data.Wheel == WheelType.Bonus),
        new(null, null, null, () => Hub.jackpotwheel.Begin(Phase.Play), () => IsWheelUnseen),
    ];

    /// <summary>The server has turned the wheel; as long as no free game is played, the player may not have seen it.</summary>
    private bool IsWheelUnseen => IsFreeNext && Rounds.CurrRound == 0 && Data.wheelGameList is { Count: > 0 };

    private G018_SoundSystem Sounds => Hub.soundSystem;

    private G018_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    private new G018_GameData Data => Hub.gameData;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        int factor = symbol.Id - FactorBase;
        face.m_txtShowString!.Enabled = factor > 1;
        face.m_txtShowString.Text = factor > 1 ? FactorTexts[factor] : "";
    }

    /// <summary>The wheel has led to free games; their board comes at once.</summary>
    public void StartFreeAfterWheel()
    {
        TakeNextTapes();
        BeginFree();
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        iScatterSoundCount = 0;
    }

    protected override void ReplyCame(Gs.APISpinResponse reply)
    {
        base.ReplyCame(reply);
        hC1C2 = Reels.m_iFocusReel >= 0;
        if (!hC1C2)
        {
            Reels.m_iNextChangeSymbolCount = PlainStopTimes;
        }
    }

    protected override int MoreWraps(int reel) => hC1C2 ? 0 : PlainStopTimes - Reels.m_iRestStopTimes;

    protected override int FocusBegins(int reel)
    {
        _suspense.Begin(reel);
        Music!.Source.Volume = Music.fAudioVolumeOri * .2f;
        return reel + 1;
    }

    /// <summary>Each further reel with a scatter rings a note higher.</summary>
    protected override void ReelWaitStopCB(int reel)
    {
        _suspense.End(reel);
        Music!.ResumeOriVolume();
        if (Wins.Shows(HeardWith(reel), WagonWheel, Campfire))
        {
            Sounds.Play(Sound.G018_SE_ScatterStop_1 + iScatterSoundCount++);
        }
        else if (IsHeard(reel))
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    protected override void ReelStopOverCB(int reel)
    {
        Wins.ShowStopSymbols(reel, WagonWheel, Campfire);
        if (reel == MainReels - 1)
        {
            RestedAt = World.Time;
        }
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        if (Hub.bInFreeGame)
        {
            yield return Wait.For(Wins.ShowCoinCollectS1());
            yield return Wait.For(Wins.ShowWild());
            yield break;
        }

        if (Data.Stampedes is { Count: > 0 } changes)
        {
            Sounds.Play(Sound.G018_SE_ChangeSymbolBoard);
            yield return Wait.For(_notice.Show([.. changes.Select(change => change.BeforeID[0] - FirstAnimal).Distinct().OrderDescending()]));
            yield return Wait.For(Wins.ChangeSymbolToBuffalo(changes));
            yield return 1.5f;
        }

        yield return Wait.For(base.BeforeWins());
    }

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        if (Hub.bInFreeGame)
        {
            SetButton(SpinBtnState.Disable);
            yield return Wait.For(Hub.objFreeGameBoard.SettlementFreeGameBoard(Data.GoldBuffalos, changesReels: IsFreeNext));
            TakeNextTapes();
        }

        yield return Wait.For(base.CheckState());
    }

    /// <summary>Free games whose last spin leads to a wheel are collected first.</summary>
    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) =>
        feature != GameWheel ? base.Leave(feature) : Hub.bInFreeGame ? GoOnBase() : LeaveForWheel();

    protected override IEnumerator<Wait> ShowTrigger(bool isMore) => Alarm(Campfire);

    private IEnumerator<Wait> LeaveForWheel()
    {
        yield return Wait.For(EndWins());
        yield return Wait.For(Alarm(WagonWheel));
        yield return Data.Wheel == WheelType.Jackpot ? WagonWheelsTurn : 0;
        Wins.WinSymbolInit();
        BeginWheel();
    }

    private void BeginWheel() => (Data.Wheel == WheelType.Bonus ? (PrairieWheel)Hub.wheelBonus : Hub.jackpotwheel).Begin();

    /// <summary>A wheel of the map has no symbols that could dance.</summary>
    private IEnumerator<Wait> Alarm(int scatter)
    {
        ClearWins();
        CallFeature();
        if (Hub.bInFreeGame || Data.Wheel == WheelType.Jackpot)
        {
            Wins.Cheer(symbol => symbol == scatter);
        }

        yield return AlarmTime;
    }
}
