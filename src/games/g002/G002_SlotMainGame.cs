using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G002.G002_SoundSystem;

namespace Kavora.Games.G002;

/// <summary>The base game: spins, lanterns and sun coins that land, the way into features and back.</summary>
public sealed partial class G002_SlotMainGame : FreeMainGame
{
    private const int Rows = 3;
    public const int Scatter = 0;
    public const int Wild = 1;
    public const int MainReels = 5;
    public const int FirstVisibleFace = 2;
    public const int VisibleRows = Rows;

    /// <summary>After this time a cut-scene hides everything.</summary>
    public const float CutSceneCovers = .7f;

    private const float CutSceneTime = 2;

    public G002_GameManager m_G002_GameManager;

    public static G002_SlotMainGame Instance => Only<G002_SlotMainGame>.Instance;

    protected override AudioSourceCtrl? Music => Sounds.Entry(m_G002_GameManager.Music);

    protected override bool AddsWin => m_G002_GameManager.bInFreeGame || m_G002_GameManager.m_bShowJpWin;

    private G002_SoundSystem Sounds => m_G002_GameManager.soundSys;

    private new G002_GameData Data => m_G002_GameManager.m_G02_GameData;

    private bool IsPicking => Data.nextGameType == Gs.EnumGameType.GameJp;

    public override void WaitShowFreeStartCB() => G002_SlotFreeGame.Instance.ShowFreeGames();

    public override void WaitFreeStartCB()
    {
        Sounds.Stop(MusicG002.BGM_Quivanne_Main);
        base.WaitFreeStartCB();
    }

    public override void WaitFreeFinishCB() => G002_SlotFreeGame.Instance.ShowFreeWin(Data.decTotalWinNum);

