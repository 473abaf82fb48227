namespace Kavora.Games.G005;

/// <summary>Pictures that change with the game.</summary>
public sealed class G005_SpriteStore : Component
{
    /// <summary>How symbols move and what they look like, by id.</summary>
    public readonly List<(ClipSet Motions, Picture Picture)> listSymbolSpineAni;

    public readonly List<Picture> listSymbol;

    public readonly List<Picture> listClassicWin;

    /// <summary>What stands on a plain coin, and on a high one.</summary>
    public readonly List<TextLook> listCoinFont = [new TextLook(20), new TextLook(20, Face.Gold)];

    public readonly List<Picture> listJpName;

    /// <summary>Keys of the words beside the respins that are left, for several and for one.</summary>
    public readonly List<string> listVoltarisRemainWord = ["slot_spins_left", "g005_spin_left"];

    public readonly List<string> listRemainingTimes = ["1", "2", "3"];

    public G005_SpriteStore(Node node, SymbolSet symbols)
        : base(node)
    {
        listSymbol = listClassicWin = [.. symbols.Pictures];
        listSymbolSpineAni = [.. symbols.Pictures.Select(picture => (symbols.MotionsOf(picture), picture))];
        listJpName = [.. TokenKit.Names.Skip(1).Select(name => World.Art["slot-kit/token-" + name])];
    }

    /// <summary>Gives a worth the letters of its coin.</summary>
    public void DressWorth(Label worth, int coin) => worth.Look = listCoinFont[coin == G005_SlotMainGame.HighCoin ? 1 : 0] with { Size = worth.Look.Size };
}
