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

    /// <summary>The map comes, and the marker walks to the new point. The map stays, until <see cref="StepMap.LeavePoint"/> sends it away.</summary>
    public virtual IEnumerator<Wait> WalkToPoint() => Visit(comesAfter: .5f, walksAfter: .5f, walks: .8f, stays: 2.6f);

    /// <summary>A walk in the machine's own times.</summary>
    /// <param name="comesAfter">Seconds before the map comes.</param>
    /// <param name="walksAfter">Seconds that it stands before the way begins.</param>
    /// <param name="walks">Seconds of the way.</param>
    /// <param name="stays">Seconds that the new point is looked at, its opening included.</param>
    protected IEnumerator<Wait> Visit(float comesAfter, float walksAfter, float walks, float stays)
    {
        yield return Wait.For(ComeIn(comesAfter));
        yield return walksAfter;
        yield return Walk(walks);
        OpenPoint();
        yield return stays;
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
