namespace Kavora.Games.G005;

/// <summary>The classic machine that an ingot of the map opens.</summary>
public sealed class G005_ClassicSlotsManager(Node node, G005_GameManager hub, ClassicSlots classic) : ClassicFeature(node, hub, classic, FirstSymbol)
{
    internal static readonly int[][] Lines = LinesFrom(FirstSymbol);

    private const int FirstSymbol = 12;

    public G005_GameManager g005gm = hub;

    public static G005_ClassicSlotsManager Instance => Only<G005_ClassicSlotsManager>.Instance;

    protected override ReturningGame Game => G005_SlotMainGame.Instance;

    protected override Gs.CommonClassicGameInfo Pays => g005gm.gameData.extraInfo.ClassicGame;

    protected override decimal AverageBet => g005gm.gameData.MapBet;

    protected override IEnumerator<Wait> ShowMap(Action putUp) => g005gm.mapManager.LeadTo(putUp);

    protected override void OnCreated() => Only<G005_ClassicSlotsManager>.Enter(this);
}
