/*
 * Tells the number of wilds in fading words and brings the wisp in as they vanish. SetResult must
 * come before ShowIn, which starts both clips at the same moment; only the keys inside the clips
 * put one after the other. The throws and the hiding come from the base class.
 */
namespace Kavora.Games.G041;

/// <summary>The blue emblem. It first tells how many wilds it will throw, then bears their wisp.</summary>
public sealed class G041_WildHitHexagon : G041_WildHitBase
{
    private static readonly Clip Telling = new("tell", 1.5f, false,
        new Track("", Moves.Alpha, (0, 0), (.3f, 1), (1.3f, 1), (1.5f, 0)),
        new Track("", Moves.Scale, (0, .6f), (.3f, 1, Ease.OutBack), (1.3f, 1), (1.5f, .95f)));

    /// <summary>
    /// The wisp stays unseen until 1.4, while the words fade from 1.3 to 1.5, so the two cross for
    /// a moment. Change the times of both clips together.
    /// </summary>
    private static readonly ClipSet Following = new(
        "wisp",
        new Clip("follow", 1.7f, false,
            new Track("", Moves.Alpha, (0, 0), (1.4f, 0), (1.5f, 1)),
            new Track("", Moves.Scale, (0, .4f), (1.4f, .4f), (1.7f, 1, Ease.OutBack))));

    private readonly Label _txtWildCount;
    private readonly OneShot _words;
    private readonly Animator _wisp;

    public G041_WildHitHexagon(Node home, G041_GameManager hub)
        : base(home, hub, G041_GameManager.SYMBOL_ID_C1)
    {
        var words = new Node(home, "words");
        _txtWildCount = words.Text("", 0, 6, new TextLook(84, Edge: 12), fit: 110);
        words.Text("", 0, 146, new TextLook(60, Face.Gold, 10), fit: 660).Says("g041_guaranteed");
        _words = new OneShot(words, Telling);
        _wisp = new Animator(Wisp, Following);
    }

    public void SetResult(int count) => _txtWildCount.Set(count);

    public override void ShowIn()
    {
        base.ShowIn();
        _words.Play();
        _wisp.Play("follow", 0);
    }
}
