using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G003.G003_SoundSystem.Sound;

namespace Kavora.Games.G003;

/// <summary>The base game: spins with suspense, jackpots that follow the bet, the way into the features and back.</summary>
public sealed partial class G003_SlotMainGame : FreeMainGame
{
    private const int Rows = 3;
    public const int MainReels = 5;

    public G003_GameManager g003_GameManager;

    private readonly ReelSuspense _suspense;
    private readonly G003_SlotFreeGame _free;
    private readonly G003_SlotRapidGame _rapid;

    public static G003_SlotMainGame Instance => Only<G003_SlotMainGame>.Instance;

    public bool bHaveRapidJackpotCollect => Data.collectGameType == Gs.EnumCollectGameType.CollectDrummalRapidJp;

    public bool bHaveRetrogemCollect => Data.collectGameType == Gs.EnumCollectGameType.CollectDrummalDiamond;

    protected override G003_GameManager Hub => g003_GameManager;

    protected override AudioSourceCtrl? Music => Hub.soundSys.Entry(Hub.Music);

    protected override bool AddsWin => Hub.bInFreeGame;

    private new G003_GameData Data => Hub.gameData;

    public override void WaitShowFreeStartCB() => Run(_free.ShowFreeStart());

    public override void WaitFreeFinishCB() => Run(_free.ShowFreeCollect());

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        FollowBet();
    }

    public override void BtnCB_MaxBet()
    {
        base.BtnCB_MaxBet();
        FollowBet();
    }

    public override void PosiNega_Sound()
    {
        base.PosiNega_Sound();
        FollowBet();
    }

    /// <summary>No symbol carries a text.</summary>
    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G003_SlotMainGame>.Enter(this);
    }

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game != Gs.EnumGameType.GameClassic;

    protected override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        base.AnalysisAPIEntryResponse(entry);
        Data.extraInfo = entry.ReconnectInfo?.DrummalExtraInfo ?? new Gs.DrummalExtraInfo();
    }

    /// <summary>Opens the machine where the player left it.</summary>
    protected override void Open()
    {
        bool isInFree = Rounds.CurrRound > 0;
        Reels.SetFaces(isInFree ? Rounds.ReelScreenTable : Data.bgScreenTable);
        Hub.featureJpManager!.SetJpBase(Bar.GetCurrentBet());
        Hub.superBonusCtrl.ShowIcon(Data.extraInfo.Progress?.Current ?? 0);
        if (Data.nextGameType == Gs.EnumGameType.GameBase && Data.collectGameType == Gs.EnumCollectGameType.CollectNone && !isInFree)
        {
            FollowBet(isInit: true);
            StartFresh();
            return;
        }

        SetRecover();
        ShowJackpotsFor(Hub.RoundBet, isInit: true);
        Bar.SetBtnState(SpinBtnState.Disable);
        ShowTotal();
        if (isInFree)
        {
            _free.FreeRecoverUiSet();
        }

        if (!bHaveRapidJackpotCollect && Data.extraInfo.Retrogame is not null)
        {
            Hub.retrogemGame.Recover();
            return;
        }

        FoldExtraRounds();
        bPassCheckState = true;
        slotStateBase.m_slotState = SlotGameState.CheckState;
    }

    protected override int FocusBegins(int reel)
    {
        _suspense.Begin(reel);
        return reel + 1 < MainReels ? reel + 1 : -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        _suspense.End(reel);
        Hub.winSymbolAniSystem.CheckHintSymbols(reel);
        Hub.winSymbolAniSystem.CheckDiamondSymbols(reel);
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        yield return Wait.For(base.WaitShowResult());
    }

    /// <summary>Drums are collected before whatever else the spin has won.</summary>
    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        if (bHaveRapidJackpotCollect)
        {
            ClearWins();
            yield return Wait.For(_rapid.ShowRapidCollect());
            if (!Hub.bInFreeGame && Data.nextGameType == Gs.EnumGameType.GameBase)
            {
                ShowWin(Data.decCollectGameWin, true);
            }
        }

        yield return Wait.For(base.CheckState());
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature switch
    {
        Gs.EnumGameType.GameSuperfree => GoOnFree(),
        Gs.EnumGameType.GameClassic => EnterRetrogem(),
        _ => GoOnAnyway(feature),
    };

    protected override IEnumerator<Wait> StartFree()
    {
        ClearWins();
        yield return MusicFades();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Hub.soundSys.Stop(G003_SoundSystem.Music.G003_BGM_Main);
        yield return Wait.For(ShowScatters(Gs.EnumGameType.GameBase));
        slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
    }

    protected override IEnumerator<Wait> AddFreeSpins()
    {
        ClearWins();
        yield return Wait.For(ShowScatters(Data.nextGameType));
        yield return Wait.For(_free.ShowFreeExtra());
        FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
    }

    private IEnumerator<Wait> ShowScatters(Gs.EnumGameType wonIn)
    {
        Hub.winSymbolAniSystem.ShowScatterAni(Data.TriggerOf(wonIn, Data.nextGameType)?.HitWinTable);
        Hub.superBonusCtrl.ShowIcon(Data.extraInfo.Progress.Current);
        Hub.soundSys.Play(Sound.G003_SE_MeterLight);
        yield return Seconds(2);
    }

    private IEnumerator<Wait> EnterRetrogem()
    {
        ClearWins();
        yield return Wait.For(Hub.winSymbolAniSystem.ShowDiamondSymbolFlyAnime());
        Hub.retrogemGame.CheckDiamondGameData();
        slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
    }

    private void FollowBet(bool isInit = false) => ShowJackpotsFor(Bar.GetCurrentBet(), isInit);

    private void ShowJackpotsFor(decimal bet, bool isInit)
    {
        Hub.SetJpBet(bet);
        Hub.topJpMgr.UnlockBet(Bar.m_vecBetRange, bet, isInit);
        if (Hub.rapidJpMgr.UnlockBet(Bar.m_vecBetRange, bet, isInit))
        {
            Hub.soundSys.Play(Sound.G003_SE_BetUnlock);
        }
    }
}
