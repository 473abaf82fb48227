using static Kavora.Games.G039.G039_GameManager;

namespace Kavora.Games.G039;

/// <summary>Five by five cells that turn each by itself, round a wild that stands still.</summary>
public sealed class CellReels : Component
{
    private const int Seen = 1;
    private const int HiddenRows = 2;

    /// <summary>A little less than a cell, which cuts off what leaves it.</summary>
    private const float SymbolHeight = 76;

    /// <summary>Coins that only pass by are worth the bet times one of these.</summary>
    private static readonly decimal[] m_decFakeMulti =
        [.. new (decimal Odds, int Times)[] { (.1m, 10), (.5m, 10), (1, 10), (2, 8), (3, 6), (10, 4), (20, 1) }.SelectMany(row => Enumerable.Repeat(row.Odds, row.Times))];

    private readonly G039_GameManager _hub;
    private readonly Text_ReelMgr_Voltaris reelMgr;
    private readonly AmountTexts _amounts = new(GetCoinsAbbreviation);

    internal CellReels(ReelsView view, SlotTheme theme, G039_GameManager hub) : base(view.Node)
    {
        _hub = hub;
        view = view with { Symbols = view.Symbols with { Pictures = theme.Symbols(SymbolHeight), Plates = theme.Plates(SymbolHeight) } };
        var cells = CellKit.Cells(view, theme);
        cells.Node.SiblingIndex = view.Shade.Node.SiblingIndex;
        reelMgr = ReelBuilder.TextCells(cells);
        Columns = new GridColumns<Text_Reel>(reelMgr);
        FaceView[][] seen = [.. cells.Faces.Select(group => group.Select(faces => faces[Seen]).ToArray())];
        var middle = cells.Faces[MID_GROUP_INDEX][MID_GROUP_INDEX];
        Array.ForEach(middle, face => face.Node.Visible = false);
        EffectKit.Rays(new Node(cells.Cells[MID_GROUP_INDEX][MID_GROUP_INDEX], "light") { SiblingIndex = 0 }, 0, 0, 190, .9f);
        Wild = seen[MID_GROUP_INDEX][MID_GROUP_INDEX] = new FaceView(new Node(middle[Seen].Node.Parent!, "wild"), view.Symbols);
        View = view with { Faces = seen };
        foreach (var (group, number, reel) in All())
        {
            cells.Cells[group][number].Stands(view.Wide.Cell(group, number, -1), view.Upright.Cell(group, number, -1));
            reel.actExtra = SetReelFaceExtraInfo;
        }
    }

    public IReelRow Columns { get; }

    /// <summary>The reels with the faces that are seen.</summary>
    public ReelsView View { get; }

    public FaceView Wild { get; }

    public int SymbolAt(int group, int number) => reelMgr.vecReelGroup[group].vecReel[number].m_vecReelFace[Seen].m_iReelFaceSymbol;

    /// <summary>All cells of a group run on its tape, each from a place of its own.</summary>
    public void SetReelTape(Gs.ReelTapeTable? table)
    {
        foreach (var (group, _, reel) in All().Where(cell => cell.Group < table?.Tapes.Count))
        {
            reel.m_pbReelSymbolGridle = table!.Tapes[group];
            reel.m_iReelGridleNum = World.Random.Range(0, table.Tapes[group].Symbols.Count);
        }
    }

    public void SetResults(Gs.ReelScreenTable score)
    {
        foreach (var (group, number, reel) in All())
        {
            reel.m_vecReelResultSymbol = [Filler(), score.Screens[group].Symbols[number]];
        }
    }

    /// <summary>Shows a saved screen, which has hidden rows.</summary>
    public void SetReelFace(Gs.ReelScreenTable? table)
    {
        foreach (var (group, number, reel) in All().Where(cell => cell.Group < table?.Screens.Count))
        {
            reel.SetReelFaceInit([Filler(), table!.Screens[group].Symbols[HiddenRows + number]]);
        }
    }

    private void SetReelFaceExtraInfo(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => face.m_txtShowString!.Text =
        symbol.Id != SYMBOL_ID_C2 ? ""
        : symbol.ExtraInfo.Length == 0 ? _amounts.Of(_hub.RoundBet * m_decFakeMulti[World.Random.Range(0, m_decFakeMulti.Length)])
        : SymbolInfo.Read(symbol.ExtraInfo) is var info && info.Text("JPPrize") is var name && GetJackpotId(name) == JP_NULL_ID ? _amounts.Of(info.Coins("Coins"))
        : name;

    private Gs.ReelSymbol Filler() => new() { Id = World.Random.Range(SYMBOL_ID_H1, SYMBOL_ID_MAX + 1) };

    private IEnumerable<(int Group, int Number, Text_Reel Reel)> All() =>
        reelMgr.vecReelGroup.SelectMany((group, x) => group.vecReel.Select((reel, y) => (x, y, reel)));
}
