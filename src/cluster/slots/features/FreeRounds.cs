using System.Text.Json.Serialization;

namespace Kavora.Cluster;

/// <summary>The count of a free game. Rounds won on the way join the total when the next one begins.</summary>
internal sealed class FreeRounds
{
    private SavedMessage _screen = new([]);

    public int Played { get; set; }

    public int Total { get; set; }

    public int Extra { get; set; }

    /// <summary>The reels after the last spin; other features may be played before the next one.</summary>
    public byte[] Screen
    {
        get => _screen.Bytes;
        set => _screen = new(value);
    }

    public bool IsOver => Played >= Total + Extra;

    /// <summary>How many bets the games win together at least.</summary>
    [JsonPropertyName("Least")]
    public decimal LeastWin { get; set; } = 1;

    /// <summary>What the games have won together, in bets.</summary>
    public decimal WonBets { get; set; }

    /// <summary>Whether a drawn game is played, which then counts as won: the last one is drawn anew until all together have won enough.</summary>
    /// <param name="odds">What it wins, in bets.</param>
    /// <param name="leadsOn">More games or another feature follow, which win something themselves.</param>
    public bool Takes(decimal odds, bool leadsOn = false)
    {
        if (IsOver && !leadsOn && WonBets + odds < LeastWin)
        {
            return false;
        }

        WonBets += odds;
        return true;
    }

    public bool Takes(IEnumerable<Hit> hits, bool leadsOn = false) => Takes(hits.Sum(hit => hit.Odds), leadsOn);

    public void Begin()
    {
        Total += Extra;
        Extra = 0;
        Played++;
    }

    /// <summary>Remembers the reels for a player who comes back.</summary>
    public void Keep(Round round)
    {
        var screen = round.Reply.CurrReelScreenTable;
        _screen = new(() => screen);
    }

    /// <summary>The count as clients read it, with the reels after the last spin, or those of the paid spin before the first.</summary>
    public Gs.CommonFreeGameInfo ToMessage(Round round, Gs.EnumGameType game) =>
        ToMessage(game, Screen.Length == 0 ? round.BaseScreen : Gs.ReelScreenTable.Parser.ParseFrom(Screen));

    /// <summary>The count as clients read it, with the reels after the last spin, once there was one.</summary>
    public Gs.CommonFreeGameInfo ToMessage(Gs.EnumGameType game) => ToMessage(game, Screen.Length == 0 ? null : Gs.ReelScreenTable.Parser.ParseFrom(Screen));

    public Gs.CommonFreeGameInfo ToMessage(Gs.EnumGameType game, Gs.ReelScreenTable? screen) => new()
    {
        CurrGame = game,
        CurrRound = (uint)Played,
        MaxRound = (uint)Total,
        ExtraRound = (uint)Extra,
        ReelScreenTable = screen,
    };
}
