using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>One request to a machine, seen by its rules: what is played, what was drawn, what it wins and what follows.</summary>
internal sealed class Round
{
    private readonly Account _account;
    private readonly SlotState _state;
    private readonly string _ownName;
    private object? _own;

    public Round(Account account, SlotState state, string ownName, Draws draws, Gs.APISpinResponse reply)
    {
        _account = account;
        _state = state;
        _ownName = ownName;
        Draws = draws;
        Reply = reply;
        Playing = state.Next;
    }

    public Draws Draws { get; }

    public Gs.APISpinResponse Reply { get; }

    /// <summary>The choices that came with a spin.</summary>
    public required Gs.APISpinRequest Input { get; init; }

    public Gs.EnumGameType Playing { get; }

    /// <summary>When the request came, in seconds as clients count them.</summary>
    public long Time { get; init; }

    /// <summary>The bet from which meters and maps count.</summary>
    public required decimal FeatureBet { get; init; }

    /// <summary>How many bets the player can choose from.</summary>
    public int OpenBets { get; init; }

    /// <summary>All bets of the machine, the lowest first, also those that are not open to the player yet.</summary>
    public required IReadOnlyList<decimal> Bets { get; init; }

    /// <summary>The jackpots as multiples of the bet, as far as they have grown when the round began.</summary>
    public required IReadOnlyList<decimal> Jackpots { get; init; }

    public required IReadOnlyList<decimal> RapidJackpots { get; init; }

    public IReadOnlyList<decimal> FirstWay { get; init; } = [];

    public Gs.EnumGameType Next => _state.Next;

    /// <summary>The win that waits to be collected by name.</summary>
    public Gs.EnumCollectGameType Collects => _state.Collect;

    /// <summary>The bet of the paid spin, also in its features.</summary>
    public decimal Bet => _state.Bet;

    /// <summary>What this spin has won so far.</summary>
    public decimal Won { get; private set; }

    /// <summary>The part of <see cref="Won"/> that the client counts by itself, coin by coin.</summary>
    public decimal WonUnsaid { get; private set; }

    /// <summary>A win that the reply tells already, though it is won when the player collects it.</summary>
    public decimal Announced { get; private set; }

    /// <summary>
    /// The win that is shown as a great one, where that is another than what the reels have paid or what was collected: the total where a
    /// feature's board has told that, and 0 where the client goes straight on with something that is celebrated later.
    /// </summary>
    public decimal? Celebrated { get; set; }

    public decimal Total => _state.Total;

    /// <summary>What the running feature has won so far and the player still has to collect. Clients are told it as part of the total.</summary>
    public decimal Uncollected { get; set; }

    /// <summary>The picture of the last paid spin.</summary>
    public Gs.ReelScreenTable BaseScreen => Gs.ReelScreenTable.Parser.ParseFrom(_state.BaseScreen);

    /// <summary>The machine's own saved record.</summary>
    public T Own<T>()
        where T : class, new()
    {
        return (T)(_own ??= _account.Read<T>(_ownName));
    }

    /// <summary>What the player's next step along the machine's way takes, or one after so many others, where a usual one takes so much.</summary>
    public int NextStep(int usual, int ahead = 0) => _state.Steps + ahead is { } taken && taken < FirstWay.Count ? (int)(usual * FirstWay[taken]) : usual;

    /// <summary>The step is taken; the answer is what it leaves in the meter.</summary>
    public int TakeStep(int meter, int usual)
    {
        int left = Math.Max(0, meter - NextStep(usual));
        _state.Steps++;
        return left;
    }

    /// <summary>The meter as clients read it. One that was filled when steps were longer may hold more than they know.</summary>
    public Gs.Progress ProgressOf(int meter, int usual) => new() { Current = Math.Min(meter, NextStep(usual)), Max = NextStep(usual) };

    public void Show(Window window) => Show(window.ToMessage());

    /// <summary>Shows a screen whose reels may have different heights.</summary>
    public void Show(Gs.ReelScreenTable screen)
    {
        Reply.CurrReelScreenTable = screen;
        if (Playing == Gs.EnumGameType.GameBase)
        {
            _state.KeepBaseScreen(screen);
        }
    }

    /// <summary>The strips for the spins that follow.</summary>
    public void Give(Strips strips) => Reply.NextReelTapeTable = strips.Tapes;

    /// <param name="hits">What was won.</param>
    /// <param name="bet">Some features are played with a bet of their own.</param>
    public void Pay(IReadOnlyList<Hit> hits, decimal? bet = null)
    {
        if (hits.Count == 0)
        {
            return;
        }

        var all = new Gs.WinScreenTable();
        var cells = new HashSet<(int X, int Y, int Symbol)>();
        foreach (var hit in hits)
        {
            decimal coins = Coins.Times(bet ?? Bet, hit.Odds);
            var table = new Gs.WinScreenTable { BestMultiple = (double)hit.Odds, BestCoins = Coins.Text(coins), LineId = hit.Line };
            table.Points.Add(hit.Cells);
            Reply.WinTables.Add(table);
            all.Points.Add(hit.Cells.Where(cell => cells.Add((cell.X, cell.Y, cell.Symbol.Id))));
            Win(coins);
        }

        all.BestCoins = Coins.Text(Won);
        Reply.AllWinTable = all;
    }

