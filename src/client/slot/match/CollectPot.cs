using System.Numerics;

namespace Kavora.Client;

/// <summary>What collected symbols fly into. It fills slowly and is there to look at: the server alone decides when it opens the match.</summary>
public abstract class CollectPot : Component
{
    private const float SizeOnStage = 330;
    private const float StepTime = .6f;

    public int iCoinChangeCount = 22;
    public int iCoinCount;

    private readonly MatchCues _cues;
    private readonly Node _glow;
    private Node? _stage;

    /// <param name="place">As large as the picture is to be.</param>
    protected CollectPot(Node place, string picture, int topLevel, MatchCues cues)
        : base(place)
    {
        _cues = cues;
        TopLevel = topLevel;
        var size = place.SizeDelta;
        _glow = EffectKit.WinBeams(place, size.X / 2, size.Y / 2, size.X * 2.6f).Node;
        Figure = place.Figure(picture, 0, 0, size.X);
        Figure.TurnAbout(size.X / 2, Figure.SizeDelta.Y);
    }

    public int Level { get; private set; }

    public int TopLevel { get; }

    /// <summary>The layer on which symbols fly into the pot. It lies over the bars, so it is made later than the pot.</summary>
    [Scene] public ArcFlights flights = null!;

    protected Node Figure { get; }

    /// <summary>The place of the chest beside the reels.</summary>
    public static Node Beside(Node screen, int rows, float height = 168)
    {
        float top = new ReelForm(5, rows, jackpotReel: false, upright: true).Top;
        return screen.Box("collect-pot", 0, 0, 168, height)
            .Stands(new Place(1108, 566 - height, 168, height), new Place(450, top - 40 - height * 1.1f, 168, height, 1.1f));
    }

    /// <summary>Lets something fly into the pot from each of these places. They count one by one, or together as one.</summary>
    public void Collect(IReadOnlyList<Vector2> places, float waits, float flies, bool countsEach = true)
    {
        foreach (var (at, place) in places.Index())
        {
            _cues.FlyOff.Play();
            flights.Send(
                place,
                Node.ToWorld(new Vector2(Node.Box.CenterX, Node.Box.CenterY + Node.Box.H / 5)),
                waits,
                flies,
                countsEach || at == 0 ? Take : null);
        }
    }

    /// <summary>
    /// Shows the level that the pot has reached and climbs to the last, each for so many seconds. A pot that is full already has a time of
    /// its own.
    /// </summary>
    /// <param name="step">For each level.</param>
    /// <param name="whenFull">For the last one alone.</param>
    /// <param name="least">An emptier pot begins here.</param>
    public IEnumerator<Wait> Fill(float step, float whenFull, int least = 0)
    {
        yield return Wait.While(() => flights.IsFlying);
        float seconds = Level < TopLevel ? step : whenFull;
        for (int level = Math.Max(Level, least); level <= TopLevel; level++)
        {
            SetLevel(level);
            Stir();
            yield return seconds;
        }
    }

    /// <summary>Brings the pot to the middle of the darkened screen, where it names the match until it is emptied.</summary>
    public void StepForward()
    {
        _stage = new Node(Node.Parent!, "match-stage") { Alpha = 0 };
        _stage.SiblingIndex = Node.SiblingIndex;
        PanelKit.Dim(_stage);
        PanelKit.Ribbon(_stage, "", 320, 484, 640, new Place(96, 850, 528, 120)).Says("match_title");
        World.Tweens.Fade(_stage, 1, StepTime);
        var middle = new Node(_stage, "middle").Stands(new Place(640, 330, 0, 0), new Place(360, 696, 0, 0));
        World.Tweens.Shift(Node, (middle.WorldPosition - Node.WorldPosition) * World.PixelsPerUnit, StepTime).Eased(Ease.InOut);
        World.Tweens.Stretch(Node, new Vector2(SizeOnStage / Node.SizeDelta.X / Node.Scale.X), StepTime).Eased(Ease.OutBack);
    }

    /// <summary>Lets the pot shine and shake until it is emptied.</summary>
    public virtual void Overflow()
    {
        _glow.Active = true;
        World.Tweens.Kill(Figure);
        Figure.Stretch = new Vector2(1.12f, .92f);
        World.Tweens.Stretch(Figure, new Vector2(.96f, 1.14f), .16f).Eased(Ease.InOut).Loops(-1, true);
    }

    public virtual void Empty()
    {
        _stage?.Destroy();
        _stage = null;
        Node.Calm();
        Node.Shift = Vector2.Zero;
        Figure.Calm();
        _glow.Active = false;
        iCoinCount = 0;
        SetLevel(0);
    }

    protected abstract void Show(int level);

    /// <summary>Something has arrived in the pot.</summary>
    protected virtual void Take()
    {
        _cues.FlyIn.Play();
        Count();
    }

    protected void Count()
    {
        Stir();
        if (++iCoinCount % iCoinChangeCount == 0)
        {
            SetLevel(Math.Min(Level + 1, TopLevel));
        }
    }

    /// <summary>The parts of the pot's picture whose names begin so, in drawing order.</summary>
    protected IEnumerable<Node> Parts(string name) => PartsOf(Figure, name);

    protected static IEnumerable<Node> PartsOf(Node figure, string name) => figure.Children.Where(part => part.Name.StartsWith(name, StringComparison.Ordinal));

    protected override void OnCreated() => Empty();

    protected void SetLevel(int level) => Show(Level = level);

    /// <summary>The pot gives way: it has taken something in, or climbed a level.</summary>
    protected virtual void Stir()
    {
        World.Tweens.Kill(Figure);
        Figure.Stretch = new Vector2(1.14f, .86f);
        World.Tweens.Stretch(Figure, Vector2.One, .5f).Eased(Ease.OutElastic);
    }
}
