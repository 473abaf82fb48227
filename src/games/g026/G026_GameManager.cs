namespace Kavora.Games.G026;

public sealed class G026_GameManager(Node node) : FeatureHub(node)
{
    [Scene] public G026_GameData gameData = null!;
    [Scene] public G026_SoundSystem soundSystem = null!;
    [Scene] public G026_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G026_ReelFrame frame = null!;
    [Scene] public G026_ReelFaceTransfrom reelFaceTransfrom = null!;
    [Scene] public G026_WolfControl wolfControl = null!;

    public static G026_GameManager Instance => SceneSingleton<G026_GameManager>.Instance;

    public required SlotStage Stage { get; init; }

    public override Gs.CommonFreeGameInfo Rounds => gameData.extraInfo.FgCommonInfo;

    public override FadingSounds Sounds => soundSystem;

    /// <summary>From the wheel until the base game is back, the jackpots stand on what they pay.</summary>
    public void HoldJackpots(bool holds)
    {
        gameJpManager!.Enabled = !holds;
        if (holds)
        {
            gameJpManager.StandAt(gameData.extraInfo.JpRandEachPrize);
        }
    }

    protected override void OnCreated() => SceneSingleton<G026_GameManager>.Enter(this);
}
