/*
 * Supplies the strips, window changes and reply of one machine to the shared flow in OptionRules,
 * which calls these overrides. Free games stop on strips without scatters, receive golden stacks
 * in AddStacks, and have stacks and clouds resolved in Reveal. Tell then writes the player's
 * state, with the free games, the options and an open jackpot match, into the reply.
 */
namespace Kavora.Cluster.G024;

/// <summary>Drums open the choice and coins are wild. Free games add golden dragons that fill their reel, and clouds that turn into one symbol.</summary>
internal sealed class G024Rules(G024Table table) : OptionRules(table.Facts, table.Jackpot, table.Choice)
{
    private const int GoldWild = 2;
    private const int Coin = 3;
    private const int Cloud = 15;

    /// <summary>How many golden dragons the player sees passing on a strip.</summary>
    private const int PassingWilds = 8;
    private const int Hidden = 3;

    /// <summary>
    /// What a cloud can turn into: symbols that have pays, without the scatter, drawn by their
    /// ordinary weights.
    /// </summary>
    private readonly SymbolRow[] _behindClouds = [.. table.Symbols.Where(symbol => symbol is { Pays: not null, Id: not Scatter })];
    private readonly Strips _baseStrips = Lay(table.Symbols, Rows, Hidden, [Coin]);
    private readonly Strips _freeStrips = Lay(table.Symbols, Rows, Hidden, [Coin], (Scatter, 0), (Cloud, table.Clouds));
    /// <summary>
    /// Laid like the free strips, but with golden dragons set to PassingWilds. StripsOf hands these
    /// out while Stop draws from _freeStrips, so changing that number does not change where the
    /// free games stop.
    /// </summary>
    private readonly Strips _freeTapes = Lay(table.Symbols, Rows, Hidden, [Coin, GoldWild], (Scatter, 0), (Cloud, table.Clouds), (GoldWild, PassingWilds));

    protected override Gs.EnumCollectGameType MatchCollect => Gs.EnumCollectGameType.CollectG024MatchJp;

    protected override WayPays Pays { get; } = new(table.Symbols, GoldWild, Coin);

    protected override bool PaysScattersApart => true;

    /// <summary>
    /// Free games that are over count as none here, so the base strips return after the last one.
    /// </summary>
    protected override Strips StripsOf(OptionState own) => own.Free is { IsOver: false } ? _freeTapes : _baseStrips;

    protected override int ChoiceOf(Gs.APISpinRequest request) => request.G024Input?.ChooseIdx ?? 0;

    protected override Window Stop(Round round, bool isFree) => (isFree ? _freeStrips : _baseStrips).Stop(round.Draws);

    protected override void AddStacks(Round round, Window window, bool isFree)
    {
        if (isFree)
        {
            PutAddedWilds(round, window, GoldWild);
        }
    }

    /// <summary>A stack pushes the rest of its reel out, clouds too.</summary>
    protected override void Reveal(Round round, Window window, bool isFree)
    {
        // Stacks come first: a cloud on a reel that turns golden is gone before clouds are
        // counted, and if none is left, no symbol is drawn.
        FillStacks(window, GoldWild, GoldWild);
        if (window.Count(Cloud) == 0)
        {
            return;
        }

        // Drawn once, outside the loop, so that the clouds of a window cannot differ.
        int symbol = _behindClouds[round.Draws.Weighted("reveal", [.. _behindClouds.Select(row => row.Weight)])].Id;
        foreach (var (reel, row) in window.Cells.Where(cell => window[cell.Reel, cell.Row] == Cloud))
        {
            window[reel, row] = symbol;
        }
    }

    protected override bool FeedsMatch(Window window) => window.Count(Coin) + window.Count(GoldWild) > 0;

    protected override void Turn(Round round, JackpotPicks picks) => picks.TurnUpTo(round.Input.G024Input?.ClientClickedPosList ?? []);

    /// <summary>
    /// MatchInfo is sent only while the picks are open. NowRound is at least 1: with no card turned
    /// it is Math.Max(0, 1) = 1, with two turned it is 2.
    /// </summary>
    protected override void Tell(Round round, OptionState own)
    {
        base.Tell(round, own);
        var steps = StepsOf(own).Select(options => new Gs.G024WheelGameInfo { ChooseIdx = own.Chosen, Cells = { options.Select(CellOf) } });
        round.Reply.G024ExtraInfo = new Gs.G024ExtraInfo
        {
            FgCommonInfo = own.Free?.ToMessage(round, own.FreeGame),
            MapGameAvgbet = Coins.Text(own.FreeBet),
            JpEachPrize = { PrizesOf(round) },
            WheelGameInfo = { steps },
            MatchInfo = own.Picks is not { IsOpen: true } picks ? null : new Gs.G024MatchInfo
            {
                CardScreen = picks.ToCards(),
                ClientClickedPosList = { picks.Turned },
                JpWin = WinOf(round, picks),
                NowRound = (uint)Math.Max(picks.Turned.Count, 1),
                MaxRound = (uint)picks.Needed,
            },
        };
    }

    private static Gs.G024WheelGameCellInfo CellOf(FreeOption option) =>
        new() { MaxRound = option.Games, WildNum = option.Wilds, AddRound = option.AddedGames, AddWildNum = option.AddedWilds };
}
