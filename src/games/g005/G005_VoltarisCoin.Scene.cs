/*
 * Builds the nodes of one coin in its cell and defines its two light effects. Whirl and burst hang
 * on goCoin and start switched off; ShowLight turns them on together.
 */
namespace Kavora.Games.G005;

public sealed partial class G005_VoltarisCoin
{
    /// <summary>
    /// Grows for .6 seconds and fades during the second half. It doesn't loop, so it has to be
    /// started anew for each burst.
    /// </summary>
    private static readonly ClipSet Opens = new(
        "opens",
        new Clip("opens", .6f, false, new Track("", Moves.Scale, (0, .4f), (.6f, 1.3f, Ease.Out)), new Track("", Moves.Alpha, (.3f, 1), (.6f, 0))));

    private static readonly ClipSet Whirls = new("whirls", new Clip("whirls", 4, true, new Track("", Moves.Angle, (0, 0), (4, -360, Ease.Linear))));

    /// <summary>In the middle of a cell.</summary>
    public G005_VoltarisCoin(Node cell, SymbolSet symbols, G005_GameManager hub)
        : base(cell, symbols, hub.Labels)
    {
        Hub = hub;
        spCoin = Face.Symbol;
        goWhirlEft = goCoin.Box("whirl", 0, 0, 0, 0);
        // First among its siblings, so the whirl is drawn behind the symbol.
        goWhirlEft.SiblingIndex = 0;
        goWhirlEft.Picture("g005/whirl", -80, -80, 160);
        _ = new Animator(goWhirlEft, Whirls, "whirls");
        esCoin = new EasingScale(goCoin);
        goOpenEft = goCoin.Box("open", 0, 0, 0, 0);
        goOpenEft.Picture("g005/burst", -100, -100, 200);
        _ = new Animator(goOpenEft, Opens, "opens");
        // The timer gets its own node beside goCoin, so it doesn't hang on the coin being active.
        etWait = new EasingTimer(new Node(cell, "wait"));
        goOpenEft.Active = goWhirlEft.Active = false;
    }
}
