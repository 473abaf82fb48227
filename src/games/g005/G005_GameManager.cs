/*
 * Holds the references that the machine's parts use to reach one another, and switches the screen
 * between the main reels and the respin. OnCreated registers the hub, which makes Instance and
 * IsOpen work, and Init prepares the weights and sprites before the base set-up. For a respin,
 * VoltarisUiRecover puts up cells, stage and signs together; ShowTigerGroup brings back the
 * meter's side, and VoltarisWheelHide the main reels.
 */
namespace Kavora.Games.G005;

/// <summary>The hub of the machine, and the display of its respin.</summary>
public sealed partial class G005_GameManager : TextReelHub
{
    /// <summary>What coins on the turning reels seem to be worth, in bets, and how often.</summary>
    public List<float> vecFakeCoinMulti_aaa = [1, 2, 3, 4];
    /// <summary>
    /// Paired with the worths by index, so both lists must keep the same length. Each worth has 100
    /// of 400, one chance in four.
    /// </summary>
    public List<int> vecFakeCoinWeight_aaa = [100, 100, 100, 100];
    public int iFakeCoinWeightTotal;

    /// <summary>What high coins on the turning reels seem to be worth, in bets, and how often.</summary>
    public List<float> vecFakeCoinMulti_High_aaa = [5, 6, 7, 8, 9, 10, 15, 20, 25, 50, 75, 100, 150];
    /// <summary>
    /// Paired by index as well. The sum is 1550, so 10 bets come up with 200 / 1550, about 13
    /// percent, and 150 bets with 50 / 1550, about 3 percent.
    /// </summary>
    public List<int> vecFakeCoinWeight_High_aaa = [100, 100, 100, 100, 100, 200, 200, 200, 200, 100, 50, 50, 50];
    /// <summary>
    /// Summed in Init; a later change to the weights needs a new sum, or the draw no longer fits
    /// the list.
    /// </summary>
    public int iFakeCoinWeightTotal_High;

    [Scene] public G005_SpriteStore spriteStore = null!;
    [Scene] public G005_SoundSystem soundSystem = null!;
    [Scene] public G005_CollectBar collectBar = null!;
    [Scene] public G005_MapManager mapManager = null!;
    public G005_PanelManager panelManager = null!;
    [Scene] public G005_SlotFreeGame freeGame = null!;
    [Scene] public G005_SuperFreeGame superFreeGame = null!;
    [Scene] public G005_Voltaris voltaris = null!;
    [Scene] public G005_VoltarisCoinGroup voltarisCoinGroup = null!;
    [Scene] public G005_ClassicSlotsManager classicSlotsManager = null!;
    [Scene] public ReelData reelData_Voltaris = null!;

    /// <summary>Reels whose scatter lands with a sound of its own, and how many they are.</summary>
    public List<bool> listScatterSound = [false, false, false, false, false];
    public int iScatterSoundCount;

    /// <summary>The cells of the respin, and the main reels.</summary>
    [Scene] public Node goVoltarisWheelGroup = null!;
    [Scene] public Node goWheelGroup = null!;

    /// <summary>What stands over the reels: in the respin, and otherwise with the meter.</summary>
    [Scene] public Node goVoltarisUiGroup = null!;
    [Scene] public Node goTigerGroup = null!;
    [Scene] public Node goTigerCoinBar = null!;
    [Scene] public Node goCollectGroup = null!;
    [Scene] public Node goWinGroup = null!;
    [Scene] public EasingCanvasGroupAlpha ecarVoltarisLogo = null!;
    [Scene] public Node goGrandGroup = null!;
    [Scene] public Label txtVoltarisCoinCollectNum = null!;
    [Scene] public Node canvasGroupRemainingFrameGroup = null!;
    [Scene] public EasingCanvasGroupAlpha ecgaRemainingFrameGroup = null!;
    [Scene] public Node goPressHereToStart = null!;
    [Scene] public Button btnVoltarisStart = null!;
    [Scene] public Node goRemaining = null!;
    [Scene] public Label imgRemaining = null!;
    [Scene] public Label imgRemainingTimes = null!;
    [Scene] public AnimatorCtrl anicRemainAdd = null!;
    [Scene] public Node goCompleted = null!;
    [Scene] public Image imgJpName = null!;
    [Scene] public Label txtJpName = null!;
    [Scene] public NumberAnimation_UGUI naniVoltarisWin = null!;

