/*
 * Runs the base game, the choice and the free games, and hands a won board to the respin methods
 * of the same class. StepOf picks the method for the game being played; that method draws, pays
 * and names the next game with round.Lead. G012State carries the level of the offer, the free
 * games and the board between requests. Collect clears what has ended, and Tell writes the state
 * into the reply, keeping the reel actions that Stop has left there.
 */
namespace Kavora.Cluster.G012;

/// <summary>
/// Scatters let the player choose between free games, in which tall macaws slide into view, and a respin, in which chillis stay, grow
/// together and are opened for a prize each.
/// </summary>
internal sealed partial class G012Rules : GameRules<G012State>
{
    private const int Scatter = 0;
    private const int Chilli = 1;
    private const int Macaw = 2;
    private const int Nothing = -1;
    private const int Reels = 5;
    private const int Rows = 3;
    /// <summary>
    /// Rows beyond each edge of the three that are seen. They let a macaw hang over the edge, and
    /// are skipped when a base screen is read.
    /// </summary>
    private const int HiddenRows = 2;
    private const int ChoosesRespin = 1;
    /// <summary>
    /// The place of the grand jackpot in Jackpots, and so the value of ChilliPrize.Jackpot that
    /// TellBoard looks for.
    /// </summary>
    private const int Grand = 3;

    private static readonly string[] Jackpots = ["Mini", "Minor", "Major", "Grand"];

    private readonly G012Table _table;
    private readonly WayPays _pays;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    private readonly Strips _respinStrips;

