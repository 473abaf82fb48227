namespace Kavora.Cluster.G036;

/// <summary>The tournament: its bet is chosen, spins qualify, wins score, and whoever has qualified when the time is up has won.</summary>
internal sealed partial class G036Rules
{
    private const int Ranks = 5;

    /// <summary>The choice of a bet costs nothing, nor does the spin that finds the tournament won.</summary>
    public override Gs.EnumGameType? BegunWithoutBet(Round round) =>
        round.Input.G036Input is not null ? Gs.EnumGameType.GameBase
        : round.Own<G036State>().Cup?.IsWonAt(round.Time) == true ? Gs.EnumGameType.GameSuperfree
        : null;

    public override void Enter(Round round)
    {
        var own = round.Own<G036State>();
        var info = round.Reply.G036ExtraInfo;
        TellBets(round);
        if (own.Cup is not { } cup)
        {
            return;
        }

        info.Battle = BattleOf(round, own, 0, whole: true);
        if (cup.IsWonAt(round.Time) && own.Free is null && round.Reply.CollectGame == Gs.EnumCollectGameType.CollectNone)
        {
            info.FgCommonInfo = new FreeRounds { Total = PrizeOf(cup) }.ToMessage(Gs.EnumGameType.GameSuperfree);
        }
    }

    /// <summary>A tournament keeps its bet until it is missed.</summary>
    public override IEnumerable<decimal> FeatureBets(Round round) => Enumerable.Range(1, Ranks)
        .Select(rank => round.Own<G036State>().Cup is { } cup && cup.Rank == rank && !cup.IsMissedAt(round.Time) ? cup.Bet : round.Bets[PlaceOfBet(round, rank)]);

    /// <summary>The bets of the ranks lie evenly among those that are open to the player.</summary>
    private static int PlaceOfBet(Round round, int rank) => rank - 1 + ((round.OpenBets - Ranks) * rank / (Ranks + 1));

    /// <summary>The bets of the next tournament.</summary>
    private static void TellBets(Round round)
    {
        var info = round.Reply.G036ExtraInfo;
        info.FeatureBet.Clear();
        info.FeatureBetLv.Clear();
        info.FeatureBet.Add(Enumerable.Range(1, Ranks).Select(rank => Coins.Text(round.Bets[PlaceOfBet(round, rank)])));
        info.FeatureBetLv.Add(Enumerable.Range(1, Ranks).Select(rank => (uint)PlaceOfBet(round, rank) + 1));
    }

    private int PrizeOf(Tournament cup) => new Timeline(_table, cup).Gift + _table.Cup.FreeSpinsOf(cup.Score);

    /// <summary>A tournament that runs or is won stays; the reply tells of it.</summary>
    private void Choose(Round round, G036State own, int rank)
    {
        if (rank is < 1 or > Ranks)
        {
            throw new Refusal(Cs.EnumErrorCode.PlayerBetLevelError, $"There is no bet of rank {rank}.");
        }

        if (own.Cup?.IsMissedAt(round.Time) != false)
        {
            (own.Cup, own.BaseWilds) = (NewCup(round, rank), new StandingWilds());
        }

        round.PlayFor(own.Cup!.Bet);
        round.Reply.CurrReelScreenTable = round.BaseScreen;
        Tell(round).Battle = BattleOf(round, own, 0, whole: true);
    }

    private Tournament NewCup(Round round, int rank) => new()
    {
        Rank = rank,
        Bet = round.Bets[PlaceOfBet(round, rank)],
        SpinsLeft = round.Draws.Forced("qualify") ?? _table.Cup.Spins,
        Begin = round.Time,
        End = round.Time + (round.Draws.Forced("seconds") ?? _table.Cup.Seconds),
        Layout = round.Draws.Weighted("layout", [.. _table.Layouts.Select(layout => layout.Weight)]),
        Rivals = round.Draws.Weighted("rivals", _table.Cup.Fields),
        Seed = round.Draws.Number("timeline", int.MaxValue),
    };

    /// <summary>Counts a spin for its free games or towards the final.</summary>
    private void CountSpin(Round round, G036State own)
    {
        if (round.Playing == Gs.EnumGameType.GameSuperfree && own.Free is null)
        {
            BeginFree(own, round.Playing, new FreeRounds { Total = PrizeOf(own.Cup!), LeastWin = _table.Cup.LeastWin });
            round.PlayFor(own.Cup!.Bet);
        }

        own.Free?.Begin();
        if (own is { Free: null, Cup: { } cup } && round.Time < cup.End)
        {
            cup.SpinsLeft = round.Bet == cup.Bet
                ? Math.Max(0, cup.SpinsLeft - 1)
                : throw new Refusal(Cs.EnumErrorCode.PlayerBetLevelError, "A tournament is played with the bet that was chosen for it.");
        }
    }

    /// <summary>Tells what a win has scored: nothing once the time is up.</summary>
    private int Score(Round round, G036State own, decimal win)
    {
        if (own.Cup is not { } cup || round.Time >= cup.End)
        {
            return 0;
        }

        int score = (int)(win * _table.Cup.ScoreOfBet / cup.Bet);
        cup.Score += score;
        cup.End = round.Time + round.Draws.Forced("time-left") ?? cup.End;
        return score;
    }

    /// <param name="whole">With what does not change while it runs.</param>
    private Gs.G036Battle? BattleOf(Round round, G036State own, int score, bool whole = false)
    {
        if (own.Cup is not { } cup)
        {
            return null;
        }

        var rules = _table.Cup;
        var battle = new Gs.G036Battle
        {
            BetRank = cup.Rank,
            CurrentBetCoins = Coins.Text(cup.Bet),
            PreSpin = cup.SpinsLeft,
            QualifyingBegin = cup.Begin,
            FinalBegin = cup.End - Math.Min(rules.Seconds - rules.FinalAfter, (cup.End - cup.Begin) / 2),
            FinalEnd = cup.End,
            IsFinalEnd = cup.IsMissedAt(round.Time),
            IsGotSfg = cup.IsWonAt(round.Time),
            WinnerType = _table.Layouts[cup.Layout].Name,
            ScoreCurrent = Coins.Text(score),
            ScoreTotal = Coins.Text(cup.Score),
            BigWinType = (Gs.EnumBigWinType)Facts.TierOf(score, rules.ScoreOfBet),
            FreeSpin = rules.FreeSpinsOf(cup.Score),
        };
        if (whole)
        {
            battle.Events.Add(new Timeline(_table, cup).Events);
            battle.RankGift.Add(rules.Gifts.ToDictionary(gifts => gifts.Count, gifts => new Gs.GiftSpin { List = { gifts } }));
            battle.WinnerReelTapeTable = StripsOf(Gs.EnumGameType.GameSuperfree, own).Tapes;
        }

        return battle;
    }
}
