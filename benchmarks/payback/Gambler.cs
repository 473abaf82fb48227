/*
 * Plays rounds for one guest at one machine and keeps the count of them in Tally. Play calls
 * PlayRound, which plays out openings until one has cost a bet; PlayOut sends further steps until
 * the round is closed, and each goes through Take, which spins or collects at the dealer, books
 * the win and tells the Onlooker. The bet level, the slot state and the guest's account carry over
 * from round to round. Nothing is locked, so only one thread may play a gambler at a time, as
 * PayBack.Play sees to with its queue.
 */
using Kavora.Cluster;
using Kavora.Cluster.G011;
using Kavora.Cluster.G036;
using Gs = Pb.GsProtocol;

namespace Kavora.Benchmarks;

/// <summary>Plays one machine's real rules at the real dealer.</summary>
internal sealed class Gambler
{
    /// <summary>
    /// LevelOf takes the bets open to the player from this level, and NoGrowth keeps him there.
    /// </summary>
    private const int UsualLevel = 120;
    /// <summary>
    /// Leaves ample room for losses, while a decimal of this size still holds four places after the
    /// point: its largest value is about 7.9e28.
    /// </summary>
    private const decimal Purse = 1e24m;

    private readonly Machine _machine;
    /// <summary>
    /// Counts from zero. Step sends it as it is, Opening adds one to make it a tournament's rank.
    /// </summary>
    private readonly int _choice;
    private readonly Guest _guest;
    private readonly SlotState _state;
    private readonly House _house;
    private readonly MeterSight _sight = new();
    /// <summary>
    /// The place of the bet in the list of bets, counted from one.
    /// </summary>
    private int _betLevel;
    /// <summary>
    /// The game of the last step; Take compares it with the next one to see whether a game begins.
    /// </summary>
    private Gs.EnumGameType _game;

    public Gambler(House house, Machine machine, Habit habit, int choice = 0, int player = 1)
        : this(house, machine, habit, choice, NewGuest(house, player))
    {
    }

    /// <summary>
    /// The guest needs his Dealer before he comes here, because the machine is opened at once;
    /// NewGuest sees to that for the other constructor.
    /// </summary>
    public Gambler(House house, Machine machine, Habit habit, int choice, Guest guest)
    {
        _house = house;
        _machine = machine;
        _choice = choice;
        _guest = guest;
        _state = guest.Dealer.Open(guest.Seat, _machine);
        Habit = habit;
        // LevelOf reads _house, so this has to come after it is set.
        _betLevel = LevelOf(habit.Usual);
    }

    public Habit Habit { get; }

    public Tally Tally { get; } = new();

    /// <summary>Called with each step.</summary>
    public Action<Step>? Onlooker { get; init; }

    /// <summary>The player's coins, with what the open round has won.</summary>
    private decimal Wealth => _guest.Account.Coins + (_state.IsClosed ? 0 : _state.Total);

    /// <summary>
    /// Looked up anew each time, because a write puts another object under the key. It is null
    /// until the machine's rules have written their record.
    /// </summary>
    private object? Own => _guest.Records.GetValueOrDefault($"slot.{_machine.Row.Id}.own");

    /// <summary>Plays rounds at the player's usual bet, and changes the bet as his habit is.</summary>
    public void Play(int rounds)
    {
        for (int i = 0; i < rounds; i++)
        {
            var last = PlayRound();
            // A tournament holds its own bet, set in PlayOut, so the bet stays as it is while
            // there is a cup.
            if (Habit.NearlyFull != Habit.Usual && Own is not G036State { Cup: not null })
            {
                _betLevel = LevelOf(_sight.IsNearlyFull(last) ? Habit.NearlyFull : Habit.Usual);
            }
        }
    }

    /// <summary>A round at a bet that is open to him.</summary>
    public void PlayRound(decimal bet)
    {
        // With bets of 10, 20 and 50, a bet of 20 gives level 2. This relies on the rows rising; a
        // bet below the first row would give 0.
        _betLevel = _house.Players.Bets.Count(row => row.Coins <= bet);
        PlayRound();
    }

    private static Guest NewGuest(House house, int player)
    {
        var guest = new Guest(Purse, UsualLevel, Guest.FirstDay);
        // The dealer takes the guest himself, so he can only be set afterwards. The draws depend
        // on the house's seed and the player's number, so the same pair begins with the same luck.
        guest.Dealer = new Dealer(house.Players, new NoGrowth(), [], new Draws(house.SeedOf(player), mayForce: false), guest, house.JackpotGrowth);
        return guest;
    }

    private int LevelOf(Bet bet) => bet switch
    {
        Bet.Lowest => 1,
        Bet.Feature => _house.Players.Bets.Count(row => row.Coins <= _house.Players.FeatureBet(UsualLevel)),
        _ => _house.Players.BetCount(UsualLevel),
    };

