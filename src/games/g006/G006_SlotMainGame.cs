using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G006;

/// <summary>The spins of base game and free games, the ways between them, and the way back in.</summary>
public sealed partial class G006_SlotMainGame : FeatureMainGame
{
    public G006_GameManager g006gm;

    public static G006_SlotMainGame Instance => Only<G006_SlotMainGame>.Instance;

    protected override AudioSourceCtrl? Music => Sounds.Entry(g006gm.CurrentMusic);

    private new G006_GameData Data => g006gm.gameData;

    private G006_SoundSystem Sounds => g006gm.soundSystem;

    private G006_WinSymbolSystem Wins => g006gm.winSymbolAniSystem;

    public override void WaitSpinCB()
    {
        PlayMusic();
        base.WaitSpinCB();
    }

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        PlayMusic();
    }

    public override void WaitShowFreeStartCB() => g006gm.freeGame.ShowFreeCount(false);

    public override void WaitFreeStartCB()
    {
        PlayMusic();
        base.WaitFreeStartCB();
    }

    public override void WaitFreeFinishCB() => g006gm.freeGame.ShowFreeWin();

    public override bool PassWaitFreeCollectClickedCB() => !g006gm.bInFreeGame;

    public override void WaitFreeCollectClickedCB() => g006gm.bShowTotalWin = bPassShowWin = true;

    public override void SetRecover()
    {
        base.SetRecover();
        Bar.SetBtnState(SpinBtnState.Disable);
        g006gm.topBarBase.CheckBetIndex(g006gm.RoundBet, true);
        ShowTotal();
    }

    /// <summary>Puts the last screen of the free games on the reels, or that of the base game.</summary>
    public void SetReelFace(bool bFree) =>
        Reels.SetFaces(bFree && Rounds.ReelScreenTable is { Screens.Count: > 0 } screens ? screens : Data.bgScreenTable);

    /// <summary>The screen that won a respin was never seen whole, so the reels show something else after it.</summary>
    public void SetReelFaceFromRespin() => BackReels.Show(Reels, g006gm.topBarBase.Level);

    /// <summary>The respin has been collected; the round goes on with what the server named last.</summary>
    internal void GoOnAfterRespin()
    {
        slotStateBase.m_slotState = SlotGameState.CheckState;
        bPassCheckState = true;
        PlayMusic();
    }

    public override void PlayMusic() => Sounds.BringIn(g006gm.CurrentMusic);

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G006_SlotMainGame>.Enter(this);
    }

    protected override void FollowBet() => g006gm.topBarBase.CheckBetIndex(Bar.GetCurrentBet(), false);

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game is not (Gs.EnumGameType.GameWheel or Gs.EnumGameType.GameRespin);

    protected override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        base.AnalysisAPIEntryResponse(entry);
        Data.FeatureBets = [.. GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.listFeatureCoins ?? []];
        Data.Take(entry.ReconnectInfo?.G006ExtraInfo);
    }

    protected override void Open()
    {
        bool isRespin = !RunsOnMainReels(Data.nextGameType) || Data.collectGameType != Gs.EnumCollectGameType.CollectNone;
        bool isFree = Data.nextGameType == Gs.EnumGameType.GameFree || Rounds.CurrRound > 0;
        if (isRespin || isFree)
        {
            SetRecover();
            FoldExtraRounds();
            Resume(isRespin, isFree);
        }
        else
        {
            StartFresh();
            FollowBet();
            PlayMusic();
        }

        if (isRespin || Data.extraInfo.RespinLeaveFlag)
        {
            SetReelFaceFromRespin();
        }
        else
        {
            SetReelFace(isFree);
        }
    }

    protected override void SpinBegins()
    {
        bPassWaitFreeStart = g006gm.bIsChangingToRespine = false;
        if (g006gm.bInFreeGame)
        {
            Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);
        }
    }

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        bool wasFree = Data.currentGameType == Gs.EnumGameType.GameFree;
        if (Data.nextGameType != Data.currentGameType)
        {
            TakeNextTapes();
        }

        if (Data.nextGameType == Gs.EnumGameType.GameFree)
        {
            yield return Wait.For(GoOnFree(wasFree));
        }
        else if (g006gm.bInFreeGame)
        {
            SetButton(SpinBtnState.Disable);
            yield return Seconds(1);
            slotStateBase.m_slotState = SlotGameState.WaitFreeFinish;
        }
        else
        {
            slotStateBase.m_slotState = SlotGameState.CollectedMoney;
        }
    }

    private void Resume(bool isRespin, bool isFree)
    {
        if (isFree)
        {
            g006gm.freeGame.PutUp();
        }

        if (isRespin)
        {
            g006gm.respinGame.RespinRecover();
        }
        else if (Data.nextGameType == Gs.EnumGameType.GameFree)
        {
            GoOnToFreeSpin();
        }
        else
        {
            slotStateBase.m_slotState = SlotGameState.WaitFreeFinish;
        }
    }

    private IEnumerator<Wait> GoOnFree(bool wasFree)
    {
        if (!g006gm.bInFreeGame)
        {
            yield return Wait.For(LightTowers(Gs.EnumGameType.GameBase));
            slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
            yield break;
        }

        if (wasFree && Rounds.ExtraRound > 0)
        {
            yield return Wait.For(LightTowers(Gs.EnumGameType.GameFree));
            g006gm.freeGame.ShowFreeCount(true);
            yield return Wait.While(() => g006gm.freeGame.bExtra);
            Wins.WinSymbolInit();
            FoldExtraRounds();
            Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
        }

        GoOnToFreeSpin();
    }

    private IEnumerator<Wait> LightTowers(Gs.EnumGameType wonIn)
    {
        ClearWins();
        Wins.showWinFace = Data.TriggerOf(wonIn)?.HitWinTable;
        Wins.ShowScatterWinAni();
        yield return MusicFades();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Sounds.Stop(g006gm.CurrentMusic);
        yield return Seconds(2);
    }
}
