namespace Kavora.Games.G001;

public sealed partial class G001_WheelBonus
{
    private const int Slots = 12;
    private const float Size = 600;

    private readonly MapShade _dark;

    public G001_WheelBonus(Node node, SlotTheme theme, G001_GameManager hub)
        : base(node, [.. Enumerable.Repeat("", Slots)])
    {
        g001_GM = hub;
        _dark = MapShade.Black(node, "dark", .5f);
        _dark.Node.SiblingIndex = 0;
        AddFeature(0, G001_SpriteStore.Booster(theme, 0));
        AddStars();
        AddSpinButton();
        btnWheelSpin.Faces = new ButtonFaces(Disabled: theme.World.Art["slot-kit/stop"]);
        var glow = btnWheelSpin.Node.Picture("slot-kit/spin", 0, 0, 148);
        glow.Node.SiblingIndex = 0;
        ecaBtnSpin = new EasingColorAlpha(glow.Node);
        spaniSpinEft = OneShotKit.Flash(rtWheelGroup, Size / 2, Size / 2, 700, .6f);
        spaniResultEft = OneShotKit.Payout(rtWheelGroup, Size / 2, 70, 520, 1.6f);
        iWheelCanStopRound = 2;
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
}
