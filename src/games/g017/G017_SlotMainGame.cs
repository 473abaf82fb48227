using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G017;

/// <summary>The base game: its result, the way into each feature, and the way back in after a break.</summary>
public sealed partial class G017_SlotMainGame : RoundMainGame
{
    private const int Rows = 3;
    public const int Cog = 0;
    public const int Shield = 1;
    public const int Tower = 2;
    public const int MainReels = 5;
    public const int VisibleRows = Rows;

    private const float LastTowerLands = .53f;
    private const float BeforeAlarm = 1.2f;
    private const float AlarmTime = 2.8f;

    public G017_GameManager g017gm;

    public static G017_SlotMainGame Instance => Only<G017_SlotMainGame>.Instance;

    protected override G017_GameManager Hub => g017gm;

    protected override AudioSourceCtrl Music => Hub.ReelMusic;

    private new G017_GameData Data => Hub.gameData;

    private G017_SoundSystem Sounds => Hub.soundSystem;

    private G017_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        PlayMusic();
    }

    public override void WaitShowFreeStartCB() => Run(Hub.slotfreeGame.ShowFreeStart());

    public override void WaitFreeFinishCB() => Run(Hub.slotfreeGame.ShowFreeWin());

    /// <summary>No symbol of this machine carries anything.</summary>
    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
    }

    public override void SetReelFace(bool bFree) => Reels.SetFaces(bFree ? Rounds.ReelScreenTable : Data.bgScreenTable);

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G017_SlotMainGame>.Enter(this);
    }

    public override void PlayMusic() => Sounds.BringIn(Music);

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game != Gs.EnumGameType.GameStep;

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        Data.extraInfo = round.G017ExtraInfo ?? G017_GameData.Empty();
    }

    protected override void Open()
    {
        if (Data is { nextGameType: Gs.EnumGameType.GameBase, collectGameType: Gs.EnumCollectGameType.CollectNone, extraInfo.FgCommonInfo: null })
        {
            StartFresh();
            return;
        }

        SetRecover();
        Bar.SetBtnState(SpinBtnState.Disable);
        SetReelFace(Rounds.CurrRound > 0);
        if (Rounds.CurrRound > 0)
        {
            Hub.slotfreeGame.FreeRecoverUiSet();
        }

        ShowTotal();
        RecoverFeature();
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        if (Data.decWinNum > 0 && Shows(LastReel, IsTower))
        {
            yield return Seconds(LastTowerLands);
        }

        yield return Wait.For(base.WaitShowResult());
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature switch
    {
        Gs.EnumGameType.GameWheel => LeaveForMap(Hub.mapCoinCollect),
        Gs.EnumGameType.GameSuper => LeaveForMap(Hub.pickBonusGame),
        Gs.EnumGameType.GameStep => LeaveForTower(),
        _ => GoOnAnyway(feature),
    };

    protected override IEnumerator<Wait> StartFree()
    {
        yield return Wait.For(Announce(Hub.slotfreeGame.Links));
        slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
    }

    protected override IEnumerator<Wait> AddFreeSpins()
    {
        yield return Wait.For(Announce(Hub.slotfreeGame.Links));
        yield return Wait.For(Hub.slotfreeGame.ExtraFreeStart());
        FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
    }

    /// <summary>A feature that has not begun is led into as after any spin.</summary>
    private void RecoverFeature()
    {
        if (Data.collectGameType == Gs.EnumCollectGameType.CollectG017Wheel)
        {
            Hub.mapCoinCollect.ShowMapCollectRecover();
        }
        else if (Data.extraInfo.SuperGameInfos.Count > 0)
        {
            Hub.pickBonusGame.PickBonusGameRecover();
        }
        else if (Data.extraInfo.StepGameInfo is { NowRound: > 0 })
        {
            Hub.stepGame.StepGameRecover();
        }
        else
        {
            if (Data.nextGameType == Gs.EnumGameType.GameFree)
            {
                FoldExtraRounds();
            }

            bPassCheckState = true;
            slotStateBase.m_slotState = SlotGameState.CheckState;
        }
    }

    /// <summary>The coins of the spin are still on their way to the meter.</summary>
    private IEnumerator<Wait> LeaveForMap(ISpecialGameInterface feature)
    {
        ClearWins();
        yield return Seconds(1.5f);
        HandOver(feature);
    }

    private IEnumerator<Wait> LeaveForTower()
    {
        yield return Wait.For(Announce(Window.FacesOf(IsTower).ConvertAll(cell => cell.Place)));
        Hub.stepGame.Begin();
    }

    /// <summary>The symbols that have won a feature dance to the alarm.</summary>
    private IEnumerator<Wait> Announce(List<int> places)
    {
        SetButton(SpinBtnState.Disable);
        yield return Seconds(BeforeAlarm);
        ClearWins();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Wins.Animate(places, isLanding: false);
        yield return Seconds(AlarmTime);
    }
}
