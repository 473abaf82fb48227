/*
 * Carries a slot request through one path: wrap the reply in a Round, let the machine's rules act
 * on it, then settle. Load comes first, and its null sends the player to Open; otherwise Enter,
 * Spin or Collect work on the loaded SlotState. Open and Spin end in Finish, which states the win
 * and hands over to Close; Collect states its own win and goes straight to Close. Close credits a
 * finished round, stores the state, tells the followers and adds the player update. Enter skips
 * all that and only refreshes the last reply.
 */
using System.Collections.Concurrent;
using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Plays one step of a round, and is the one place that takes bets and pays wins.</summary>
internal sealed class Dealer
{
    private readonly PlayerTable _players;
    private readonly IPlayerGrowth _growth;
    private readonly IReadOnlyList<IRoundFollower> _followers;
    private readonly Draws _draws;
    private readonly IServerClock _clock;
    private readonly JackpotGrowth _jackpotGrowth;
    /// <summary>
    /// Coin bets by machine row id, filled by BetsOf on first use. An entry is not computed again,
    /// so a later change of the bet table or of MiniBet would not show here.
    /// </summary>
    private readonly ConcurrentDictionary<int, IReadOnlyList<decimal>> _bets = new();

    public Dealer(
        PlayerTable players,
        IPlayerGrowth growth,
        IReadOnlyList<IRoundFollower> followers,
        Draws draws,
        IServerClock clock,
        JackpotGrowth jackpotGrowth)
    {
        _players = players;
        _growth = growth;
        _followers = followers;
        _draws = draws;
        _clock = clock;
        _jackpotGrowth = jackpotGrowth;
    }

    /// <summary>Where the player stands in a machine, or null before the first seat.</summary>
    public static SlotState? Load(Account account, Machine machine)
    {
        var state = account.Read<SlotState>(machine.StateName);
        // An empty stored reply counts as never seated, since Enter and Collect both build on the
        // last reply.
        return state.Reply.Length == 0 ? null : state;
    }

    /// <summary>The bet that opens meters and maps: that of the open round; between rounds that of the player.</summary>
    public decimal FeatureBetOf(Account account, Machine machine, SlotState state) =>
        state is { IsClosed: false, FeatureBet: { } kept } ? kept : _players.OpeningBet(account) * machine.Facts.MiniBet;

    /// <summary>
    /// Spends nothing and takes no bet, but goes through Finish like a spin, so the state is stored
    /// with a reply that Load can find.
    /// </summary>
    public SlotState Open(Seat seat, Machine machine)
    {
        var state = new SlotState { SatDown = _clock.Now, Steps = 0 };
        var round = NewRound(seat.Account, machine, state, Begin(new(), state), new Gs.APISpinRequest());
        machine.Rules!.Open(round);
        Finish(seat, machine, state, round, seat.Account.Level);
        return state;
    }

    /// <summary>The last reply, as a player who enters now finds it.</summary>
    public Gs.APISpinResponse Enter(Seat seat, Machine machine, SlotState state)
    {
        // In an open round the seat time is moved back by what had already counted, so the time
        // away is left out: with Sat at 10 minutes, entering at 12:00 gives a SatDown of 11:50.
        // Between rounds counting starts anew.
        state.SatDown = _clock.Now - (state.IsClosed ? TimeSpan.Zero : state.Sat);

        // He may have been cut off before he saw what the last reply celebrates.
        state.Great.Last = 0;
        // Written before the rules run; nothing is stored after them, so what they change for this
        // entry lives only in the reply.
        seat.Account.Write(machine.StateName, state);
        var round = NewRound(seat.Account, machine, state, Gs.APISpinResponse.Parser.ParseFrom(state.Reply), new Gs.APISpinRequest());
        machine.Rules!.Enter(round);
        return round.Reply;
    }

