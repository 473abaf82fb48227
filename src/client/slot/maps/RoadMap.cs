namespace Kavora.Client;

/// <summary>The usual map: a feature that was won on it begins with the walk to its point, which then opens.</summary>
public class RoadMap(Node on, SlotStage stage, SlotMainGame game, RoadMeter meter, MapStyle style) : StepMap(on, stage, game, meter, style)
{
    /// <summary>The map comes, the marker walks to the new point, the map goes and the meter starts anew.</summary>
    /// <param name="behind">Changes the scene before the map goes.</param>
    public IEnumerator<Wait> ShowMapPoint(Action? behind = null)
    {
        yield return Wait.For(WalkToPoint());
        behind?.Invoke();
        yield return Wait.For(LeavePoint());
    }

    /// <summary>The first half of it, for a feature that is played while the map stays; <see cref="StepMap.LeavePoint"/> is the other.</summary>
    /// <param name="rests">Off where it comes and leads on at once.</param>
    public virtual IEnumerator<Wait> WalkToPoint(bool rests = true)
    {
        yield return Wait.For(ComeIn(rests ? Style.ComesAfter : 0));
        yield return rests ? Math.Max(0, Style.WalksAfter) : 0;
        yield return Walk(Style.WalkTime);
        OpenPoint();
        yield return Style.Stays;
    }

    /// <summary>What stands below a point: a building's promise, or what a treasure has paid.</summary>
    protected virtual string WordAt(int point) => "";

    /// <summary>What the treasure that opens pays, whatever the server's list says of it.</summary>
    protected virtual decimal Prize => 0;

    protected override string SumAt(int point) => Prize > 0 ? GameTool.ShortCoins(Prize) : WordAt(point);

    protected override Wait OpenPoint()
    {
        if (Prize > 0 && !LeadsToBuilding)
        {
            SetWord(Road.NewPoint, GameTool.ShortCoins(Prize));
        }

        return base.OpenPoint();
    }

    protected override void StandOn(int step)
    {
        base.StandOn(step);
        for (int point = 1; point <= Points; point++)
        {
            // A treasure that the list says nothing of keeps its word.
            if (WordAt(point) is { Length: > 0 } word)
            {
                SetWord(point, word);
            }
        }
    }

    private void SetWord(int point, string word) => (vecMapPointBase[point - 1] as RoadPoint)?.SetText(word);
}
