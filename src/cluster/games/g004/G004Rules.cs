/*
 * Plays the machine by sending each request to the step of its game: SpinReels for the base game,
 * WheelBonus for the wheels, BankMap for a bank and Pick for tokens. A step changes G004State and
 * uses Lead to name the game that follows, and Offer once a win is ready. Collect then clears the
 * finished feature, and Tell turns what is left in the state into the reply. Wheel and Picks can
 * be set together, since the wheels may lead to picks, so their wins are added up.
 */
namespace Kavora.Cluster.G004;

/// <summary>Three acorn wheels open the wheels; coins on the symbols fill a meter that opens a bank. Both can lead to tokens to pick.</summary>
internal sealed class G004Rules : GameRules<G004State>
{
    private const int Scatter = 0;
    private const int Wild = 1;
    private const int Reels = 5;
    private const int Rows = 3;

    private static readonly int[] ScatterReels = [0, 2, 4];

    private readonly G004Table _table;
    private readonly WayPays _pays;
    private readonly Strips _strips;
    private readonly WheelBonus _wheels;
    private readonly BankMap _banks;

    public G004Rules(G004Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, Wild);
        // Each reel gets its own weights, since WeightOn bars some symbols from some reels.
        _strips = new Strips([.. Enumerable.Range(0, Reels).Select(reel => table.Symbols.Select(row => (row.Id, WeightOn(reel, row))).ToArray())], Rows);
        _wheels = new WheelBonus(table.Wheels);
        _banks = new BankMap(table.Banks);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("wheel", "1 puts three acorn wheels on the reels"),
        new("big", "the slice of the big wheel, 0 to 15: 0 GRAND, 4 MINOR, 8 MAJOR, 12 MINI, odd ones coins, the others picks"),
        new("small", "the slice of a small wheel, 0 to 4; on the multipliers 3 turns the big wheel again"),
        new("picks", "how many tokens are picked, in place of what was won"),
        new("meter", "1 fills the coin meter"),
        new("step", "the page of the map, 0 to 3"),
        new("key", "1 puts the key into the bank, 0 coins"),
    ];

    protected override Window FirstScreen(Round round) => _strips.Stop(round.Draws);

    /// <summary>
    /// The last case serves both GamePick and GameMoneybag, so choosing a multiplier is counted by
    /// the same method as picking a token.
    /// </summary>
    protected override Action<Round, G004State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameBase => SpinReels,
        Gs.EnumGameType.GameWheel => _wheels.Turn,
        Gs.EnumGameType.GameSuperfree => _banks.Open,
        _ => Pick,
    };

    protected override void Collect(Round round, G004State own, Gs.EnumCollectGameType kind)
    {
        // Only a visit to a bank uses up the meter; a win of the wheels leaves it as it is.
        if (own.IsVisiting)
        {
            _banks.Leave(round, own);
        }

        own.Wheel = null;
        own.Picks = null;
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, G004State own) => _strips.Tapes;

    protected override void Tell(Round round, G004State own)
    {
        round.Uncollected = (own.Wheel?.Won ?? 0) + (own.Picks?.Picked ?? 0);
        round.Reply.TessivarExtraInfo = new Gs.TessivarExtraInfo
        {
            ProgressCoins = round.ProgressOf(own.Meter, _table.Banks.Meter),
            BankmapInfo = _banks.MapOf(own),
            BankgameInfo = own.IsVisiting ? BankMap.ResultOf(own.Opened[^1]) : null,
            WheelmapInfo = own.Wheel is { } run ? _wheels.ToMessage(round, run) : null,
            PickgameInfo = own.Picks?.ToMessage(),
        };
    }

    /// <summary>
    /// A weight of 0 keeps the scatter to the first, third and fifth reel and the wild off the
    /// first.
    /// </summary>
    private static int WeightOn(int reel, SymbolRow symbol) => symbol.Id switch
    {
        Scatter when !ScatterReels.Contains(reel) => 0,
        Wild when reel == 0 => 0,
        _ => symbol.Weight,
    };

    private static void Pick(Round round, G004State own)
    {
        var picks = own.Picks!;
        round.AtAverage(picks.Bet);
        // With 5 tokens and multipliers All is 6: the fifth pick leads to the moneybag and the
        // sixth offers the win. Without multipliers All is 5, and the fifth pick offers it
        // directly.
        if (++picks.Made == picks.All)
        {
            var kind = own.IsVisiting ? Gs.EnumCollectGameType.CollectTessivarSuperBucksnareBonus : Gs.EnumCollectGameType.CollectTessivarBucksnareBonus;
            round.Lead(Gs.EnumGameType.GameBase);
            // Coins won on the wheels before they led to the picks are still in own.Wheel and are
            // paid here along with the tokens.
            round.Offer(kind, picks.Win + (own.Wheel?.Won ?? 0), paidApart: false);
        }
        else if (picks.Made == picks.Tokens.Count)
        {
            round.Lead(Gs.EnumGameType.GameMoneybag);
        }
    }

    /// <summary>A spin that wins the wheel brings no coins, so that a round has one feature at the most.</summary>
    private void SpinReels(Round round, G004State own)
    {
        var window = _strips.Stop(round.Draws);
        if (round.Draws.Happens("wheel", oneIn: 0))
        {
            // The scatters go on the middle row before the window is shown and paid, so that
            // screen, pays and trigger agree.
            Array.ForEach(ScatterReels, reel => window[reel, 1] = Scatter);
        }

        round.Show(window);
        round.Pay(_pays.Find(window));
        var scatters = window.All(Scatter);
        if (ScatterReels.All(reel => scatters.Points.Any(cell => cell.X == reel)))
        {
            round.Trigger(Gs.EnumGameType.GameWheel, scatters);
            round.Lead(Gs.EnumGameType.GameWheel);
        }
        else if (round.Bet >= round.FeatureBet)
        {
            // Below the feature bet no coins are drawn and the meter stands still.
            _banks.Fill(round, own, window);
        }
    }
}