    public Gs.APISpinResponse Spin(Seat seat, Machine machine, SlotState state, Gs.APISpinRequest request)
    {
        var account = seat.Account;
        // Read before the bet reaches _growth, so that Close can pass on the level from before any
        // rise that the bet brings.
        int levelBefore = account.Level;
        if (state.IsClosed)
        {
            // Dropping the kept bet lets FeatureBetOf below choose the player's present one, which
            // then holds until the round closes. Sat is likewise taken only between rounds, so the
            // jackpot growth computed from it does not shift between the steps of a round.
            state.FeatureBet = null;
            state.Sat = _clock.Now - state.SatDown;
        }

        var reply = new Gs.APISpinResponse();
        // The rules see a trial round before any money moves. If they name a game, nothing is
        // spent; if not, the paid branch runs. When Next is already another game, neither branch
        // applies and the step continues the round without a new charge.
        if (state.Next == Gs.EnumGameType.GameBase && machine.Rules!.BegunWithoutBet(NewRound(account, machine, state, reply, request)) is { } game)
        {
            state.Next = game;
            state.IsWithoutBet = true;
            state.Clear();
        }
        else if (state.Next == Gs.EnumGameType.GameBase)
        {
            state.IsWithoutBet = false;
            // Bet throws for a level that is not open, so it must come before Clear and Spend: a
            // refused request then costs nothing.
            state.Bet = Bet(account, machine, request.BetLevel);
            state.Clear();
            account.Spend(state.Bet);
            _growth.Bet(account, state.Bet);
        }

        state.AverageBet = null;
        state.FeatureBet = FeatureBetOf(account, machine, state);
        // A new Round, not the trial one, because Next, Bet, FeatureBet and the player's level may
        // have changed since.
        var round = NewRound(account, machine, state, Begin(reply, state), request);
        machine.Rules!.Spin(round);
        return Finish(seat, machine, state, round, levelBefore);
    }

    public Gs.APISpinResponse Collect(Seat seat, Machine machine, SlotState state)
    {
        // Collecting continues the last reply. Its player update and pushes belong to the earlier
        // step and would otherwise be sent again; Close fills in new ones.
        var reply = state.LastReply;
        (reply.PlayerUpdate, reply.BatchPopList) = (null, ByteString.Empty);
        var round = NewRound(seat.Account, machine, state, reply, new Gs.APISpinRequest());
        // Kept in a local because the offer is withdrawn below, while the rules and Close still
        // need to know what was collected.
        var kind = state.Collect;
        if (!state.IsCollectPaidApart)
        {
            // After what is paid apart, clients show the win of the spin itself.
            (reply.BigWinType, reply.BigWinCoins) = (Gs.EnumBigWinType.BigwinNone, "");
        }

        if (kind == Gs.EnumCollectGameType.CollectNone)
        {
            state.IsFeatureOver = false;
            reply.CurrentWin = Coins.Text(state.Total);
        }
        else if (state.IsCollectPaidApart)
        {
            // Credited at once and counted in PaidApart, outside Total, because Close credits
            // Total when the round ends. With 500 paid apart and a Total of 300, the account gets
            // 500 here and 300 there.
            seat.Account.Credit(state.CollectWin);
            state.PaidApart += state.CollectWin;
        }
        else
        {
            round.Win(state.CollectWin);
            reply.CurrentWin = Coins.Text(state.CollectWin);
        }

        // Withdrawn before the rules run, so that a new offer they make in Collect still stands
        // when Close writes it into the reply.
        round.Offer(Gs.EnumCollectGameType.CollectNone, 0, paidApart: false);
        machine.Rules!.Collect(round, kind);
        return Close(seat, machine, state, round, seat.Account.Level, kind);
    }

    private Gs.APISpinResponse Finish(Seat seat, Machine machine, SlotState state, Round round, int levelBefore)
    {
        // With 100 won, 30 of it unsaid and 20 announced, the reply shows 90.
        round.Reply.CurrentWin = Coins.Text(round.Won - round.WonUnsaid + round.Announced);
        return Close(seat, machine, state, round, levelBefore);
    }

    /// <summary>Credits a finished round and saves where the player stands.</summary>
    /// <param name="collected">What the player has collected; null after a spin.</param>
    private Gs.APISpinResponse Close(Seat seat, Machine machine, SlotState state, Round round, int levelBefore, Gs.EnumCollectGameType? collected = null)
    {
        var account = seat.Account;
        var reply = round.Reply;
        reply.NextGame = state.Next;
        reply.CollectGame = state.Collect;
        reply.CollectWin = Coins.Text(state.CollectWin);
        reply.TotalWin = Coins.Text(state.Total + round.Uncollected);
        state.Great.Celebrate(machine.Facts, state, round, collected);
        // A closed round keeps a resting copy for the next entry; an open one keeps the full
        // reply, from which Collect goes on.
        state.KeepReply(() => state.IsClosed ? AtRest(reply) : reply);
        if (state.IsClosed)
        {
            account.Credit(state.Total);
        }

        round.SaveOwn();
        account.Write(machine.StateName, state);
        if (_followers.Count > 0)
        {
            TellFollowers(seat, machine, state, reply);
        }

        // Comes after the credit and the followers, so it reads the account as they leave it.
        reply.PlayerUpdate = _growth.Update(account, levelBefore, machine.Facts.MiniBet, withBets: false);
        // The rules' bets replace the list only if the update tells one; null from the rules
        // leaves it as it is. Here told is the reply's own list, so the change shows in the reply.
        if (reply.PlayerUpdate.MachineFeatureBet is { Count: > 0 } told && machine.Rules!.FeatureBets(round) is { } bets)
        {
            told.Clear();
            told.Add(bets.Select(Coins.Text));
        }

        return reply;
    }