    /// <summary>No symbol carries a text.</summary>
    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
    }

    public override void SetBaseReelCB()
    {
        base.SetBaseReelCB();
        m_G002_GameManager.reelMgr.m_vecReel.ForEach(reel => reel.m_actStopOver = ReelStopOverCB);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G002_SlotMainGame>.Enter(this);
    }

    /// <summary>The coins of the bowl are played by themselves; only their end is waited for.</summary>
    protected override void SetSlotStateCB()
    {
        base.SetSlotStateCB();
        slotStateBase.m_funcWaitSpecialCollectClicked = () => m_G002_GameManager.m_bJpFinish;
        slotStateBase.m_actWaitSpecialCollectClicked = () =>
        {
            Data.decWinNum = G002_Special_JpGame.Instance.SpinAndJackpot;
            bPassShowWin = true;
            slotStateBase.m_slotState = SlotGameState.ShowWin;
        };
    }

    protected override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        base.AnalysisAPIEntryResponse(entry);
        Data.QuivanneExtraInfo = entry.ReconnectInfo?.QuivanneExtraInfo ?? new Gs.QuivanneExtraInfo();
    }

    /// <summary>Opens the machine where the player left it.</summary>
    protected override void Open()
    {
        bool isCollect = Data.collectGameType == Gs.EnumCollectGameType.CollectQuivanneJp;
        bool isFree = Data.nextGameType == Gs.EnumGameType.GameFree || Rounds.CurrRound > 0;
        Reels.SetFaces(Rounds.CurrRound > 0 ? Rounds.ReelScreenTable : Data.bgScreenTable);
        if (!IsPicking && !isCollect && !isFree)
        {
            StartFresh();
            return;
        }

        SetRecover();
        Bar.SetBtnState(SpinBtnState.Disable);
        ShowTotal();
        var free = G002_SlotFreeGame.Instance;
        if (IsPicking || isCollect)
        {
            if (Rounds.CurrRound > 0)
            {
                free.FreeRecoverUiSet();
            }

            G002_Special_JpGame.Instance.JpGameRecover(isCollect);
            slotStateBase.m_slotState = SlotGameState.WaitSpecialCollectClicked;
        }
        else if (Data.nextGameType == Gs.EnumGameType.GameFree)
        {
            FoldExtraRounds();
            free.FreeRecover();
        }
        else
        {
            free.FreeCollectRecover();
        }
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Array.Clear(m_G002_GameManager.m_vecScatterPlaySound);
    }

    /// <summary>Lanterns ring as long as they can still win. Reels that the player has stopped land together and sound as one.</summary>
    protected override void ReelWaitStopCB(int reel)
    {
        bool[] rings = m_G002_GameManager.m_vecScatterPlaySound;
        int stopped = Reels.iStopFinishReel;
        bool isAlone = !bStopClicked || reel < stopped;
        if (isAlone ? rings[reel] : reel == MainReels - 1 && rings[2] && rings.Skip(stopped).Contains(true))
        {
            Sounds.Play(SoundG002.SE_Quivanne_ScatterStop + reel);
        }
        else
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        yield return Wait.For(base.WaitShowResult());
    }

    protected override IEnumerator<Wait> WaitShowWin()
    {
        yield return Wait.For(base.WaitShowWin());
        m_G002_GameManager.m_bShowJpWin = false;
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature == Gs.EnumGameType.GameJp ? LeaveForJackpots() : GoOnAnyway(feature);

    /// <summary>Coins that came with the last free spin were collected first.</summary>
    protected override IEnumerator<Wait> GoOnBase()
    {
        if (m_G002_GameManager.bInFreeGame && Data.currentGameType == Gs.EnumGameType.GameJp)
        {
            G002_SlotFreeGame.Instance.FreeCollectRecover();
            return Enumerable.Empty<Wait>().GetEnumerator();
        }

        return base.GoOnBase();
    }

    protected override IEnumerator<Wait> StartFree()
    {
        yield return Wait.For(ShowLanterns(Gs.EnumGameType.GameBase));
        slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
        yield return Wait.Until(() => m_G002_GameManager.bInFreeGame);
        bPassWaitFreeStart = true;
    }

    protected override IEnumerator<Wait> AddFreeSpins()
    {
        yield return Wait.For(ShowLanterns(Gs.EnumGameType.GameFree));
        yield return Wait.For(G002_SlotFreeGame.Instance.ShowExtraFreeGames());
        m_G002_GameManager.winSymbolAniSystem.WinSymbolInit();
        FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
    }

    private IEnumerator<Wait> LeaveForJackpots()
    {
        SetButton(SpinBtnState.Disable);
        bPassCheckState = false;
        G002_Special_JpGame.Instance.JpGameStart();
        slotStateBase.m_slotState = SlotGameState.WaitSpecialCollectClicked;
        yield break;
    }

    /// <summary>What has won free games in that game dances to the alarm.</summary>
    private IEnumerator<Wait> ShowLanterns(Gs.EnumGameType game)
    {
        ClearWins();
        yield return MusicFades();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        var wins = m_G002_GameManager.winSymbolAniSystem;
        wins.showWinFace = Data.TriggerOf(game)?.HitWinTable;
        wins.ShowScatterAni();
        yield return Seconds(2);
    }

    /// <summary>Sun coins throw coins into the bowl once their reel stands still.</summary>
    protected override void ReelStopOverCB(int reel)
    {
        var wins = m_G002_GameManager.winSymbolAniSystem;
        for (int row = 0; row < Rows; row++)
        {
            if (HasWild(reel, row))
            {
                wins.ShowWildAniByNum(reel, row);
                m_G002_GameManager.jpPanelAndBowl.ShowCoinFly(wins.PlaceOf(reel, row));
            }
        }

        int stopped = Reels.iStopFinishReel;
        int from = !bStopClicked || reel < stopped ? reel : reel == MainReels - 1 ? stopped : MainReels;
        if (Enumerable.Range(from, Math.Max(0, reel + 1 - from)).Any(one => Enumerable.Range(0, Rows).Any(row => HasWild(one, row))))
        {
            Sounds.Play(SoundG002.SE_Quivanne_WildCollectA + reel);
        }
    }

    private bool HasWild(int reel, int row) => Window.SymbolAt(reel, row) == Wild;
}
