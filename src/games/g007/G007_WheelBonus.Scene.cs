using System.Numerics;

namespace Kavora.Games.G007;

public sealed partial class G007_WheelBonus
{
    private const int Segments = 10;
    private const float Size = 600;

    public G007_WheelBonus(Node node, G007_GameManager hub)
        : base(node)
    {
        g007_gameManager = hub;
        goWheelGroup = rtWheelGroup = new Node(node, "group") { SizeDelta = new Vector2(Size) };
        goSpinWheelFx = Glow("turning", Size / 2, Size / 2, 900, .5f);
        var view = WheelKit.Wheel(rtWheelGroup, 0, 0, Size, [.. Enumerable.Repeat("", Segments - 1), Wording.Of("g007_wheel_all")]);
        wheelTransform = view.Turns;
        vecWheelCoins = [.. view.Words];
        vecWinAngle = [.. Enumerable.Range(0, Segments).Select(segment => segment * 360f / Segments)];
        goResultFrameFx = Glow("result", Size / 2, 96, 420, .5f);
        goWaitSpinFx = Glow("waiting", Size / 2, Size / 2, 300, .8f);
        goSpinFx = Glow("spin", Size / 2, Size / 2, 240, .6f);
        btnWheelSpin = ButtonKit.Round(rtWheelGroup, "slot-kit/spin", Size / 2 - 74, Size / 2 - 74, 148, Btn_WheelSpin, carriesOn: true);
        btnWheelSpin.Node.Text(Wording.Of("slot_spin"), 74, 104, new TextLook(28, Edge: 5.4f), fit: 86);
        imgFeature = view.Turns.Picture("kit/sparkle", 0, 0, 1);
        imgFeature.Enabled = false;
        emWheelGroup = new EasingMove(rtWheelGroup);
        etWaitTimer = new EasingTimer(new Node(node, "timer"));
        etWaitWheelStart = new EasingTimer(new Node(node, "start-timer"));
        rtWheelGroup.OnForm(upright =>
        {
            v2ShowPos = new Vector2(0, -8);
            v2HidePos = new Vector2(0, upright ? -1000 : -700);
        });
        SetPace();
    }

    private Node Glow(string name, float x, float y, float size, float alpha)
    {
        var glow = rtWheelGroup.Box(name, x, y, 0, 0);
        EffectKit.Rays(glow, 0, 0, size, alpha);
        glow.Active = false;
        return glow;
    }

    /// <summary>Degrees for each step of 1/60 s.</summary>
    private void SetPace()
    {
        vecWheelStart = [-.3f, -.5f, -.6f, -.5f, -.3f, -.1f, .1f, .4f];
        fSpeedUp = .14f;
        fWheelLoop = 9;
        fWaitSpeedDown = 1080;
        fSpeedDown = .0368f;
        vecWheelEnd = [.5f, .35f, .2f, .05f, -.1f, -.2f, -.25f, -.25f, -.2f, -.1f];
    }
}
