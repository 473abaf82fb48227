/*
 * Draws the panel on which the player picks a lion, and plays the dance that follows.
 * G009_SpecialGame calls Open, which shows everything idle and locked, and unlocks the lions with
 * EnableLionButton when its intro is over. A press locks both lions again, starts the dance of the
 * pressed one and of the ball, and only then reports to the special game. Close fades the panel
 * out, which happens when the next feature's first board is answered.
 */
using System.Numerics;

namespace Kavora.Games.G009;

/// <summary>Two dancing lions and the ball between them, over the darkened screen.</summary>
internal sealed class G009_SpecialGameUI
{
    /// <summary>
    /// Length of both dance clips, and also the time the special game waits after a press before it
    /// goes on to the reply. Changing it moves all three together.
    /// </summary>
    public const float LION_HIT_BALL_TIME = 3.7f;

    /// <summary>Seconds from the press until the lion meets the ball.</summary>
    private const float Strikes = 2.6f;

    private const float LionWidth = 330;
    private const float BallSize = 230;
    private const string Idle = "01";
    private const string Dance = "02";

    /// <summary>
    /// The ball makes three full turns (1080 degrees) up to the strike and four more (2520 - 1080 =
    /// 1440) as it slows down. Its sideways jump of 60 is written for one direction only and is
    /// mirrored through the parent node on a press.
    /// </summary>
    private static readonly ClipSet BallClips = new(
        "ball",
        new Clip(Idle, 1.6f, true, new Track("", Moves.Y, (0, 0), (.8f, 16), (1.6f, 0)), new Track("", Moves.Angle, (0, -6), (.8f, 6), (1.6f, -6))),
        new Clip(
            Dance,
            LION_HIT_BALL_TIME,
            false,
            new Track("ball", Moves.Angle, (0, 0), (Strikes, 1080, Ease.In), (LION_HIT_BALL_TIME, 2520, Ease.Out)),
            new Track("", Moves.Scale, (0, 1), (Strikes, 1.2f, Ease.In), (2.75f, 1.5f, Ease.Out), (3.2f, 1), (LION_HIT_BALL_TIME, 1)),
            new Track("", Moves.X, (0, 0), (Strikes, 0), (3, 60, Ease.Out), (3.4f, 0, Ease.InOut)),
            new Track("", Moves.Y, (0, 0), (Strikes, 0), (2.95f, 130, Ease.Out), (3.35f, 0, Ease.In), (3.5f, 22, Ease.Out), (LION_HIT_BALL_TIME, 0, Ease.In))));

    private readonly Node _node;
    private readonly Node _hint;
    private readonly Animator _ballAnimationCtrl;
    /// <summary>
    /// Left lion first, then right. The two are locked and unlocked together.
    /// </summary>
    private readonly (Button Button, Animator Lion)[] _lions;

    public G009_SpecialGameUI(Node on, SlotTheme theme, Action pressed)
    {
        _node = new Node(on, "panel") { Active = false }.Fill();
        PanelKit.Dim(_node, .8f);
        // A point without size at the centre of the dance, one for the wide and one for the
        // upright screen; ball, lions and texts are placed relative to it.
        var middle = new Node(_node, "middle").Stands(new Place(640, 360, 0, 0), new Place(360, 660, 0, 0));
        EffectKit.WinBeams(middle, 0, -90, 1100, .5f);
        PanelKit.Ribbon(middle.Box("title", -320, -330, 640, 120), "", 0, 0, 640).Says("g009_dance");
        // The ball hangs in a node of its own, centred on it by half its size, so that flipping
        // that node mirrors the flight without shifting the ball. The clips scale the ball itself
        // and would overwrite a flip made there.
        _ballAnimationCtrl = new Animator(middle.Box("mirror", 0, 0, 0, 0).Figure(theme.Own("ball"), -BallSize / 2, -200, BallSize), BallClips);
        _lions = [AddLion(middle, theme, "lion-left", -1, pressed), AddLion(middle, theme, "lion-right", 1, pressed)];
        _hint = middle.Text("", 0, 0, new TextLook(52, Face.Gold, 9), fit: 400).Says("g009_pick").Node;
        _hint.OnForm(upright => _hint.Position = new Vector2(0, upright ? -460 : -180));
    }

