/*
 * Plays a whole pick game inside the constructor, so the records and the win are complete once the
 * object exists. An opening record carries the board, then each pick gets its own record, which
 * Draw fills. Draw may also lengthen the game or raise the jackpot level, both held in fields, so
 * the jackpot is paid only after the last pick, on the last record.
 */
namespace Kavora.Cluster.G042;

/// <summary>The whole pick game on the honey of a respin, drawn at once. Clients show its records one by one, wherever the player touches.</summary>
internal sealed class HoneyPicks
{
    /// <summary>
    /// These are positions in the weights of Picks.Kinds; position 0, coins alone, needs no case in
    /// Draw.
    /// </summary>
    private const int ExtraPay = 1;
    private const int AddRound = 2;
    private const int RankUp = 3;

    private readonly Round _round;
    private readonly G042Table _table;
    private readonly int _cells;
    private int _picks;
    private int _level;

    public HoneyPicks(Round round, G042Table table, int cells, Gs.ReelScreenTable board)
    {
        (_round, _table, _cells) = (round, table, cells);
        _picks = table.Picks.First;
        // Each cell beyond Respin.Coins starts the jackpot one level higher: 8 cells against 6
        // give level 2, and 6 or fewer give level 0.
        _level = Math.Max(0, cells - table.Respin.Coins);
        var last = Record(0);
        last.ScoreTable = board;
        // Draw can raise _picks, so the bound is read anew each time. Records made before that
        // keep the smaller MaxRepeat.
        for (int pick = 1; pick <= _picks; pick++)
        {
            last = Record(pick);
            Draw(last, pick);
        }

        Win += round.Jackpot(_level);
        round.HitJackpot(round.Jackpot(_level));
        last.RepeatBase.IsRepeatFinish = true;
        var jackpot = new Gs.PrizeJP { JP = FormattableString.Invariant($"JACKPOT{_level + 1}"), Coins = Coins.Text(round.Jackpot(_level)) };
        last.PrizeList.Add(new Gs.Prize { Jp = jackpot });
    }

    public Gs.CommonRepeatList Records { get; } = new();

    public decimal Win { get; private set; }

    private Gs.CommonRepeatG042 Record(int pick)
    {
        var record = new Gs.CommonRepeatG042 { RepeatBase = new Gs.CommonRepeatBase { CurrentRepeat = pick, MaxRepeat = _picks } };
        Records.GameList.Add(new Gs.CommonRepeatGame { RepeatG042 = record });
        return record;
    }

    /// <summary>A prize that could do nothing leaves the coins alone, which every cell holds.</summary>
    private void Draw(Gs.CommonRepeatG042 record, int pick)
    {
        switch (_round.Draws.Weighted("pick", _table.Picks.Kinds))
        {
            case ExtraPay when pick > 1:
                // One bet for each earlier pick: the fourth pays 3 bets. The first would pay
                // nothing, so the guard turns it away.
                Win += _round.Bet * (pick - 1);
                record.PrizeList.Add(new Gs.Prize { ExtraPay = new Gs.PrizeExtraPay() });
                break;
            case AddRound when _picks < _cells:
                // Capped so that the picks do not outgrow the cells: with 15 cells and 14 picks
                // only 1 is added, whatever is drawn.
                int more = Math.Min(1 + _round.Draws.Number("more picks", 2), _cells - _picks);
                _picks += more;
                record.PrizeList.Add(new Gs.Prize { AddRound = new Gs.PrizeAddRound { Value = more } });
                break;
            case RankUp when _level + 1 < _table.Facts.Jackpots.Count:
                _level++;
                record.PrizeList.Add(new Gs.Prize { RankUp = new Gs.PrizeRankUp { Count = 1 } });
                break;
        }

        decimal coins = Coins.Times(_round.Bet, _table.Picks.Odds[_round.Draws.Weighted("value", _table.Picks.OddsWeights)]);
        Win += coins;
        record.PrizeList.Add(new Gs.Prize { Coins = new Gs.PrizeCoins { Coin = Coins.Text(coins) } });
    }
}
