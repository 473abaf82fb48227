/*
 * Runs a slot machine whose main reels can win drum pays, spins on classic machines and free
 * games, all with one spin. SpinReels settles the window, pays it and stores the features in
 * G003State; SpinClassic then plays the stored RetrogemRun spin by spin. LeadOn picks the next
 * game, classic machines before free games before the base game, and Collect removes a finished
 * feature. MeterBets is shared by many methods: its length decides whether free games are super,
 * and its average is the bet that super free games pay on.
 */
namespace Kavora.Cluster.G003;

/// <summary>
/// Drums pay by their number, diamonds win spins on the classic machine of their reel, and star diamonds win free games, of which every
/// tenth is a super free game. One spin can win all three; they are played in this order.
/// </summary>
internal sealed class G003Rules : GameRules<G003State>
{
    private const int Scatter = 0;
    private const int FirstGem = 1;
    private const int LastGem = 4;
    private const int Snare = 5;
    private const int Thunder = 6;
    private const int Mole = 7;
    private const int FirstLetter = 8;
    private const int FirstClassic = 12;
    private const int Reels = 5;
    private const int Rows = 3;
    private const int ScattersToWin = 3;
    private const int DrumsToWin = 3;
    private const int DrumsForJackpot = 5;

    /// <summary>The place of three diamond sevens in the classic pays.</summary>
    private const int JackpotLine = 7;

    private readonly G003Table _table;
    private readonly WayPays _pays;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    /// <summary>
    /// The index is the reel whose diamonds won the spins, so JackpotWeights needs an entry for
    /// each reel.
    /// </summary>
    private readonly ClassicReels[] _classics;

