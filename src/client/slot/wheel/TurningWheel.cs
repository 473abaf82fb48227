using System.Numerics;

namespace Kavora.Client;

/// <summary>A wheel that turns until the server has answered, comes to rest on the sector that was drawn and lights it.</summary>
public class TurningWheel : IWheelBase
{
    private const float FullTurn = 360;
    private const float PointerSwing = 16;
    private const float Blink = .25f;

    private readonly WheelView _view;
    private readonly (Color Rim, Color Middle)[] _colours;
    private readonly Node _light;
    private Button? _button;
    private bool _isPressed;

    /// <param name="node">A square that the wheel fills.</param>
    /// <param name="sectors">How many it has; the first stands below the pointer, the others follow the clock.</param>
    /// <param name="picture">A machine's own wheel; without one it is the kit's, in the colours of its sectors.</param>
    public TurningWheel(Node node, int sectors, string? picture = null)
        : base(node)
    {
        float size = node.SizeDelta.X;
        string[] words = [.. Enumerable.Repeat("", sectors)];
        _colours = [.. Enumerable.Repeat(WheelSector.Gold, sectors)];
        _view = picture is null ? WheelKit.Painted(node, 0, 0, size, _colours, words) : WheelKit.Drawn(node, picture, size, words);
        wheelTransform = _view.Turns;
        _light = WheelKit.Light(_view);
        SetPace();
    }

    /// <summary>Where the sector below the pointer is, in the world.</summary>
    public Vector2 HitPlace => Node.ToWorld(new Vector2(0, Node.SizeDelta.Y * .3f));

    private float Pitch => FullTurn / _colours.Length;

    public void Write(IEnumerable<WheelSector> sectors)
    {
        int written = 0;
        foreach (var sector in sectors)
        {
            (_view.Words[written].Text, _colours[written]) = sector;
            written++;
        }

        if (written < _colours.Length)
        {
            World.Log.Error($"only {written} of the wheel's {_colours.Length} sectors have a word", this);
        }
    }

    /// <summary>Stands still with a sector below the pointer; half a sector off is a wheel that has won nothing yet.</summary>
    public void RestOn(float sector, bool isLit = false)
    {
        wheelTransform.Angle = sector * Pitch;
        Light(isLit);
    }

    public void Light(bool isOn)
    {
        World.Tweens.Kill(_light);
        _light.Active = isOn;
        _light.Alpha = 1;
        if (isOn)
        {
            World.Tweens.Fade(_light, .6f, Blink).Eased(Ease.InOut).Loops(-1, true);
        }
    }

    /// <summary>Puts a button on the hub.</summary>
    public void AddButton()
    {
        const float Size = 132;
        float corner = (Node.SizeDelta.X - Size) / 2;
        _button = ButtonKit.Round(Node, "slot-kit/spin", corner, corner, Size, () => _isPressed = true, carriesOn: true);
        _button.Node.Name = "wheel-spin";
        _button.Node.Text("", Size / 2, Size * .7f, new TextLook(25, Edge: 5), fit: 78).Says("slot_spin");
        _button.Interactable = false;
    }

    /// <summary>The button beats until it is pressed, or until the wheel does not wait any longer.</summary>
    public IEnumerator<Wait> AskForSpin(float goesByItselfAfter = float.PositiveInfinity)
    {
        var face = _button!.Node;
        _isPressed = false;
        _button.Interactable = true;
        World.Tweens.Scale(face, 1.1f, .4f).Eased(Ease.InOut).Loops(-1, true);
        yield return GameWait.Until(() => _isPressed, goesByItselfAfter);
        _button.Interactable = false;
        World.Tweens.Kill(face);
        face.Scale = Vector2.One;
    }

    /// <summary>One whole turn, for a spin request that has just been sent.</summary>
    public IEnumerator<Wait> Turn(SlotGameNetworkBase link, Func<int> drawn, AudioSourceCtrl sound)
    {
        Light(false);
        WheelSpin();
        sound.Play();
        yield return Wait.Until(() => link.bReceiveSpinResponse && iWheelNowRound >= iWheelCanStopRound && wheelBonusStep == WheelBonusStep.Loop);
        fEndAngle = drawn() * Pitch;
        wheelBonusStep = WheelBonusStep.WaitToEnd;
        yield return Wait.Until(() => wheelBonusStep == WheelBonusStep.None);
        sound.Stop();
        RestOn(drawn(), isLit: true);
    }

    protected override void OnFixed()
    {
        WheelBonusUpdate();

        // Each spoke that passes pushes the pointer aside.
        float fromSpoke = Math.Abs(wheelTransform.Angle / Pitch % 1 - .5f);
        _view.Pointer.Tilt = wheelBonusStep == WheelBonusStep.None ? 0 : PointerSwing * Math.Max(0, 1 - 3 * fromSpoke);
    }

    /// <summary>Degrees for each step of 1/60 s.</summary>
    private void SetPace()
    {
        vecWheelStart = [-.3f, -.5f, -.6f, -.5f, -.3f, -.1f, .1f, .4f];
        fSpeedUp = .3f;
        fWheelLoop = 11;
        iWheelCanStopRound = 1;
        fWaitSpeedDown = 720;
        fSpeedDown = .0831f;
        vecWheelEnd = [.5f, .35f, .2f, .05f, -.1f, -.2f, -.25f, -.25f, -.2f, -.1f];
    }
}
