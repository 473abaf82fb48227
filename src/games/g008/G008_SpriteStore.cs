namespace Kavora.Games.G008;

/// <summary>The symbols by their ids: still pictures, and what plays in their place.</summary>
public sealed class G008_SpriteStore(Node node, ReelsView view) : Component(node)
{
    public readonly List<Picture> listSymbol = [.. view.Symbols.Pictures];

    public readonly List<SymbolSpine> symbolSpineAnims =
        [.. view.Symbols.Pictures.Select(picture => new SymbolSpine(view.Symbols.MotionsOf(picture), picture))];

    public readonly record struct SymbolSpine(ClipSet animatorController, Picture dataAsset);
}
