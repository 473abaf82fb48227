/*
 * Builds one panel with three columns of pieces, for controls, prizes and texts, in a single run
 * of the constructor. Pieces that move between window forms get two places, the first for a wide
 * window and the second for an upright one. What runs later is started by callbacks: the chest
 * greets on a form callback, the list fills its rows by index, and the close button plays the
 * closing motion before the node goes.
 */
namespace Kavora.Client;

/// <summary>Every piece of the general kits at once.</summary>
public sealed class Gallery : Component
{
    private const int Rows = 1000;

    /// <summary>
    /// Each track ends on the value it began with, so idle can repeat without a jump and can follow
    /// the opening without one.
    /// </summary>
    private static readonly ClipSet ChestMotion = new(
        "chest",
        new Clip(
            "open",
            1.2f,
            false,
            new Track("lid", Moves.Angle, (0, 0), (.4f, 12), (.9f, 12), (1.2f, 0)),
            new Track("", Moves.ScaleY, (0, 1), (.2f, .94f), (.5f, 1.04f), (.8f, 1))),
        new Clip("idle", 2.4f, true, new Track("", Moves.ScaleY, (0, 1), (1.2f, 1.03f), (2.4f, 1)), new Track("light", Moves.Alpha, (0, 1), (1.2f, .6f), (2.4f, 1))));

    public Gallery(Node node)
        : base(node)
    {
        PanelKit.Night(node);
        var panel = PanelKit.Framed(node, "GALLERY", 1200, 610, new(696, 1042), owl: false);
        PanelKit.Close(panel, Close);
        PanelKit.Zoom(node);
        // With the last number as scale, the wide column covers 370 * .97 = 359 from 36 and ends
        // at 395, before the prizes at 420. Upright it ends at 344, before 352, and the texts go
        // below at 552.
        AddControls(panel.Box("controls", 0, 0, 370, 520).Stands(new Place(36, 64, 370, 520, .97f), new Place(26, 84, 370, 520, .86f)));
        AddPrizes(panel.Box("prizes", 0, 0, 370, 520).Stands(new Place(420, 64, 370, 520, .97f), new Place(352, 84, 370, 520, .86f)));
        AddTexts(panel.Box("texts", 0, 0, 370, 520).Stands(new Place(804, 64, 370, 520, .97f), new Place(26, 552, 644, 450)));
        EffectKit.Confetti(node, 0, -40, 1280, 800, 10);
    }

    private static void AddControls(Node on)
    {
        foreach (var tone in Enum.GetValues<Tone>())
        {
            // The row comes from the tone's number, not from a counter. Tones 0 to 3 end at 3 * 64
            // + 60 = 252, just above the round buttons at 266; a tone numbered 4 would run into
            // them.
            float y = (int)tone * 64;
            ButtonKit.Long(on, tone, tone.ToString().ToUpperInvariant(), 0, y, 122, 60, size: 24);
            var pressed = ButtonKit.Long(on, tone, "PRESSED", 124, y, 122, 60, size: 24);
            // The pressed face is put in the place of the selected one, so setting Selected below
            // shows the pressed look with no finger on it. The content has to be moved by hand to
            // match.
            pressed.Faces = new ButtonFaces(Selected: pressed.Faces.Pressed);
            pressed.Content!.Position = new(0, -4);
            pressed.Selected = true;
            ButtonKit.Long(on, tone, "OFF", 248, y, 122, 60, size: 24).Interactable = false;
        }

        string[] round = ["kit/plus", "kit/minus", "kit/home", "kit/info", "kit/arrow-right"];
        for (int i = 0; i < round.Length; i++)
        {
            ButtonKit.Round(on, round[i], i * 76, 266, 62);
        }

        GaugeKit.Progress(on, 0, 344, 240).Show(32, 50);
        GaugeKit.Switch(on, 258, 334).Value = true;
        GaugeKit.Slider(on, 0, 398, 240, 36).Value = .6f;
        GaugeKit.Switch(on, 258, 392);
        GaugeKit.Choice(on, 0, 456, 206, 58, "English", "中文");
        FieldKit.Typed(on, 216, 460, 154, 52, "Type here");
    }

