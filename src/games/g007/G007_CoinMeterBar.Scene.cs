/*
 * Builds the meter's effects in the constructor: a ring of pearls, a gleam over the fill and a
 * glow behind the map symbol. The rest of the class plays the gleam when the bar moves and lights
 * the glow when a building is reached, while a landing pearl plays the ring itself.
 */
namespace Kavora.Games.G007;

public sealed partial class G007_CoinMeterBar
{
    private const float EffectTime = 1.2f;
    private const int SmallPearls = 7;

    private static readonly Clip Scatters = new(
        "scatters",
        EffectTime,
        false,
        new Track("", Moves.Scale, (0, .3f), (EffectTime, 1.3f, Ease.Out)),
        new Track("", Moves.Angle, (0, 0), (EffectTime, -50)),
        new Track("", Moves.Alpha, (0, 1), (.7f, 1), (EffectTime, 0)));

    private static readonly Clip Gleams = new("gleams", EffectTime, false, new Track("", Moves.Alpha, (0, 0), (.2f, 1), (.5f, .4f), (.7f, 1), (EffectTime, 0)));

    public G007_CoinMeterBar(Node on, SlotStage stage, G007_GameManager hub)
        : base(on, stage, hub, hub.gameData, StyleOf(hub.soundSystem), "g007_meter")
    {
        _hub = hub;
        var gift = Start.Box("gift", 23, 23, 0, 0);
        for (int pearl = 0; pearl < SmallPearls; pearl++)
        {
            // Spreads the pearls evenly on a circle of radius 42, about 51 degrees apart. Taking
            // off 9, half a pearl's size of 18, centres each on its spot, so the first has its
            // corner at (33, -9).
            var (sin, cos) = MathF.SinCos(MathF.Tau * pearl / SmallPearls);
            gift.Picture(G007_CoinCollectAni.Pearl, 42 * cos - 9, 42 * sin - 9, 18);
        }

        goFxGift = new OneShot(gift, Scatters);
        var shine = new Node(Fill, "shine").Fill();
        _ = new Image(shine, World.Art.White) { Color = Color.Hex(0xFFE3F1, .8f), Blend = Blend.Add };
        goFxCoinBarShine = new OneShot(shine, Gleams);
        goFxMapSymbol = Node.Box("glow", 0, 0, 0, 0).Stands(new Place(1177, 135, 0, 0), new Place(643, StageKit.UprightTop(stage.Rows) - 65, 0, 0));
        EffectKit.WinBeams(goFxMapSymbol, 0, 0, 280, .8f);
        (goFxMapSymbol.SiblingIndex, goFxMapSymbol.Active) = (0, false);
    }
}
