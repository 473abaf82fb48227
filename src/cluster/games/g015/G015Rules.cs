/*
 * Plays G015, where a spin can win free games and open a jackpot cabinet. Play draws a window from
 * the strips that fit the state, pays it, lets WinFreeGames start or extend free games, and then
 * calls DrawMatch. MatchState keeps the free games, the meter and the cabinet's picks between
 * requests. Turn passes on the player's choices, and Tell reports the result without the names of
 * coins still closed while picking goes on.
 */
namespace Kavora.Cluster.G015;

/// <summary>Pyramids win free games, and every tenth time super free games. Scarabs are wild and can open the cabinet with its jackpots.</summary>
internal sealed class G015Rules(G015Table table) : MatchRules<MatchState>(table.Facts, table.Jackpot)
{
    private const int Scatter = 0;
    private const int Scarab = 1;
    private const int Rows = 3;

    private readonly WayPays _pays = new(table.Symbols, Scarab);
    private readonly Strips _baseStrips = Lay(table.Symbols, Rows, [Scarab]);
    private readonly Strips _freeStrips = Lay(table.Symbols, Rows, [Scarab], (Scarab, table.Free.Scarabs), (Scatter, 1));
    /// <summary>
    /// The added scarabs are shared out by whole-number division, so a remainder is lost: 10 shared
    /// by 4 gives 2 more.
    /// </summary>
    private readonly Strips _superStrips = Lay(
        table.Symbols, Rows, [Scarab], (Scarab, table.Free.Scarabs + (table.Free.AddedScarabs / (Reels - 1))), (Scatter, 1));

    public override IReadOnlyList<DrawInfo> Draws => MatchDraws;

    protected override Gs.EnumGameType MatchGame => Gs.EnumGameType.GameJp;

    protected override Gs.EnumCollectGameType MatchCollect => Gs.EnumCollectGameType.CollectG015Jp;

    /// <summary>The client adds a jackpot to the win by itself.</summary>
    public override void Collect(Round round, Gs.EnumCollectGameType kind)
    {
        base.Collect(round, kind);
        if (kind == MatchCollect)
        {
            // Set after the base call so that this zero is what stays in the reply.
            round.Reply.CurrentWin = Coins.Text(0);
        }
    }

    /// <summary>
    /// Free games that are over count as none and give the base strips.
    /// </summary>
    protected override Strips StripsOf(MatchState own) =>
        own.Free is not { IsOver: false } ? _baseStrips : own.FreeGame == Gs.EnumGameType.GameFree ? _freeStrips : _superStrips;

    protected override void Play(Round round, MatchState own)
    {
        // Chosen before Begin, while the state still tells which game this spin belongs to.
        var strips = StripsOf(own);
        own.Free?.Begin();
        Window window;
        do
        {
            window = strips.Stop(round.Draws);
        }
        while (own.Free?.Takes(_pays.Find(window)) == false);

        ForceScatters(round, window, Scatter);
        // Looked up again, since forced scatters may have changed the window.
        var hits = _pays.Find(window);
        ShowAndPay(round, window, hits);
        round.Reply.CurrReelScreenScoreTable = window.ToMessage(withHidden: false);
        if (hits.FirstOrDefault(hit => hit.Symbol == Scatter) is { } pyramids)
        {
            // Must come before Trigger, which names the game chosen here.
            WinFreeGames(round, own);
            round.Trigger(own.FreeGame, new Gs.WinScreenTable { Points = { pyramids.Cells } });
        }

        DrawMatch(round, window.Count(Scarab) > 0);
    }

    protected override void Turn(Round round, JackpotPicks picks) => picks.Turn(round.Input.SandrelJpInput?.Pos ?? []);

    /// <summary>A coin tells what it hides only once it is picked.</summary>
    protected override void Tell(Round round, MatchState own)
    {
        var info = round.Reply.G015ExtraInfo = new Gs.G015ExtraInfo
        {
            FgCommonInfo = own.Free?.ToMessage(round, own.FreeGame),
            Progress = new Gs.Progress { Current = own.Meter.Count, Max = table.Free.Eyes },
            AvgBet = Coins.Text(own.FreeBet),
            JpWin = WinOf(round, own.Picks),
        };
        if (own.Picks is not { } picks)
        {
            return;
        }

        info.JpEachPrize.Add(PrizesOf(round));
        // Names go by order of picking, not by place: the first coin turned gets the first name.
        info.JpGames = new Gs.SandrelJPGames { Pos = { picks.Turned }, Symbol = { picks.ShownNames.Take(picks.Turned.Count) } };
        if (picks.IsOver)
        {
            // Names from Needed onwards are left for the coins that were never turned.
            info.RemainingJpGames = new Gs.SandrelJPGames { Pos = { picks.Closed }, Symbol = { picks.ShownNames.Skip(picks.Needed) } };
        }
    }

    private void WinFreeGames(Round round, MatchState own)
    {
        // A win within free games only adds games. Otherwise the meter counts only at bets from
        // FeatureBet up; once it holds Eyes, the super free games take its average bet, which must
        // be read before the meter is replaced.
        if (own.Free is not null)
        {
            own.Free.Extra = round.Draws.Forced("games") ?? table.Free.MoreGames;
        }
        else if (round.Bet >= round.FeatureBet && Light(round).Count >= table.Free.Eyes)
        {
            BeginFree(round, Gs.EnumGameType.GameSuperfree, table.Free.Games, own.Meter.Or(round.Bet));
            own.Meter = new BetAverage();
        }
        else
        {
            BeginFree(round, Gs.EnumGameType.GameFree, table.Free.Games, round.Bet);
        }
    }
}
