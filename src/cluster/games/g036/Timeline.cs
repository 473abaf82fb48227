/*
 * Builds a tournament's whole event list at once in the constructor, where one running clock
 * spaces the joins and Play adds each rival's scores on a clock of its own. The draws come from
 * the cup's seed, so the same cup and table give the same events and scores. Gift ranks the player
 * against those scores, so adding, dropping or reordering a draw can change both what the rivals
 * do and what the player is given.
 */
using System.Globalization;

namespace Kavora.Cluster.G036;

/// <summary>What the rivals of a tournament do, second by second: they join, one may give up early, and the others score to the end.</summary>
internal sealed class Timeline
{
    private const int FieldSettled = 30;

    private readonly G036Table _table;
    private readonly Tournament _cup;
    private readonly Draws _draws;
    private readonly List<Gs.G036BattleEvent> _events = [];
    private readonly List<int> _scores = [];

    public Timeline(G036Table table, Tournament cup)
    {
        (_table, _cup, _draws) = (table, cup, new Draws(cup.Seed, mayForce: false));
        // Takes one more than there are rivals: index cup.Rivals belongs to the one who may give
        // up. He gets no entry in _scores, so he has no place in Gift.
        var names = _draws.Take("name", [.. table.Cup.Rivals], cup.Rivals + 1);
        var pictures = _draws.Take("picture", [.. table.Cup.Pictures], cup.Rivals + 1);
        int second = 0;
        if (_draws.Happens("gives-up", oneIn: 3))
        {
            Join(cup.Rivals, second += Between(2, 4), names, pictures);
            Add(second += Between(4, 9), Gs.G036BattleEventType.BotExit, cup.Rivals);
        }

        for (int rival = 0; rival < cup.Rivals; rival++)
        {
            Join(rival, second += Between(2, 5), names, pictures);
            _scores.Add(Play(rival));
        }
    }

    /// <summary>
    /// Events are stored rival by rival, hence the sort. It is stable, so events of the same second
    /// keep the order in which they were added.
    /// </summary>
    public IEnumerable<Gs.G036BattleEvent> Events => _events.OrderBy(one => one.Time);

    /// <summary>The spins for the player's place at the end; he wins a tie.</summary>
    public int Gift => _table.Cup.Gifts[_scores.Count][_scores.Count(score => score > _cup.Score)];

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    private int Between(int least, int most) => least + _draws.Number("between", most - least + 1);

    private void Join(int rival, int second, List<string> names, List<string> pictures) =>
        Add(second, Gs.G036BattleEventType.BotEnter, rival, ("name", names[rival]), ("head_shot", pictures[rival]), ("score_start", "0"));

    /// <summary>Tells the score that the rival ends with.</summary>
    private int Play(int rival)
    {
        var rules = _table.Cup;
        int[] weights = [.. rules.RivalWins.Select(win => win.Weight)];
        int score = 0;
        // The first score falls in seconds 30 to 39 and each next one 6 to 16 later. A rival whose
        // first second is past the end stays at 0 and still counts in _scores.
        for (int second = FieldSettled + Between(0, 9); second < _cup.End - _cup.Begin; second += Between(6, 16))
        {
            int win = rules.RivalWins[_draws.Weighted("win", weights)].Score + (5 * Between(0, 7));
            score += win;
            var scored = Add(second, Gs.G036BattleEventType.BotScore, rival, ("score_total", Text(score)), ("free_spin", Text(rules.FreeSpinsOf(score))));
            if (_table.Facts.TierOf(win, rules.ScoreOfBet) is > 0 and var tier)
            {
                scored.Args["big_win"] = Text(tier);
            }
        }

        return score;
    }

    private Gs.G036BattleEvent Add(int second, Gs.G036BattleEventType type, int rival, params (string Key, string Value)[] facts)
    {
        var added = new Gs.G036BattleEvent { Time = second, Type = type, Args = { ["player_id"] = "rival-" + Text(rival) } };
        added.Args.Add(facts.ToDictionary(fact => fact.Key, fact => fact.Value));
        _events.Add(added);
        // Hands back the stored event itself, so Play can still add big_win to it.
        return added;
    }
}
