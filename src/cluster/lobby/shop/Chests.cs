namespace Kavora.Cluster;

/// <summary>The one-time offer: once bought, a chest a day for thirty days.</summary>
internal sealed class Chests(ChestOffer offer, PlayerTable players, IServerClock clock)
{
    private const string Record = "chests";
    private const int Count = 30;
    private const long SecondsOfDay = 86400;

    private long Now => clock.Now.ToUnixTimeSeconds();

    public bool IsBought(Account account) => Read(account).NextAt > 0;

    public bool CanBuy(Account account) => !IsBought(account) && Now < EndOfSale(account);

    /// <summary>Whether the player can still order the offer, also with an order that was sent in the sale's last second.</summary>
    public bool CanOrder(Account account) => !IsBought(account) && Now < EndOfSale(account) + IServerClock.Tolerance;

    public bool IsChestReady(Account account) => IsNextDue(Read(account), Now);

    public void Start(Account account) => account.Write(Record, new ChestState { NextAt = Now, Bet = players.Stake(account) });

    public Ts.OneTimeOfferResponse State(Account account)
    {
        var state = Read(account);
        var answer = new Ts.OneTimeOfferResponse
        {
            IsEnable = state.NextAt > 0 && state.Opened < Count,
            AllGot = state.Opened == Count,
            CanBuy = CanBuy(account),
            CountdownTime = EndOfSale(account),
        };

        // Also before the purchase: the chests tell what it brings.
        answer.List.Add(Enumerable.Range(1, Count).Select(day => Chest(account, state, day)));
        return answer;
    }

    public Ts.OneTimeOfferResponse Open(PlayerRequest player)
    {
        var request = player.Call.Message<Ts.CollectOneTimeOfferRequest>();
        var account = player.Account;
        var state = Read(account);
        if (!IsNextDue(state, player.Session.TimeOfClient(Now) + IServerClock.Tolerance) || request.Days != state.Opened + 1)
        {
            throw new Refusal(Cs.EnumErrorCode.SendOneTimeOfferInfoError, $"Chest {request.Days} cannot be opened.");
        }

        state.Opened++;
        account.Credit(state.Paid[state.Opened] = CoinsOf(account, state, state.Opened));
        state.NextAt = Now + SecondsOfDay;
        account.Write(Record, state);

        // The client adds the coins itself when they have flown in.
        return State(account);
    }

    private static bool IsNextDue(ChestState state, long now) => state is { NextAt: > 0, Opened: < Count } && now >= state.NextAt;

    /// <summary>After a clock was put back, the next chest is a day away at most.</summary>
    private ChestState Read(Account account)
    {
        var state = account.Read<ChestState>(Record);
        if (state.NextAt > Now + SecondsOfDay)
        {
            state.NextAt = Now + SecondsOfDay;
            account.Write(Record, state);
        }

        return state;
    }

    private Ts.OneTimeOffer Chest(Account account, ChestState state, int day)
    {
        bool isNext = state.NextAt > 0 && day == state.Opened + 1;
        return new Ts.OneTimeOffer
        {
            OneTimeOfferID = offer.Id,
            Days = (uint)day,
            Status = day <= state.Opened ? 3u : !isNext ? 0u : Now >= state.NextAt ? 2u : 1u,
            CountdownTime = isNext ? state.NextAt : 0,
            Coins = Coins.Text(state.Paid.TryGetValue(day, out decimal paid) ? paid : CoinsOf(account, state, day)),
        };
    }

    private decimal CoinsOf(Account account, ChestState state, int day) =>
        Coins.Times(Math.Max(players.Stake(account), state.Bet), offer.Odds[(day - 1) % offer.Odds.Count]);

    private long EndOfSale(Account account) => Math.Min(account.Created.ToUnixTimeSeconds(), Now) + (offer.Days * SecondsOfDay);
}
