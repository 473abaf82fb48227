namespace Kavora.Cluster.G030;

/// <summary>Plays the classic machines of a board one after another. Each of a machine's three lines draws a prize of its own.</summary>
internal sealed class LittleMachines(ClassicTable table)
{
    private const int Size = 3;
    private const int Hidden = 2;
    private const int Symbols = 8;

    /// <summary>Plays the next machine of the board. The last one is drawn anew until all have won the bet back together.</summary>
    public void Play(Round round, G030State own)
    {
        int next = own.Machines.FindIndex(machine => machine.Lines is null);
        var machine = own.Machines[next];
        bool isLast = next == own.Machines.Count - 1;
        int[] prizes;
        do
        {
            prizes = DrawPrizes(round.Draws, machine.Kind < own.OpenJackpots ? table.JackpotWeights[machine.Kind] : 0);
        }
        while (isLast && own.Machines.Sum(played => played.Win) + WinOf(prizes) < round.Bet);

        int[][] lines = [.. prizes.Select(prize => LineOf(round.Draws, prize))];
        var window = WindowOf(lines);
        decimal win = WinOf(prizes);
        foreach (var (line, prize) in prizes.Index().Where(line => line.Item < table.Prizes.Count))
        {
            decimal coins = PayOf(round, machine.Kind, prize);
            round.Reply.WinTables.Add(new Gs.WinScreenTable
            {
                LineId = line + 1,
                WintableId = TableId(machine.Kind, prize),
                BestCoins = Coins.Text(coins),
                Points = { Enumerable.Range(0, Size).Select(reel => window.Point(reel, line)) },
            });
        }

        round.HitJackpot(prizes.Contains(0) ? win : 0);
        own.Machines[next] = machine with { Lines = lines, Win = win, IsJackpot = prizes.Contains(0) };
        round.Reply.CurrReelScreenInitTable = window.ToMessage();
        round.Reply.AllWinTable = new Gs.WinScreenTable { Points = { round.Reply.WinTables.SelectMany(hit => hit.Points) } };
        round.Announce(win);
        if (isLast)
        {
            round.Lead(Gs.EnumGameType.GameBase);
            round.Offer(Gs.EnumCollectGameType.CollectG030Classic, own.Machines.Sum(played => played.Win), paidApart: false);
        }

        decimal WinOf(int[] drawn) => drawn.Where(prize => prize < table.Prizes.Count).Sum(prize => PayOf(round, machine.Kind, prize));
    }

    public Gs.G030ClassicGameInfo ToMessage(Round round, IEnumerable<LittleMachine> machines)
    {
        var info = new Gs.G030ClassicGameInfo { ClassicGameRecordMap = new() };
        foreach (var (key, reel) in machines.GroupBy(machine => machine.Reel).Index())
        {
            info.ClassicGameRecordMap.Map[key] = new Gs.G030ClassicGmaeRecordInfoList { List = { reel.Select(Record) } };
        }

        for (int kind = 0; kind < table.Factors.Count; kind++)
        {
            info.RewardTable[kind] = new Gs.CommonClassicGameInfo { PayTable = { table.Prizes.Select((_, prize) => Coins.Text(PayOf(round, kind, prize))) } };
        }

        return info;
    }

    private static Gs.G030ClassicGmaeRecordInfo Record(LittleMachine machine) => new()
    {
        Point = new Gs.SymbolPoint { X = machine.Reel, Y = machine.Row },
        SymbolId = machine.Kind + 1,
        ScoreScreen = machine.Lines is null ? null : WindowOf(machine.Lines).ToMessage(withHidden: false),
        WinCoins = Coins.Text(machine.Win),
        IsPlayed = machine.Lines is not null,
        IsJp = machine.IsJackpot,
    };

    /// <summary>The hidden rows repeat the visible ones.</summary>
    private static Window WindowOf(int[][] lines) => new(
        [.. Enumerable.Range(0, Size).Select(reel => Enumerable.Range(1, Size + (2 * Hidden)).Select(row => lines[row % Size][reel]).ToArray())],
        Hidden,
        Size);

    /// <summary>How clients know a row of the reward table: the two mixes have numbers of their own for each kind.</summary>
    private static int TableId(int kind, int prize) => prize switch
    {
        < 7 => 7 - prize,
        7 => 8 + (7 * kind),
        8 => 11 + (7 * kind),
        _ => 0,
    };

    /// <summary>
    /// Draws a prize for each line; a number beyond the prizes is none. A machine wins its jackpot on the middle line alone, and then nothing else.
    /// </summary>
    private int[] DrawPrizes(Draws draws, int jackpotWeight)
    {
        int[] prizes =
        [
            .. Enumerable.Range(0, Size).Select(line =>
                draws.Weighted("prize", [line == 1 ? jackpotWeight : 0, .. table.Prizes.Skip(1).Select(prize => prize.Weight), table.NothingWeight])),
        ];
        return prizes[1] == 0 ? [table.Prizes.Count, 0, table.Prizes.Count] : prizes;
    }

    private int[] LineOf(Draws draws, int prize)
    {
        var pool = prize < table.Prizes.Count ? table.Prizes[prize].Symbols : [.. Enumerable.Range(0, Symbols)];
        int[] line = [.. Enumerable.Range(0, Size).Select(_ => pool[draws.Number("classic symbol", pool.Count)])];
        return table.Prizes.TakeWhile(row => !line.All(row.Symbols.Contains)).Count() == prize ? line : LineOf(draws, prize);
    }

    private decimal PayOf(Round round, int kind, int prize) =>
        prize == 0 ? round.Jackpot(kind) : Coins.Times(round.Bet, table.Prizes[prize].Odds * table.Factors[kind]);
}
