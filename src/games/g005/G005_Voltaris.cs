/*
 * Runs the respin from its board to the last round. Intro shows the board, sets the scene up and
 * waits for the start button, while Restore rebuilds a feature that was under way and skips all
 * that. Each cell is a reel of its own, numbered column by column from the top.
 * Hub.iCurrentRemainingTimes holds the rounds left; after a change ShowRounds must be called, or
 * the display keeps the old count.
 */
using System.Globalization;
using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G005.G005_SoundSystem.Music;
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>The respin: coins stay on their cells, all other cells turn again. It can come in the middle of a free game.</summary>
public sealed partial class G005_Voltaris : CoinRespin
{
    /// <summary>
    /// Positions in G005_SpriteStore.listVoltarisRemainWord, which must keep this order.
    /// </summary>
    private const int Several = 0;
    private const int LastOne = 1;

    [Scene] public Text_ReelMgr_Voltaris reelMgr = null!;

    public G005_GameManager g005gm;

    /// <summary>What the server pays for the whole feature.</summary>
    public decimal decVTX_Win;

    public G005_Voltaris(Node node, G005_GameManager hub, Text_ReelMgr_Voltaris cells)
        : base(node)
    {
        g005gm = hub;
        reelMgr = cells;
    }

    protected override G005_GameManager Hub => g005gm;

    protected override Text_ReelMgr_Voltaris Cells => reelMgr;

    protected override IReadOnlyList<RespinCoin> Coins => Hub.voltarisCoinGroup.listCoinAni;

    protected override CoinLabels Labels => Hub.Labels;

    protected override Exit Exit => Exit.CheckState;

    protected override G005_GameData Data => Hub.gameData;

    private SceneCover Passage => Hub.Stage.PassageTo(SlotStage.Respin);

    /// <summary>A respin that is taken up again has no board and no start button.</summary>
    public void VoltarisRecover() => Begin(Phase.Play);

    /// <summary>A scatter has no place on the board.</summary>
    public override void SetResponseResult(Gs.APISpinResponse result)
    {
        // Looks at the visible rows of each screen only. A find is logged, and the result is still
        // passed on to the base class.
        if (result.CurrReelScreenTable.Screens.Any(static screen => screen.Symbols.Take(G005_SlotMainGame.VisibleRows).Any(static symbol => symbol.Id == 0)))
        {
            World.Log.Error("收到的Voltaris封包內有ID 為 0，導致金幣收集後顯示Scatter", this);
        }

        base.SetResponseResult(result);
    }

    public void Btn_Voltaris_Start()
    {
        // Switched off first, so that a second press can't start the logo's fade again.
        Hub.btnVoltarisStart.Interactable = false;
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        // Intro waits on this node, so hiding it is what lets the feature begin.
        Hub.goPressHereToStart.Active = false;
        Hub.goGrandGroup.Active = true;

        // The logo stands where the rounds are counted.
        Hub.ecarVoltarisLogo.From(1).To(0, .5f).OnComplete(() => Hub.goRemaining.Active = true);
    }

    /// <summary>A new coin is heard when it lands; after a stop all of them together, with the last cell.</summary>
    private void ReelWaitStopCB(int iReelNum)
    {
        int column = iReelNum / G005_SlotMainGame.VisibleRows;
        // A cell counts as alone while the loop isn't stopped and its column comes before
        // iStopFinishReelGroup. Cells that aren't alone stay silent, except the last, which speaks
        // for all of them.
        bool isAlone = !Loop.IsStopped && column < reelMgr.iStopFinishReelGroup;
        if (!isAlone && iReelNum != CellCount - 1)
        {
            return;
        }

        // With three rows and iStopFinishReelGroup at 2, the last cell, 14, checks cells 6 to 14
        // after a stop. A cell that is alone checks only itself.
        int first = isAlone ? iReelNum : reelMgr.iStopFinishReelGroup * G005_SlotMainGame.VisibleRows;
        // Coins held from earlier rounds are already active and don't count. Several new ones
        // still make one sound.
        if (CoinCells().Any(cell => cell >= first && cell <= iReelNum && !Coins[cell].goCoin.Active))
        {
            Hub.soundSystem.Play(Sound.G005_SE_SPSymbolStop);
        }
    }

    public void SetVoltarisUI(bool bRecover) => Hub.VoltarisUiRecover(LockAll(bRecover).ToString(CultureInfo.InvariantCulture));