    public void Win(decimal coins)
    {
        Won += coins;
        _state.Total += coins;
    }

    /// <summary>A win that belongs to the total, though the client adds it to this spin's win by itself.</summary>
    public void WinUnsaid(decimal coins)
    {
        WonUnsaid += coins;
        Win(coins);
    }

    /// <summary>The win that was just collected is paid with the rest of its feature.</summary>
    public decimal PutOff()
    {
        decimal coins = Won;
        Win(-coins);
        return coins;
    }

    /// <summary>A win that is credited with this reply and stays out of the round's total.</summary>
    public void PayAtOnce(decimal coins) => _account.Credit(coins);

    /// <summary>What a round without a bet of its own is played for.</summary>
    public void PlayFor(decimal bet)
    {
        _state.Bet = bet;
        Reply.CurrentBetCoins = Coins.Text(bet);
    }

    /// <summary>This spin is played for an average bet. The reply names it, and its win and what is collected after it are graded by it.</summary>
    public decimal AtAverage(decimal bet)
    {
        _state.AverageBet = bet > 0 ? bet : null;
        Reply.CurrentBetCoins = Coins.Text(_state.AverageBet ?? Bet);
        return bet;
    }

    public void Announce(decimal coins) => Announced = coins;

    public decimal Jackpot(int index) => Coins.Times(Bet, Jackpots[index]);

    /// <summary>A jackpot has been won; the lobby tells of it when the round is over.</summary>
    public void HitJackpot(decimal coins) => _state.Jackpots += coins;

    /// <summary>Notes which cells have won a feature.</summary>
    public void Trigger(Gs.EnumGameType feature, Gs.WinScreenTable cells, decimal coins = 0)
    {
        int key = (int)Playing;
        if (!Reply.LastSpGameRec.TryGetValue(key, out var list))
        {
            Reply.LastSpGameRec[key] = list = new Gs.WinSPGameList();
        }

        list.WinSpGames.Add(new Gs.WinSPGame { HitGame = feature, HitWinTable = cells, HitWinCoins = Coins.Text(coins) });
    }

    /// <summary>What has won features in this spin, to be saved for <see cref="RepeatTriggers"/>.</summary>
    public byte[] Triggers => Reply.LastSpGameRec.GetValueOrDefault((int)Playing)?.ToByteArray() ?? [];

    /// <summary>Clients show what won a feature right before it, also when another one came in between.</summary>
    public void RepeatTriggers(Gs.EnumGameType wonIn, byte[] triggers) => Reply.LastSpGameRec[(int)wonIn] = Gs.WinSPGameList.Parser.ParseFrom(triggers);

    /// <summary>Scatters that have paid in this spin are lit like any other win. Comes after <see cref="Pay"/> and <see cref="Trigger"/>.</summary>
    public void LightScatters()
    {
        var triggers = Reply.LastSpGameRec.GetValueOrDefault((int)Playing)?.WinSpGames ?? [];
        foreach (var hit in triggers.Where(hit => hit.HitWinCoins != Coins.Text(0)))
        {
            Reply.WinTables.Add(new Gs.WinScreenTable { Points = { hit.HitWinTable.Points }, BestCoins = hit.HitWinCoins });
            Reply.AllWinTable ??= new();
            Reply.AllWinTable.Points.Add(hit.HitWinTable.Points);
            Reply.AllWinTable.BestCoins = Coins.Text(Won);
        }
    }

    /// <summary>Names the game that the next spin plays.</summary>
    public void Lead(Gs.EnumGameType next) => _state.Next = next;

    /// <summary>The running feature is over; the player collects its total next.</summary>
    public void EndFeature()
    {
        _state.Next = Gs.EnumGameType.GameBase;
        _state.IsFeatureOver = true;
    }

    /// <summary>A win that the player has to collect before the next spin.</summary>
    /// <param name="kind">What the client's ways back know it by.</param>
    /// <param name="coins">What it pays.</param>
    /// <param name="paidApart">The collect credits it beside the round's total. Most wins are a part of that total.</param>
    public void Offer(Gs.EnumCollectGameType kind, decimal coins, bool paidApart)
    {
        _state.Collect = kind;
        _state.CollectWin = coins;
        _state.IsCollectPaidApart = paidApart;
    }

    public void SaveOwn()
    {
        if (_own is not null)
        {
            _account.Write(_ownName, _own);
        }
    }
}
