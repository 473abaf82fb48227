/*
 * Builds one board piece from layers under a single node and moves it between its states. After
 * construction, Init lays the piece face down with its button locked; ShowResult then fills in the
 * jackpot and plays the turn, and Finish lights a winner or darkens a loser. The stored result
 * tells the state: FaceDown until ShowResult puts a jackpot number there. The movements come from
 * clip sets that find the layers by node name.
 */
namespace Kavora.Client;

/// <summary>One of the pieces of a jackpot match. It waits face down and turns into the gem of its jackpot.</summary>
public class MatchPiece : ISelectObjBase_UGUI
{
    private const float GemSize = 84;
    private const float TurnTime = .5f;
    /// <summary>
    /// Jackpots count from 0, so -1 can't be mistaken for one. A piece told to show -1 would still
    /// count as not turned.
    /// </summary>
    private const int FaceDown = -1;

    private static readonly Color Lost = new(.45f, .42f, .55f);

    private static readonly ClipSet TurnsRound = Turning(Moves.ScaleX);
    private static readonly ClipSet TipsOver = Turning(Moves.ScaleY);

    private readonly Animator _motion;
    private readonly Node _glow;
    private readonly Image _gem;
    private readonly Label _name;
    private readonly OneShot _burst;
    private readonly List<Visual> _dimmed;

    /// <param name="tipsOver">The piece turns head over heels, not round like a card.</param>
    public MatchPiece(Node node, House house, Action picked, bool tipsOver = false)
        : base(node)
    {
        var pieces = house.List.Pieces!;
        var (width, height) = (pieces.In("wide")[0].W, pieces.In("wide")[0].H);
        _glow = EffectKit.WinBeams(node, 0, 0, width * 1.9f).Node;
        AddSide("cover");
        var face = AddSide("open");
        // The tracks in Turning look for "face" and, below it, "face/gem". Renaming either node
        // here without changing the tracks would leave them without their target.
        face.Name = "face";
        _gem = face.Picture("slot-kit/gem-none", (width - GemSize) / 2, (height - GemSize) / 2 + pieces.Drop, GemSize);
        _gem.Node.Name = "gem";
        _name = face.Text("", width / 2, height - 10, new TextLook(26, Edge: 6), fit: width);
        // Gathered before the burst and the touch area are added, so recolouring leaves those two
        // alone. Otherwise Init would paint the clear touch image white, over the piece.
        _dimmed = node.FindAll<Visual>();
        _burst = OneShotKit.Flash(node, 0, 0, width * 1.6f, .6f);
        var touch = node.Box("touch", -width / 2, -height / 2, width, height);
        _ = new Image(touch, World.Art.White) { Color = Color.Clear, Hit = true };
        m_btnObj = new Button(touch) { CarriesOn = true };
        m_btnObj.AddClick(picked);
        _motion = new Animator(node, tipsOver ? TipsOver : TurnsRound);

        Node AddSide(string side) => node.Picture($"{house.Group}/{side}", -width / 2, -height / 2, width, height).Node;
    }

    public bool IsTurned => m_iObjResult != FaceDown;

    /// <summary>The piece has been touched, whether or not it shows anything yet.</summary>
    public bool IsTaken { get; set; }

    /// <param name="jackpot">0 is the smallest.</param>
    public static string NameOf(int jackpot) => JackpotKit.NameOf(JackpotNames.LevelOf(jackpot)).ToUpperInvariant();

    /// <summary>
    /// Leaves the button locked, so whoever starts the picking has to make it interactable. White
    /// takes back the tint that Finish gave to a loser.
    /// </summary>
    public override void Init()
    {
        m_iObjResult = FaceDown;
        m_btnObj.Interactable = _glow.Active = IsTaken = false;
        _dimmed.ForEach(part => part.Color = Color.White);
        _motion.Play("rest", 0);
    }

    public void Wiggle()
    {
        // The wiggle clip holds the face at scale 0, so it must not run on a piece that already
        // shows its gem.
        if (m_btnObj.Interactable)
        {
            _motion.Play("wiggle", 0);
        }
    }

    /// <summary>
    /// Gem and name can be changed at once because the face has no width or height until .2 seconds
    /// into the turn. IsTurned is true from the call on, not from the end of the movement.
    /// </summary>
    public void ShowResult(int jackpot, bool bursts)
    {
        m_iObjResult = jackpot;
        _gem.Picture = JackpotKit.GemOf(World, JackpotNames.LevelOf(jackpot));
        _name.Text = NameOf(jackpot);
        _motion.Play("turn", 0);
        if (bursts)
        {
            _burst.Play();
        }
    }

    /// <summary>Lets the piece glow: one more of its kind wins.</summary>
    public void Glow() => _glow.Active = true;

    public void Finish(bool hasWon)
    {
        _glow.Active = hasWon;
        if (hasWon)
        {
            _motion.Play("win", 0);
        }
        else
        {
            _dimmed.ForEach(part => part.Color = Lost);
        }
    }

    /// <summary>
    /// Each pair is a time in seconds and a value. In the turn the cover shrinks to 0 by .2, and
    /// only then does the face grow, to 1.15 at .4 and back to 1 at .5, so the two sides are not
    /// seen together.
    /// </summary>
    private static ClipSet Turning(Moves side) => new(
        "match-piece",
        new Clip("rest", 1, false, new Track("face", side, (0, 0), (1, 0))),
        new Clip("wiggle", .7f, false,
            new Track("face", side, (0, 0), (.7f, 0)),
            new Track("cover", Moves.Angle, (0, 0), (.12f, 10), (.28f, -10), (.44f, 6), (.7f, 0)),
            new Track("cover", Moves.Scale, (0, 1), (.25f, 1.1f), (.7f, 1))),
        new Clip("turn", TurnTime, false,
            new Track("cover", side, (0, 1), (.2f, 0), (TurnTime, 0)),
            new Track("face", side, (0, 0), (.2f, 0), (.4f, 1.15f), (TurnTime, 1))),

        // The gem alone swells: the face would cover the name above it.
        new Clip("win", .7f, true,
            new Track("cover", side, (0, 0), (.7f, 0)),
            new Track("face", Moves.Scale, (0, 1), (.7f, 1)),
            new Track("face/gem", Moves.Scale, (0, 1), (.35f, 1.3f), (.7f, 1))));
}
