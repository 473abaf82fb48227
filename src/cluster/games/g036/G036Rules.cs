/*
 * Plays the reels of a game with wilds that stay, free games, jackpots and a tournament. Spin
 * either chooses a tournament's bet or plays one spin: it counts the spin, lands the reels, pays
 * the lines, then settles free games, jackpot and score, in that order. G036State carries the
 * tournament, the free games and two sets of wilds from one request to the next, and WildsOf picks
 * the set. Tell comes last in a spin, since it builds the reply from that state. Collect clears
 * what has been played out.
 */
using System.Globalization;
using static Kavora.Cluster.G036.StandingWilds;

namespace Kavora.Cluster.G036;

/// <summary>Wilds stand for three spins and fire links them. Every win scores in a tournament, whose prize are the Wyrmcrown games.</summary>
internal sealed partial class G036Rules : GameRules
{
    private const int Scatter = 1;
    private const int RedDragon = 3;
    private const int CrownedDragon = 5;
    private const int Orb = 6;

    private static readonly string[] JackpotNames = ["MINOR", "MAJOR", "GRAND"];

    private readonly G036Table _table;
    private readonly LinePays _pays;
    private readonly Dictionary<Gs.EnumGameType, Strips> _plainStrips;
    private readonly Dictionary<Gs.EnumGameType, Strips> _dragonStrips;

    public G036Rules(G036Table table)
    {
        _table = table;
        _pays = new LinePays(table.Symbols, table.Lines, Banner, RedDragon, Fire, CrownedDragon, Orb);
        (_plainStrips, _dragonStrips) = (LayAll(0), LayAll(table.Banners.FewerBesideDragons));
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts three hatchlings on the reels, in free games for more of them"),
        new("games", "how many free games are won"),
        new("dragons", "how many dragons fly in"),
        new("jackpot", "the jackpot that a spin wins: 0 minor, 1 major, 2 grand"),
        new("qualify", "the spins that the next tournament asks for"),
        new("seconds", "how long the next tournament lasts"),
        new("time-left", "the seconds that the tournament has left after the next spin"),
        new("rivals", "how many rivals the next tournament has, up to 4"),
        new("layout", "its wilds: 0 corners, 1 reels two and four, 2 reels four and five"),
    ];

    public override void Open(Round round)
    {
        round.Show(_plainStrips[Gs.EnumGameType.GameBase].Stop(round.Draws));
        Tell(round);
    }

    public override void Spin(Round round)
    {
        var own = round.Own<G036State>();
        if (round is { Playing: Gs.EnumGameType.GameBase, Input.G036Input: { } choice })
        {
            Choose(round, own, choice.BetRank);
            return;
        }

        // Comes before Play, since it may begin the prize games and so set the free games and
        // wilds that Play works with.
        CountSpin(round, own);
        var (window, scatters) = Play(round, own);
        round.Pay(_pays.Find(window));
        if (scatters >= _table.Free.Scatters && round.Playing != Gs.EnumGameType.GameSuperfree)
        {
            WinFreeGames(round, own);
        }

        if (own.Free is { IsOver: true })
        {
            round.EndFeature();
        }

        var (jackpot, prize) = DrawJackpot(round, own);

        // What the lines have won is shown together with a jackpot, once that is collected.
        round.Celebrated = jackpot is null ? null : 0;
        int score = Score(round, own, round.Won + prize);
        Tell(round, score).FastGameList = jackpot is null ? null : new() { List = { new Gs.CommonFastGame { FastGameJp = jackpot } } };
    }

    public override void Collect(Round round, Gs.EnumCollectGameType kind)
    {
        var own = round.Own<G036State>();
        if (kind == Gs.EnumCollectGameType.CollectG036Fastjp)
        {
            // The jackpot and the lines are shown as one win.
            decimal win = round.Won + decimal.Parse(round.Reply.AllWinTable?.BestCoins ?? "0", CultureInfo.InvariantCulture);
            (round.Celebrated, round.Reply.CurrentWin, round.Reply.G036ExtraInfo.FastGameList) = (win, Coins.Text(win), null);
            // Leaves before the clearing below, since a jackpot can be won amid free games or a
            // tournament, and both go on.
            return;
        }

        // The prize games use up the tournament, so it goes together with the wilds of the paid
        // spins. After free games of the other kind both stay.
        if (own.FreeKind == Gs.EnumGameType.GameSuperfree)
        {
            (own.Cup, own.BaseWilds) = (null, new StandingWilds());
        }

        own.Free = null;
        Tell(round);
    }

    private static StandingWilds WildsOf(Round round, G036State own) => round.Playing == Gs.EnumGameType.GameBase ? own.BaseWilds : own.FreeWilds;

    /// <summary>
    /// The same number comes off all three counts, so it must not exceed the smallest of them. With
    /// 8 banners in the base game and 3 fewer, 5 are left.
    /// </summary>
    private Dictionary<Gs.EnumGameType, Strips> LayAll(int fewerBanners) => new()
    {
        [Gs.EnumGameType.GameBase] = Lay(_table.Banners.Base - fewerBanners),
        [Gs.EnumGameType.GameFree] = Lay(_table.Banners.Free - fewerBanners),
        [Gs.EnumGameType.GameSuperfree] = Lay(_table.Banners.Winner - fewerBanners, without: Scatter),
    };

    private Strips Lay(int banners, int without = 0) =>
        new([(Banner, banners), .. _table.Symbols.Where(row => row.Id != without).Select(row => (row.Id, row.Weight))], Reels, Rows);

