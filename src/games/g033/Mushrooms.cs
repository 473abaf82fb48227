/*
 * Lays out eighteen mushrooms as buttons and runs the pick bonus on them. Init closes them all and
 * raises a block; AskForPick lowers it, waits until a click has filled _picked, raises it again
 * and hands the place to its caller. Uncover opens one place, and ShowRemainingCollect opens those
 * still closed through the same method. A button's Interactable flag is the shared record of which
 * mushrooms are closed: Uncover clears it, Init sets it.
 */
namespace Kavora.Games.G033;

/// <summary>The mushrooms of the pick bonus on their glade, and what has been found under them.</summary>
internal sealed class Mushrooms : Component
{
    private const int Columns = 6;
    private const int Count = 18;
    private const float Size = 132;
    private const float IdleTime = 1.2f;
    /// <summary>
    /// A draw from 0 to 1 must reach this for a mushroom to stir, so about one closed mushroom in
    /// four does so at each turn.
    /// </summary>
    private const float MaxProbability = .75f;
    private const float FadeTime = .667f;

    private static readonly ClipSet Motion = new(
        "mushroom",
        new Clip("rest", .1f),

        // The cap is lifted off, and all of it is gone.
        new Clip("Active", .9f, false,
            new Track("", Moves.ScaleY, (0, 1), (.12f, .8f), (.25f, 1.15f), (.4f, 1)),
            new Track("cap", Moves.Y, (.12f, 0), (.5f, 90, Ease.Out), (.9f, 50, Ease.In)),
            new Track("cap", Moves.Angle, (.12f, 0), (.9f, -130)),
            new Track("cap", Moves.Alpha, (.5f, 1), (.85f, 0)),
            new Track("stem", Moves.ScaleY, (.2f, 1), (.5f, .1f, Ease.In)),
            new Track("stem", Moves.Alpha, (.3f, 1), (.5f, 0))),
        new Clip("Loop", .9f, false,
            new Track("", Moves.ScaleX, (0, 1), (.15f, 1.08f), (.4f, .95f), (.7f, 1)),
            new Track("", Moves.ScaleY, (0, 1), (.15f, .9f), (.4f, 1.1f), (.7f, 1)),
            new Track("cap", Moves.Angle, (.1f, 0), (.3f, 9), (.55f, -7), (.9f, 0))));

    private readonly List<Spot> _spots = [];
    private readonly Image _block;
    private readonly Node _prompt;
    /// <summary>
    /// Null until a click has come; 0 cannot stand for that, since it is the first mushroom's
    /// place.
    /// </summary>
    private int? _picked;

    public Mushrooms(Node on, SlotTheme theme)
        : base(new Node(on, "glade").Stands(new Place(372, 140, 900, 460), new Place(4, 606, 900, 460, .79f)))
    {
        Node.Picture(theme.Own("glade"), 0, 0);
        for (int i = 0; i < Count; i++)
        {
            // Each click handler needs its own copy: the loop's variable is shared, and after the
            // loop every handler would report 18.
            int place = i;
            var (row, column) = Math.DivRem(i, Columns);
            // Odd rows stand 6 further right. Place 8 is row 1, column 2, so its corner is at 322,
            // 154.
            var spot = Node.Box("spot", 34 + column * 141 + row % 2 * 6, 18 + row * 136, Size, Size);
            var find = new FittedImage(spot.Box("find", 8, 12, Size - 16, Size - 16), World.Art[WoodSymbols.PictureOf(WoodSymbols.Skull)]);
            var figure = spot.Figure(theme.Own("mushroom"), 0, 0, Size);
            figure.TurnAbout(Size / 2, Size);
            _ = new Image(spot.Box("touch", 0, 0, Size, Size), World.Art.White) { Color = Color.Clear, Hit = true };
            var button = new Button(spot) { CarriesOn = true };
            // The first click counts; further ones leave _picked as it is until AskForPick clears
            // it.
            button.AddClick(() => _picked ??= place);
            _spots.Add(new Spot(button, new Animator(figure, Motion, "rest"), find));
        }

        EffectKit.Sparks(Node.Box("fireflies", 450, 230, 0, 0), 5, new(12, 34), new(6, 40), new(880, 420));
        _block = new Image(new Node(Node, "block").Fill(), World.Art.White) { Color = Color.Clear, Hit = true };
        _prompt = new Node(on, "prompt") { Active = false }.Stands(new Place(822, 142, 0, 0), new Place(528, 450, 0, 0, .72f));
        _prompt.Text("", 0, 0, new TextLook(44, Face.Gold, 10), fit: 700).Says("g033_pick");
    }

    public void Init()
    {
        // Undoes what Uncover and ShowRemainingCollect leave behind, such as a find's alpha of .5.
        foreach (var spot in _spots)
        {
            (spot.Cap.Node.Active, spot.Button.Interactable) = (true, true);
            spot.Cap.Play("rest", 0);
            (spot.Find.Node.Active, spot.Find.Node.Alpha) = (false, 1);
        }

        ShowOrHideBlock(true);
    }

    /// <summary>Some mushrooms stir as long as the player thinks.</summary>
    public IEnumerator<Wait> AskForPick(Action<int> picked)
    {
        // Cleared before the wait, or the choice of the last round would end it at once.
        _picked = null;
        ShowOrHideBlock(false);
        var idle = Run(WaitMushroomLoop());
        yield return Wait.Until(() => _picked is not null);
        // The idle loop has no end of its own, so it must be stopped here.
        idle.Stop();
        ShowOrHideBlock(true);
        picked(_picked!.Value);
    }

    /// <summary>Opens a mushroom; the answer is what was found.</summary>
    public Node Uncover(int place, Gs.Prize prize, bool moves)
    {
        var (button, cap, find) = _spots[place];
        button.Interactable = false;
        find.Picture = World.Art[WoodSymbols.PictureOf(WoodSymbols.Of(prize))];
        find.Node.Active = true;
        // Without movement the mushroom vanishes at once; otherwise it stays for the clip that
        // lifts its cap off.
        cap.Node.Active = moves;
        if (moves)
        {
            cap.Play("Active", 0);
            find.Node.PopIn(.8f);
        }

        return find.Node;
    }

    /// <summary>What was not picked shows paler than what was.</summary>
    public IEnumerator<Wait> ShowRemainingCollect(IEnumerable<Gs.Prize> prizes)
    {
        // FindAll makes its list before the loop, so Uncover may clear the flags meanwhile. Zip
        // ends with the shorter side: mushrooms beyond the last prize stay closed.
        foreach (var (spot, prize) in _spots.FindAll(spot => spot.Button.Interactable).Zip(prizes))
        {
            var find = Uncover(_spots.IndexOf(spot), prize, true);
            find.Alpha = 0;
            World.Tweens.Fade(find, .5f, FadeTime);
        }

        yield return FadeTime + 1;
    }

    private void ShowOrHideBlock(bool bBlock)
    {
        _block.Node.Active = bBlock;
        _prompt.Active = !bBlock;
        if (bBlock)
        {
            _prompt.Calm();
        }
        else
        {
            _prompt.Pulse(1.1f, .9f);
        }
    }

    private IEnumerator<Wait> WaitMushroomLoop()
    {
        while (true)
        {
            yield return IdleTime;
            foreach (var spot in _spots.Where(spot => spot.Button.Interactable && World.Random.Range(0f, 1f) >= MaxProbability))
            {
                spot.Cap.Play("Loop", 0);
            }
        }
    }

    private sealed record Spot(Button Button, Animator Cap, FittedImage Find);
}
