/*
 * Runs the coin meter and the map of banks, both kept in the player's G004State. Fill turns the
 * coins of a spin into meter and stake and, once the meter is full, leads to Open, which draws
 * what the chosen bank holds and appends it to Opened. A key deals picks to play; another bank
 * offers its coins at once. Leave takes the step off the meter when the win is collected and reads
 * the last entry of Opened to see whether the page turns.
 */
namespace Kavora.Cluster.G004;

/// <summary>A full meter opens one of a page's nine banks. One of them holds the key, which wins picks with a multiplier and turns the page.</summary>
internal sealed class BankMap(BanksRow table)
{
    private const int BanksOnPage = 9;
    private const int Choices = 3;

    public static Gs.TessivarBankGame ResultOf(OpenedBank bank) =>
        new() { BankgameStep = bank.Place, BankgameWinCoins = Coins.Text(bank.Coins), NextPickgameBool = bank.HasKey };

    public Gs.TessivarBankMap MapOf(G004State own) => new()
    {
        MapStep = own.Step,
        AllPickGameTimes = { table.Keys.Select(key => Coins.Text(key.Picks)) },
        HistoryBank = { own.Opened.Select(bank => new Gs.TessivarBankGameHistory { MapStep = bank.Step, MapPos = bank.Place, MapPickBool = bank.HasKey }) },
    };

    /// <summary>Puts coins on the symbols of a paid spin and into the meter.</summary>
    public void Fill(Round round, G004State own, Window window)
    {
        var coins = window.Cells.Where(_ => round.Draws.Happens("coin", table.CoinOneIn)).ToArray();
        round.Reply.ProgressWinTable = new Gs.WinScreenTable { Points = { coins.Select(cell => window.Point(cell.Reel, cell.Row)) } };
        own.Step = round.Draws.Forced("step") ?? own.Step;
        int room = Math.Max(0, round.NextStep(table.Meter) - own.Meter);
        int taken = round.Draws.Happens("meter", oneIn: 0) ? room : Math.Min(room, coins.Length);
        own.Meter += taken;
        // A coin counts at the bet of its own spin: three coins at 100 and one at 200 make 500,
        // which Open averages to 125. Coins beyond the room add no stake.
        own.Staked += taken * round.Bet;
        if (own.Meter >= round.NextStep(table.Meter))
        {
            round.Lead(Gs.EnumGameType.GameSuperfree);
        }
    }

    public void Open(Round round, G004State own)
    {
        var closed = Enumerable.Range(0, BanksOnPage).Except(own.Opened.Where(bank => bank.Step == own.Step).Select(bank => bank.Place)).ToList();
        var input = round.Input.TessivarInput ?? new Gs.TessivarInput { MapStep = own.Step, Pos = closed[0] };
        if (input.MapStep != own.Step || !closed.Contains(input.Pos))
        {
            throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, $"Bank {input.Pos} of page {input.MapStep} cannot be opened.");
        }

        decimal bet = round.AtAverage(decimal.Floor(own.Staked / own.Meter));
        // With n banks closed the key is drawn one in n, and the last closed bank must hold it, so
        // a page needs nine visits at the most.
        bool hasKey = round.Draws.Happens("key", closed.Count) || closed.Count == 1;
        decimal coins = hasKey ? 0 : Coins.Times(bet, table.Coins[round.Draws.Hit("bank", table.Coins)].Odds);
        own.Opened.Add(new OpenedBank(own.Step, input.Pos, hasKey, coins));
        own.IsVisiting = true;
        if (hasKey)
        {
            own.Picks = PickRun.Deal(round.Draws, table.Keys[own.Step].Picks, table.Keys[own.Step].Tokens, bet);
            own.Picks.Multipliers = DealMultipliers(round.Draws);
            round.Lead(Gs.EnumGameType.GamePick);
        }
        else
        {
            round.Lead(Gs.EnumGameType.GameBase);
            round.Offer(Gs.EnumCollectGameType.CollectTessivarSuperBucksnareBonus, coins, paidApart: false);
        }
    }

    /// <summary>The visit is collected. After the last page all banks are closed again.</summary>
    public void Leave(Round round, G004State own)
    {
        int left = round.TakeStep(own.Meter, table.Meter);
        (own.IsVisiting, own.Meter, own.Staked) = (false, left, own.Staked / own.Meter * left);
        // The step rises only behind a key, because the second operand is not evaluated otherwise.
        if (own.Opened[^1].HasKey && ++own.Step == table.Keys.Count)
        {
            own.Step = 0;
            own.Opened.Clear();
        }
    }

    private List<long> DealMultipliers(Draws draws)
    {
        // A hit leaves this copy, so no slice is dealt twice and the table needs at least three.
        // The first one dealt is what PickRun.Win multiplies by.
        var left = table.Multipliers.ToList();
        var dealt = new List<long>();
        while (dealt.Count < Choices)
        {
            int hit = draws.Hit("multiplier", left);
            dealt.Add((long)left[hit].Odds);
            left.RemoveAt(hit);
        }

        return dealt;
    }
}
