/*
 * Shows one acorn as closed, opened or shaking. ShowClosed, ShowOpened and Open all go through the
 * private Show, which sets picture, tint, text, lock and motion together, so each call replaces
 * the state before it. PopUp and Rattle only add motion. A press is handed to the callback from
 * the constructor; the acorn keeps no choice itself, and its owner decides which state follows.
 */
namespace Kavora.Games.G004;

/// <summary>An acorn that can be opened. It rocks while it waits for a press.</summary>
public sealed class G004_Bank
{
    public static readonly Color moneyBankGray = Color.Hex(0x656565);

    private static readonly ClipSet Motions = new(
        "bank",
        new Clip("still", 1, true),
        new Clip("wait", 1.6f, true, new Track("", Moves.Angle, (0, 0), (.15f, 7), (.35f, -7), (.5f, 4), (.65f, 0))),
        new Clip("rattle", .16f, true, new Track("", Moves.Angle, (0, 0), (.04f, 10), (.12f, -10), (.16f, 0))),
        new Clip("open", .5f, false, new Track("", Moves.Scale, (0, .7f), (.2f, 1.25f), (.5f, 1))));

    private readonly SlotTheme _theme;
    private readonly Button _button;
    private readonly Image _picture;
    private readonly Animator _motion;
    private readonly Node _lock;
    private readonly Label _prize;
    private readonly OneShot _flash;

    /// <param name="place">The middle of the bank.</param>
    public G004_Bank(Node place, SlotTheme theme, float size, Action pressed)
    {
        _theme = theme;
        Place = place;
        _flash = OneShotKit.Flash(place, 0, 0, size * 2);
        var body = new Node(place, "body");
        _button = ButtonKit.Round(body, theme.Own("bank-closed"), -size / 2, -size / 2, size, pressed);
        _picture = _button.Node.Get<Image>()!;
        _motion = new Animator(body, Motions, "still");
        _lock = place.Picture("kit/lock", size * .08f, size * .02f, size * .4f).Node;
        _prize = place.Text("", 0, size * .24f, new TextLook(size * .32f, Face.Gold), fit: size);
    }

    public Node Place { get; }

    public void ShowClosed(bool isOffered, bool isLocked = false)
    {
        Show("bank-closed", "", isOffered, isOffered ? "wait" : "still");
        // Both lines must come after Show, which clears the button's CarriesOn and hides the lock.
        _button.CarriesOn = isOffered;
        _lock.Active = isLocked;
    }

    public void ShowOpened(bool hasKey, bool isBright) => Show(PictureOf(hasKey), "", isBright, "still");

    /// <summary>
    /// Grows Place from nothing to full size, while the clips move its child body, so both can run
    /// together. Tweens still running on Place are killed first, or a quick second page turn would
    /// leave two of them setting the same stretch.
    /// </summary>
    public void PopUp()
    {
        Place.World.Tweens.Kill(Place);
        Place.Stretch = default;
        Place.World.Tweens.Stretch(Place, new(1), .3f).Eased(Ease.OutBack);
    }

    /// <summary>The bank was chosen, and shakes until it opens.</summary>
    public void Rattle() => _motion.Play("rattle", 0);

    public void Open(bool hasKey, string prize, bool isWon)
    {
        // An acorn that was not won shows its prize too, but grey, still and without the flash.
        Show(PictureOf(hasKey), prize, isWon, isWon ? "open" : "still");
        if (isWon)
        {
            _flash.Play();
        }
    }

    private static string PictureOf(bool hasKey) => hasKey ? "bank-key" : "bank-coins";

    private void Show(string picture, string prize, bool isBright, string motion)
    {
        _picture.Picture = _theme.World.Art[_theme.Own(picture)];
        _picture.Color = _prize.Color = isBright ? Color.White : moneyBankGray;
        _prize.Text = prize;
        _button.CarriesOn = _lock.Active = false;
        // The still clip has no tracks, so it could not undo an angle left by waiting or rattling.
        _motion.ToRest();
        // A random start keeps acorns that wait side by side from rocking in step.
        _motion.Play(motion, motion == "wait" ? _theme.World.Random.Range(0f, 1f) : 0);
    }
}