    private static void AddPrizes(Node on)
    {
        WheelKit.Wheel(on, 40, 10, 290, "100", "5K", "200", "JACKPOT", "300", "1K", "50", "2K");
        BadgeKit.Count(on, 0, 10, 3, 50);
        BadgeKit.Word(on, "HOT", 292, 12);
        BadgeKit.Word(on, "NEW", 292, 266, green: true);
        BadgeKit.Check(on, 0, 262);
        decimal[] amounts = [128_450_000, 9_875_200, 1_240_000, 310_500];
        // Take keeps the levels from outrunning the amounts. The level's number is also the index,
        // so the first four levels must be numbered 0 to 3.
        foreach (var level in Enum.GetValues<JackpotLevel>().Take(amounts.Length))
        {
            int i = (int)level;
            // Two columns: level 3 stands at x 186 and y 318 + 46 = 364, and ends at 370, the
            // column's width.
            JackpotKit.Tile(on, level, i % 2 * 186, 318 + i / 2 * 46, 184).Set(amounts[i]);
        }

        var chest = on.Figure("kit/chest", 0, 414, 120);
        // The turning point is at half the width and low in the picture, so the stretching of
        // ChestMotion works from near the foot.
        chest.TurnAbout(60, 106);
        var figure = new Figure(chest, ChestMotion);
        // The form itself doesn't matter here; the callback only serves to start the greeting.
        chest.OnForm(_ => Greet(figure));
        RowKit.Coins(on, 132, 424, 46, 1_250_000, Looks.Amount);
        RowKit.Clock(on, 134, 474, "02:14:33", 40);
    }

    private static void Greet(Figure figure)
    {
        figure.Play("open");
        figure.Queue("idle", true);
    }

    private static void AddTexts(Node on)
    {
        // A row is made without an index and learns it through Show. The pitch of 56 must match
        // the plate in GalleryRow, which is 54 high and starts at 2.
        var list = ListKit.Rows(on, 0, 0, 370, 226, 56, row => new GalleryRow(row), (row, index) => row.Show(index));
        list.Node.Stands(new Place(0, 0, 370, 226), new Place(0, 0, 370, 450));
        list.Count = Rows;
        var light = RowKit.Plate(on, 0, 0, 370, 134).Stands(new Place(0, 236, 370, 134), new Place(380, 0, 264, 220));
        var english = light.Paragraph("Every night the fair opens its gates, the lamps light up and the owl counts the coins of all who dare to turn the great wheel.", 0, 0, 1, 1, Looks.Row with { Size = 22, Edge = 3 });
        // The paragraph was made with a box of 1 by 1; its real box for each form is set here.
        english.Node.Stands(new Place(18, 16, 334, 100), new Place(18, 18, 228, 180));
        var dark = RowKit.Dark(on, 0, 0, 370, 140).Stands(new Place(0, 376, 370, 140), new Place(380, 230, 264, 220));
        var chinese = dark.Paragraph("每天晚上，夜市都會打開大門，燈火亮起，貓頭鷹替每位勇敢轉動大輪盤的玩家數金幣。完成全部任務即可領取豐厚獎勵！", 0, 0, 1, 1, Looks.Row with { Size = 23, Edge = 3 });
        chinese.Node.Stands(new Place(18, 16, 334, 106), new Place(18, 18, 228, 180));
    }

    /// <summary>
    /// Destroying the node at once would cut the closing motion short, so it waits for
    /// CloseSeconds. The node must carry an Animator, as the result of Get is used unchecked.
    /// </summary>
    private void Close()
    {
        Node.Get<Animator>()!.SetTrigger("Close");
        Delay(PanelKit.CloseSeconds, Node.Destroy);
    }
}
