/*
 * Builds the meter's effects on top of a finished view: the sparkle, the coin fountain, the gold
 * flash over the fill, and the swing of the map button with its rest timer.
 */
namespace Kavora.Games.G005;

public sealed partial class G005_CollectBar
{
    private static readonly ClipSet Gold = new(FillMotion, new Clip(FillMotion, 1, false, new Track("", Moves.Alpha, (0, 0), (.2f, 1), (1, 0))));
    /// <summary>
    /// Each swing is smaller than the last, 7, -6, then 4 degrees, and it ends upright at 0.
    /// </summary>
    private static readonly ClipSet Swing = new("swing", new Clip("swing", 1.2f, false, new Track("", Moves.Angle, (0, 0), (.2f, 7), (.5f, -6), (.8f, 4), (1.2f, 0))));

    /// <param name="view">The meter on the screen.</param>
    /// <param name="jade">The button that opens the map.</param>
    public G005_CollectBar(MeterView view, Node jade)
        : base(view)
    {
        goUnLockEft = view.Start.Box("open", 23, 23, 0, 0);
        EffectKit.Sparkle(goUnLockEft, 0, 0, 50);
        pscBarEft = EffectKit.CoinFountain(view.Start.Box("coins", 23, 10, 0, 0), 0, 0, 8, false);
        var gold = view.Fill.Node.Box("gold", 0, 0, 1, 1).Fill();
        _ = new Image(gold, view.Node.World.Art.White) { Color = Color.Hex(0xFFF3B0, .8f), Blend = Blend.Add };
        // Stays hidden until the meter moves; otherwise the bright layer would lie over the fill
        // from the start.
        gold.Active = false;
        anictrlCoinCollectIn = new AnimatorCtrl(gold) { animator = new Animator(gold, Gold) };
        etJadeAniLoopWait = new EasingTimer(new Node(view.Node, "jade-rests"));
        anicJade = new AnimatorCtrl(jade) { animator = new Animator(jade, Swing) };
    }
}
