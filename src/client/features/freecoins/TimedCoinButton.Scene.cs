/*
 * Builds the face shared by the timed coin buttons: the plate, two coin pictures, sparks, a bar
 * with time and amount, the collect button and the multiplier badges. The constructor creates the
 * parts in drawing order and stores those that the rest of the class moves or fills. Line, Mover,
 * Coin and Sparks are its helpers.
 */
using System.Numerics;

namespace Kavora.Client;

public abstract partial class TimedCoinButton : Component
{
    private const int MultiplierLevels = 6;
    private const float Width = 114;
    /// <summary>
    /// Buttons stand 164 apart, which leaves 16 between them: place 0 begins at 12, place 1 at 176.
    /// </summary>
    private const float Height = 148;

    /// <summary>
    /// The tracks find their target by the name "coin", which Coin gives to the picture inside its
    /// holder. ScaleX passes through -1 at .25, so the coin seems to turn over, and is back at 1 by
    /// .4.
    /// </summary>
    private static readonly ClipSet Motion = new(
        "free-coins",
        new Clip("loop", 1, true),
        new Clip(
            "click",
            .6f,
            false,
            new Track("coin", Moves.ScaleX, (0, 1), (.1f, 1.15f), (.25f, -1), (.4f, 1), (.6f, 1)),
            new Track("coin", Moves.ScaleY, (0, 1), (.1f, .85f), (.3f, 1.12f), (.6f, 1)),
            new Track("coin", Moves.Y, (0, 0), (.1f, -4), (.3f, 12), (.6f, 0, Ease.In))));

    /// <param name="on">The lobby's left edge.</param>
    /// <param name="place">The button's number from the top, from 0.</param>
    /// <param name="icon">What the coins lie in.</param>
    protected TimedCoinButton(Node on, int place, string icon)
        : base(RowKit.Plate(on, 12, 12 + place * 164, Width, Height))
    {
        Node.Name = GetType().Name;
        // The whole plate takes clicks with the same handler as the green button below.
        new Button(Node, Node.Get<Image>()).AddClick(OnBtnClick);
        coinIcon = Coin(Node, icon, "still");
        var moving = Coin(Node, icon, "moving");
        coinSkeleton = new Figure(moving, Motion);
        m_CollectFx = Sparks(Node);
        m_TimeBarObj = Node.Bar("kit/progress-track", 6, 106, 102, 35).Node;
        var window = new Node(m_TimeBarObj, "window").Fill();
        // The mask cuts off whatever part of the two lines lies outside the bar while they slide.
        _ = new RectMask(window);
        m_TimeMove = Line(window, TimeX, 0, TimeX, 66);
        m_FreeCoinMove = Line(window, AmountX, Above, 0, 92);
        m_Clock = m_TimeMove.Node.Picture("kit/clock", -26, -2, 28).Node;
        var collect = ButtonKit.Long(Node, Tone.Green, "", -2, 102, 118, 46, OnBtnClick, 21).Says("lobby_collect");
        m_CollectBarObj = collect.Node;
        // The condition is read anew at each Play, so the call follows the present state of
        // _canCollect.
        Call = new ReadyCall(moving, collect, new Vector2(94, 22), () => _canCollect);
        _amount = Node.Box("amount", 4, 82, 106, 24);
        m_FreeCoinText = new TwinNumber(_amount, m_FreeCoinMove.Node.Get<Label>()!);
        _ = new Label(_amount, new TextLook(22, Face.Gold, 4.5f)) { FitWidth = -1 };
        _factor = BadgeKit.Word(Node, "", 66, -8, 56);
        m_MultiplierMove = Mover(Node.Box("multiplier", 27, 54, 60, 40));
        // Six badges lie on the same spot of one mover; the array keeps the parent of each word,
        // not the word itself.
        m_MultiplierObj = [.. Enumerable.Range(0, MultiplierLevels).Select(_ => BadgeKit.Word(m_MultiplierMove.Node, "", -9, 1).Node.Parent!)];
    }

    /// <summary>Calls the player while the coins can be fetched.</summary>
    public ReadyCall Call { get; }

    /// <summary>A line for the time or the amount, of which one shows at a time.</summary>
    /// <param name="middle">Where the line's middle is seen, whatever its place.</param>
    private static EasingMove Line(Node on, float x, float y, float middle, float width)
    {
        var line = new Node(on, "line") { SizeDelta = new Vector2(width, 24), Position = new Vector2(x, y) };
        // Shifts the pivot so that the line's middle is seen at the wanted place although its
        // position is x. With x 23, middle 0 and width 92 the pivot is .75, and the line reaches
        // from -46 to 46.
        line.Pivot = new Vector2(.5f + (x - middle) / width, .5f);
        _ = new Label(line, new TextLook(18, Edge: 3)) { FitWidth = -1 };
        return Mover(line);
    }

    private static EasingMove Mover(Node node) => new(node) { actType = GamePauseSystem.ActType.HighestLevel };

    private static Node Coin(Node on, string icon, string name)
    {
        var holder = on.Box(name, 12, 4, 90, 84);
        // The picture is a child, so the click clip moves it while ReadyCall rocks the holder, and
        // neither overwrites the other.
        _ = new FittedImage(new Node(holder, "coin").Fill(), on.World.Art[icon]);
        return holder;
    }

    private static Node Sparks(Node on)
    {
        var node = on.Box("sparks", 57, 50, 0, 0);
        EffectKit.Rays(node, 0, 0, 170, .6f);
        _ = EffectKit.Sparks(node, 24, new Vector2(10, 26), new Vector2(40, 130));
        // The coins are built earlier, so the sparks must become the first sibling to be drawn
        // behind them.
        node.SiblingIndex = 0;
        return node;
    }
}
