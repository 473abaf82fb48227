using static Kavora.Client.SoundSystemCommon_Slot;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G003.G003_SoundSystem.Sound;

namespace Kavora.Games.G003;

/// <summary>The base game: spins with suspense, jackpots that follow the bet, the way into the features and back.</summary>
public sealed partial class G003_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;
    public const int MainReels = 5;

    public G003_GameManager g003_GameManager;

    private readonly ReelSuspense _suspense;
    private readonly G003_SlotRapidGame _rapid;

    public static G003_SlotMainGame Instance => Only<G003_SlotMainGame>.Instance;

    public bool bHaveRapidJackpotCollect => Data.collectGameType == CollectDrummalRapidJp;

    public bool bHaveRetrogemCollect => Data.collectGameType == CollectDrummalDiamond;

    protected override G003_GameManager Hub => g003_GameManager;

    protected override bool AddsWin => Hub.bInFreeGame;

    protected override ResumeRow[] Resumes =>
    [
        new(null, CollectDrummalRapidJp, null, WithinFree(() => TakeBack(Exit.CheckState))),
        new(null, CollectDrummalDiamond, null, WithinFree(() => Hub.retrogemGame.Begin(Phase.Collect))),
        new(GameClassic, null, null, WithinFree(() => Hub.retrogemGame.Begin(Phase.Play))),
    ];

    private new G003_GameData Data => Hub.gameData;

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G003_SlotMainGame>.Enter(this);
    }

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game != GameClassic;

    protected override void TakeRecord(Gs.ReConnectInfo round) => Data.Take(round.DrummalExtraInfo);

    /// <summary>Both rows of jackpots and the meter are shown with the reels.</summary>
    protected override void ShowSavedRound()
    {
        base.ShowSavedRound();
        Hub.featureJpManager!.SetJpBase(Bar.GetCurrentBet());
        Hub.superBonusCtrl.ShowIcon(Data.extraInfo.Progress?.Current ?? 0);
        ShowJackpotsFor(Hub.RoundBet, isInit: true);
    }

    protected override void FollowBet()
    {
        base.FollowBet();
        ShowJackpotsFor(Hub.RoundBet, isInit: false);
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

    /// <summary>Drums are collected before whatever else the spin has won.</summary>
    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        if (bHaveRapidJackpotCollect)
        {
            ClearWins();
            yield return Wait.For(_rapid.ShowRapidCollect());
            if (!Hub.bInFreeGame && Data.nextGameType == GameBase)
            {
                ShowWin(Data.decCollectGameWin, true);
            }
        }

        yield return Wait.For(base.CheckState());
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature == GameClassic ? EnterRetrogem() : base.Leave(feature);

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        ClearWins();
        if (!isMore)
        {
            yield return MusicFades();
            Play(SlotCommonAudioSource.SE_Slot_Alarm);
            Music!.Stop();
        }

        Hub.winSymbolAniSystem.ShowScatterAni(Data.TriggerOf(isMore ? Data.nextGameType : GameBase, Data.nextGameType)?.HitWinTable);
        Hub.superBonusCtrl.ShowIcon(Data.extraInfo.Progress.Current);
        Hub.soundSys.Play(Sound.G003_SE_MeterLight);
        yield return Seconds(2);
    }

    private IEnumerator<Wait> EnterRetrogem()
    {
        ClearWins();
        yield return Wait.For(Hub.winSymbolAniSystem.ShowDiamondSymbolFlyAnime());
        Hub.retrogemGame.Begin();
    }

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
