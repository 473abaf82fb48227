using System.Globalization;

namespace Kavora.Games.G007;

/// <summary>Pictures that change with the game.</summary>
public sealed class G007_SpriteStore : Component
{
    /// <summary>What the meter leads to: a treasury, the four buildings, and a treasury once the meter is full.</summary>
    public readonly List<Picture> vecSpCoinBarBuilding;

    public G007_SpriteStore(Node node, SlotTheme theme)
        : base(node)
    {
        vecSpCoinBarBuilding =
        [
            Own("treasury-closed"),
            .. Enumerable.Range(1, 4).Select(building => Own("building-" + building.ToString(CultureInfo.InvariantCulture))),
            Own("treasury-open"),
        ];

        Picture Own(string name) => theme.World.Art[theme.Own(name)];
    }
}
