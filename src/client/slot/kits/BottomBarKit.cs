/*
 * Builds the controls at the foot of a machine's screen and, apart from them, the panel that
 * offers counts of automatic spins. Nothing is kept here: each call creates its nodes, gives them
 * one place for the wide screen and one for the upright, and hands the parts back in a view whose
 * owner runs them. Pieces that share a spot are all built at once, with only the one for ordinary
 * play left active, so the owner must switch one off when it switches another on.
 */
namespace Kavora.Client;

public static class BottomBarKit
{
    public static BottomBarView BottomBar(Node screen, SlotTheme theme)
    {
        var bar = screen.Box("bottom-bar", 0, 604, 1280, 116).Stands(new Place(0, 604, 1280, 116), new Place(0, 972, 720, 308));
        bar.Window = WindowFit.Foot;
        var ground = new Image(new Node(bar, "ground").Fill(), theme.World.Art[theme.Piece("slot-kit/bottom-bar")]) { Hit = true };
        var onward = new Onward(bar.World);
        var parted = new PartedBar(bar.World);
        // The two forms have differently shaped grounds, so the picture and the painter that draws
        // it have to change together.
        bar.OnForm(upright =>
        {
            ground.Picture = theme.World.Art[theme.Piece(upright ? "upright-kit/bottom-bar-up" : "slot-kit/bottom-bar")];
            ground.Painter = upright ? onward : parted;
        });

        // The bet and its buttons hang on a node of their own, so that one switch hides them
        // together; the win and the highest bet stay on the bar itself.
        var bets = new Node(bar, "bets").Fill();
        var bet = BarKit.Value(bets, "slot_total_bet", new Place(84, 30, 250, 70), new Place(14, 142, 236, 72), new TextLook(33, Face.Plain, 3), 36);
        var win = BarKit.Value(bar, "slot_total_win", new Place(414, 27, 470, 76), new Place(20, 16, 680, 84), new TextLook(40, Face.Gold, 3), 51);
        var less = BarKit.Round(bets, "kit/minus", 24, 31, 66, 26, 219, 82);
        var more = BarKit.Round(bets, "kit/plus", 328, 31, 66, 156, 219, 82);
        var most = ButtonKit.Long(bar, Tone.Red, "", 898, 28, 184, 80, size: 30).Says("slot_max_bet");
        most.Node.Stands(new Place(898, 28, 184, 80), new Place(474, 172, 224, 96));

        // Upright, the box of 144 is scaled to 184, and 268 + 184 / 2 = 360 puts it in the middle
        // of the 720 wide bar.
        var spin = bar.Box("spin", 1112, -28, 144, 144).Stands(new Place(1112, -28, 144, 144), new Place(268, 116, 144, 144, 184 / 144f));
        var spinFace = SpinFace(spin, "spin", "slot_spin");
        var stopFace = SpinFace(spin, "stop", "slot_stop");
        var autoFace = SpinFace(spin, "auto", "slot_auto");
        stopFace.Active = autoFace.Active = false;
        // Being a child of the spin face, the sign vanishes with it when another face is shown.
        var holdSign = spinFace.Bar("kit/progress-track", 10, 116, 124, 28).Node;
        holdSign.TextInside("", new TextLook(20, Face.Gold, 3.5f), 8, .48f).Says("slot_hold_auto");
        // Its wide fields span 24 to 394, just as the bet with its two buttons does, so the two
        // nodes would overlap if both were active.
        var free = new Node(bar, "free").Fill();
        var freeTimes = BarKit.Value(free, "slot_free_games", new Place(24, 30, 182, 70), new Place(14, 142, 236, 72), new TextLook(33, Face.Gold, 3), 36);
        var freeBet = BarKit.Value(free, "slot_total_bet", new Place(212, 30, 182, 70), new Place(14, 222, 236, 72), new TextLook(30, Face.Plain, 3), 34);
        // The sign follows the side: -1 for what stands left, 1 for what stands right, and 0 for
        // the spin button when it is in the middle.
        bets.Aside = free.Aside = -1;
        most.Node.Aside = 1;
        spin.OnForm(upright => spin.Aside = upright ? 0 : 1);
        free.Active = false;
        return new BottomBarView
        {
            Node = bar,
            Bets = bets,
            Free = free,
            FreeTimes = freeTimes,
            FreeBet = freeBet,
            Bet = bet,
            Win = win,
            Less = less,
            More = more,
            MaxBet = most,
            Spin = new RoundButton(spin, null),
            SpinFace = spinFace,
            HoldSign = holdSign,
            StopFace = stopFace,
            AutoFace = autoFace,
            AutoCount = autoFace.Text("", 72, 60, new TextLook(46, Edge: 7), fit: 84),
        };
    }

    /// <summary>Counts of automatic spins over the spin button; off until they are asked for.</summary>
    public static AutoView AutoChoices(Node screen, params string[] counts)
    {
        const float Step = 62;
        const float Heading = 34;
        // Four counts give 4 * 62 + 34 + 28 = 310, so the wide panel begins at 566 - 310 = 256.
        // More counts make it grow upwards while its foot stays just above the spin button.
        float height = counts.Length * Step + Heading + 28;
        var panel = screen.Box("auto-choices", 1100, 0, 168, height)
            .Stands(new Place(1100, 566 - height, 168, height), new Place(276, 1080 - height, 168, height));
        panel.OnForm(upright => panel.Aside = upright ? 0 : 1);
        panel.Bar("kit/row-dark", 0, 0, 168, height).Hit = true;
        panel.Text("", 84, 28, new TextLook(22, Face.Gold, 4.5f), fit: 144).Says("slot_auto_spins");
        // Keeps the order of the counts, so a button's index is also that of its count.
        var choices = new Button[counts.Length];
        for (int i = 0; i < counts.Length; i++)
        {
            choices[i] = ButtonKit.Long(panel, Tone.Purple, counts[i], 14, 12 + Heading + i * Step, 140, 58);
        }

        panel.Active = false;
        return new AutoView(panel, choices);
    }

    /// <summary>
    /// Each face fills the whole button and has its word low down, which leaves room above it for
    /// the number on the automatic face.
    /// </summary>
    private static Node SpinFace(Node button, string name, string word)
    {
        var face = button.Picture("slot-kit/" + name, 0, 0, 144);
        face.Hit = true;
        face.Node.Text("", 72, 101, new TextLook(27, Edge: 5.4f), fit: 84).Says(word);
        return face.Node;
    }
}
