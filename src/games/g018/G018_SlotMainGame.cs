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

    private const float BeforeBoard = 1;
    private const float AlarmTime = 2;
    private const float WagonWheelsTurn = 1.4f;
    private const float ScattersMove = 2;

    /// <summary>Symbols that pass on each reel in a spin without suspense.</summary>
    private const int PlainStopTimes = 6;

    private static readonly string[] FactorTexts = [.. Enumerable.Range(0, 11).Select(factor => FormattableString.Invariant($"x{factor}"))];

    private readonly G018_SlotFreeGame _superFreeGame;
    private readonly ChangeNotice _notice;

    protected override G018_GameManager Hub { get; }

    protected override FreeGame FreeGames => IsFreeSuper ? _superFreeGame : Hub.g018_SlotFree;

    /// <summary>A wheel that is shown again adds its prizes again.</summary>
    protected override decimal WonSoFar => base.WonSoFar - (IsWheelUnseen ? Hub.jackpotwheel.totalGameWin : 0);

    protected override bool AddsWins => true;

    protected override WayBack[] WaysBack =>
    [
        new(GameWheel, null, GameSuperfree, ResumeFree, () => FreeCount.CurrRound > 0),
        new(GameWheel, null, null, ReturnToWheel),
        new(GameBase, null, null, () => Hub.wheelBonus.Begin(Phase.Collect), () => Data.Wheel == WheelType.Bonus),
        new(null, null, null, () => Hub.jackpotwheel.Begin(Phase.Play), () => IsWheelUnseen),
        FreeGamesUnderWay,
        FreeTotal,
    ];

    /// <summary>The server has turned the wheel; as long as no free game is played, the player may not have seen it.</summary>
    private bool IsWheelUnseen => IsFreeNext && FreeCount.CurrRound == 0 && Data.wheelGameList is { Count: > 0 };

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

    public override void PlayMusic()
    {
        if (FreeGamesOnStage is not G018_SlotFreeGame { IsStill: true })
        {
            base.PlayMusic();
        }
    }

    protected override void ReplyCame(Gs.APISpinResponse reply)
    {
        base.ReplyCame(reply);
        Hub.ReadResult();
        if (!Hub.hC1C2)
        {
            Reels.m_iNextChangeSymbolCount = PlainStopTimes;
        }
    }

    protected override int MoreWraps(int reel) => Hub.hC1C2 ? 0 : PlainStopTimes - Reels.m_iRestStopTimes;

    /// <summary>The music is low while a reel is held, and back for a moment as each of them lands.</summary>
    protected override int FocusBegins(int reel)
    {
        FadeMusicTo(.2f, 0);
        return base.FocusBegins(reel);
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Music!.ResumeOriVolume();
        var (first, last) = HeardWith(reel);
        if (Hub.listScatterSound.Skip(first).Take(last - first + 1).Contains(true))
        {
            RingScatter();
        }
        else if (IsHeard(reel))
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    protected override void ReelStopOverCB(int reel)
    {
        Wins.ShowStopSymbols(reel, WagonWheel, Campfire);
        Hub.PlayingC1C2 = reel == MainReels - 1;
        if (Hub.PlayingC1C2)
        {
            Delay(ScattersMove, () => Hub.PlayingC1C2 = false);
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
        Hub.m_bShowJpWin = Data.nextGameType == GameWheel;
        yield return WinIsShown();
        Hub.m_bShowJpWin = false;
        if (Hub.bInFreeGame)
        {
            SetButton(SpinBtnState.Disable);
            bool isWheelNext = Data.nextGameType == GameWheel;
            if (FreeCount.ExtraRound != 0)
            {
                Wins.WinSymbolInit();
            }

            yield return isWheelNext ? BeforeBoard : 0;
            if (isWheelNext || (Hub.hS1Symbol && IsFreeNext))
            {
                yield return Wait.For(Hub.objFreeGameBoard.SettlementFreeGameBoard(Data.GoldBuffalos));
            }

            TakeNextTapes();
        }

        yield return Wait.For(base.CheckState());
    }

    /// <summary>Free games whose last spin leads to a wheel are collected first.</summary>
    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) =>
        feature != GameWheel ? base.LeadTo(feature) : Hub.bInFreeGame ? GoOnBase() : LeaveForWheel();

    protected override IEnumerator<Wait> ShowTrigger(bool isMore) => Alarm(() => Wins.Cheer(symbol => symbol == Campfire));

    /// <summary>A scatter rings; each further one rings a note higher.</summary>
    private void RingScatter()
    {
        int next = Hub.blistScatterSound.IndexOf(true);
        if (next >= 0 && Hub.iScatterSoundCount < MainReels)
        {
            Hub.blistScatterSound[next] = false;
            Sounds.Play(Sound.G018_SE_ScatterStop_1 + Hub.iScatterSoundCount++);
        }
    }

    private IEnumerator<Wait> LeaveForWheel()
    {
        bool hasScatters = Wins.HaveWonWheel;
        bool winsStay = Wins.Enabled && Data.Wheel != WheelType.Bonus;
        Music!.Stop();
        yield return Wait.For(Alarm(hasScatters ? () => Wins.Cheer(symbol => symbol == WagonWheel) : null, winsStay));
        yield return hasScatters ? WagonWheelsTurn : 0;
        Wins.WinSymbolInit();
        BeginWheel();
    }

    /// <summary>There is music on the map for whoever comes back to its wheel.</summary>
    private void ReturnToWheel()
    {
        if (Data.Wheel == WheelType.Bonus)
        {
            Sounds.KeepPlaying(G018_SoundSystem.Music.G018_BGM_WheelBonus);
        }

        BeginWheel();
    }

    private void BeginWheel() => (Data.Wheel == WheelType.Bonus ? (PrairieWheel)Hub.wheelBonus : Hub.jackpotwheel).Begin();

    /// <param name="dance">Of the symbols that have won something; a wheel of the map has none.</param>
    /// <param name="winsStay">The wins go on meanwhile.</param>
    private IEnumerator<Wait> Alarm(Action? dance, bool winsStay = false)
    {
        SetButton(SpinBtnState.Disable);
        if (!winsStay)
        {
            Wins.WinSymbolInit();
        }

        FadeMusicTo(0, 0);
        SoundAlarm();
        dance?.Invoke();
        yield return AlarmTime;
    }
}