    /// <summary>A paid round, with whatever is to be had without a bet before it.</summary>
    private Gs.APISpinResponse PlayRound()
    {
        decimal before = _guest.Account.Coins;
        Gs.APISpinResponse last;
        do
        {
            // The opening is made anew each time, since the last one may have changed the village
            // or the cup.
            last = PlayOut(Opening());
        }
        while (_state.IsWithoutBet);

        // The coins have already lost the bet, so it is added back to get the win: from 1000 to
        // 1025 at a bet of 10 is a win of 35. Wins of openings without a bet are in it too.
        Tally.AddRound((double)_state.Bet, (double)(_guest.Account.Coins - before + _state.Bet));
        // Time passes once for each paid round; Opening needs it to tell whether a cup was missed.
        _guest.Now += TimeSpan.FromSeconds(Guest.SecondsOfRound);
        return last;
    }

    private Gs.APISpinResponse PlayOut(Gs.APISpinRequest opening)
    {
        var reply = Take(opening);
        if (opening.G036Input is { } cup)
        {
            // The reply lists the bet level of each rank, and ranks count from one, so rank 1 is
            // at index 0.
            _betLevel = (int)reply.G036ExtraInfo.FeatureBetLv[cup.BetRank - 1];
        }

        if (_state.IsClosed)
        {
            return reply;
        }

        while (!_state.IsClosed)
        {
            reply = Take(_state.IsCollectDue ? null : Step());
        }

        // Counted once for a round that stayed open after its opening, however many games it went
        // through.
        Tally.AddFeature();
        return reply;
    }

    /// <param name="spin">The spin that was sent; none for a collect.</param>
    private Gs.APISpinResponse Take(Gs.APISpinRequest? spin)
    {
        var (game, before) = (_game, Wealth);
        // Has to be read before the dealer is called, who changes the state; so do the wealth and
        // the next game.
        bool isOpening = _state.IsClosed;
        if (spin is not null)
        {
            _game = _state.Next;
        }

        var reply = spin is null ? _guest.Dealer.Collect(_guest.Seat, _machine, _state) : _guest.Dealer.Spin(_guest.Seat, _machine, _state, spin);
        if (isOpening)
        {
            _game = reply.CurrGame;
        }

        // An opening begins a game even if it is the same as before; later steps do so only when
        // the game changes, so more spins within one game are no new beginning.
        bool begins = isOpening || _game != game;
        // From 1000 coins, a bet of 10 that leaves the round open with 25 won makes 990 + 25 =
        // 1015, and 1015 - 1000 + 10 = 25. A collect that only moves the total to the coins gives
        // 0.
        double win = (double)(Wealth - before + (isOpening && !_state.IsWithoutBet ? _state.Bet : 0));
        Tally.AddStep(_game, begins, win);
        Onlooker?.Invoke(new Step(_game, begins, isOpening, spin is not null, win / (double)_state.Bet, Own, reply));
        return reply;
    }

    private Gs.APISpinRequest Opening()
    {
        var request = new Gs.APISpinRequest { BetLevel = _betLevel };
        if (Own is G011State { Village: var village })
        {
            request.G011Input = NextHouse(village);
        }
        else if (Own is G036State own && Habit.PlaysCups && own.Cup?.IsMissedAt(_guest.Now.ToUnixTimeSeconds()) != false)
        {
            // Reached without a cup as well as with a missed one, since a null cup gives null,
            // which is not false either.
            request.G036Input = new() { BetRank = _choice + 1 };
        }

        return request;
    }

    private Gs.G011HouseGameInputInfo? NextHouse(Village village)
    {
        // Stays on the last page while it has houses and is not full; otherwise goes to the next
        // and from the last back to the first: of 5 pages, 2 leads to 3 and 5 to 1.
        int page = village.Houses.Count > 0 && !village.IsFull(_house.Village, village.LastPage) && village.Houses.Any(house => house.Page == village.LastPage)
            ? village.LastPage
            : village.Last is null ? 1 : (village.LastPage % _house.Village.Pages.Count) + 1;
        int house = village.Houses.Count(built => built.Page == page) + 1;
        // Null when the points do not reach the page's cost; the opening is then a plain spin.
        return village.Points >= _state.LastReply.G011ExtraInfo.HousePageInfo.PageCostPoints[page - 1] ? new() { TargetPage = page, OpenHouse = house } : null;
    }

    /// <summary>Without an input the rules pick and turn for the player; only a choice needs one.</summary>
    private Gs.APISpinRequest Step()
    {
        var request = new Gs.APISpinRequest { BetLevel = _betLevel };
        // A machine with several choices in House.ChoicesAt needs its input here or in Opening, or
        // its choice is never sent.
        switch (_machine.Row.Id)
        {
            case 12:
                request.CapsavelInput = new() { Idx = _choice };
                break;
            case 22 when _state.Next == Gs.EnumGameType.GameChoose:
                request.G022Input = new() { ChooseIdx = _choice };
                break;
            case 24 when _state.Next == Gs.EnumGameType.GameChoose:
                request.G024Input = new() { ChooseIdx = _choice };
                break;
            case 38 when _state.Next == Gs.EnumGameType.GameChoose:
                request.G038Input = new() { ChooseIdx = _choice };
                break;
        }

        return request;
    }
}