    public G003Rules(G003Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, Snare, Mole);
        // Each set of strips has its own wild, the snare in the base game and the mole in free
        // games; Lay gives the other one a weight of 0.
        _baseStrips = Lay(Snare, table.Symbols.First(row => row.Id == Snare).Weight);
        _freeStrips = Lay(Mole, table.Free.MoleWeight);
        var classic = table.Retrogem.Classic;
        _classics =
        [
            .. table.Retrogem.JackpotWeights.Select(jackpot => new ClassicReels(
                FirstClassic, classic with { Weights = [.. classic.Weights.Select((weight, result) => result == JackpotLine + 1 ? jackpot : weight)] })),
        ];
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts three star diamonds on the reels; in the base game and in free games"),
        new("games", "how many free games they win"),
        new("super", "1 lets these free games fill the meter"),
        new("drums", "so many drums at least stand on the reels, up to 9"),
        new("retrogem", "starts the classic machines with so many gems on each reel, as 1,0,2,0,0"),
        new("classic", "a spin of a classic machine: 0 nothing, 1 to 7 three of a symbol, 8 its jackpot, 9 mixed bars"),
    ];

    protected override Window FirstScreen(Round round)
    {
        // These lights count towards the meter, but their bets of 0 are left out by AverageBet.
        Own(round).MeterBets = [.. Enumerable.Repeat(0m, Facts.FirstLights)];
        return _baseStrips.Stop(round.Draws);
    }

    protected override Action<Round, G003State> StepOf(Gs.EnumGameType game) => game == Gs.EnumGameType.GameClassic ? SpinClassic : SpinReels;

    protected override void LeadOn(Round round, G003State own)
    {
        round.Lead(own.Retrogem is { IsOver: false } ? Gs.EnumGameType.GameClassic : own.Free is { IsOver: false } ? FreeKind(own) : Gs.EnumGameType.GameBase);
        // A run of classic spins that is over but not collected is still set, which holds the end
        // of the feature back until Collect clears it and calls this method again.
        if (own is { Retrogem: null, Free.IsOver: true })
        {
            round.EndFeature();
        }
    }

    protected override void Collect(Round round, G003State own, Gs.EnumCollectGameType kind)
    {
        // Tell copies the drum win from this info, so clearing it keeps an old win out of the
        // reply.
        round.Reply.DrummalExtraInfo = null;
        if (kind == Gs.EnumCollectGameType.CollectDrummalDiamond)
        {
            round.Celebrated = own.Retrogem!.IsCelebrated ? 0 : null;
            own.Retrogem = null;
            LeadOn(round, own);
        }
        else if (kind == Gs.EnumCollectGameType.CollectNone)
        {
            // FreeKind reads the meter, so it must be asked before a full meter is emptied on the
            // next line.
            round.Reply.CurrGame = FreeKind(own);
            own.MeterBets = IsSuper(own) ? [] : own.MeterBets;
            own.Free = null;
        }
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, G003State own) => round.Next switch
    {
        Gs.EnumGameType.GameBase => _baseStrips.Tapes,
        Gs.EnumGameType.GameClassic => _classics[0].Strips.Tapes,
        _ => _freeStrips.Tapes,
    };

    protected override void Tell(Round round, G003State own)
    {
        round.Uncollected = own.Retrogem?.Total ?? 0;
        // The right side is evaluated first, so FastRapid still comes from the info that PayDrums
        // left and that is replaced here.
        var info = round.Reply.DrummalExtraInfo = new Gs.DrummalExtraInfo
        {
            FgCommonInfo = own.Free?.ToMessage(round, FreeKind(own)),
            Progress = new Gs.Progress { Current = own.MeterBets.Count, Max = _table.Free.Meter },
            FastRapid = round.Reply.DrummalExtraInfo?.FastRapid,
            Retrogame = own.Retrogem?.ToMessage(),
            Sfg = IsSuper(own) ? new Gs.DrummalSFG { AvgBet = Coins.Text(AverageBet(own)), SfgMul = _table.Free.SuperFactor } : null,
        };
        info.Retrogame?.Jp.Add(Coins.Texts(Stake(round), round.Jackpots));
        info.Retrogame?.PayTable.Add(_classics[0].PaysFor(Stake(round)).Select(Coins.Text));
    }

    private static Gs.WinScreenTable Find(Window window, Func<int, bool> symbol) => new()
    {
        Points = { window.Cells.Where(cell => symbol(window[cell.Reel, cell.Row])).Select(cell => window.Point(cell.Reel, cell.Row)) },
    };

    /// <summary>The visible symbols of each reel, star diamonds first: clients look for those in no other place.</summary>
    private static Gs.ReelScreenTable Scored(Window window) => new()
    {
        Screens =
        {
            window.ToMessage(withHidden: false).Screens.Select(reel => new Gs.ReelScreen { Symbols = { reel.Symbols.OrderBy(one => one.Id != Scatter) } }),
        },
    };

    /// <summary>
    /// Star diamonds, with number 0, count as diamonds too.
    /// </summary>
    private static bool IsDiamond(int symbol) => symbol <= LastGem;

    private static bool IsDrum(int symbol) => symbol is Thunder or Mole;

    /// <summary>
    /// Bets of 0, 0, 10 and 15 give 12. At least one bet must be above 0, since Average throws on
    /// an empty sequence.
    /// </summary>
    private static decimal AverageBet(G003State own) => decimal.Floor(own.MeterBets.Where(bet => bet > 0).Average());

    /// <summary>The first reel holds no wild.</summary>
    private Strips Lay(int wild, int weight) => new(
        [.. Enumerable.Range(0, Reels).Select(reel => _table.Symbols
            .Select(row => (row.Id, row.Id is not (Snare or Mole) ? row.Weight : row.Id == wild && reel > 0 ? weight : 0))
            .ToArray())],
        Rows);

    private bool IsSuper(G003State own) => own.MeterBets.Count >= _table.Free.Meter;

    private Gs.EnumGameType FreeKind(G003State own) => IsSuper(own) ? Gs.EnumGameType.GameSuperfree : Gs.EnumGameType.GameFree;

    /// <summary>Whether super free games are played. They count from their first spin on.</summary>
    private bool PlaysSuper(G003State own) => IsSuper(own) && own.Free is { Played: > 0 };

    private decimal BetOf(Round round, G003State own) => PlaysSuper(own) ? AverageBet(own) : round.Bet;

    /// <summary>What pays are multiples of: super free games pay the bet several times.</summary>
    private decimal Stake(Round round)
    {
        var own = Own(round);
        // With an average bet of 12 and a factor of 3, super free games pay on 36. The spin that
        // fills the meter still pays on the bet of the round.
        return BetOf(round, own) * (PlaysSuper(own) ? _table.Free.SuperFactor : 1);
    }

    private void SpinReels(Round round, G003State own)
    {
        own.Free?.Begin();
        if (own.Free is null)
        {
            // Set in the base game only, so free games and classic machines keep the jackpots that
            // the base spin opened.
            own.OpenJackpots = JackpotsOpenedBy(round);
        }

        var window = own.Free is null ? _baseStrips.Stop(round.Draws) : StopFree(round.Draws, own.Free, IsSuper(own) ? _table.Free.SuperFactor : 1);
        // The order counts: forced gems overwrite the cells, star diamonds are put on top of them,
        // and the drum roll then goes round the star diamonds. Pays and features are read from the
        // finished window.
        bool hasForcedGems = PutForcedGems(round.Draws, window);
        window.PutForced(round.Draws, "free", Scatter, ScattersToWin, inMiddle: true);
        RollDrums(round.Draws, window);
        round.Show(window);
        round.Reply.CurrReelScreenScoreTable = Scored(window);
        own.Free?.Keep(round);
        round.AtAverage(BetOf(round, own));
        round.Pay(_pays.Find(window), Stake(round));
        if (Find(window, IsDiamond) is var diamonds && diamonds.Points.Count >= (hasForcedGems ? 1 : _table.Retrogem.Diamonds))
        {
            // The diamonds on a reel are the spins of its machine: two on the first reel and one
            // on the third give 2,0,1,0,0.
            own.Retrogem = RetrogemRun.Of([.. Enumerable.Range(0, Reels).Select(reel => diamonds.Points.Count(cell => cell.X == reel))]);
            round.Trigger(Gs.EnumGameType.GameClassic, diamonds);
        }

        if (window.Count(Scatter) >= ScattersToWin)
        {
            WinFreeGames(round, own, Find(window, symbol => symbol == Scatter));
        }

        // Taken once both features have had their chance to trigger, because SpinClassic repeats
        // these cells with each of its spins.
        own.TriggersIn = round.Playing;
        own.Triggers = round.Triggers;
        PayDrums(round, own, Find(window, IsDrum));
    }

    private Window StopFree(Draws draws, FreeRounds free, int factor)
    {
        Window window;
        do
        {
            // Windows are drawn until Takes accepts their odds, which are multiplied by the super
            // factor first.
            window = _freeStrips.Stop(draws);
        }
        while (!free.Takes(factor * _pays.Find(window).Sum(hit => hit.Odds)));
        return window;
    }

    private static bool PutForcedGems(Draws draws, Window window)
    {
        // Goes on only when exactly one list is forced; it needs a number for each reel.
        if (draws.ForcedLists("retrogem") is not [var gems])
        {
            return false;
        }

        foreach (var (reel, row) in window.Cells)
        {
            // Gems fill a reel from row 0 and letters take the rest. With one gem on reel 1, row 0
            // gets 1 + 1 = 2 and row 2 gets 8 + (1 + 4) % 4 = 9.
            window[reel, row] = (row < gems[reel] ? FirstGem : FirstLetter) + ((reel + (2 * row)) % LastGem);
        }

        return true;
    }

    /// <summary>A drum roll puts drums in the place of letters, and of gems when those are too few.</summary>
    private void RollDrums(Draws draws, Window window)
    {
        // The draw is a lower bound: when it gives 4 and one drum is there, three are added, and
        // when enough are there the window stays as it is.
        int missing = draws.Weighted("drums", _table.Rapid.RollWeights) - Find(window, IsDrum).Points.Count;
        if (missing <= 0)
        {
            return;
        }

        // False sorts before true, so cells without a diamond go first, in drawn order. Star
        // diamonds are left out, which keeps a free game win whole.
        var places = window.Cells
            .Where(cell => window[cell.Reel, cell.Row] is not (Scatter or Thunder or Mole))
            .OrderBy(cell => IsDiamond(window[cell.Reel, cell.Row]))
            .ThenBy(_ => draws.Number("drum cell", Reels * Rows));
        foreach (var (reel, row) in places.Take(missing).ToArray())
        {
            window[reel, row] = Thunder;
        }
    }

    /// <summary>Drums whose jackpot is locked win the greatest one that is open.</summary>
    private void PayDrums(Round round, G003State own, Gs.WinScreenTable drums)
    {
        int count = drums.Points.Count;
        if (count < DrumsToWin)
        {
            return;
        }

        // Five drums stand for jackpot 0. Seven drums with two jackpots open give min(2, 1) = 1. A
        // negative result means no jackpot: four drums then take Pays[1], and six drums with none
        // open take Pays[2].
        int jackpot = Math.Min(count - DrumsForJackpot, own.OpenJackpots - 1);
        decimal odds = jackpot >= 0 ? round.RapidJackpots[jackpot] : _table.Rapid.Pays[Math.Min(count, DrumsForJackpot) - DrumsToWin];
        decimal coins = Coins.Times(Stake(round), odds);
        round.Offer(Gs.EnumCollectGameType.CollectDrummalRapidJp, coins, paidApart: false);
        round.HitJackpot(jackpot >= 0 ? coins : 0);
        round.Reply.DrummalExtraInfo = new() { FastRapid = new() { Count = count, WinTable = drums, IsJp = jackpot >= 0, Coins = Coins.Text(coins) } };
    }

    private void WinFreeGames(Round round, G003State own, Gs.WinScreenTable scatters)
    {
        int? games = round.Draws.Forced("games");
        if (own.Free is null)
        {
            // A forced super lights the rest of the meter, 7 drums when 3 of 10 are lit; otherwise
            // one drum is lit. Free games won within free games light none.
            int drums = round.Draws.Happens("super", oneIn: 0) ? _table.Free.Meter - own.MeterBets.Count : 1;
            own.MeterBets.AddRange(Enumerable.Repeat(round.Bet, drums));
            own.Free = new FreeRounds { Total = games ?? _table.Free.Games };
        }
        else
        {
            own.Free.Extra = games ?? _table.Free.MoreGames;
        }

        // Must follow the change of the meter, which decides the kind of free game to announce.
        round.Trigger(FreeKind(own), scatters);
    }

    private void SpinClassic(Round round, G003State own)
    {
        var run = own.Retrogem!;
        decimal bet = round.AtAverage(BetOf(round, own));
        // Begin may move on to the next machine with spins, so the machine is looked up only
        // afterwards.
        run.Begin();
        var classic = _classics[run.Machine];
        var (window, pay) = classic.Spin(round.Draws);

        // The machines never end with nothing.
        while (pay is null && run is { IsOver: true, Total: 0 })
        {
            (window, pay) = classic.Spin(round.Draws);
        }

        round.Show(window);
        round.Reply.CurrReelScreenInitTable = round.Reply.CurrReelScreenTable;
        run.IsLastJackpot = pay == JackpotLine && run.Machine < own.OpenJackpots;
        decimal odds = run.IsLastJackpot ? round.Jackpots[run.Machine] : pay is { } line ? _table.Retrogem.Classic.Pays[line] : 0;
        run.LastWin = Coins.Times(Stake(round), odds);
        // Added only now, because the loop above needs Total to hold the earlier spins alone.
        run.Total += run.LastWin;
        round.HitJackpot(run.IsLastJackpot ? run.LastWin : 0);
        round.Celebrated = run.LastWin;
        // Once set, this stays set for the run, and Collect reads it to choose the value of
        // Celebrated.
        run.IsCelebrated |= Facts.TierOf(run.LastWin, bet) > 0;
        if (run.IsOver)
        {
            // The run is offered as one sum after its last spin; until then Tell reports the total
            // as uncollected.
            round.Offer(Gs.EnumCollectGameType.CollectDrummalDiamond, run.Total, paidApart: false);
        }

        round.RepeatTriggers(own.TriggersIn, own.Triggers);
    }
}
