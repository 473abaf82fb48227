using System.Numerics;

namespace Kavora.Client;

/// <summary>A wheel that turns until the server has answered, comes to rest on the sector that was drawn and lights it.</summary>
public class TurningWheel : IWheelBase
{
    private const float FullTurn = 360;
    private const float PointerSwing = 16;
    private const float Blink = .25f;
    private const float Whole = 480;

    private readonly WheelDress _dress;
    private readonly WheelView _view;
    private readonly (Color Rim, Color Middle)[] _colours;
    private readonly Node _light;
    private Button? _button;
    private bool _isPressed;

    /// <summary>The wheel of a house. It is seen while that stands.</summary>
    public TurningWheel(SlotStage stage, int? sectors = null)
        : this(stage.HouseOf(SlotStage.Wheel).WheelStand!.Box("wheel", 0, 0, Whole, Whole), stage.HouseOf(SlotStage.Wheel).WheelDress!, sectors)
    {
    }

    /// <param name="node">A square that the wheel fills.</param>
    /// <param name="sectors">How many it has, if not as many as the dress; the first stands below the pointer, the others follow the clock.</param>
    public TurningWheel(Node node, WheelDress dress, int? sectors = null)
        : base(node)
    {
        _dress = dress;
        _colours = new (Color, Color)[sectors ?? dress.Sectors];
        _view = dress.Build(node, node.SizeDelta.X, _colours);
        wheelTransform = _view.Turns;
        _light = WheelKit.Light(_view);
        SetPace();
    }

    /// <summary>Where the sector below the pointer is, in the world.</summary>
    public Vector2 HitPlace => Node.ToWorld(new Vector2(0, Node.SizeDelta.Y * .3f));

    public int Sectors => _colours.Length;

    private float Pitch => FullTurn / Sectors;

    public void Write(IEnumerable<WheelSector> sectors)
    {
        int written = 0;
        foreach (var sector in sectors)
        {
            (_view.Words[written].Text, _colours[written]) = (sector.Word, sector.Colours ?? _dress.ColourOf(written));
            written++;
        }

        if (written < Sectors)
        {
            World.Log.Error($"only {written} of the wheel's {Sectors} sectors have a word", this);
        }
    }

    /// <summary>Moves the word of a sector towards the hub. What stands between word and rim hangs on the answer.</summary>
    public Node MakeRoom(int sector)
    {
        var word = _view.Words[sector].Node;
        (word.Position, word.SizeDelta, word.Angle) = (new Vector2(0, 92), new Vector2(56, 40), 0);
        return new Node(word.Parent!, "room") { Position = new Vector2(0, 151) };
    }

    /// <summary>Lets the wheel stand with a sector below the pointer; half a sector off is a wheel that has won nothing yet.</summary>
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
        _button = _dress.AddButton(Node, () => _isPressed = true);
        _button.Interactable = false;
    }

    /// <summary>Waits for a press on the button, which beats meanwhile, or until the wheel does not wait any longer.</summary>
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

    /// <summary>Turns the wheel once as a whole, for a spin request that has just been sent.</summary>
    /// <param name="sound">Ends with the turn.</param>
    public IEnumerator<Wait> Turn(SlotGameNetworkBase link, Func<int> drawn, AudioSourceCtrl? sound = null)
    {
        Light(false);
        WheelSpin();
        sound?.Play();
        yield return link.Reply();
        yield return Wait.For(ComeToRest(drawn() * Pitch));
        sound?.Stop();
        RestOn(drawn(), isLit: true);
    }

    protected override void OnFixed()
    {
        WheelBonusUpdate();

        // Each spoke that passes pushes the pointer aside.
        float fromSpoke = Math.Abs(wheelTransform.Angle / Pitch % 1 - .5f);
        _view.Pointer.Tilt = wheelBonusStep == WheelBonusStep.None ? 0 : PointerSwing * Math.Max(0, 1 - 3 * fromSpoke);
    }

    /// <summary>Sets how fast the wheel turns, in degrees for each step of 1/60 s.</summary>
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
