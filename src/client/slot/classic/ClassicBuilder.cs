namespace Kavora.Client;

/// <summary>Draws the small machine of three reels that some machines play as a feature, and its pay table.</summary>
public static class ClassicBuilder
{
    private const int Reels = 3;
    private const int Rows = 3;
    private const int Faces = 5;
    private const float ToTheSide = 118;
    private const float LineHeight = 46;
    private const float WideLines = 414;
    private const float UprightLines = 204;

    private static readonly Clip Opens = new("open", .35f, false, new Track("", Moves.Scale, (0, 0), (.2f, 1.1f), (.35f, 1)));
    private static readonly Clip Closes = new("close", .25f, false, new Track("", Moves.Scale, (0, 1), (.08f, 1.06f), (.25f, 0)));

    /// <param name="screen">Stands over the machine's own reels and below its bars.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="lines">Three symbols for each line of the pay table.</param>
    /// <param name="pictures">By symbol id, where they are not those of the machine's own reels.</param>
    public static ClassicSlots Classic(Node screen, SlotTheme theme, IReadOnlyList<int[]> lines, Picture[]? pictures = null)
    {
        var group = new Node(screen, "classic").Fill();
        SceneryKit.Scenery(group, theme, Rows).Picture = theme.World.Art[theme.Own("sky-free")];
        var view = ReelKit.Reels(group, theme, Reels, Rows, Faces);
        view = view with { Symbols = view.Symbols with { Pictures = pictures ?? view.Symbols.Pictures } };
        view.Node.OnForm(upright => view.Node.Position = new(upright ? 0 : -ToTheSide, 0));
        var manager = ReelBuilder.PlainReels(view);
        var classic = new ClassicSlots(group)
        {
            reelMgr = manager,
            reelData = manager.m_vecReel[0].m_reelData,
            listWinSymbol = [.. view.Symbols.Pictures],
            etWait = new EasingTimer(new Node(group, "wait")),
            etWinLoop = new EasingTimer(new Node(group, "win-loop")),
            soundSystem = new ClassicSlots_SoundSystem(new Node(group, "sounds")),
            listSymbolWinText = [.. PayTable(group, view.Symbols, lines)],
        };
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
        start.Node.Picture(theme.Own(symbol), 330, 150, 180);
        classic.btnStart = start.Go!;
        classic.btnStart.AddClick(classic.Btn_ClassicSlots_Start);
        classic.rtCollectGroup = new Node(panel, "collect").Fill();
        var collect = FeatureKit.Board(classic.rtCollectGroup, theme, figure, hasButton: true).Says("slot_total_win", result, "collect");
        classic.naniCollectWin = new NumberAnimation_UGUI(collect.Number.Node);
        classic.btnCollect = collect.Go!;
        classic.btnCollect.AddClick(classic.Btn_ClassicSlots_Collect);
        classic.btnStart.Interactable = classic.btnCollect.Interactable = false;
    }

    /// <summary>The middle row wins: its symbols blink on a dark ground.</summary>
    private static void AddWins(ClassicSlots classic, ReelsView view)
    {
        var layer = view.NewLayer("classic-wins");
        for (int reel = 0; reel < Reels; reel++)
        {
            var cell = view.OnCell(layer, reel, Rows / 2);
            var dark = new Node(layer, "dark").Stands(view.Wide.Cell(reel, Rows / 2), view.Upright.Cell(reel, Rows / 2));
            cell.MoveTo(layer);
            _ = new Image(dark, view.Node.World.Art.White) { Color = Color.Hex(0x12062E, .75f) };
            classic.listWinDark.Add(dark);
            classic.listWinFace.Add(new Sprite(new Node(cell, "face") { Scale = new(World.PixelsPerUnit) }, view.Symbols.Pictures[0]) { Enabled = false });
        }
    }

    /// <summary>The lines beside three reels, or upright over them; the answer holds the places for their pays.</summary>
    public static IEnumerable<Label> PayTable(Node group, SymbolSet symbols, IReadOnlyList<int[]> lines, float uprightTop = 290)
    {
        var table = group.Box("pays", 0, 0, 1, 1).Stands(new Place(812, 152, 290, 446), new Place(108, uprightTop, 688, 232, .86f));
        table.Bar("kit/row-nineslice", 0, 0, 1, 1).Node.Fill();
        for (int i = 0; i < lines.Count; i++)
        {
            int place = i;
            var row = table.Box("line", 0, 0, 270, LineHeight);
            row.OnForm(upright => row.At(upright ? 8 + place % 3 * 226 : 12, upright ? 16 + place / 3 * UprightLines / ((lines.Count + 2) / 3) : 16 + place * WideLines / lines.Count, 270, LineHeight));
            row.OnForm(upright => row.Scale = new(upright ? .82f : 1));
            for (int symbol = 0; symbol < Reels; symbol++)
            {
                _ = new FittedImage(row.Box("symbol", symbol * 46, 0, 44, 44), symbols.Pictures[lines[i][symbol]]);
            }

            yield return row.Text("", 148, 22, new TextLook(28, Face.Gold, 4.5f), Align.Left, 118);
        }
    }
}
