/*
 * Plays the requests of a totem respin on the board kept in G006State, which must be set before
 * Spin, SpinWheels or Tell is called. Spin decides in Landings what lands, lets the board settle
 * it and copies the picture to the reply; SpinWheels settles one jackpot cell. Both end in Lead,
 * which names the next game from the board's progress. The totems are offered once the board is
 * over and its wheels are played; SpinWheels does not make that offer itself, so after the last
 * wheel OfferTotems has to be called separately.
 */
using System.Globalization;

namespace Kavora.Cluster.G006;

/// <summary>The spins of the respin and the wheels that its jackpot cells lead to.</summary>
internal sealed class TotemRespin(G006Table table)
{
    /// <summary>
    /// The index is the jackpot tier, the same number that the jackpot wheel's values hold and that
    /// Round.Jackpot takes, so the order has to match both.
    /// </summary>
    private static readonly string[] Names = ["MINI", "MINOR", "MAJOR", "MEGA", "GRAND"];

    public void Spin(Round round, G006State own)
    {
        var (board, draws) = (own.Board!, round.Draws);
        var (totems, balls) = Landings(draws, board);
        // A ball's kind is the drawn index added to TotemBoard.Bomb: 0 gives Bomb itself, 2 gives
        // Bomb + 2. The board's special codes must therefore follow Bomb in the order of
        // SpecialWeights.
        board.Land(totems, balls, () => TotemBoard.Bomb + draws.Weighted("special", table.Respin.SpecialWeights));
        var screens = board.ToMessage();
        round.Reply.CurrReelScreenInitTable = screens.ReelScreenInitTable;
        round.Reply.CurrReelScreenTable = screens.ReelScreenTable;
        Lead(round, own);
        OfferTotems(round, board);
    }

    /// <summary>One request draws both wheels.</summary>
    public void SpinWheels(Round round, G006State own)
    {
        var board = own.Board!;
        // The segments stay in the state because Tell reports them as the places where the wheels
        // stop.
        own.JackpotSegment = round.Draws.Weighted("jackpot", table.JackpotWheel.Weights);
        own.OddsSegment = round.Draws.Weighted("odds", table.OddsWheel.Weights);
        var (jackpot, odds) = (table.JackpotWheel.Values[own.JackpotSegment], table.OddsWheel.Values[own.OddsSegment]);
        // Takes the next unsettled jackpot cell and counts it as played in one step. The first
        // call settles Wheels[0] and leaves WheelsPlayed at 1, which is then the round's tag; a
        // wheel must still be outstanding.
        board.Prizes[board.Wheels[board.WheelsPlayed++]] =
            FormattableString.Invariant($"{{\"ReSpinJPSymbol\":\"{Names[jackpot]}\",\"ReSpinJPXOdds\":{odds}}}");
        round.Reply.RoundTag = board.WheelsPlayed.ToString(CultureInfo.InvariantCulture);
        decimal win = round.Jackpot(jackpot) * odds;
        board.WheelWins += win;
        round.Offer(Gs.EnumCollectGameType.CollectG006WheelJackpot, win, paidApart: false);
        round.HitJackpot(win);
        Lead(round, own);
    }

    /// <summary>The totems are collected after the last spin and its wheels.</summary>
    public void OfferTotems(Round round, TotemBoard board)
    {
        // A board that is over may still owe wheels, and then nothing is offered yet.
        if (board.IsOver && board.WheelsPlayed == board.Wheels.Count)
        {
            round.Offer(Gs.EnumCollectGameType.CollectG006Respin, WinOf(round, board), paidApart: false);
        }
    }

    public decimal WinOf(Round round, TotemBoard board) => Hits(board).Sum(hit => Coins.Times(round.Bet, hit.Odds));

    public void Tell(Round round, G006State own, Gs.G006ExtraInfo info)
    {
        var board = own.Board!;
        info.RsCommonInfo = board.ToMessage();
        info.RespinJpPrizeWheel = new() { JpSymbol = { table.JackpotWheel.Values.Select(tier => Names[tier]) }, WinLocate = own.JackpotSegment };
        info.RespinJpXoddsWheel = new() { JpXodds = { table.OddsWheel.Values.Select(odds => (uint)odds) }, WinLocate = own.OddsSegment };
        info.RespinJpCurrPrize.Add(Names.Select((_, tier) => Coins.Text(round.Jackpot(tier))));
        info.RespinJpNextPrize.Add(info.RespinJpCurrPrize);
        if (board.IsOver)
        {
            round.Reply.AllWinTable = new Gs.WinScreenTable { Points = { Hits(board).SelectMany(hit => hit.Cells) } };
        }
    }

    /// <summary>
    /// The order of the tests matters: outstanding wheels come before further spins, and free games
    /// resume only when the respin has neither left.
    /// </summary>
    private static void Lead(Round round, G006State own) => round.Lead(
        own.Board!.WheelsPlayed < own.Board.Wheels.Count ? Gs.EnumGameType.GameWheel
        : !own.Board.IsOver ? Gs.EnumGameType.GameRespin
        : own.Free is { IsOver: false } ? Gs.EnumGameType.GameFree
        : Gs.EnumGameType.GameBase);

    /// <summary>A last spin that would leave the board poor lands a totem where the fewest stand, and so earns another.</summary>
    private (List<int> Totems, List<int> Balls) Landings(Draws draws, TotemBoard board)
    {
        var (open, row) = (board.Open, table.Respin);
        var (forcedTotems, forcedBalls) = (draws.Forced("land"), draws.Forced("balls"));
        var balls = draws.Take("cell", open, forcedBalls ?? 0);
        var totems = draws.Take("cell", open, forcedTotems ?? 0);
        // Forcing either number switches off the chance draws, and the number that was not forced
        // counts as 0.
        if (forcedTotems is null && forcedBalls is null)
        {
            var landed = open.FindAll(cell => draws.Happens("lands here", board.TotemsBeside(cell) == 0 ? row.FirstLandsOneIn : row.LandsOneIn));
            balls = landed.FindAll(_ => draws.Happens("is a ball", row.BallOneIn));
            totems = [.. landed.Except(balls)];
        }

        // The spin in hand is not yet in Played, hence the 1: with Total 3 and Extra 0 the last
        // spin is the one that finds Played at 2.
        bool isLast = board.Rounds.Played + 1 == board.Rounds.Total + board.Rounds.Extra;
        if (isLast && totems.Count + balls.Count == 0 && Hits(board).Sum(hit => hit.Odds) < row.LeastWin)
        {
            int fewest = open.Min(board.TotemsBeside);
            totems = draws.Take("cell", open.FindAll(cell => board.TotemsBeside(cell) == fewest), 1);
        }

        return (totems, balls);
    }

    /// <summary>
    /// The level picks the row of pays, so a board that rises a level is valued anew with the same
    /// totems.
    /// </summary>
    private IReadOnlyList<Hit> Hits(TotemBoard board) => board.Hits(table.Respin.Pays[board.Level]);
}