    public G012Rules(G012Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, Macaw);
        _baseStrips = new Strips([.. table.Symbols.Select(row => (row.Id, row.Weight))], Reels, Rows);
        // A symbol without an entry in FreeWeights keeps its weight of the base game.
        _freeStrips = new Strips([.. table.Symbols.Select(row => (row.Id, table.FreeWeights.GetValueOrDefault(row.Id, row.Weight)))], Reels, Rows);
        // One reel of one cell, without scatters and macaws. It serves for the tapes in NextTapes;
        // what lands in a respin is drawn by the board.
        _respinStrips = new Strips([.. table.Symbols.Where(row => row.Id is not (Scatter or Macaw)).Select(row => (row.Id, row.Weight))], 1, 1);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("choice", "1 puts three scatters on the reels, in free games for more of them"),
        new("respin", "1 puts enough chillis on the reels to start the respin"),
        new("macaw", "whether a reel has a macaw; one value for each reel but the first"),
        new("height", "how much of it is seen: 2 the whole, 0 its lowest cell, 4 its highest"),
        new("land", "how many chillis land in a round of the respin"),
        new("cell", "where one lands, counted over the empty cells"),
        new("prize", "the place on a chilli's reel where it stops; one value for each chilli, the smallest first"),
    ];

    /// <summary>A chosen respin has its board already, so a client that comes back must not spin for it.</summary>
    public override void Enter(Round round)
    {
        if (round.Reply.CurrGame == Gs.EnumGameType.GameChoose && Own(round).IsBoardOpen)
        {
            round.Reply.CurrGame = Gs.EnumGameType.GameTitanex;
        }
    }

    protected override Window FirstScreen(Round round) => _baseStrips.Stop(round.Draws);

    protected override Action<Round, G012State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameChoose => Choose,
        Gs.EnumGameType.GameTitanex => Respin,
        Gs.EnumGameType.GameWheel => OpenChilli,
        _ => SpinReels,
    };

    protected override void Collect(Round round, G012State own, Gs.EnumCollectGameType kind)
    {
        // The board goes with each collect, the free games just with CollectNone. So a respin won
        // within free games leaves the rest of them to be played.
        own.Board = null;
        own.IsBoardOpen = false;
        if (kind == Gs.EnumCollectGameType.CollectNone)
        {
            own.Free = null;
            return;
        }

        if (own.Free is null)
        {
            return;
        }

        // Within free games clients only add it to the bar.
        round.Celebrated = 0;
        // When the last free game wins a respin, SpinReels does not end the feature, so it ends
        // here, once the respin is collected.
        if (own.Free.IsOver)
        {
            round.EndFeature();
        }
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, G012State own) => round.Next switch
    {
        Gs.EnumGameType.GameFree => _freeStrips.Tapes,
        Gs.EnumGameType.GameTitanex => _respinStrips.Tapes,
        _ => _baseStrips.Tapes,
    };

    protected override void Tell(Round round, G012State own)
    {
        // The message is built anew, so ReelActionList has to be taken over from the one that Stop
        // made.
        var info = round.Reply.G012ExtraInfo = new Gs.G012ExtraInfo
        {
            ReelActionList = round.Reply.G012ExtraInfo?.ReelActionList,
            FgCommonInfo = own.Free?.ToMessage(Gs.EnumGameType.GameFree, null),
            ChooseGame = round.Next == Gs.EnumGameType.GameChoose ? new Gs.G012ChooseGame { Lv = own.Level } : null,
        };
        info.JpBaseEachPrize.Add(Coins.Texts(round.Bet, Facts.Jackpots));
        info.JpRandEachPrize.Add(Coins.Texts(round.Bet, round.Jackpots));
        // A board that a spin has just won stays untold until the first respin request opens it.
        if (own is { IsBoardOpen: true, Board: { } board })
        {
            TellBoard(round, own, board, info);
        }
    }

    private static IReadOnlyList<Block> BlocksOf(CoinBoard board) => Block.Join([.. board.Cells.Select(cell => cell is not null)], Rows);

    private void SpinReels(Round round, G012State own)
    {
        bool isFree = round.Playing == Gs.EnumGameType.GameFree;
        if (isFree)
        {
            own.Free!.Begin();
        }

        Window window;
        do
        {
            // In free games windows are drawn until Takes accepts one by its pays and by whether
            // it leads to a feature. Stop overwrites the first screen and the reel actions in the
            // reply each time, so those of the accepted window remain.
            window = Stop(round, isFree);
        }
        while (isFree && !own.Free!.Takes(_pays.Find(window), LeadsOn(window)));

        round.Show(window);
        round.Pay(_pays.Find(window));
        var scatters = window.All(Scatter);
        var chillis = window.All(Chilli);
        // One branch at most is taken. The end of the free games is asked last, because an offer
        // adds games and a respin leaves the end to Collect.
        if (_table.Offers.Any(offer => scatters.Points.Count >= offer.Scatters))
        {
            WinOffer(round, own, scatters);
            round.LightScatters();
        }
        else if (chillis.Points.Count >= _table.Respin.Coins)
        {
            own.Respins = _table.Respin.Rounds;
            own.Board = Board(window.Cells.Select(cell => window[cell.Reel, cell.Row] == Chilli), own.Respins);
            round.Lead(Gs.EnumGameType.GameTitanex);
            round.Trigger(Gs.EnumGameType.GameTitanex, chillis);
        }
        else if (own.Free is { IsOver: true })
        {
            round.EndFeature();
        }
    }

    /// <summary>
    /// Offers[0] asks for the fewest scatters, so reaching it means that some offer is won.
    /// </summary>
    private bool LeadsOn(Window window) =>
        window.Count(Scatter) >= _table.Offers[0].Scatters || window.Count(Chilli) >= _table.Respin.Coins;

    /// <summary>A spin wins one feature at most. Clients turn the reels to the first screen and then slide macaws.</summary>
    private Window Stop(Round round, bool isFree)
    {
        Window window;
        do
        {
            window = (isFree ? _freeStrips : _baseStrips).Stop(round.Draws);
            window.PutForced(round.Draws, "choice", Scatter, _table.Offers[0].Scatters, inMiddle: true);
            window.PutForced(round.Draws, "respin", Chilli, _table.Respin.Coins, inMiddle: false);
        }
        while (window.Count(Scatter) >= _table.Offers[0].Scatters && window.Count(Chilli) >= _table.Respin.Coins);

        // Macaws come after the loop and keep off reels with scatters or chillis, so they leave
        // the counts just checked as they are.
        var macaws = PutMacaws(round.Draws, window, isFree ? _table.FreeMacawOneIn : _table.MacawOneIn);
        // Taken before the macaws turn, as this is the screen that they slide from. The window
        // returned holds the end of the slide, and that is what pays.
        round.Reply.CurrReelScreenInitTable = window.ToMessage();
        if (isFree)
        {
            var turns = new Gs.CommonReelActionList();
            foreach (var (reel, faces) in macaws)
            {
                window.Turn(reel, faces);
                turns.List.Add(new Gs.CommonReelAction { ReelActionTurn = new Gs.CommonReelActionTurn { ReelNo = reel, TurnGrid = faces } });
            }

            round.Reply.G012ExtraInfo = new Gs.G012ExtraInfo { ReelActionList = turns.List.Count > 0 ? turns : null };
        }

        return window;
    }

    /// <summary>Tells for each reel with a macaw how many rows it is too low. Scatters and chillis keep it away.</summary>
    private List<(int Reel, int Faces)> PutMacaws(Draws draws, Window window, int oneIn)
    {
        var macaws = new List<(int Reel, int Faces)>();
        for (int reel = 1; reel < Reels; reel++)
        {
            // The draw stands first, so that each reel takes its value even where a symbol then
            // keeps the macaw away. The other way round, later values would shift to other reels.
            if (!draws.Happens("macaw", oneIn) || Enumerable.Range(0, Rows).Any(row => window[reel, row] is Scatter or Chilli))
            {
                continue;
            }

            // Heights 0 to 4 give tops of -2 to 2. With height 0 the macaw fills rows -2 to 0 and
            // shows its lowest cell in row 0; with 2 it fills rows 0 to 2; with 4 just its highest
            // cell is seen, in row 2.
            int top = draws.Number("height", (2 * HiddenRows) + 1) - HiddenRows;
            for (int row = top; row < top + Rows; row++)
            {
                window[reel, row] = Macaw;
            }

            macaws.Add((reel, top));
        }

        return macaws;
    }

    private void WinOffer(Round round, G012State own, Gs.WinScreenTable scatters)
    {
        // Counts the offers reached, which needs them in rising order: with offers at 3, 4 and 5
        // scatters, 4 scatters give level 2 and so Offers[1]. SpinReels calls this when at least
        // one is reached, so the level is 1 or more.
        own.Level = _table.Offers.Count(offer => scatters.Points.Count >= offer.Scatters);
        var offer = _table.Offers[own.Level - 1];
        decimal coins = Coins.Times(round.Bet, offer.Pays);
        if (round.Playing == Gs.EnumGameType.GameFree)
        {
            // Clients add this pay themselves.
            own.Free!.Extra = offer.FreeGames;
            round.Trigger(Gs.EnumGameType.GameFree, scatters, coins);
            round.WinUnsaid(coins);
            return;
        }

        round.Lead(Gs.EnumGameType.GameChoose);
        round.Trigger(Gs.EnumGameType.GameChoose, scatters, coins);
        round.Win(coins);
    }

    /// <summary>A respin that is chosen begins with a chilli in place of each scatter.</summary>
    private void Choose(Round round, G012State own)
    {
        var offer = _table.Offers[own.Level - 1];
        // Any other answer, a missing one included, takes the free games.
        if (round.Input.CapsavelInput?.Idx != ChoosesRespin)
        {
            own.Free = new FreeRounds { Total = offer.FreeGames };
            round.Lead(Gs.EnumGameType.GameFree);
            return;
        }

        // Reads the seen cells reel by reel, the order in which the board and its blocks count
        // them.
        var symbols = round.BaseScreen.Screens.SelectMany(screen => screen.Symbols.Skip(HiddenRows).Take(Rows));
        own.Respins = offer.Respins;
        own.Board = Board(symbols.Select(symbol => symbol.Id is Scatter or Chilli), own.Respins);
        // Opened here, so that the next respin request lands chillis instead of just showing the
        // board.
        own.IsBoardOpen = true;
        round.Lead(Gs.EnumGameType.GameTitanex);
    }

    /// <summary>
    /// A prize with Cells 4 and Most 6 fits blocks of 4 to 6 cells. The order of the table is kept,
    /// but a stored prize is a place in this shorter list, not in the table.
    /// </summary>
    private IReadOnlyList<ChilliPrize> PrizesOf(Block block) => [.. _table.Prizes.Where(prize => prize.Cells <= block.Area && block.Area <= prize.Most)];

    /// <summary>
    /// A coin prize grows with the block: odds of 0.5 on a block of 2 by 2 win 2 bets. A jackpot is
    /// the same for any size.
    /// </summary>
    private static decimal Worth(Round round, Block block, ChilliPrize prize) =>
        prize.Jackpot is { } jackpot ? round.Jackpot(jackpot) : Coins.Times(round.Bet, prize.Odds * block.Area);

    /// <summary>
    /// Lists the prizes in the order given, so the stop must be a place in that same list.
    /// </summary>
    private static Gs.G012WheelGame ToMessage(Round round, Block block, IEnumerable<ChilliPrize> prizes, int stop)
    {
        var wheel = new Gs.G012WheelGame { WinLocate = stop };
        foreach (var prize in prizes)
        {
            wheel.PrizeType.Add("Prize." + (prize.Jackpot is { } jackpot ? Jackpots[jackpot] : "Coins"));
            wheel.PrizeCoins.Add(Coins.Text(Worth(round, block, prize)));
        }

        return wheel;
    }
}
