namespace Kavora.Client;

/// <summary>The jackpot bars of a machine. They can also stand on prizes and be kept at their base.</summary>
public partial class SlotGameJpManager(Node node) : ClimbingJackpots(node)
{
    /// <summary>What the bars show while they stand still.</summary>
    private decimal[] _standing = [];

    /// <summary>
    /// Lets the bars stand still on these prizes until they are switched on again, and go on growing from there. A locked one stays on its
    /// base, and one whose prize is not told stands where it has come to.
    /// </summary>
    public void Freeze(IReadOnlyList<string> prizes)
    {
        Enabled = false;
        _standing = [.. prizes.Take(list_JpNumAni.Count).Select(static prize => ServerNumber.DecimalIn(prize) ?? 0)];

        // Whoever comes back into a feature finds bars that have never rolled.
        list_JpNumAni.ForEach(static bar => bar.DrawNow());
        foreach (var (type, prize) in _standing.Index().Where(one => one.Item > 0 && list_JpNumAni[one.Index].KeptAt is null))
        {
            list_JpNumAni[type].m_txtNum.Set(prize);
            CatchUp(type, prize);
        }
    }

    /// <summary>Lowers a standing bar to what is paid: a jackpot that is won twice has not grown for the second time.</summary>
    public void ComeDownTo(int type, decimal prize)
    {
        if (!Enabled && prize > 0 && prize < _standing.ElementAtOrDefault(type))
        {
            list_JpNumAni[type].m_txtNum.Set(_standing[type] = prize);
        }
    }

    /// <summary>Keeps the bar of a locked jackpot at its base, which is all that it pays.</summary>
    public void KeepAtBase(int type, bool isKept) => list_JpNumAni[type].KeptAt = isKept ? list_jp_base[type].startNum : null;

    /// <summary>Which bar bears a jackpot's name; below zero when none does.</summary>
    public int TypeOf(JackpotLevel level) => list_JpNumAni.FindIndex(bar => bar.Node.Parent?.Name == JackpotKit.NameOf(level));

    protected override List<GameData.GAME_JP_RUN_DATA> DrawTargets() => GameData.Instance.CalculateGameJPRunData();

    /// <summary>Brings the climb up to what the bar has shown, so that no jackpot shrinks without being won.</summary>
    private void CatchUp(int type, decimal prize)
    {
        var bar = list_JpNumAni[type];
        if (bar.KeptAt is not null || bar.decCurrentBet == 0 || type >= list_jp_base.Count)
        {
            return;
        }

        decimal reached = prize / bar.decCurrentBet;
        if (reached > list_jp_base[type].targetNum)
        {
            return;
        }

        if (reached > list_jp_base[type].gateNum && reached > bar.m_decNowNum)
        {
            ClimbOn(type);
        }

        bar.RiseTo(reached);
    }
}
