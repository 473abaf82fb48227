using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Several sets of reels in one spin. The first is the reply's own screen, the others are its children.</summary>
internal static class ChildScreens
{
    /// <summary>Shows and pays all sets. Clients add the children's wins to the spin's own.</summary>
    public static Gs.CommonScreenChildList Pay(Round round, IReadOnlyList<Window> sets, Func<Window, IReadOnlyList<Hit>> find, decimal? bet = null)
    {
        round.Show(sets[0]);
        round.Pay(find(sets[0]), bet);
        var children = new Gs.CommonScreenChildList();
        children.List.Add(sets.Skip(1).Select(set => Child(round, set, find(set), bet ?? round.Bet)));
        return children;
    }

    /// <summary>The children as a machine's record has saved them.</summary>
    public static Gs.CommonScreenChildList? Read(byte[] saved) => saved.Length == 0 ? null : Gs.CommonScreenChildList.Parser.ParseFrom(saved);

    public static byte[] Save(Gs.CommonScreenChildList children) => children.ToByteArray();

    /// <summary>The wins of a set as a reply tells them; the round is paid by whoever asks.</summary>
    public static Gs.CommonScreenChild Wins(IReadOnlyList<Hit> hits, decimal bet)
    {
        string won = Coins.Text(hits.Sum(hit => Coins.Times(bet, hit.Odds)));
        return new Gs.CommonScreenChild
        {
            CurrentWin = won,
            AllWinTable = new Gs.WinScreenTable { BestCoins = won, Points = { hits.SelectMany(hit => hit.Cells).Distinct() } },
            WinTables =
            {
                hits.Select(hit => new Gs.WinScreenTable { BestCoins = Coins.Text(Coins.Times(bet, hit.Odds)), LineId = hit.Line, Points = { hit.Cells } }),
            },
        };
    }

    private static Gs.CommonScreenChild Child(Round round, Window set, IReadOnlyList<Hit> hits, decimal bet)
    {
        var child = Wins(hits, bet);
        child.CurrReelScreenTable = set.ToMessage();
        round.WinUnsaid(Coins.Parse(child.CurrentWin));
        return child;
    }
}
