namespace Kavora.Games.G008;

/// <summary>For scripts: the link, the symbols by their ids, and whether free games run.</summary>
public partial class G008_GameManager
{
    public G008_Network gameNetwork => (G008_Network)gameNetworkBase;

    public G008_SpriteStore spriteStore => field ??= new G008_SpriteStore(Node, Stage.View);

    public bool IsInFreeGame { get => bInFreeGame; set => bInFreeGame = value; }
}
