/*
 * Holds the coins of the fifteen cells and, for each, a second coin that flies to the win. The
 * constructor makes the fixed coins; AddFlights makes the flying ones and the light behind the
 * win, so it must run before CoinToWinEftAllInit and Send. The lists share one cell number, which
 * is how a coin finds its flight.
 */
namespace Kavora.Games.G005;

/// <summary>The coins of all cells, column by column from the top, and how they fly into the win.</summary>
public sealed partial class G005_VoltarisCoinGroup : Component
{
    /// <summary>
    /// Shortens the one-second flight to about .7 seconds, the time G005_Voltaris.Count waits
    /// before it adds the worth. Change them together.
    /// </summary>
    private const float FliesAtSpeed = 1.43f;
    private const float FlightTime = 1;

    public readonly List<G005_VoltarisCoin> listCoinAni = [];

    public readonly List<Node> listGoCoinAddToWin = [];

    public readonly List<AnimatorCtrl> listCoinAddToWinAniCtrl = [];

    /// <summary>A light behind the win, which flares up when that grows.</summary>
    [Scene] public Node goWinAddEffect = null!;

    public G005_VoltarisCoinGroup(Node node, ReelsView view, G005_GameManager hub)
        : base(node)
    {
        for (int cell = 0; cell < 15; cell++)
        {
            // Division gives the column and the remainder the row: with three rows, cell 7 is
            // column 2, row 1.
            var place = view.OnCell(node, cell / G005_SlotMainGame.VisibleRows, cell % G005_SlotMainGame.VisibleRows, "coin");
            listCoinAni.Add(new G005_VoltarisCoin(place, view.Symbols, hub));
        }
    }

    public void CoinToWinEftAllInit()
    {
        listGoCoinAddToWin.ForEach(coin => coin.Active = false);
        goWinAddEffect.Active = false;
    }

    /// <summary>The flying coins come over everything, so they are added later.</summary>
    internal void AddFlights(Node screen, ReelsView view, Node win)
    {
        goWinAddEffect = new Node(win, "added") { SiblingIndex = 0 };
        EffectKit.Sparks(goWinAddEffect, 50, new(20, 44), new(120, 260), new(500, 50));
        var layer = view.NewLayer("coins-to-win");
        layer.MoveTo(screen);
        for (int cell = 0; cell < listCoinAni.Count; cell++)
        {
            var place = view.OnCell(layer, cell / G005_SlotMainGame.VisibleRows, cell % G005_SlotMainGame.VisibleRows);
            var flight = new Node(place, "flight") { Active = false };
            // Send's tracks move this child by its name. The flight node stays on its cell, so its
            // position remains the start of the way.
            flight.Picture(G005_CoinCollectAni.Coin, -36, -36, 72).Node.Name = "coin";
            listGoCoinAddToWin.Add(flight);
            // Empty for now, as the way depends on where the win stands when the coin is sent.
            listCoinAddToWinAniCtrl.Add(new AnimatorCtrl(flight) { animator = new Animator(flight, new ClipSet("flight")) });
        }
    }

    /// <summary>Sends a cell's coin to the win.</summary>
    internal void Send(int cell)
    {
        var flight = listGoCoinAddToWin[cell];
        flight.Active = true;
        // The tracks move in the flight's own units, so the distance is divided by its scale: 300
        // across at scale 1.5 becomes 200.
        var way = (goWinAddEffect.WorldPosition - flight.WorldPosition) / flight.WorldScale;
        var animator = listCoinAddToWinAniCtrl[cell];
        // Made anew for each flight, because cells differ in their way and the layout may have
        // changed. X slows down while Y speeds up, which bends the path into a curve.
        animator.animator!.Clips = new ClipSet("flight", new Clip(
            "fly",
            FlightTime,
            false,
            new Track("coin", Moves.X, (0, 0), (FlightTime, way.X, Ease.Out)),
            new Track("coin", Moves.Y, (0, 0), (FlightTime, way.Y, Ease.In)),
            new Track("coin", Moves.Scale, (0, 1), (.2f, 1.25f), (FlightTime, .5f)),
            new Track("coin", Moves.Alpha, (0, 1), (FlightTime - .05f, 1), (FlightTime, 0))));
        animator.animator.Speed = FliesAtSpeed;
        animator.Play("fly", 0, 0);
    }

    protected override void OnFirstFrame() => Enabled = false;
}
