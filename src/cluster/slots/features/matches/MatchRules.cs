namespace Kavora.Cluster;

/// <summary>A machine with free games whose spins can open a jackpot match. The match is played first, then whatever else was won.</summary>
internal abstract class MatchRules<TState>(MachineFacts facts, MatchRow match) : GameRules<TState>
    where TState : MatchState, new()
{
    protected const int Reels = 5;

    protected static readonly DrawInfo[] MatchDraws =
    [
        .. CommonDraws,
        new("free", "1 puts on the reels what wins free games"),
        new("games", "how many free games are played, instead of those won"),
        new("meter", "the count of the meter before it next grows"),
        new("jackpot", "1 opens the jackpot match"),
        new("prize", "the jackpot that the match hides, 0 MINI to 3 GRAND"),
        new("order", "which of the pieces left comes next; one value for each of twelve"),
    ];

    private const int ScattersToWin = 3;

    public override MachineFacts Facts => facts;

    protected virtual Gs.EnumGameType MatchGame => Gs.EnumGameType.GameMatch;

    protected abstract Gs.EnumCollectGameType MatchCollect { get; }

    /// <summary>The reply that collects a match still shows it.</summary>
    public override void Collect(Round round, Gs.EnumCollectGameType kind)
    {
        base.Collect(round, kind);
        if (kind == MatchCollect)
        {
            Own(round).Picks = null;
        }
    }

    protected override Window FirstScreen(Round round)
    {
        var own = Own(round);
        own.Meter = new BetAverage { Count = Facts.FirstLights, Given = Facts.FirstLights };
        return StripsOf(own).Stop(round.Draws);
    }

    protected override Action<Round, TState> StepOf(Gs.EnumGameType game) => game == MatchGame ? Pick : PlayOn;

    protected override void Collect(Round round, TState own, Gs.EnumCollectGameType kind)
    {
        if (kind == Gs.EnumCollectGameType.CollectNone)
        {
            round.Reply.CurrGame = own.FreeGame;
            EndFree(own);
        }

        Continue(round, own);
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, TState own) => StripsOf(own).Tapes;

    protected static decimal BetOf(Round round) => Own(round) is { Free.Played: > 0 } own ? own.FreeBet : round.Bet;

    /// <summary>Strips on which some symbols have weights of their own. The first reel holds no wild.</summary>
    protected static Strips Lay(IReadOnlyList<SymbolRow> symbols, int rows, int[] wilds, params (int Symbol, int Weight)[] others) =>
        Lay(symbols, rows, hidden: 2, wilds, others);

    /// <summary>Strips with another number of rows above and below the window. The first reel holds no wild.</summary>
    protected static Strips Lay(IReadOnlyList<SymbolRow> symbols, int rows, int hidden, int[] wilds, params (int Symbol, int Weight)[] others)
    {
        var weights = others.ToDictionary();
        return Lay(symbols, rows, hidden, wilds, _ => weights);
    }

    /// <summary>Strips on which the symbols of each reel have weights of their own. The first reel holds no wild.</summary>
    protected static Strips Lay(IReadOnlyList<SymbolRow> symbols, int rows, int hidden, int[] wilds, Func<int, IReadOnlyDictionary<int, int>> weightsOn) => new(
        [.. Enumerable.Range(0, Reels).Select(reel => symbols
            .Select(row => (row.Id, Weight: reel == 0 && wilds.Contains(row.Id) ? 0 : weightsOn(reel).GetValueOrDefault(row.Id, row.Weight)))
            .Where(entry => entry.Weight > 0)
            .ToArray())],
        rows,
        hidden: hidden);

    protected static void ForceScatters(Round round, Window window, int scatter) =>
        window.PutForced(round.Draws, "free", scatter, ScattersToWin, inMiddle: true);

    /// <summary>Shows a screen and pays its wins with the bet of the game that is played.</summary>
    protected static void ShowAndPay(Round round, Window window, IReadOnlyList<Hit> hits)
    {
        round.Show(window);
        round.Pay(hits, round.AtAverage(BetOf(round)));
        if (Own(round).Free is { Played: > 0 } free)
        {
            free.Keep(round);
        }
    }

    protected static void BeginFree(Round round, Gs.EnumGameType game, int games, decimal bet)
    {
        var own = Own(round);
        own.Free = new FreeRounds { Total = round.Draws.Forced("games") ?? games };
        own.FreeGame = game;
        own.FreeBet = bet;
    }

    /// <summary>Counts the paid spin's bet on the meter.</summary>
    protected static BetAverage Light(Round round, int count = 1)
    {
        var own = Own(round);
        if (round.Draws.Forced("meter") is { } forced)
        {
            own.Meter = BetAverage.Of(round.Bet, forced);
        }

        own.Meter.Add(round.Bet, count);
        return own.Meter;
    }

    /// <summary>The strips of the next spin.</summary>
    protected abstract Strips StripsOf(TState own);

    /// <summary>Any step but those of the match.</summary>
    protected abstract void Play(Round round, TState own);

    /// <summary>Takes the picks that came with a request.</summary>
    protected abstract void Turn(Round round, JackpotPicks picks);

    /// <summary>What is played once no match waits.</summary>
    protected virtual Gs.EnumGameType AfterMatch(TState own) => own.Free is { IsOver: false } ? own.FreeGame : Gs.EnumGameType.GameBase;

    protected virtual void EndFree(TState own) => own.Free = null;

    protected virtual decimal PrizeOf(Round round, int jackpot) => Coins.Times(BetOf(round), round.Jackpots[jackpot]);

    protected IEnumerable<string> PrizesOf(Round round) => facts.Jackpots.Select((_, jackpot) => Coins.Text(PrizeOf(round, jackpot)));

    protected string WinOf(Round round, JackpotPicks? picks) => Coins.Text(picks is { IsOver: true } ? PrizeOf(round, picks.Won) : 0);

    protected void DrawMatch(Round round, bool isPossible)
    {
        if (round.Draws.Happens("jackpot", isPossible ? match.OneIn : 0))
        {
            Own(round).Picks = JackpotPicks.Deal(round.Draws, round.Draws.Weighted("prize", match.Weights));
        }
    }

    private void Pick(Round round, TState own)
    {
        var picks = own.Picks!;
        round.AtAverage(BetOf(round));
        Turn(round, picks);
        if (picks.IsOver)
        {
            round.Lead(AfterMatch(own));
            round.Offer(MatchCollect, PrizeOf(round, picks.Won), paidApart: false);
            round.HitJackpot(PrizeOf(round, picks.Won));
        }
    }

    private void PlayOn(Round round, TState own)
    {
        Play(round, own);
        Continue(round, own);
    }

    private void Continue(Round round, TState own)
    {
        if (own.Picks is { IsOver: false })
        {
            round.Lead(MatchGame);
            return;
        }

        round.Lead(AfterMatch(own));
        if (own.Free is { IsOver: true })
        {
            round.EndFeature();
        }
    }
}
