namespace Kavora.Games.G031;

public sealed class G031_GameManager(Node node) : FeatureHub(node)
{
    /// <summary>What coins seem to be worth while a power reel turns, as multiples of the bet.</summary>
    public readonly List<float> vecFakeCoinMulti = [.1f, .25f, .5f, .5f, .5f, .5f, 1, 1, 1, 1, 2, 2, 2, 2, 3, 5, 8, 10, 10, 10, 10, 15, 15, 15, 15, 20, 20, 20, 20];

    [Scene] public G031_GameData gameData = null!;
    [Scene] public G031_SoundSystem soundSystem = null!;
    [Scene] public G031_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G031_PanelManager panelManager = null!;
    [Scene] public G031_SlotMainGame mainGame = null!;
    [Scene] public G031_Voltaris voltaris = null!;

    public bool bInSurgecoin;

    public static G031_GameManager Instance => SceneSingleton<G031_GameManager>.Instance;

    public override Gs.CommonFreeGameInfo Rounds { get; } = new();

    public override FadingSounds Sounds => soundSystem;

    public override string FeatureStep => voltaris.Progress;

    internal string FakeCoin() => CoinLabels.Short(barBottomGame.GetCurrentBet() * (decimal)World.Random.Pick(vecFakeCoinMulti));

    protected override void OnCreated() => SceneSingleton<G031_GameManager>.Enter(this);
}
