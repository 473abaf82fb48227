/*
 * Builds the scene of an arrival once, in the constructor, and hands out the nodes to be moved as
 * properties. Dress comes first for each arrival: it sets picture, prize text and either star or
 * crown, and hides paper left by an earlier one. Burst then ends the suspense and sets off sound,
 * flash, ring, coins and, for the last building, the paper. Both need the same isLast, or crown
 * and paper disagree.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>What is seen when a building of a map is reached, from below: dark, light, coins, the building with its gate, the walker, the prize.</summary>
internal sealed class MapArrivalView
{
    /// <summary>Of the building.</summary>
    public static readonly Vector2 Middle = new(0, 90);

    /// <summary>How far above its place the prize comes out.</summary>
    public const float GateHeight = 140;

    private const float Size = 420;
    private const float GateWidth = 148;
    private const float GateTall = 160;
    private const float LeafWidth = 50;
    private const float LeafTall = 131;
    /// <summary>
    /// Counted up from the gate's foot: the leaves begin 160 - 135 = 25 below its top.
    /// </summary>
    private const float LeafTop = 135;
    private const float GateBelow = 8;

    private readonly FittedImage _building;
    private readonly Label _word;
    private readonly Node _star;
    private readonly Node _crown;
    private readonly Node _paper;
    private readonly OneShot _flash;
    private readonly OneShot _ring;
    private readonly SoundSource _burst;

    public MapArrivalView(Node on, MapLand land)
    {
        Dark = new Node(on, "dark").Fill();
        _ = new Image(Dark, on.World.Art.White) { Color = PanelKit.Dark.Fade(.8f), Hit = true };
        var stage = new Node(on, "stage").Stands(new Place(640, 370, 0, 0, 1.05f), new Place(360, 600, 0, 0, 1.32f));
        Light = new Node(stage, "light");
        EffectKit.WinLight(Light, 0, 0, 1400, 1400);
        EffectKit.WinBeams(Light, 0, 0, 1200, .85f).Node.Get<Animator>()!.Speed = 24 / 18f;
        // The f keeps this a fraction, about .92; as whole numbers 24 / 26 would be 0 and the
        // beams would stand still.
        EffectKit.WinBeams(Light, 0, 0, 840, .85f, back: true).Node.Get<Animator>()!.Speed = 24 / 26f;
        Coins = EffectKit.CoinFountain(stage, 0, -60, 26, playsAtOnce: false);

        Building = new Node(stage, "building") { SizeDelta = new Vector2(Size) };
        Body = new Node(Building, "body") { Pivot = new Vector2(.5f, 0) }.Fill();
        _building = new FittedImage(new Node(Body, "picture").Fill(), on.World.Art.White);
        // Turned about the middle of its lower edge, so that Dress can place it by its foot alone.
        Gate = Body.Box("gate", (Size - GateWidth) / 2, 0, GateWidth, GateTall).TurnAbout(GateWidth / 2, GateTall);
        Gate.Picture("road/gate", 0, 0, GateWidth, GateTall);
        Leaves = [AddLeaf(-1), AddLeaf(1)];
        Walker = stage.Box("walker", -262, 6, 124, 124);
        _ = new FittedImage(new Node(Walker, "figure").Fill(), land.Walker);

        _flash = OneShotKit.Flash(stage, 0, 60, 420);
        _ring = EffectKit.WinRing(stage, 0, 0, 260);
        // Hangs on the root, not on the stage, so it needs its own place in each form: (720 -
        // 1280) / 2 = -280 centres it upright.
        _paper = new Node(on, "paper").Stands(new Place(0, -40, 0, 0), new Place(-280, -40, 0, 0));
        EffectKit.Confetti(_paper, 0, 0, 1280, 1100, 40);
        var prize = Prize = new Node(stage, "prize") { SizeDelta = new Vector2(560, 250) };
        prize.OnForm(upright => (prize.Scale, prize.Position) = upright ? (new Vector2(.9f), new Vector2(0, -235)) : (new Vector2(.92f), new Vector2(0, -200)));
        Prize.Picture("road/prize", 0, 0);
        _word = Prize.Text("", 280, 137, new TextLook(72, Face.Gold, 11), fit: 372);
        _star = Prize.Picture("road/star", 230, 0).Node;
        Suspense = new SoundSource(new Node(on, "suspense"), on.World.Sounds["kit/anticipation-drum-short"]);
        _burst = new SoundSource(new Node(on, "burst"), on.World.Sounds["kit/coin-burst"]);
        _crown = Prize.Picture("road/crown", 210, -14, 140).Node;
    }

    public Node Dark { get; }

    public Particles Coins { get; }

    /// <summary>Heard until the gate opens.</summary>
    public SoundSource Suspense { get; }

    public Node Light { get; }

    public Node Building { get; }

    /// <summary>Stands on its foot.</summary>
    public Node Body { get; }

    public Node Gate { get; }

    public Node[] Leaves { get; }

    public Node Walker { get; }

    public Node Prize { get; }

    public void Dress(Picture building, string prize, bool isLast)
    {
        _building.Picture = building;
        _word.Text = prize;
        (_star.Active, _crown.Active, _paper.Active) = (!isLast, isLast, false);

        // The gate stands in the picture, which may be lower than it is wide.
        float foot = (Size + Size * Math.Min(1, building.Height / building.Width)) / 2 + GateBelow;
        // The foot is counted down from the top of Body, hence the minus. A square or taller
        // picture gives (420 + 420) / 2 + 8 = 428; a lower one ends higher in the box, and the
        // gate rises with it.
        Gate.Position = new Vector2(Size / 2, -foot);
    }

    /// <summary>Light, coins, and for the last building of a map paper.</summary>
    public void Burst(bool isLast)
    {
        Suspense.Stop();
        _burst.Play();
        _flash.Play();
        _ring.Play();
        Coins.Play();
        _paper.Active = isLast;
    }

    private Node AddLeaf(int side)
    {
        // The right leaf is the mirror image of the left one; each turns about the outer edge.
        var hinge = Gate.Box("leaf", GateWidth / 2 + side * LeafWidth, GateTall - LeafTop, 0, 0);
        // The mirroring sits on the wing, which leaves the scale of the hinge free. The hinges lie
        // at 74 - 50 = 24 and 74 + 50 = 124, and both leaves reach inward to 74, where they meet.
        var leaf = new Node(hinge, "wing") { Scale = new Vector2(-side, 1) };
        leaf.Picture("road/leaf", 0, 0, LeafWidth, LeafTall);
        return hinge;
    }
}
