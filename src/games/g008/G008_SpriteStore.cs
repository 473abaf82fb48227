namespace Kavora.Games.G008;

/// <summary>For scripts: the symbols by their ids, as still pictures and as what plays in their place.</summary>
public sealed class G008_SpriteStore(Node node, ReelsView view) : Component(node)
{
    public readonly List<Picture> listSymbol = [.. view.Symbols.Pictures];

    public readonly List<SymbolSpine> symbolSpineAnims =
        [.. view.Symbols.Pictures.Select(picture => new SymbolSpine(view.Symbols.MotionsOf(picture), picture))];

    public readonly record struct SymbolSpine(ClipSet animatorController, Picture dataAsset);
}
