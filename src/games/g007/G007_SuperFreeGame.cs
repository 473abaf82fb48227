using System.Globalization;
using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>Free spins of the map: bubbles burst, and the middle reel is wild and multiplies.</summary>
public sealed partial class G007_SuperFreeGame : SuperFreeLoop
{
    private const string Wilds = "Play";
    private const float FadeTime = .8f;

    public G007_GameManager g007_gameManager;

    /// <summary>The start panel waits for its button.</summary>
    public bool bWaitSuperFreeStart = true;

    /// <summary>The three wilds, the texts with their odds and their figures.</summary>
    public List<Animator> animatorReelFace = [];
    public List<Label> txtReelFaceTextCookie = [];
    public List<Node> spineReelFaceWILD = [];

    private readonly SpinsLeftSign _sign;
    private readonly Image _sky;
    private readonly Picture _baseSky;
    private readonly Picture _superSky;

    public static G007_SuperFreeGame Instance => Only<G007_SuperFreeGame>.Instance;

    public Text_ReelMgr reelMgr => g007_gameManager.reelMgr;

    public Node goShowFreeSpinsRemaining => _sign.Node;

    public Label txtFreeSpinsNum => _sign.Number;

    public Node twoGroup => _sign.Many;

    public Label twoGroupNum => _sign.Number;

    public Node oneGroup => _sign.One;

    public Node completedGroup => _sign.Completed;

    /// <summary>The texts on the reels are the feature's own at the moment.</summary>
    internal bool KeepsTexts => g007_gameManager.bInSuperFreeGame && Now == Step.WaitSpin;

    protected override G007_GameManager Hub => g007_gameManager;

    /// <summary>Each spin counts its whole total anew.</summary>
    protected override bool AddsWin => false;

    private static G007_SlotMainGame Main => G007_SlotMainGame.Instance;

    protected override G007_GameData Data => g007_gameManager.gameData;

    public void SetFreeSpinsRemainingNum(long n) => _sign.Show(n);

    public void ShowFreeWin(decimal decWinNum) => g007_gameManager.panelManager.SuperFreeCollect.ShowWin(decWinNum);

    public override void WaitShowSpecialStartCB() => Run(ShowSuperFreeStart());

    public override bool PassWaitSpecialStartCB() => !bWaitSuperFreeStart;

    public override void WaitSpecialStartCB()
    {
        reelMgr.FillFromTapes();
        PutLookUp();
        Now = Step.WaitStart;
        g007_gameManager.soundSystem.Keep(BG.G007_BGM_FreeGames);
    }

    /// <summary>Spins are taken by the loop alone, so only its end leads on.</summary>
    public override bool PassWaitSpecialPlayingCB() => bSuperFreeFinish;

    public override void WaitSpecialFinishCB()
    {
        g007_gameManager.soundSystem.FadeOut(BG.G007_BGM_FreeGames, FadeTime);
        g007_gameManager.soundSystem.Stop(BG.G007_BGM_FreeGames);
        g007_gameManager.soundSystem.Play(SE.G007_LSE_FreeGamesResult);
        Run(ShowNoFreeSpinAndSuperFreeCollect());
        SetButton(SpinBtnState.Disable);
    }

    public override bool PassWaitSpecialCollectClickedCB() => g007_gameManager.panelManager.SuperFreeCollect.TakePress();

    public override void WaitSpecialCollectClickedCB() => Run(WaitSuperFreeFinish());