    private void TellFollowers(Seat seat, Machine machine, SlotState state, Gs.APISpinResponse reply)
    {
        // Only a closed round with a paid bet counts as played. In other cases, such as a first
        // visit, followers hear of the step alone.
        var played = state is { IsClosed: true, IsWithoutBet: false, Bet: > 0 } ? PlayedIn(machine, state) : null;
        var pushed = new Ts.BatchPopListResponse();
        foreach (var follower in _followers)
        {
            if (played is not null)
            {
                follower.Follow(seat.Account, played, Push);
            }

            follower.FollowStep(seat.Account, !state.IsClosed, Push);
        }

        // Serialized after the loop, so it holds the pushes of all followers in their order.
        reply.BatchPopList = pushed.ToByteString();

        void Push(Ts.EnumRequestCmd command, IMessage record) => pushed.PopList.Add(seat.Session.Push(command, record));
    }

    private PlayedRound PlayedIn(Machine machine, SlotState state)
    {
        decimal won = state.Total + state.PaidApart;
        // Turns the bet back into its level, counted from 1, provided that the bets rise: with
        // 100, 200 and 500, a bet of 200 gives 2.
        int betLevel = BetsOf(machine).Count(bet => bet <= state.Bet);
        int tier = Math.Max(state.Great.Best, machine.Facts.TierOf(won, state.Great.Bet));
        return new PlayedRound(machine.Row, state.Bet, betLevel, won, state.Jackpots, tier);
    }

    /// <summary>What a player finds who comes back after a finished round: the same screen, meters and wins, nothing to resume.</summary>
    private static Gs.APISpinResponse AtRest(Gs.APISpinResponse reply)
    {
        // Cloned because the player still has to receive the full reply, with its wins and its
        // celebration.
        var rest = reply.Clone();
        rest.CurrGame = Gs.EnumGameType.GameBase;
        rest.BigWinType = Gs.EnumBigWinType.BigwinNone;
        rest.BigWinCoins = "";
        rest.WinTables.Clear();
        rest.AllWinTable = null;
        rest.LastSpGameRec.Clear();
        return rest;
    }

    private decimal Bet(Account account, Machine machine, long level)
    {
        // Levels count from 1 and the list from 0. The check runs on the long, before the cast to
        // int could cut it.
        if (level < 1 || level > _players.BetCount(account.Level))
        {
            throw new Refusal(Cs.EnumErrorCode.PlayerBetLevelError, $"Bet level {level} is not open.");
        }

        return _players.Bets[(int)level - 1].Coins * machine.Facts.MiniBet;
    }

    private Round NewRound(Account account, Machine machine, SlotState state, Gs.APISpinResponse reply, Gs.APISpinRequest input)
    {
        // Growth multiplies the jackpots for this Round only; Grown fills new arrays and leaves
        // the machine's facts alone.
        decimal growth = _jackpotGrowth.After(state.Sat);
        return new Round(account, state, machine.OwnName, _draws, reply)
        {
            Input = input,
            Time = _clock.Now.ToUnixTimeSeconds(),
            FeatureBet = FeatureBetOf(account, machine, state),
            OpenBets = _players.BetCount(account.Level),
            FirstWay = machine.Facts.FirstWay,
            Bets = BetsOf(machine),
            Jackpots = Grown(machine.Facts.Jackpots, growth),
            RapidJackpots = Grown(machine.Facts.RapidJackpots, growth),
        };
    }

    /// <summary>
    /// The bet table and MiniBet are passed as an argument so that the static lambda captures
    /// nothing.
    /// </summary>
    private IReadOnlyList<decimal> BetsOf(Machine machine) =>
        _bets.GetOrAdd(machine.Row.Id, static (_, all) => [.. all.Bets.Select(bet => bet.Coins * all.MiniBet)], (_players.Bets, machine.Facts.MiniBet));

    private static decimal[] Grown(IReadOnlyList<decimal> jackpots, decimal growth)
    {
        decimal[] grown = new decimal[jackpots.Count];
        for (int i = 0; i < grown.Length; i++)
        {
            grown[i] = jackpots[i] * growth;
        }

        return grown;
    }

    /// <summary>
    /// Call it once Next and Bet are settled but before the rules run: CurrGame names the game
    /// being played, while Close reads Next again for the game that follows.
    /// </summary>
    private static Gs.APISpinResponse Begin(Gs.APISpinResponse reply, SlotState state)
    {
        reply.CurrGame = state.Next;
        reply.CurrentBetCoins = Coins.Text(state.Bet);
        return reply;
    }
}
