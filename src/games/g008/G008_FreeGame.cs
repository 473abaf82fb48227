using System.Globalization;
using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G008.G008_SoundSystem.Music;
using Sound = Kavora.Games.G008.G008_SoundSystem.Sound;

namespace Kavora.Games.G008;

/// <summary>The free games: the three middle reels are one. A large coin leads to a respin, a large scatter to further games.</summary>
public sealed partial class G008_FreeGame : SpinCycle
{
    private const int LastReelWaits = 6;

    public G008_GameManager g008gm;
    public Text_ReelMgr reelMgr;
    public bool isGameFinish;

    private readonly JoinedReels _reels;
    private readonly Node _mainReels;

    internal G008_FreeGame(Node node, G008_GameManager hub, JoinedReels reels, Node mainReels)
        : base(node)
    {
        g008gm = hub;
        (_reels, _mainReels) = (reels, mainReels);
        reelMgr = reels.Manager;
    }

    public enum FreeGameState
    {
        None = 0,
        WaitStart = 1,
        WaitSpin = 2,
        WaitStop = 3,
        ShowResult = 4,
        CheckState = 5,
        WaitFinish = 6,
        WaitVoltarisEnd = 7,
    }

    public static G008_FreeGame Instance => Only<G008_FreeGame>.Instance;

    /// <summary>The result counts as shown only when its win is.</summary>
    public FreeGameState gameState =>
        g008gm.IsInVoltaris ? FreeGameState.WaitVoltarisEnd
        : Now > Step.ShowResult ? (FreeGameState)(Now - 1)
        : (FreeGameState)Now;

    /// <summary>What the large coin is worth.</summary>
    internal decimal LargeWorth => SymbolInfo.Read(_reels.LargeFace.sExtraInfo).Coins("Coins");

    internal int LargeSymbol => _reels.LargeFace.m_iReelFaceSymbol;

    protected override FeatureHub Hub => g008gm;

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameFree;

    /// <summary>It is counted with the result.</summary>
    protected override decimal SpinWin => 0;

    private static G008_SlotMainGame Main => G008_SlotMainGame.Instance;

    private Gs.CommonFreeGameInfo Rounds => g008gm.Rounds;

    private G008_SoundSystem Sounds => g008gm.soundSys;

    private G008_WinSymbolSystem Wins => g008gm.winSymbolAniSystem;

    private G008_UICtrl Screen => g008gm.mainUICtrl;

    public void FreeGameBaseSet()
    {
        SetSpecialCB();
        reelMgr.SetTapes(Data.nextReelTapeTable);
        SetReelCB();
        SetBottomBarBtnCB();
    }

    /// <summary>Goes on where the player was cut off, or after a respin.</summary>
    public void FreeGameRecover()
    {
        FreeGameBaseSet();
        isGameFinish = false;
        PutUp();
        SetReelFaceRecover();
        Sounds.Keep(Music.FreeGame);
        Now = Data.nextGameType == Gs.EnumGameType.GameBase ? Step.WaitFinish : Step.WaitStart;
        Main.slotStateBase.m_slotState = SlotGameState.WaitSpecialFinish;
    }

    /// <summary>Lies under a respin that is taken up again.</summary>
    public void SetSpecialRecover()
    {
        SetReelCB();
        PutUp();
        SetReelFaceRecover();
    }

    public override void WaitShowSpecialStartCB()
    {
        Screen.enterFGBoard.Show(Rounds.MaxRound);
        Sounds.Stop(Music.BaseGame);
    }

    public override bool PassWaitSpecialStartCB() => Screen.enterFGBoard.TakePress();

    public override void WaitSpecialStartCB() => Run(PlayTransition());

    public override bool PassWaitSpecialPlayingCB() => Now != Step.None;

    public override bool PassWaitSpecialFinishCB() => isGameFinish;

    public override void WaitSpecialFinishCB() => Run(WaitFinishShow());

    public override bool PassWaitSpecialCollectClickedCB() => Screen.FGResultBoard.TakePress();

    public override void WaitSpecialCollectClickedCB()
    {
        Main.bPassShowWin = false;
        Run(WaitGameFinish());
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Main.PlayLanding(_reels.Visible(reel));
        Wins.SpecialAppearAnimaFree(reel);
    }

    protected override void OnCreated()
    {
        Only<G008_FreeGame>.Enter(this);
        _reels.Node.Active = false;
    }

    /// <summary>The last reel keeps the player waiting.</summary>
    protected override IStopTiming MakeLanding() => new ReelStopTiming(reelMgr)
    {
        HasResult = HasResult,
        CanStop = OfferStop,
        MoreWraps = reel => reel == reelMgr.Count - 1 ? LastReelWaits * reelMgr.m_iRestStopTimes : 0,
    };

    protected override void SpinBegins()
    {
        Wins.WinSymbolInitFree();
        Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        if (Wins.isSpecialPlay)
        {
            yield return Seconds(1);
            Wins.WinSymbolInitFree();
        }

        bool isLineWin = Data.decWinNum > 0 && Data.vecWinFacePos.Count > 0;
        if (isLineWin)
        {
            Wins.ShowWinSymbolFree();
            if (Data.bigWinType != Gs.EnumBigWinType.BigwinNone)
            {
                yield return Seconds(1);
            }

            Main.ShowWin(Data.decWinNum, true);
        }

        yield return WinIsShown();
        Wins.WinSymbolInitFree();
        if (Rounds.ExtraRound > 0)
        {
            yield return Wait.For(AddRounds(isLineWin));
        }
    }

    protected override void Finish()
    {
        if (Data.nextGameType != Gs.EnumGameType.GameVoltaris)
        {
            isGameFinish = true;
            return;
        }

        g008gm.FreezeJackpots();
        g008gm.voltaris.VoltarisBaseSet();
        Main.slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
    }

    private void SetReelCB()
    {
        foreach (var reel in reelMgr.m_vecReel)
        {
            reel.m_actWaitStopOver = ReelWaitStopCB;
            reel.actExtra = reel.m_iReelNum == JoinedReels.Large ? Main.ReelFaceExtraInfoCheckFreeBig : Main.ReelFaceExtraInfoCheckFree;
        }
    }
}
