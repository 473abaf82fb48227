using System.Numerics;

namespace Kavora.Games.G005;

public sealed partial class G005_VoltarisCoin
{
    private static readonly ClipSet Opens = new("opens", new Clip("opens", .6f, false, new Track("", Moves.Scale, (0, .3f), (.25f, 1.3f), (.6f, 1.5f)), new Track("", Moves.Alpha, (0, 1), (.3f, 1), (.6f, 0))));
    private static readonly ClipSet Whirls = new("whirls", new Clip("whirls", 1.4f, true, new Track("", Moves.Alpha, (0, .35f), (.7f, .8f), (1.4f, .35f))));

    /// <summary>In the middle of a cell.</summary>
    public G005_VoltarisCoin(Node cell, SymbolSet symbols, G005_GameManager hub)
        : base(cell)
    {
        Hub = hub;
        goCoin = new Node(cell, "shown");
        goWhirlEft = goCoin.Box("whirl", 0, 0, 0, 0);
        EffectKit.Rays(goWhirlEft, 0, 0, 190, .7f);
        _ = new Animator(goWhirlEft, Whirls, "whirls");
        var coin = new Node(goCoin, "coin") { Scale = new Vector2(World.PixelsPerUnit) };
        face = new FaceView(coin, symbols);
        (spCoin, txtCoin) = (face.Symbol, face.Value);
        esCoin = new EasingScale(goCoin);
        goOpenEft = goCoin.Box("open", 0, 0, 0, 0);
        EffectKit.Rays(goOpenEft, 0, 0, 240);
        _ = new Animator(goOpenEft, Opens, "opens");
        etWait = new EasingTimer(new Node(cell, "wait"));
        goCoin.Active = goOpenEft.Active = goWhirlEft.Active = false;
    }
}
