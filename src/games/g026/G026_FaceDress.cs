/*
 * Dress goes by the symbol's id: a wolf gets one slice of the tall picture, a wild gets its word,
 * a pot gets an amount or a jackpot's name, and other symbols only lose their text. The slices are
 * cut once, in the constructor. PartOf finds a wolf's slice in the tables of the round, and
 * WorthOf reads a pot's ExtraInfo or draws an amount when there is none.
 */
using System.Globalization;
using System.Numerics;
using static Kavora.Games.G026.G026_ReelFaceTransfrom;

namespace Kavora.Games.G026;

/// <summary>Writes on a face what its symbol is worth, and gives each of the wolf's three faces its third of him.</summary>
public sealed class G026_FaceDress
{
    public const int Gold = 3;
    public const int PigCoin = 4;
    public const int Wild = 5;
    public const int Rubies = 6;
    public const int Sapphires = 7;

    /// <summary>Larger than the plates, so that they can be read on reels that have grown and shrunk.</summary>
    private static readonly TextLook Worth = new(40, Edge: 8);

    /// <summary>Times the bet, for pots that only pass by.</summary>
    private static readonly decimal[] vecFakeNumberMulti =
        [.5m, .5m, .5m, .5m, .5m, 1, 1, 1, 1, 1, 1, 2, 3, 4, 5, 5, 5, 6, 7, 8, 9, 10, 10, 10, 15, 20, 20, 20, 25, 50, 75, 100];

    private readonly G026_GameManager _hub;
    private readonly AmountTexts _amounts = new(GameTool.ShortCoins);
    private readonly Picture[] _wolf;

    public G026_FaceDress(G026_GameManager hub)
    {
        const float Size = G026_ReelFrame.RowHeight;
        _hub = hub;
        var tall = hub.World.Art[hub.Stage.Theme.Own("wolf-tall")];
        float third = (tall.V1 - tall.V0) / LONG_SYMBOL_LENGTH;
        _wolf = [.. Enumerable.Range(0, LONG_SYMBOL_LENGTH).Select(part =>
            new Picture(tall.Name, tall.Page, tall.U0, tall.V0 + part * third, tall.U1, tall.V0 + (part + 1) * third, Size, Size))];
    }

    public static bool IsPot(int symbol) => symbol is Gold or PigCoin or Rubies or Sapphires;

    public void Dress(Text_ReelFace face, Gs.ReelSymbol symbol)
    {
        var text = face.m_txtShowString!;
        // Set for each symbol, because a face that showed a pot before would otherwise keep its
        // amount under a plain symbol.
        text.Enabled = symbol.Id == Wild || IsPot(symbol.Id);
        if (symbol.Id == SYMBOL_2_ID)
        {
            face.m_spSymbol.Picture = _wolf[PartOf(symbol)];
        }
        else if (symbol.Id == Wild)
        {
            text.Look = text.Look with { Edge = -1 };
            text.Text = SymbolWords.Wild;
        }
        else if (text.Enabled)
        {
            text.Look = Worth;
            text.Text = WorthOf(symbol);
            text.Node.SizeDelta = new Vector2(156, 100);
            // Text of two lines is placed higher than text of one.
            text.Node.LocalPosition = new Vector2(0, text.Text.Contains('\n', StringComparison.Ordinal) ? -.16f : -.38f);
        }
    }

    private string WorthOf(Gs.ReelSymbol symbol)
    {
        if (symbol.Id is Rubies or Sapphires)
        {
            return JackpotNames.All[symbol.Id == Sapphires ? 0 : 1];
        }

        if (symbol.ExtraInfo.Length == 0)
        {
            // Repeated entries weigh the draw: 1 fills six of the 32 places and 100 only one. A
            // bet of 2 can thus show from 1 to 200.
            return _amounts.Of(_hub.RoundBet * vecFakeNumberMulti[_hub.World.Random.Range(0, vecFakeNumberMulti.Length)]);
        }

        var info = new SymbolInfo(symbol.ExtraInfo);
        string worth = _amounts.Of(info.BonusCoins);
        return info.FGExtra is > 0 and var games ? Wording.Of("g026_more", games.ToString(CultureInfo.InvariantCulture), worth) : worth;
    }

    /// <summary>Which of the wolves in a column of the round this one is, from the top.</summary>
    private int PartOf(Gs.ReelSymbol symbol)
    {
        var data = _hub.gameData;
        Gs.ReelScreenTable?[] screens = [data.currentScreenInitTable, data.currentScreenTable, data.bgScreenTable, _hub.Rounds.ReelScreenTable];
        // Wolves share one id, so only the object itself tells them apart. The index counts
        // wolves, not rows: with wolves on rows 4 to 6, the one on row 5 is part 1. The first
        // table that holds the symbol decides; a symbol in none of them gets the top slice.
        return screens
            .Select(screen => screen?.Screens[0].Symbols.Where(one => one.Id == SYMBOL_2_ID).ToList().FindIndex(one => ReferenceEquals(one, symbol)) ?? -1)
            .FirstOrDefault(part => part >= 0, 0);
    }
}
