using static Kavora.Client.FeatureHub;
using static Kavora.Games.G039.G039_GameManager;

namespace Kavora.Games.G039;

/// <summary>Five by five cells that turn each by itself, round a wild that stands still.</summary>
public sealed class CellReels : MainCells
{
    private const float SymbolHeight = 76;

    /// <summary>Coins that only pass by are worth the bet times one of these.</summary>
    private static readonly decimal[] FakeMulti =
        [.. new (decimal Odds, int Times)[] { (.1m, 10), (.5m, 10), (1, 10), (2, 8), (3, 6), (10, 4), (20, 1) }.SelectMany(row => Enumerable.Repeat(row.Odds, row.Times))];

    private readonly G039_GameManager _hub;

    internal CellReels(ReelsView view, SlotTheme theme, G039_GameManager hub)
        : base(view, theme, SymbolHeight, SYMBOL_ID_H1..(SYMBOL_ID_MAX + 1), cells => hub.reelMgr = ReelBuilder.TitanexCells(cells), MID_FACE_INDEX)
    {
        _hub = hub;
        var middle = Cells.Faces[MID_GROUP_INDEX][MID_REEL_INDEX];
        Array.ForEach(middle, face => face.Node.Visible = false);
        EffectKit.WinBeams(new Node(Cells.Cells[MID_GROUP_INDEX][MID_REEL_INDEX], "light") { SiblingIndex = 0 }, 0, 0, 190, .9f);
        Wild = View.Faces[MID_GROUP_INDEX][MID_REEL_INDEX] = new FaceView(new Node(middle[Seen].Node.Parent!, "wild"), View.Symbols);
        _ = new Text_ReelFace(Wild.Node) { m_spSymbol = Wild.Symbol, m_txtShowString = Wild.Value, m_iReelFaceSymbol = SYMBOL_ID_W1 };
        foreach (var (_, _, reel) in All())
        {
            reel.actExtra = SetReelFaceExtraInfo;
        }
    }

    public FaceView Wild { get; }

    private void SetReelFaceExtraInfo(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) =>
        face.m_txtShowString!.Text = symbol.Id == SYMBOL_ID_C2 ? WorthOf(symbol.ExtraInfo) : "";

    /// <summary>Coins, or the name of a jackpot. A coin that the server says nothing of only passes by.</summary>
    private string WorthOf(string sExtraInfo)
    {
        if (sExtraInfo.Length == 0)
        {
            return GetCoinsAbbreviation(Math.Round(_hub.RoundBet * FakeMulti[World.Random.Range(0, FakeMulti.Length)]));
        }

        var info = SymbolInfo.Read(sExtraInfo);
        string name = info.Text("JPPrize");
        return GetJackpotId(name) switch { JP_NULL_ID => GetCoinsAbbreviation(info.Coins("Coins")), > JP_NULL_ID => name, _ => "" };
    }
}
