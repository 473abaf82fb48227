namespace Kavora.Client;

public partial class VivedadAzuvManager(UIControlSystem system) : KeyedUIManager(system, "VivedadAzuv", BundleCatalog.JACKPOT_BALL_GROUP.GetDescription())
{
    /// <summary>The game, for the intro screen, which takes it over.</summary>
    public VivedadAzuvFreeCoin? mFreeCoin { get; private set; }

    protected override void OnInstantiate(Node screen) => mFreeCoin = screen.Get<VivedadAzuvFreeCoin>();
}
