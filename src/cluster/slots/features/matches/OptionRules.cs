/*
 * Runs free games that the player chooses, on machines whose spins can also open a jackpot match.
 * A paid spin that lands scatters makes OpenChoice lay out the options and settle, by draw or by
 * the meter, what follows the choice. Choose then starts the games at once or leaves them to
 * AddPower, which raises the options first. OptionState carries this from one request to the next,
 * with Waiting naming the step that is due. Steps outside the match enter through Play, after
 * which the base class leads on by AfterMatch, so a step that needs another after it has to set
 * Waiting.
 */
namespace Kavora.Cluster;

/// <summary>
/// Scatters light the meter and open a choice of free games, to which a further step can add games and wilds. The wilds come in stacks that
/// fill their reel.
/// </summary>
internal abstract class OptionRules(MachineFacts facts, MatchRow match, OptionTable table) : MatchRules<OptionState>(facts, match)
{
    protected const int Scatter = 1;
    protected const int Rows = 4;
    private const int Dozen = 12;

    /// <summary>
    /// The order follows the results of the "power" draw: 0 gives GameWheel, 1 GameMega and 2
    /// GameSuper. Reordering it would change what the weights in the table mean.
    /// </summary>
    private static readonly Gs.EnumGameType[] Powers = [Gs.EnumGameType.GameWheel, Gs.EnumGameType.GameMega, Gs.EnumGameType.GameSuper];

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. MatchDraws,
        new("power", "what follows a choice: 0 nothing, 1 more games, 2 more games and wilds"),
        new("mystery games", "the games of the mystery, by their place in the table; \"mystery wilds\" is the same for its wilds"),
        new("added games", "what the further step adds, one value for each option; \"added wilds\" is the same for wilds"),
        new("reveal", "the symbol that hidden ones turn into, by its place in the table"),
    ];

    protected abstract WayPays Pays { get; }

    /// <summary>What the scatters pay stands in their trigger, and the client adds it to the spin's win when the choice comes next.</summary>
    protected virtual bool PaysScattersApart => false;

    private static IEnumerable<int> AllRows => Enumerable.Range(0, Rows);

    /// <summary>
    /// A waiting choice or step goes before free games and the base game. Match picks do not pass
    /// through Play, so Waiting outlasts a match that the same spin opened.
    /// </summary>
    protected override Gs.EnumGameType AfterMatch(OptionState own) => own.Waiting ?? base.AfterMatch(own);

    protected override Window FirstScreen(Round round)
    {
        var window = base.FirstScreen(round);
        // The base call replaces the meter with one that counts FirstLights, so the copy can only
        // be taken after it.
        Own(round).LightsShown = Own(round).Meter.Count;
        return window;
    }

    protected override void EndFree(OptionState own)
    {
        base.EndFree(own);
        own.Options = [];
        // After a full meter, Meter has already started anew while LightsShown still holds the
        // full count. Here the two agree again.
        own.LightsShown = own.Meter.Count;
    }

    protected override void Play(Round round, OptionState own)
    {
        // The step that now runs uses up the wait. Left set, it would make AfterMatch lead back to
        // the same step.
        own.Waiting = null;
        switch (round.Playing)
        {
            case Gs.EnumGameType.GameChoose:
                Choose(round, own);
                break;
            case Gs.EnumGameType.GameMega or Gs.EnumGameType.GameSuper:
                AddPower(round, own);
                break;
            default:
                SpinReels(round, own);
                break;
        }
    }

    /// <summary>Tells the meter and the kind of the free games; the machine adds its own record.</summary>
    protected override void Tell(Round round, OptionState own)
    {
        var lights = new Gs.CommonProgressScreenLight { RunNowNum = own.LightsShown, EndNowNum = own.Meter.Count };
        round.Reply.ProgressScreenList = new Gs.CommonProgressScreenList
        {
            List = { new Gs.CommonProgressScreen { ProgressScreenType = Gs.EnumProgressScreenType.ProgressScreenLight, ProgressScreenLight = lights } },
        };
        if (own.Free is not null)
        {
            round.Reply.LastHitGameRec[(int)own.Power] = new Gs.GlobalHitList();
        }
    }

    /// <summary>The options as they were chosen from, and once more after the step that adds to them.</summary>
    protected static IEnumerable<IEnumerable<FreeOption>> StepsOf(OptionState own)
    {
        if (own.Options.Count > 0)
        {
            // Built from games and wilds alone, so that the first step stays free of the additions
            // once AddPower has drawn them.
            yield return own.Options.Select(option => new FreeOption(option.Games, option.Wilds));
        }

        if (own.Options.Exists(option => option.AddedGames > 0))
        {
            yield return own.Options;
        }
    }

    /// <summary>Puts stacks on the reels behind the first, each touching the top or the foot. Scatters stay.</summary>
    protected static void PutStacks(Round round, Window window, int symbol, int often, int oneIn)
    {
        for (int reel = 1; reel < Reels; reel++)
        {
            // A number below often places the stack, so 15 against a oneIn of 60 does so one time
            // in four. A reel with a scatter is passed over, since a stack could cover it.
            if (round.Draws.Number("stack", oneIn) >= often || AllRows.Any(row => window[reel, row] == Scatter))
            {
                continue;
            }

            // The last row of a stack four rows tall, which may hang over the window: 1 leaves
            // rows 0 and 1, 3 fills the reel, and 5 leaves rows 2 and 3.
            int end = round.Draws.Number("stack end", (2 * Rows) - 1);
            foreach (int row in AllRows.Where(row => row <= end && row > end - Rows))
            {
                window[reel, row] = symbol;
            }
        }
    }

    /// <summary>Each reel that shows a stack is filled with a symbol.</summary>
    protected static void FillStacks(Window window, int stack, int symbol)
    {
        // The reels are gathered into an array first, because the query reads the cells that the
        // loop overwrites.
        foreach (int reel in window.Cells.Where(cell => window[cell.Reel, cell.Row] == stack).Select(cell => cell.Reel).Distinct().ToArray())
        {
            foreach (int row in AllRows)
            {
                window[reel, row] = symbol;
            }
        }
    }

    protected void PutAddedWilds(Round round, Window window, int symbol)
    {
        var own = Own(round);
        int wilds = own.Options[own.Chosen].Wilds + own.Options[own.Chosen].AddedWilds;
        // Whole dozens pick the entry: 5 or 23 wilds take the first, 30 take the second (30 / 12 =
        // 2, less 1), and counts past the table take the last. StackOneIn must not be empty.
        PutStacks(round, window, symbol, wilds, table.StackOneIn[Math.Clamp(wilds / Dozen, 1, table.StackOneIn.Count) - 1]);
    }

    /// <summary>Whether the paid spin's bet lights the meter.</summary>
    protected virtual bool FillsMeter(Round round) => round.Bet >= round.FeatureBet;

    protected abstract int ChoiceOf(Gs.APISpinRequest request);

    /// <summary>What the reels stop on, before any stack.</summary>
    protected abstract Window Stop(Round round, bool isFree);

    protected abstract void AddStacks(Round round, Window window, bool isFree);

    /// <summary>Turns what has landed into what is scored.</summary>
    protected abstract void Reveal(Round round, Window window, bool isFree);

    /// <summary>Whether a scored screen can open the jackpot match.</summary>
    protected abstract bool FeedsMatch(Window window);

    private void SpinReels(Round round, OptionState own)
    {
        own.Free?.Begin();
        var (window, hits) = Land(round, own.Free is not null);
        // Free games can refuse a screen, and another is landed until Takes accepts the hits. On a
        // paid spin Free is null, null == false does not hold, and the first screen stands.
        while (own.Free?.Takes(hits) == false)
        {
            (window, hits) = Land(round, isFree: true);
        }

        // Left null during free games, so scatters that land there open no new choice.
        var scatters = own.Free is null ? hits.FirstOrDefault(hit => hit.Symbol == Scatter) : null;
        decimal apart = PaysScattersApart && scatters is not null ? Coins.Times(round.Bet, scatters.Odds) : 0;
        // Scatters paid apart are taken out of the hits, or they would be paid twice: here and
        // again with the trigger's amount below.
        ShowAndPay(round, window, apart > 0 ? [.. hits.Where(hit => hit.Symbol != Scatter)] : hits);
        if (scatters is not null)
        {
            round.Trigger(Gs.EnumGameType.GameChoose, new Gs.WinScreenTable { Points = { scatters.Cells } }, apart);
            round.TellHit(Gs.EnumGameType.GameBase, Gs.EnumGameType.GameChoose, scatters.Cells);
            OpenChoice(round, own);
        }

        // Has to come before the scatters' own pay, which is booked differently when this draw has
        // just dealt picks.
        DrawMatch(round, FeedsMatch(window));
        if (apart > 0)
        {
            (own.Picks is null ? round.WinUnsaid : (Action<decimal>)round.Win)(apart);
            round.LightScatters();
        }
    }

    /// <summary>Tells what lands and what is scored.</summary>
    private (Window Scored, IReadOnlyList<Hit> Hits) Land(Round round, bool isFree)
    {
        // Asked before Stop draws the reels. A forced screen gets no random stacks on top, so it
        // lands as it was given.
        bool isForced = round.Draws.Waiting.Contains("screen");
        var window = Stop(round, isFree);
        if (!isFree)
        {
            ForceScatters(round, window, Scatter);
        }

        if (!isForced)
        {
            AddStacks(round, window, isFree);
        }

        // Taken before Reveal changes the window, so the reply holds both the landed and the
        // scored screen. When a free game lands again, both tables are overwritten and only the
        // accepted screen is told.
        round.Reply.CurrReelScreenInitTable = window.ToMessage().Clone();
        Reveal(round, window, isFree);
        round.Reply.CurrReelScreenScoreTable = window.ToMessage(withHidden: false);
        return (window, Pays.Find(window));
    }

    private void OpenChoice(Round round, OptionState own)
    {
        own.Waiting = Gs.EnumGameType.GameChoose;
        own.Options = [.. table.Options];
        // Drawn even when the meter overrules it below. A bet that does not fill the meter keeps
        // this result, and MeterBet stays null.
        own.Power = Powers[round.Draws.Weighted("power", table.Power)];
        own.MeterBet = null;
        if (!FillsMeter(round))
        {
            return;
        }

        // The count is kept before a full meter is replaced, so the client goes on seeing it full
        // during the games it brought.
        own.LightsShown = Light(round).Count;
        bool isFull = own.LightsShown >= table.Lights;
        if (isFull || table.MegaLights.Contains(own.LightsShown))
        {
            own.Power = isFull ? Gs.EnumGameType.GameSuper : Gs.EnumGameType.GameMega;
            // Read while the meter still holds its bets. A value here also makes Begin choose
            // super free games, which a step that was merely drawn does not.
            own.MeterBet = own.Meter.Or(round.Bet);
        }

        if (isFull)
        {
            own.Meter = new BetAverage();
        }
    }

    private void Choose(Round round, OptionState own)
    {
        own.Chosen = ChoiceOf(round.Input);
        if (own.Chosen < 0 || own.Chosen >= own.Options.Count)
        {
            throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, $"There is no option {own.Chosen}.");
        }

        // Drawn whichever option was chosen, so that the reply can show what the mystery held.
        // Options with 0 games are the mystery and take this result.
        var mystery = new FreeOption(table.MysteryGames.Draw(round.Draws, "mystery games"), table.MysteryWilds.Draw(round.Draws, "mystery wilds"));
        own.Options = own.Options.ConvertAll(option => option.Games == 0 ? mystery : option);
        round.Reply.CurrGame = own.Power;
        if (own.Power == Gs.EnumGameType.GameWheel)
        {
            Begin(round, own);
        }
        else
        {
            own.Waiting = own.Power;
        }
    }

    private void AddPower(Round round, OptionState own)
    {
        // Each option draws its own additions, not just the chosen one. Wilds are added in the
        // super step alone; the mega step sets them to 0.
        own.Options = own.Options.ConvertAll(option => option with
        {
            AddedGames = table.AddedGames.Draw(round.Draws, "added games"),
            AddedWilds = own.Power == Gs.EnumGameType.GameSuper ? table.AddedWilds.Draw(round.Draws, "added wilds") : 0,
        });
        Begin(round, own);
    }

    private static void Begin(Round round, OptionState own)
    {
        var chosen = own.Options[own.Chosen];
        // An option of 10 games with 5 added gives 15, unless a forced "games" draw replaces the
        // total. Without a MeterBet the games are played at the round's bet.
        BeginFree(
            round,
            own.MeterBet is null ? Gs.EnumGameType.GameFree : Gs.EnumGameType.GameSuperfree,
            chosen.Games + chosen.AddedGames,
            own.MeterBet ?? round.Bet);
    }
}