    public void Open()
    {
        _node.Active = true;
        _node.Alpha = 0;
        _node.World.Tweens.Fade(_node, 1, .3f);
        _ballAnimationCtrl.Play(Idle, 0);
        Array.ForEach(_lions, one => one.Lion.Play(Idle, 0));
        // The lions stay locked while the panel fades in, until the special game's intro unlocks
        // them.
        EnableLionButton(false);
    }

    /// <summary>
    /// The node is switched off only when the fade has ended; doing it at once would make the panel
    /// vanish with a jump.
    /// </summary>
    public void Close() => _node.World.Tweens.Fade(_node, 0, .3f).OnComplete(() => _node.Active = false);

    /// <summary>
    /// Buttons and hint go together, so the invitation to pick shows only while a press is taken.
    /// </summary>
    public void EnableLionButton(bool isOn)
    {
        Array.ForEach(_lions, one => one.Button.Interactable = isOn);
        _hint.Active = isOn;
        _hint.Pulse(1.1f, 1);
    }

    /// <summary>How a lion moves: it bows, hops twice towards the ball and leaps at it.</summary>
    private static ClipSet LionClips(float way) => new(
        "lion",
        new Clip(
            Idle,
            1,
            true,
            new Track("hero", Moves.Angle, (0, -7 * way), (.5f, 7 * way), (1, -7 * way)),
            new Track("cloak", Moves.Angle, (0, 4 * way), (.5f, -4 * way), (1, 4 * way)),
            new Track("", Moves.Y, (0, 0), (.25f, 12), (.5f, 0), (.75f, 12), (1, 0))),
        new Clip(
            Dance,
            LION_HIT_BALL_TIME,
            false,
            new Track("hero", Moves.Angle,
                (0, 0), (.25f, 14), (.5f, -14), (.75f, 14), (1.3f, -12), (1.8f, 12), (2.2f, 18 * way), (Strikes, -24 * way), (3.2f, 0)),
            new Track("", Moves.X, (0, 0), (.8f, 0), (1.3f, -30 * way), (1.8f, 20 * way), (2.2f, -20 * way), (Strikes, 190 * way, Ease.In), (3.3f, 0)),
            new Track("", Moves.Y,
            [
                (0, 0), (.8f, 0), (1.05f, 70, Ease.Out), (1.3f, 0, Ease.In), (1.55f, 90, Ease.Out), (1.8f, 0, Ease.In),
                (2.2f, 0), (Strikes, 190, Ease.Out), (3.3f, 0, Ease.In),
            ]),
            new Track("", Moves.ScaleY, (0, 1), (1.8f, 1), (2.2f, .82f), (2.4f, 1.1f), (3.3f, 1), (3.45f, .9f), (LION_HIT_BALL_TIME, 1))));

    /// <summary>
    /// The side is -1 for the left lion and 1 for the right. It sets the place, and its opposite is
    /// the way the lion leaps: the left one gets 1 and moves by 190 towards the ball, the right one
    /// -190.
    /// </summary>
    private (Button Button, Animator Lion) AddLion(Node middle, SlotTheme theme, string name, int side, Action pressed)
    {
        var place = new Node(middle, name) { SizeDelta = new Vector2(LionWidth, 390) };
        place.OnForm(upright => place.Position = upright ? new Vector2(side * 185, -220) : new Vector2(side * 385, -110));
        var figure = place.Figure(theme.Own(name), 0, 0, LionWidth);
        // Half the width and the full height make the lion sway and squash about its feet instead
        // of a corner.
        figure.TurnAbout(LionWidth / 2, figure.SizeDelta.Y);
        var lion = new Animator(figure, LionClips(-side));
        // A clear image that takes hits over the whole place, so a press counts beside the lion's
        // outline too.
        _ = new Image(new Node(place, "touch").Fill(), place.World.Art.White) { Color = Color.Clear, Hit = true };
        var button = new Button(place) { CarriesOn = true };
        button.AddClick(() =>
        {
            // Locks both lions before anything else, since each press that gets through sends a
            // step to the server.
            EnableLionButton(false);
            lion.Play(Dance, 0);
            // The ball flies away from the lion that strikes it: the left lion gives a scale of 1
            // and a flight to the right, the right lion gives -1 and the mirrored flight.
            _ballAnimationCtrl.Node.Parent!.Scale = new Vector2(-side, 1);
            _ballAnimationCtrl.Play(Dance, 0);
            pressed();
        });
        return (button, lion);
    }
}
