using System.Numerics;

namespace Kavora.Games.G011;

public sealed partial class G011_Voltaris
{
    private readonly SpinsLeftSign _sign;
    private readonly OneShot _refill;
    private readonly Label _winName;
    private readonly OneShot _added;
    private readonly Node _trail;

    internal G011_Voltaris(Node screen, G011_GameManager hub, ReelsView view)
        : base(new Node(screen, "respin").Fill())
    {
        g011gm = hub;
        var coins = view.NewLayer("locked-coins");
        listCoinAni = [.. CellColumns.All.Select(cell => new G011_VoltarisCoin(view.OnCell(coins, cell / CellColumns.Rows, cell % CellColumns.Rows), view.Symbols))];
        _sign = SpinsLeftSign.Build(Node);
        _sign.Node.Stands(new Place(440, 112, 400, 40), new Place(160, 446, 400, 40));
        _refill = OneShotKit.Sweep(_sign.Node, 0, 20, 400, .6f);

        goWinGroup = Node.Box("counter", 0, 0, 224, 130).Stands(new Place(7, 310, 224, 130), new Place(214, 270, 224, 130, 1.3f));
        _added = OneShotKit.Payout(goWinGroup, 112, 70, 340);
        goWinGroup.Bar("kit/row-nineslice", 0, 0, 224, 130);
        _winName = goWinGroup.Text("", 112, 32, Looks.Name, fit: 190);
        naniVoltarisWin = new NumberAnimation_UGUI(BarKit.Field(goWinGroup, 10, 56, 204, 60).TextInside("", Looks.Amount).Node);
        goGrandEft = new Node(view.NewLayer("grand"), "shine") { Active = false };
        EffectKit.Rays(goGrandEft, 0, 0, 900, .6f);
        EffectKit.Sparks(new Node(goGrandEft, "sparks"), 60, new Vector2(30, 70), new Vector2(60, 200), new Vector2(680, 400));
        _trail = Node.Box("trail", 0, 0, 0, 0);
        EffectKit.Sparks(new Node(_trail, "sparks"), 80, new Vector2(20, 44), new Vector2(20, 90));
        _trail.Picture("kit/coin", -28, -28, 56);
        goWinGroup.Active = _trail.Active = false;
    }
}
