namespace Kavora.Client;

/// <summary>The feast after something was won: light, owl, chest, coins, the amount and the button that collects it.</summary>
public static class RewardKit
{
    /// <param name="isLevel">The star of a new level takes the owl's place.</param>
    public static RewardView Reward(Node screen, string title, string button = "COLLECT", Action? collect = null, bool isLevel = false)
    {
        PanelKit.Dim(screen, .84f);
        Light(screen);
        EffectKit.Confetti(screen, 22);

        var group = new Node(screen, "panel").Fill();
        var figure = group.Picture(isLevel ? "kit/level-star" : "kit/owl", 0, 0);
        var left = group.Picture("kit/coin-pile", 300, 326, 330);
        var right = group.Picture("kit/coin-pile", 650, 326, 330);
        var chest = group.Picture("kit/chest", 474, 310, 332);

        // The lobby's coins stand above it while the reward flies to them.
        var label = PanelKit.Ribbon(group, title, 320, 38, 640, new Place(30, 60, 660, 146));
        var amount = group.Text("", 640, 539, Looks.BigReward, fit: 900);
        var press = ButtonKit.Long(group, Tone.Green, button, 480, 606, 320, 98, collect, 44, true);
        foreach (var (x, y, size) in ((float, float, float)[])[(495, 174, 50), (801, 172, 44), (466, 448, 50), (836, 430, 66)])
        {
            EffectKit.Sparkle(group, x, y, size);
        }

        figure.Node.Stands(
            isLevel ? Fit(figure, 482, 114, 316) : Fit(figure, 490, 130, 300),
            isLevel ? Fit(figure, 149, 250, 422) : Fit(figure, 126, 230, 468));
        left.Node.Stands(Fit(left, 300, 326, 330), Fit(left, -30, 606, 400));
        right.Node.Stands(Fit(right, 650, 326, 330), Fit(right, 350, 606, 400));
        chest.Node.Stands(Fit(chest, 474, 310, 332), Fit(chest, 138, 548, 444));
        press.Node.Stands(new Place(480, 606, 320, 98), new Place(140, 1058, 440, 134));
        group.OnForm(upright =>
        {
            amount.Look = Looks.BigReward with { Size = upright ? 136 : 122 };
            amount.FitWidth = upright ? 680 : 900;
            amount.MoveTo(upright ? 360 : 640, upright ? 938 : 539);
        });
        return new RewardView(group, label, amount, press, chest.Node, figure.Node);
    }

    /// <summary>Gold light over the whole screen, behind what has been won.</summary>
    public static void Light(Node screen)
    {
        var light = screen.Box("light", 0, 0, 1280, 720).Stands(new Place(0, 0, 1280, 720), new Place(-280, 210, 1280, 720));
        EffectKit.WinLight(light, 640, 330, 1480, 1000);
        EffectKit.WinBeams(light, 640, 330, 1700);
        EffectKit.WinBeams(light, 640, 330, 1150, back: true);
    }

    private static Place Fit(Image image, float x, float y, float width) =>
        new(x, y, width, width * image.Picture.Height / image.Picture.Width);
}