    protected override void ReelWaitStopCB(int reel) => g007_gameManager.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);

    public void SuperFreeRecover()
    {
        Main.slotStateBase.m_slotState = SlotGameState.WaitSpecialStart;
        SuperFreeRecoverUISet();
        bWaitSuperFreeStart = false;
    }

    public void SuperFreeCollectRecover()
    {
        SuperFreeRecoverUISet();
        Now = Step.CheckState;
        Bar.SetBtnState(SpinBtnState.Disable);
        Main.slotStateBase.m_slotState = SlotGameState.WaitSpecialFinish;
    }

    public void SuperFreeRecoverUISet()
    {
        TakeReels();
        if (Rounds.CurrRound == 0)
        {
            reelMgr.FillFromTapes();
        }

        for (int row = 0; row < G007_SlotMainGame.VisibleRows; row++)
        {
            Main.Window.TextFaceAt(WildReel, row).m_txtShowString!.Enabled = false;
        }

        PutLookUp();
    }

    protected override void OnCreated()
    {
        Only<G007_SuperFreeGame>.Enter(this);
        goShowFreeSpinsRemaining.Active = false;
        ShowWilds(false);
    }

    protected override void SpinRefused() => SetButton(SpinBtnState.Disable);

    protected override void SpinBegins()
    {
        World.Log.Info("<color=red>sfg SPIN</color>", this);
        Main.bPassWaitSuperFreeStart = false;
        ShowWilds(false);
        base.SpinBegins();
        SetFreeSpinsRemainingNum((long)Rounds.MaxRound - Rounds.CurrRound - 1);
    }

    protected override void SpinTaken() => g007_gameManager.soundSystem.Keep(BG.G007_BGM_FreeGames);

    protected override IEnumerator<Wait> ShowResult()
    {
        if (Main.Window.FacesOf(symbol => symbol == G007_SlotMainGame.Bubble) is { Count: > 0 } bubbles)
        {
            yield return Wait.For(Main.Burst(bubbles));
        }
        else
        {
            yield return Seconds(.5f);
        }

        string odds = Data.extraInfo.SfgWildOdds.ToString(CultureInfo.InvariantCulture) + "X";
        txtReelFaceTextCookie.ForEach(text => text.Text = odds);
        ShowWilds(true);
        g007_gameManager.soundSystem.Play(SE.G007_SE_SPSymbolFly);
        yield return Seconds(2);
        ShowWinSymbols();
    }

    protected override void Finish() => bSuperFreeFinish = bWaitSuperFreeStart = true;

    private void ShowWilds(bool isOn)
    {
        spineReelFaceWILD.ForEach(figure => figure.Active = isOn);
        animatorReelFace.ForEach(animator => animator.SetBool(Wilds, isOn));
    }

    private void PutLookUp()
    {
        g007_gameManager.coinMeterBar.Node.Active = false;
        goShowFreeSpinsRemaining.Active = true;
        SetFreeSpinsRemainingNum((long)Rounds.MaxRound - Rounds.CurrRound);
        Bar.m_goFreeGameTotalBetPanel.Active = false;
        Main.bPassWaitSuperFreeStart = true;
        g007_gameManager.bInSuperFreeGame = true;
        g007_gameManager.bSuperFreeCollectedCanShowWin = false;
        _sky.Picture = _superSky;
    }

    /// <summary>The map leads here, then the panel asks to begin.</summary>
    private IEnumerator<Wait> ShowSuperFreeStart()
    {
        yield return Seconds(2);
        yield return Wait.For(g007_gameManager.mapManager.FeatureOverMoveMap());
        TakeReels();
        yield return Wait.For(g007_gameManager.panelManager.SuperFreeStart.Ask(Rounds.MaxRound));
        bWaitSuperFreeStart = false;
    }

    private IEnumerator<Wait> ShowNoFreeSpinAndSuperFreeCollect()
    {
        _sign.ShowCompleted();
        yield return Seconds(1);
        g007_gameManager.panelManager.SuperFreeCollect.ShowWin(Data.decTotalWinNum);
    }

    private IEnumerator<Wait> WaitSuperFreeFinish()
    {
        yield return Wait.For(g007_gameManager.panelManager.SuperFreeCollect.Collect());
        g007_gameManager.winSymbolAniSystem.WinSymbolInit();
        ShowWilds(false);
        txtReelFaceTextCookie.ForEach(text => text.Text = "");
        g007_gameManager.coinMeterBar.Node.Active = true;
        goShowFreeSpinsRemaining.Active = false;
        Bar.SetFreePanelClose();
        bSuperFreeFinish = false;
        _sky.Picture = _baseSky;
        reelMgr.SetFaces(Data.bgScreenTable);
        HandBack();
        g007_gameManager.bSuperFreeCollectedCanShowWin = true;
    }
}