    /// <summary>The respins left, as they are shown.</summary>
    public int iCurrentRemainingTimes;

    public static G005_GameManager Instance => SceneSingleton<G005_GameManager>.Instance;

    /// <summary>
    /// Lets code that may outlive the hub ask for it without touching Instance.
    /// </summary>
    public static bool IsOpen => SceneSingleton<G005_GameManager>.Exists;

    public G005_GameData gameData => (G005_GameData)slotGameData;

    public G005_WinSymbolSystem winSymbolAniSystem => (G005_WinSymbolSystem)winSymbolSystemBase;

    public override MachineSounds Sounds => soundSystem;

    internal CoinLabels Labels { get; }

    public override void Init()
    {
        iFakeCoinWeightTotal = vecFakeCoinWeight_aaa.Sum();
        iFakeCoinWeightTotal_High = vecFakeCoinWeight_High_aaa.Sum();
        // Both sets of reels share one list object, so a change to it shows in the respin and the
        // main game alike. It is set before base.Init, so that the base set-up finds the sprites.
        reelData.m_vecReelSprite = reelData_Voltaris.m_vecReelSprite = spriteStore.listSymbol;
        base.Init();
    }

    public void VoltarisWheelShow() => ShowCells(true);

    public void VoltarisWheelHide() => ShowCells(false);

    /// <summary>
    /// Opens the respin's signs with the coin count showing; the win sign is put away because it
    /// takes the place of the others.
    /// </summary>
    public void ShowVoltarisUiGroup()
    {
        goVoltarisUiGroup.Active = goCollectGroup.Active = true;
        goWinGroup.Active = goTigerGroup.Active = false;
    }

    /// <summary>
    /// The coin bar is chosen separately, so the group can come back without it.
    /// </summary>
    public void ShowTigerGroup(bool bShowCoinBar)
    {
        goVoltarisUiGroup.Active = false;
        goTigerGroup.Active = true;
        goTigerCoinBar.Active = bShowCoinBar;
    }

    /// <summary>
    /// Puts the respin's whole view up in one go, with the coin count given as ready text.
    /// </summary>
    public void VoltarisUiRecover(string sCoinCollectNum)
    {
        VoltarisWheelShow();
        Stage.GoTo(SlotStage.Respin);
        ShowVoltarisUiGroup();
        txtVoltarisCoinCollectNum.Text = sCoinCollectNum;
    }

    public void SetRemainingTimes()
    {
        // The list has one entry for each count from 1 up, so count 1 reads index 0. A count of 0
        // or one beyond the list leaves the old text standing.
        if (iCurrentRemainingTimes < 1 || iCurrentRemainingTimes > spriteStore.listRemainingTimes.Count)
        {
            return;
        }

        imgRemainingTimes.Text = spriteStore.listRemainingTimes[iCurrentRemainingTimes - 1];
        // The highest count in the list is treated as a refill: with three entries, 3 plays the
        // pop and the sound, while 2 and 1 only change the text.
        if (iCurrentRemainingTimes == spriteStore.listRemainingTimes.Count)
        {
            anicRemainAdd.Play("01", 0, 0);
            soundSystem.Play(G005_SoundSystem.Sound.G005_SE_FeatureAddGames);
        }
    }

    protected override void OnCreated() => SceneSingleton<G005_GameManager>.Enter(this);

    /// <summary>
    /// Exactly one of the two groups is active after each call, so cells and reels are not shown
    /// together.
    /// </summary>
    private void ShowCells(bool isRespin)
    {
        goVoltarisWheelGroup.Active = isRespin;
        goWheelGroup.Active = !isRespin;
    }
}
