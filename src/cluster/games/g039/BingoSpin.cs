namespace Kavora.Cluster.G039;

/// <summary>What one spin does to a card: marks by chance, marks by the coins on the reels, marks that spread, and the pay of full lines.</summary>
/// <param name="bet">Mega games and super games have one of their own.</param>
internal sealed class BingoSpin(Round round, G039Table table, BingoCard card, decimal bet)
{
    public const int Coin = 2;

    private readonly HashSet<int> _paidJackpots = [];

    private bool Spreads => round.Playing is Gs.EnumGameType.GameMega or Gs.EnumGameType.GameSuperfree;

    private bool SpreadsToCorners => round.Playing == Gs.EnumGameType.GameSuperfree;

    public Gs.CommonProgressScreenBingo Screen { get; } = new();

    public void MarkByChance()
    {
        var gifts = table.Gifts;
        int count = round.Draws.Forced("gifts")
            ?? (round.Draws.Happens("gift", gifts.OneIn) ? gifts.Least + round.Draws.Number("gift size", gifts.Most - gifts.Least + 1) : 0);
        for (; count > 0 && card.Empty() is { Count: > 0 } empty; count--)
        {
            int cell = empty[round.Draws.Number("cell", empty.Count)];
            card.Add(cell, DrawMark());
            Screen.HitRandAddList.Add(card.ToMessage(cell));
        }

        Screen.RunRandBingoCard = card.ToMessage();
    }

    /// <summary>Whether the coins of a screen would bring a bingo.</summary>
    public bool WouldWin(Window window)
    {
        int[] coins = [.. CoinsOf(window).Select(cell => cell.Place)];
        return card.WouldWin([.. coins, .. Spreads ? coins.SelectMany(cell => BingoCard.Around(cell, SpreadsToCorners)) : []]);
    }

    /// <summary>In mega games the coins spread to the cells beside theirs, in super games to all around.</summary>
    public void MarkByCoins(Window window)
    {
        var marks = new Dictionary<int, BingoCard.Mark>();
        foreach (var (reel, row, cell) in CoinsOf(window))
        {
            var mark = marks[cell] = DrawMark();
            window.Load(reel, row, $"{{\"Coins\":\"{Coins.Text(mark.Coins)}\",\"JPPrize\":\"{(mark.Jackpot is { } jackpot ? BingoCard.Jackpots[jackpot] : JackpotNames.None)}\"}}");
            card.Add(cell, mark);
            Screen.HitAddList.Add(card.ToMessage(cell));
        }

        Screen.RunSurfaceBingoCard = card.ToMessage();
        if (Spreads)
        {
            Spread(marks);
        }

        Screen.FinalBingoCard = card.ToMessage();
    }

    /// <summary>Pays the cells of full lines and clears the card; tells the wheels that are still to be turned, if there are any.</summary>
    public OpenBingo? Pay()
    {
        var bingo = new OpenBingo { WonOnLines = round.Won };
        int[] winners = card.Winners();
        foreach (int cell in winners)
        {
            Screen.WinCellList.Add(card.ToMessage(cell));
            if (cell == BingoCard.Middle)
            {
                bingo.Stops.Add(round.Draws.Weighted("wheel", [.. table.Wheel.Select(prize => prize.Weight)]));
                bingo.Wins.Add(Worth(MarkOf(table.Wheel[bingo.Stops[^1]])));
            }
            else
            {
                round.WinUnsaid(Worth(card.Marks[cell]));
            }
        }

        if (winners.Length > 0)
        {
            card.Marks.Clear();
        }

        bingo.Won = round.Won;
        return bingo.Stops.Count > 0 ? bingo : null;
    }

    private static IEnumerable<(int Reel, int Row, int Place)> CoinsOf(Window window) =>
        window.Cells.Where(cell => window[cell.Reel, cell.Row] == Coin).Select(cell => (cell.Reel, cell.Row, (cell.Reel * BingoCard.Side) + cell.Row));

    private void Spread(Dictionary<int, BingoCard.Mark> marks)
    {
        var reached = new SortedSet<int>();
        foreach (var (cell, mark) in marks)
        {
            foreach (int other in BingoCard.Around(cell, SpreadsToCorners))
            {
                card.Add(other, mark.Jackpot is null ? mark : new BingoCard.Mark(bet, null));
                reached.Add(other);
            }
        }

        Screen.HitAddBuffList.Add(reached.Select(card.ToMessage));
        Screen.RunSurfaceBuffBingoCard = card.ToMessage();
    }

    private BingoCard.Mark DrawMark() => MarkOf(table.Coins[round.Draws.Weighted("coin", [.. table.Coins.Select(prize => prize.Weight)])]);

    private BingoCard.Mark MarkOf(G039Table.Prize prize) => new(Coins.Times(bet, prize.Odds), prize.Jackpot);

    /// <summary>The first jackpot of a kind in a bingo has grown; each further one pays its base.</summary>
    private decimal Worth(BingoCard.Mark mark)
    {
        if (mark.Jackpot is not { } jackpot)
        {
            return mark.Coins;
        }

        decimal prize = Coins.Times(bet, _paidJackpots.Add(jackpot) ? round.Jackpots[jackpot] : table.Facts.Jackpots[jackpot]);
        round.HitJackpot(prize);
        return mark.Coins + prize;
    }
}
