/*
 * Leads the fox over the map and plays the free games that follow. StartMap begins a walk with the
 * table's number of games, Throw plays one step of it a call, and at the goal StartFree turns the
 * gathered games into rounds. SpinFree plays one round a call until they are over. Reels, sets and
 * wild reels come from own.Walk if there is one, and otherwise from the full page of houses.
 */
namespace Kavora.Cluster.G011;

/// <summary>The dice map, and the free games that it or a full page of houses leads to.</summary>
internal sealed partial class G011Rules
{
    /// <summary>What clients look for in a change of a reel to know it for a wild one.</summary>
    private const int WildReelMark = 3;

    private static Gs.EnumGameType FreeKind(G011State own) => own.IsSuper ? Gs.EnumGameType.GameSuperfree : Gs.EnumGameType.GameFree;

    private static void StartFree(Round round, G011State own, int games)
    {
        own.Free = new FreeRounds { Total = round.Draws.Forced("games") ?? games };
        round.Lead(FreeKind(own));
    }

    private static Gs.CommonReelAction TurnsWild(int reel) => new()
    {
        ReelActionReelChange = new Gs.CommonReelActionReelChange
        {
            ActSymbolList = { new Gs.CommonReelActionSymbol { SymbolLoc = new() { X = reel }, Symbol = new() { Id = WildReelMark } } },
        },
    };

    private static Window WithWildReels(Window set, IReadOnlyList<int> wildReels)
    {
        // Overwrites the given window and hands back the same one.
        foreach (var (reel, row) in set.Cells.Where(cell => wildReels.Contains(cell.Reel)))
        {
            set[reel, row] = Wild;
        }

        return set;
    }

    private void StartMap(Round round, G011State own)
    {
        own.Walk = new FoxWalk { Games = _table.Free.Games };
        round.Lead(Gs.EnumGameType.GameFennwick);
    }

    private void Throw(Round round, G011State own)
    {
        // Play answers more than 0 only for a throw that brings house points; the fox then stays
        // where it is.
        if (own.Walk!.Play(round, _table.Map) is > 0 and var points)
        {
            Earn(round, own, new Gs.EarnPoint { Points = points });
        }

        // Play cuts a long throw short, so the fox stops exactly on the last grid: of 20 grids, a
        // 5 thrown on grid 17 moves it 2, to grid 19.
        if (own.Walk.IsAtGoal(_table.Map))
        {
            StartFree(round, own, own.Walk.Games);
        }
    }

    private void SpinFree(Round round, G011State own)
    {
        var (strips, pays) = FreeReels(own);
        var wildReels = WildReelsOf(own);
        own.Free!.Begin();
        Window[] sets;
        do
        {
            // All sets are drawn anew together, since Takes judges their hits as one result.
            sets = [.. Enumerable.Range(0, own.Walk?.Sets ?? PageOf(own).Sets).Select(_ => WithWildReels(strips.Stop(round.Draws), wildReels))];
        }
        while (!own.Free.Takes(sets.SelectMany(pays.Find)));

        // Kept in the state, from where TellFree reads the screens back.
        own.Children = ChildScreens.Save(ChildScreens.Pay(round, sets, pays.Find));
        own.Free.Keep(round);
        if (own.Free.IsOver)
        {
            round.EndFeature();
        }
    }

    /// <summary>
    /// Pages count from 1, hence the step down to the index. No walk means that a full page has led
    /// here.
    /// </summary>
    private (Strips Strips, LinePays Pays) FreeReels(G011State own) => own.Walk switch
    {
        null => _pages[own.Village.LastPage - 1],
        { HasFourRows: true } => _fourRows,
        _ => _threeRows,
    };

    private PageRow PageOf(G011State own) => _table.Pages[own.Village.LastPage - 1];

    private IReadOnlyList<int> WildReelsOf(G011State own) => own.Walk?.WildReels ?? PageOf(own).WildReels;

    private void TellFree(G011State own, Gs.G011ExtraInfo info)
    {
        if (own.Free is { } free)
        {
            info.FgCommonInfo = free.ToMessage(FreeKind(own), Gs.ReelScreenTable.Parser.ParseFrom(free.Screen));
            info.ScreenChildList = ChildScreens.Read(own.Children);
            info.ReelActionList = new Gs.CommonReelActionList { List = { WildReelsOf(own).Select(TurnsWild) } };
        }
    }
}