    public void SetVoltarisCollectNum() => Hub.VoltarisUiRecover(CoinCells().Count().ToString(CultureInfo.InvariantCulture));

    protected override IEnumerator<Wait> Intro()
    {
        VoltarisBaseSet();
        yield return Wait.For(Hub.panelManager.Voltaris.ShowsBest(Labels, Data.currentScreenTable).Ask());
        yield return Wait.For(SetUp());
        // SetUp has just made this node active; without that the wait would end at once.
        yield return Wait.While(() => Hub.goPressHereToStart.Active);
        yield return 1;
    }

    protected override void Restore()
    {
        // False when the respin was won but none of its rounds has been played. The count then
        // comes from FirstRounds, as the game data has none for the respin yet.
        bool hasSpun = Data.currentGameType == GameType;
        Hub.FreezeJackpots();
        VoltarisBaseSet();
        SetCells(hasSpun);
        Hub.iCurrentRemainingTimes = hasSpun ? Data.extraInfo.VoltarisRemainRound : FirstRounds;
        ShowRounds();
        ShowRoundsDisplay();
        SetVoltarisUI(true);
        Hub.soundSystem.KeepPlaying(Music.G005_BGM_FeatureGames);
    }

    protected override void SetReelCB()
    {
        base.SetReelCB();
        // Set after the base call, so that this callback is the one that stays.
        reelMgr.vecReelGroup.ForEach(column => column.vecReel.ForEach(reel => reel.m_actWaitStopOver = ReelWaitStopCB));
    }

    protected override void ReelsTurn()
    {
        // Counts down as the cells start, before the result is shown. ShowResult then puts in the
        // server's count: with 3 left the display goes to 2, and back to 3 if the reply says so.
        Hub.iCurrentRemainingTimes--;
        ShowRounds();
        Hub.soundSystem.Play(Sound.G005_SE_FeatureSpin);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        SetVoltarisCollectNum();
        // Zero as soon as another game comes next, which makes ShowRounds fade the display out.
        Hub.iCurrentRemainingTimes = Data.nextGameType == GameType ? Data.extraInfo.VoltarisRemainRound : 0;
        ShowRounds();
        yield return 1;
    }

    /// <summary>Shows the rounds that are left; their display goes with the last one.</summary>
    private void ShowRounds()
    {
        int left = Hub.iCurrentRemainingTimes;
        var frame = Hub.canvasGroupRemainingFrameGroup;
        if (left > 0)
        {
            // A fade still running would go on lowering the alpha set below.
            Hub.ecgaRemainingFrameGroup.Cancel();
            frame.Alpha = 1;
            Hub.imgRemaining.Text = Wording.Of(Hub.spriteStore.listVoltarisRemainWord[left == 1 ? LastOne : Several]);
        }
        else if (frame.Alpha > 0)
        {
            // Starts only while the frame can be seen; the fade begins at 1, so a hidden frame
            // would flash up.
            Hub.ecgaRemainingFrameGroup.From(1).To(0, .3f);
        }

        Hub.SetRemainingTimes();
    }

    /// <summary>
    /// Puts up at once what a start by button reaches with a fade: no logo, no prompt, and the
    /// rounds in view.
    /// </summary>
    private void ShowRoundsDisplay()
    {
        Hub.goPressHereToStart.Active = Hub.goCompleted.Active = false;
        Hub.ecarVoltarisLogo.From(0).Stay(0);
        Hub.goGrandGroup.Active = Hub.goRemaining.Active = true;
    }

    private IEnumerator<Wait> SetUp()
    {
        yield return Passage.Show();
        // Cells and display are changed only after the passage has been shown, so the player
        // doesn't see them jump.
        SetCells(false);
        Hub.iCurrentRemainingTimes = FirstRounds;
        ShowRounds();
        SetVoltarisUI(false);
        Hub.goPressHereToStart.Active = Hub.btnVoltarisStart.Interactable = true;
        // The logo takes the place of the rounds until Btn_Voltaris_Start fades it out.
        Hub.ecarVoltarisLogo.From(1).Stay(0);
        Hub.goGrandGroup.Active = Hub.goRemaining.Active = Hub.goCompleted.Active = false;
        // Runs beside the coroutine: SetUp ends without waiting for the music.
        Delay(1, () => Hub.soundSystem.KeepPlaying(Music.G005_BGM_FeatureGames));
    }
}
