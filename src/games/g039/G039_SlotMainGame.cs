using static Kavora.Client.SlotStateBase;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>A spin: the cells land, their coins mark the card, a bingo is paid, then the lines.</summary>
public sealed partial class G039_SlotMainGame : FeatureMainGame
{
    private readonly G039_GameManager m_g039_GameManager;
    private readonly ReelSuspense _suspense;

    protected override G039_GameManager Hub => m_g039_GameManager;

    protected override AudioSourceCtrl Music => Hub.PlayingMusic;

    protected override bool AddsWin => Hub.bInFreeGame || Hub.bIsRecover;

    protected override bool MayLand => base.MayLand && Bingo.bShowRandAddFinish;

    private G039_SoundSystem Sounds => Hub.soundSystem;

    private G039_BingoManager Bingo => Hub.bingoManager;

    private G039_WinSymbolSystem Wins => Hub.winSymbolSystem;

    public override void WaitSpinCB()
    {
        Sounds.Keep(Music);
        base.WaitSpinCB();
    }

    /// <summary>The tapes belong to groups of cells, not to reels.</summary>
    protected override bool RunsOnMainReels(Gs.EnumGameType game) => false;

    protected override void TakeNextTapes() => Hub.reels.SetReelTape(Data.nextReelTapeTable);

    protected override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        base.AnalysisAPIEntryResponse(entry);
        Hub.gameData.extraInfo = entry.ReconnectInfo?.G039ExtraInfo ?? new();
    }

    protected override void Open()
    {
        bool bHaveCollectGame = Data.collectGameType == Gs.EnumCollectGameType.CollectG039WheelGame;
        bool isWheel = bHaveCollectGame || Data.nextGameType == Gs.EnumGameType.GameWheel;
        bool isFree = isWheel ? Rounds.CurrRound > 0 : Rounds.MaxRound > 0;
        if (isWheel || isFree)
        {
            SetRecover();
            ShowTotal();
            Bar.SetBtnState(SpinBtnState.Disable);
        }

        TakeNextTapes();
        FollowBet();
        Hub.reels.SetReelFace(Rounds.CurrRound > 0 ? Rounds.ReelScreenTable : Data.bgScreenTable);
        if (isFree)
        {
            PutUpFree();
        }

        if (isWheel)
        {
            Run(RecoverBingo(bHaveCollectGame));
        }
        else if (isFree)
        {
            RecoverFree();
        }
        else
        {
            StartFresh();
        }
    }

    protected override void SpinBegins()
    {
        bPassWaitFreeStart = false;
        if (Hub.bInFreeGame)
        {
            Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound + Rounds.ExtraRound);
        }
    }

    protected override int FocusBegins(int reel)
    {
        _suspense.Begin(reel);
        return reel + 1 < Reels.Count ? reel + 1 : -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        _suspense.End(reel);
        switch (Wins.ShowStopSymbol(reel))
        {
            case G039_GameManager.SYMBOL_ID_C1:
                Sounds.Play(Sound.G039_SE_ScatterStop);
                break;
            case G039_GameManager.SYMBOL_ID_C2:
                Sounds.Play(Sound.G039_001_SE_C2Stop);
                break;
            default:
                base.ReelWaitStopCB(reel);
                break;
        }
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        yield return Wait.For(Bingo.ShowCollectGold());
        yield return Wait.For(Bingo.ShowReadyAndFocusFrame());
        yield return Wait.For(Bingo.ShowBingo());
        yield return Wait.For(base.WaitShowResult());
    }

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        yield return Wait.Until(() => Bingo.bResetBingoFinish);
        if (Data.currentGameType != Data.nextGameType)
        {
            TakeNextTapes();
        }

        if (Data.nextGameType != Gs.EnumGameType.GameBase)
        {
            yield return Wait.For(CheckStateFreeGame());
            yield break;
        }

        slotStateBase.m_slotState = Hub.bInFreeGame ? SlotGameState.WaitFreeFinish : SlotGameState.CollectedMoney;
    }

    /// <summary>Card and lock are those of the bet; an interrupted round has its own.</summary>
    protected override void FollowBet()
    {
        int bet = Bar.m_vecBetRange.IndexOf(Hub.RoundBet) is >= 0 and var known ? known : Bar.m_iBetRangeUse;
        Bingo.UpdateBingoState(bet);
        base.FollowBet();
    }

    private IEnumerator<Wait> RecoverBingo(bool bHaveCollectGame)
    {
        yield return Wait.For(Bingo.RecoverBingoWithWheel(bHaveCollectGame));
        bPassShowWin = true;
        slotStateBase.m_slotState = SlotGameState.ShowWin;
    }
}
