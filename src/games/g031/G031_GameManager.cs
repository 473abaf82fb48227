using Sound = Kavora.Games.G031.G031_SoundSystem.Sound;

namespace Kavora.Games.G031;

public sealed partial class G031_GameManager(Node node) : TextReelHub(node)
{
    private const float LaughsAfter = 1.25f;

    /// <summary>What coins seem to be worth while a power reel turns, as multiples of the bet.</summary>
    public List<float> vecFakeCoinMulti = [.1f, .25f, .5f, .5f, .5f, .5f, 1, 1, 1, 1, 2, 2, 2, 2, 3, 5, 8, 10, 10, 10, 10, 15, 15, 15, 15, 20, 20, 20, 20];

    [Scene] public G031_GameData gameData = null!;
    [Scene] public G031_SoundSystem soundSystem = null!;
    [Scene] public G031_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G031_PanelManager panelManager = null!;
    [Scene] public G031_SlotMainGame mainGame = null!;
    [Scene] public G031_Voltaris voltaris = null!;

    /// <summary>The god on his cloud beside the reels.</summary>
    [Scene] public Mascot MinerAniCtrl = null!;

    public bool bInSurgecoin;

    public static G031_GameManager Instance => SceneSingleton<G031_GameManager>.Instance;

    public override MachineSounds Sounds => soundSystem;

    public override string FeatureStep => voltaris.Progress;

    /// <summary>The player has stopped the spin under way, of the reels or of the respin.</summary>
    internal bool IsStopped => bInSurgecoin ? voltaris.Loop.IsStopped : mainGame.bStopClicked;

    internal bool DoLionsCheer { get; private set; }

    internal bool DoesGodCheer { get; private set; }

    protected override decimal LargeWinBet => slotGameData.decCurrentBetCoins;

    /// <summary>The lions cheer at a win until the next spin.</summary>
    public void SetRockLionWinAni(bool bIsWin) => DoLionsCheer = bIsWin;

    /// <summary>The god rejoices over a respin that was won, and laughs.</summary>
    public void SetRickGodVoltarisAni(bool bInVTX)
    {
        DoesGodCheer = bInVTX;
        if (bInVTX)
        {
            MinerAniCtrl.Play(Mascot.Conjure);
            Delay(LaughsAfter, () => soundSystem.Play(Sound.G031_G020_SE_SantaHoHoHo));
        }
    }

    internal string FakeCoin() => GameTool.ShortCoins(PlayedBet * (decimal)World.Random.Pick(vecFakeCoinMulti));

    protected override void OnCreated() => SceneSingleton<G031_GameManager>.Enter(this);
}
