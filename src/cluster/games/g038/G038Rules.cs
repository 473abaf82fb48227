namespace Kavora.Cluster.G038;

/// <summary>Tycoons open the choice and diamonds are wild. Stacks of cash boxes fill their reel and open on one symbol, in free games on wilds.</summary>
internal sealed class G038Rules(G038Table table) : OptionRules(table.Facts, table.Jackpot, table.Choice)
{
    private const int Wild = 2;
    private const int CashBox = 14;

    /// <summary>How many cash boxes the player sees passing on a strip of the free games.</summary>
    private const int PassingBoxes = 8;
    private const int Hidden = 3;

    private readonly Strips _baseStrips = Lay(table.Symbols, Rows, Hidden, [Wild]);
    private readonly Strips _freeStrips = Lay(table.Symbols, Rows, Hidden, [Wild], (Scatter, 0));
    private readonly Strips _freeTapes = Lay(table.Symbols, Rows, Hidden, [Wild, CashBox], (Scatter, 0), (CashBox, PassingBoxes));

    protected override Gs.EnumCollectGameType MatchCollect => Gs.EnumCollectGameType.CollectG038MatchJp;

    protected override WayPays Pays { get; } = new(table.Symbols, Wild);

    protected override Strips StripsOf(OptionState own) => own.Free is { IsOver: false } ? _freeTapes : _baseStrips;

    protected override int ChoiceOf(Gs.APISpinRequest request) => request.G038Input?.ChooseIdx ?? 0;

    /// <summary>The lowest third of the player's bets does not count.</summary>
    protected override bool FillsMeter(Round round) => BetLevel(round) > Math.Round(round.OpenBets / 3m);

    protected override Window Stop(Round round, bool isFree) => (isFree ? _freeStrips : _baseStrips).Stop(round.Draws);

    protected override void AddStacks(Round round, Window window, bool isFree)
    {
        if (isFree)
        {
            PutAddedWilds(round, window, CashBox);
        }
        else
        {
            PutStacks(round, window, CashBox, 1, table.Boxes.OneIn);
        }
    }

    protected override void Reveal(Round round, Window window, bool isFree)
    {
        if (window.Count(CashBox) > 0)
        {
            FillStacks(window, CashBox, isFree ? Wild : table.Boxes.Symbols.Draw(round.Draws, "reveal"));
        }
    }

    protected override bool FeedsMatch(Window window) => window.Count(Wild) > 0;

    /// <summary>A jackpot that the bet has not unlocked pays what it starts with.</summary>
    protected override decimal PrizeOf(Round round, int jackpot) =>
        BetLevel(round) >= Facts.JackpotBets[jackpot] ? base.PrizeOf(round, jackpot) : LeastPrize(round, jackpot);

    /// <summary>This machine counts the places from 0.</summary>
    protected override void Turn(Round round, JackpotPicks picks) =>
        picks.TurnUpTo([.. (round.Input.G038Input?.ClientClickedPosList ?? []).Select(place => place + 1)]);

    protected override void Tell(Round round, OptionState own)
    {
        base.Tell(round, own);
        if (own.Free is { IsOver: true })
        {
            // After the games the map shows the running count of their last reply, so a map that was full is empty in it.
            round.Reply.ProgressScreenList.List[0].ProgressScreenLight.RunNowNum = own.Meter.Count;
        }

        int[] jackpots = Enumerable.Range(0, Facts.Jackpots.Count).ToArray();
        round.Reply.G038ExtraInfo = new Gs.G038ExtraInfo
        {
            FgCommonInfo = own.Free?.ToMessage(round, own.FreeGame),
            MapGameAvgbet = Coins.Text(own.FreeBet),
            JpBaseEachPrize = { jackpots.Select(jackpot => Coins.Text(LeastPrize(round, jackpot))) },
            JpRandEachPrize = { jackpots.Select(jackpot => Coins.Text(base.PrizeOf(round, jackpot))) },
            WheelGameInfo = { StepsOf(own).Select(options => new Gs.G038WheelGameInfo { ChooseIdx = own.Chosen, Cells = { options.Select(CellOf) } }) },
            MatchInfo = own.Picks is { IsOpen: true } picks ? MatchOf(round, picks) : null,
        };
    }

    private static int BetLevel(Round round) => round.Bets.Count(bet => bet <= round.Bet);

    private static Gs.G038WheelGameCellInfo CellOf(FreeOption option) =>
        new() { MaxRound = option.Games, WildNum = option.Wilds, AddRound = option.AddedGames, AddWildNum = option.AddedWilds };

    private decimal LeastPrize(Round round, int jackpot) => Coins.Times(BetOf(round), Facts.Jackpots[jackpot]);

    private Gs.G038MatchInfo MatchOf(Round round, JackpotPicks picks) => new()
    {
        CardScreen = picks.ToCards(),
        ClientClickedPosList = { picks.Turned.Select(place => place - 1) },
        JpWin = WinOf(round, picks),
        NowRound = (uint)picks.Turned.Count + 1,
        MaxRound = (uint)picks.Needed,
    };
}
