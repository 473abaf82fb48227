namespace Kavora.Client;

/// <summary>A wheel that belongs to a map, with what stands on and around it.</summary>
public class IMapWheelBonus(Node node) : IWheelBase(node)
{
    [Scene] public Node goWheelGroup = null!;
    [Scene] public Node rtWheelGroup = null!;
    [Scene] public Image imgFeature = null!;

    /// <summary>The prizes that are written on the wheel.</summary>
    public List<Label> vecWheelCoins = [];

    [Scene] public Button btnWheelSpin = null!;
}
