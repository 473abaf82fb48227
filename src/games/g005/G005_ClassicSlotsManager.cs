namespace Kavora.Games.G005;

/// <summary>The classic machine that an ingot of the map opens.</summary>
public sealed class G005_ClassicSlotsManager(Node node, G005_GameManager hub, ClassicSlots classic) : ClassicFeature(node, hub, classic)
{
    private const int FirstSymbol = 12;
    private const int Symbols = 8;

    internal static readonly int[][] Lines = LinesFrom(FirstSymbol, Symbols);

    public static G005_ClassicSlotsManager Instance => Only<G005_ClassicSlotsManager>.Instance;

    protected override FeatureMainGame Game => G005_SlotMainGame.Instance;

    protected override decimal AverageBet => Manager.gameData.MapBet;

    protected override Gs.CommonClassicGameInfo Record => Manager.gameData.extraInfo.ClassicGame;

    protected override Range Fillers => FirstSymbol..(FirstSymbol + Symbols);

    private static G005_GameManager Manager => G005_GameManager.Instance;

    protected override IEnumerator<Wait> LeadTo(Action putUp) => Manager.mapManager.ShowMapPoint(putUp);

    protected override void ClassicInit()
    {
        classicSlots.reelData.m_vecReelSprite = Manager.spriteStore.listSymbol;
        classicSlots.listWinSymbol = Manager.spriteStore.listClassicWin;
        base.ClassicInit();
    }

    protected override void OnCreated() => Only<G005_ClassicSlotsManager>.Enter(this);
}