    /// <summary>
    /// Without a tournament the rank is null and the comparison false, so no dragons come by chance
    /// and the plain strips are used.
    /// </summary>
    private bool HasDragons(G036State own) => own.Cup?.Rank >= _table.Dragons.FromRank;

    private Strips StripsOf(Gs.EnumGameType game, G036State own) => (HasDragons(own) ? _dragonStrips : _plainStrips)[game];

    /// <summary>The last of several games is drawn anew until they have won enough together. The answer holds the wilds too, and counts what they cover.</summary>
    private (Window Window, int Scatters) Play(Round round, G036State own)
    {
        var wilds = WildsOf(round, own);
        var standing = wilds.Cells;
        while (true)
        {
            // Each try gets its own copy, so wilds added or removed in a window that is turned
            // down do not reach the next try.
            wilds.Cells = new(standing);
            var window = Land(round, own);
            // Counted before Cover, which would hide scatters under wilds.
            int scatters = window.Count(Scatter);
            wilds.Cover(window);
            if (own.Free?.Takes(_pays.Find(window), leadsOn: scatters >= _table.Free.Scatters) != false)
            {
                return (window, scatters);
            }
        }
    }

    /// <summary>Stops the reels and puts up the wilds that come with this spin. The reply shows the symbols below them.</summary>
    private Window Land(Round round, G036State own)
    {
        var window = StripsOf(round.Playing, own).Stop(round.Draws);
        window.PutForced(round.Draws, "free", Scatter, _table.Free.Scatters, inMiddle: true);
        foreach (int cell in round.Playing == Gs.EnumGameType.GameSuperfree ? _table.Layouts[own.Cup!.Layout].Cells : [])
        {
            window[cell / Rows, cell % Rows] = Orb;
        }

        // The copy holds the screen as it landed; Play covers the same window with wilds
        // afterwards.
        round.Show(window.ToMessage().Clone());
        var wilds = WildsOf(round, own);
        // Goes before new wilds are put up, so that they do not age in the spin that brings them.
        wilds.Age();
        var open = Enumerable.Range(0, Reels * Rows).Where(cell => window[cell / Rows, cell % Rows] != Orb).ToList();
        open.FindAll(cell => window[cell / Rows, cell % Rows] == Banner).ForEach(cell => wilds.Put(cell, Banner));
        // Banners have just been put up, so their cells fall out here too, and dragons get only
        // cells without a wild.
        open.RemoveAll(wilds.Cells.ContainsKey);
        round.Draws.Take("dragon-cell", open, CountDragons(round, own)).ForEach(cell => wilds.Put(cell, own.Free is null ? RedDragon : CrownedDragon));
        (round.Reply.CurrBuffBeginList, round.Reply.CurrBuffRunList, round.Reply.CurrBuffEndList, round.Reply.CurrBuffRemoveList) = wilds.ToMessages();
        return window;
    }

    /// <summary>
    /// The number drawn from Counts is an index and also the size of the flock, so index 0 still
    /// means no dragons. Below the rank neither draw is made.
    /// </summary>
    private int CountDragons(Round round, G036State own) => round.Draws.Forced("dragons")
        ?? (HasDragons(own) && round.Draws.Happens("flight", _table.Dragons.OneIn) ? round.Draws.Weighted("flock", _table.Dragons.Counts) : 0);

    private void WinFreeGames(Round round, G036State own)
    {
        int? forced = round.Draws.Forced("games");
        // Games won within free games go to the running ones as Extra, and the wilds stay; only a
        // win outside them starts a fresh set.
        if (own.Free is { } free)
        {
            free.Extra = forced ?? _table.Free.More;
            return;
        }

        BeginFree(own, Gs.EnumGameType.GameFree, new FreeRounds { Total = forced ?? _table.Free.Games });
        round.Lead(Gs.EnumGameType.GameFree);
    }

    private static void BeginFree(G036State own, Gs.EnumGameType kind, FreeRounds games) =>
        (own.Free, own.FreeKind, own.FreeWilds) = (games, kind, new StandingWilds());

    private (Gs.CommonFastJP? Jackpot, decimal Prize) DrawJackpot(Round round, G036State own)
    {
        // The search runs from the last entry, the largest jackpot, and stops at the first hit, so
        // a spin wins one at most. Without a tournament, or below an entry's rank, no draw is made
        // for it; if nothing hits, the index is -1.
        int won = round.Draws.Forced("jackpot")
            ?? _table.Jackpots.ToList().FindLastIndex(chance => own.Cup?.Rank >= chance.FromRank && round.Draws.Happens("fast-jackpot", chance.OneIn));
        if (won < 0)
        {
            return (null, 0);
        }

        decimal prize = round.Jackpot(won);
        round.Offer(Gs.EnumCollectGameType.CollectG036Fastjp, prize, paidApart: false);
        round.HitJackpot(prize);
        return (new Gs.CommonFastJP { Jp = JackpotNames[won], Coins = Coins.Text(prize) }, prize);
    }

    private Gs.G036ExtraInfo Tell(Round round, int score = 0)
    {
        var own = round.Own<G036State>();
        round.Give(StripsOf(round.Next, own));
        // Replaces the whole extra info, so anything written to it earlier is lost, and TellBets
        // has to come after.
        var info = round.Reply.G036ExtraInfo = new Gs.G036ExtraInfo { FgCommonInfo = own.Free?.ToMessage(own.FreeKind), Battle = BattleOf(round, own, score) };
        (info.BgBuffBeginList, info.BgBuffRunList, info.BgBuffEndList, info.BgBuffRemoveList) = own.BaseWilds.ToMessages();
        TellBets(round);
        return info;
    }
}
