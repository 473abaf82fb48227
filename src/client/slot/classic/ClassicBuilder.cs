namespace Kavora.Client;

/// <summary>Draws the small machine of three reels that some machines play as a feature, and its pay table.</summary>
public static class ClassicBuilder
{
    private const int Reels = 3;
    private const int Rows = 3;
    private const int Faces = 5;
    private const float ToTheSide = 118;
    private const int LineRow = 1;

    private static readonly Clip Opens = new("open", .35f, false, new Track("", Moves.Scale, (0, 0), (.2f, 1.1f), (.35f, 1)));
    private static readonly Clip Closes = new("close", .25f, false, new Track("", Moves.Scale, (0, 1), (.08f, 1.06f), (.25f, 0)));

    /// <param name="screen">Stands over the machine's own reels and below its bars.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="lines">Three symbols for each line of the pay table.</param>
    /// <param name="pictures">By symbol id, where they are not those of the machine's own reels.</param>
    public static ClassicSlots Classic(Node screen, SlotTheme theme, IReadOnlyList<int[]> lines, Picture[]? pictures = null)
    {
        var group = new Node(screen, "classic").Fill();
        var view = ReelKit.Reels(group, theme, Reels, Rows, Faces);
        view = view with { Symbols = view.Symbols with { Pictures = pictures ?? view.Symbols.Pictures } };
        view.Node.OnForm(upright => view.Node.Position = new(upright ? 0 : -ToTheSide, 0));
        var manager = ReelBuilder.PlainReels(view);
        var pays = new ClassicPayTable(group, view.Symbols, lines);
        var classic = new ClassicSlots(group)
        {
            reelMgr = manager,
            reelData = manager.m_vecReel[0].m_reelData,
            listWinSymbol = [.. view.Symbols.Pictures],
            etWait = new EasingTimer(new Node(group, "wait")),
            etWinLoop = new EasingTimer(new Node(group, "win-loop")),
            soundSystem = new ClassicSlots_SoundSystem(new Node(group, "sounds")),
            listSymbolWinText = [.. pays.Amounts],
            payTable = pays,
        };
        MarkLine(view);
        AddWins(classic, view);
        return classic;
    }

    /// <summary>The panels that begin and end the feature; they come over the bars.</summary>
    public static void AddPanels(this ClassicSlots classic, Node screen, SlotTheme theme, string figure, string symbol, string name, string text, string result)
    {
        var curtain = FeatureKit.Curtain(screen, "classic-dark");
        curtain.Dark.Enabled = true;
        classic.ecaDark = curtain.Fade;
        var panel = new Node(screen, "classic-panel").Fill();
        classic.aniCtrlPanel = new AnimatorCtrl(panel) { animator = new Animator(panel, new ClipSet("classic-panel", Opens, Closes)) };
        classic.listPanelAniClip = [Opens, Closes];
        classic.rtStartGroup = new Node(panel, "start").Fill();
        var start = FeatureKit.Board(classic.rtStartGroup, theme, figure, hasButton: true).Says(name, text, "slot_start");
        (classic.Screen, classic.Symbol, classic.StartFeast) = (screen, theme.Guest(symbol), start.Feast);
        classic.btnStart = start.Go!;
        classic.btnStart.AddClick(classic.Btn_ClassicSlots_Start);
        classic.rtCollectGroup = new Node(panel, "collect").Fill();
        var collect = FeatureKit.Board(classic.rtCollectGroup, theme, figure, hasButton: true).Says("slot_you_win", result, "collect");
        classic.CollectFeast = collect.Feast;
        classic.naniCollectWin = new NumberAnimation_UGUI(collect.Number.Node);
        classic.btnCollect = collect.Go!;
        classic.btnCollect.AddClick(classic.Btn_ClassicSlots_Collect);
        classic.btnStart.Interactable = classic.btnCollect.Interactable = false;
    }

    /// <summary>Marks the middle row, which alone pays: the others lie in the shade, and two arrows point along it.</summary>
    public static void MarkLine(ReelsView view)
    {
        const float Arrow = 60;
        var layer = view.NewLayer("pay-line");
        Shade(layer, .4f);
        foreach (float edge in (float[])[1f / Rows, 2f / Rows])
        {
            var rail = new Node(layer, "rail") { AnchorMin = new(0, edge), AnchorMax = new(1, edge), SizeDelta = new(0, 5) };
            _ = new Image(rail, layer.World.Art.White) { Color = Color.Hex(0xFFD84A) };
        }

        foreach (int side in (int[])[0, 1])
        {
            var arrow = new Node(layer, "arrow") { AnchorMin = new(side, .5f), AnchorMax = new(side, .5f), SizeDelta = new(Arrow) };
            (arrow.Position, arrow.Angle) = (new(side == 0 ? -8 : 8, 0), side == 0 ? 90 : -90);
            _ = new FittedImage(arrow, layer.World.Art["kit/wheel-pointer"]);
        }
    }

    /// <summary>Darkens the rows above and below the line.</summary>
    private static void Shade(Node on, float alpha)
    {
        foreach (float foot in (float[])[0, 2f / Rows])
        {
            var shade = new Node(on, "shade") { AnchorMin = new(0, foot), AnchorMax = new(1, foot + 1f / Rows), SizeDelta = default };
            _ = new Image(shade, on.World.Art.White) { Color = PanelKit.Dark.Fade(alpha) };
        }
    }

    /// <summary>Adds what a win looks like: the other rows grow darker still, and the symbols of the line pulse in frames of light.</summary>
    private static void AddWins(ClassicSlots classic, ReelsView view)
    {
        const float Pulse = 1.12f;
        var layer = view.NewLayer("classic-wins");
        for (int reel = 0; reel < Reels; reel++)
        {
            var dark = new Node(layer, "dark").Stands(Column(view.Wide, reel), Column(view.Upright, reel));
            Shade(dark, .5f);
            var lit = new Node(dark, "lit") { AnchorMin = new(0, 1f / Rows), AnchorMax = new(1, 2f / Rows), SizeDelta = default };
            _ = new Image(lit, layer.World.Art.White) { Color = Color.Hex(0xFFB52E, .3f), Blend = Blend.Add };
            lit.Picture("slot-kit/win-frame", 0, 0).Node.Fill().SizeDelta = new(24);
            classic.listWinDark.Add(dark);
        }

        for (int reel = 0; reel < Reels; reel++)
        {
            var face = new Node(view.OnCell(layer, reel, LineRow), "face") { Scale = new(World.PixelsPerUnit * Pulse) };
            classic.listWinFace.Add(new Sprite(face, view.Symbols.Pictures[0]) { Enabled = false });
        }

        static Place Column(ReelForm form, int reel) => form.Cell(reel, 0) with { Height = form.Reels.H };
    }
}
