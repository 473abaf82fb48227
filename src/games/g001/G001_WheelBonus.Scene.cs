using System.Numerics;

namespace Kavora.Games.G001;

public sealed partial class G001_WheelBonus
{
    private const int Slots = 12;
    private const float Size = 600;

    public G001_WheelBonus(Node node, SlotTheme theme)
        : base(node)
    {
        goWheelGroup = rtWheelGroup = new Node(node, "group") { SizeDelta = new Vector2(Size) };
        var view = WheelKit.Wheel(rtWheelGroup, 0, 0, Size, [.. Enumerable.Repeat("", Slots)]);
        wheelTransform = view.Turns;
        vecWheelCoins = [.. view.Words];
        vecWinAngle = [.. Enumerable.Range(0, Slots).Select(slot => slot * 360f / Slots)];
        AddBooster(view, theme);
        AddStars();
        btnWheelSpin = ButtonKit.Round(rtWheelGroup, "slot-kit/spin", Size / 2 - 74, Size / 2 - 74, 148, Btn_WheelSpin, carriesOn: true);
        btnWheelSpin.Faces = new ButtonFaces(Disabled: theme.World.Art["slot-kit/stop"]);
        ecaBtnSpin = new EasingColorAlpha(btnWheelSpin.Node.Picture("slot-kit/spin", 0, 0, 148).Node);
        btnWheelSpin.Node.Text("", 74, 104, new TextLook(28, Edge: 5.4f), fit: 86).Says("slot_spin");
        emWheelGroup = new EasingMove(rtWheelGroup);
        etWaitTimer = new EasingTimer(new Node(node, "timer"));
        etWaitWheelStart = new EasingTimer(new Node(node, "start-timer"));
        spaniSpinEft = OneShotKit.Flash(rtWheelGroup, Size / 2, Size / 2, 700, .6f);
        spaniResultEft = OneShotKit.Flash(rtWheelGroup, Size / 2, 70, 520, 1.6f);
        rtWheelGroup.OnForm(upright =>
        {
            v2ShowPos = new Vector2(0, -8);
            v2HidePos = new Vector2(0, upright ? -1000 : -700);
        });
        SetPace();
    }

    /// <summary>The first slot brings the booster of the treasury ahead as well as its coins.</summary>
    private void AddBooster(WheelView view, SlotTheme theme)
    {
        var arm = view.Words[0].Node.Parent!;
        var place = new Node(arm, "booster") { Position = new Vector2(0, 202), SizeDelta = new Vector2(74) };
        imgFeature = new FittedImage(place, G001_SpriteStore.Booster(theme, 0));
        view.Words[0].Node.Position = new Vector2(0, 122);
        view.Words[0].Node.SizeDelta = new Vector2(80, 44);
    }

    private void AddStars()
    {
        EasingCanvasGroupAlpha Group(string name, int first)
        {
            var stars = new Node(rtWheelGroup, name).Fill();
            for (int i = first; i < Slots; i += 2)
            {
                (float sin, float cos) = MathF.SinCos((i + .5f) * MathF.Tau / Slots);
                stars.Picture("kit/sparkle", Size / 2 + sin * 278 - 28, Size / 2 - cos * 278 - 28, 56);
            }

            return new EasingCanvasGroupAlpha(stars) { canvasGroup = stars };
        }

        ecgaStar_1 = Group("stars-1", 0);
        ecgaStar_2 = Group("stars-2", 1);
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
        iWheelCanStopRound = 2;
    }
}
