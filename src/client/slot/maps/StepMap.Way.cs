using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>How the marker goes on to a new point, and what opens there.</summary>
public abstract partial class StepMap
{
    /// <summary>The point that the marker stands on, or is on its way to.</summary>
    protected int MarkerPoint { get; private set; }

    /// <summary>The new point has a building.</summary>
    protected bool LeadsToBuilding => Plan.IsBuilding(Road.NewPoint);

    /// <summary>Brings the map for a feature once the meter is full, as it was before the last step. Over when it stands.</summary>
    /// <param name="after">Seconds between the two.</param>
    protected IEnumerator<Wait> ComeIn(float after)
    {
        Land.Wake();
        yield return Wait.For(Meter.FillUp());
        _hasShownPoint = true;
        StandOn(Road.NewPoint - 1);
        yield return after;
        yield return Wait.For(Come());
    }

    /// <summary>Brings the map for a feature, as it is. Over when it stands.</summary>
    protected IEnumerator<Wait> Come()
    {
        SetTouchable(false);
        ShowMap(null);
        yield return Wait.While(() => emMapScrollView.Enabled);
    }

    /// <summary>Opens the points up to this one, closes all others, and puts the marker on it.</summary>
    protected virtual void StandOn(int step)
    {
        foreach (var (place, point) in vecMapPointBase.Index())
        {
            if (place < step)
            {
                point.SetFinish();
            }
            else
            {
                point.SetInit();
            }
        }

        MarkerPoint = step;
        _walker.Put(step);
        ShowRoad(1);
        ShowArrival();
    }

    /// <summary>Lights the road up to the next point, where the marker hops.</summary>
    /// <param name="isFollowed">The land moves with the marker.</param>
    protected virtual Wait Walk(float seconds, int hops = 2, float height = 30, bool isFollowed = true)
    {
        MarkerPoint++;
        if (MarkerPoint == 1 && !Style.HasFirstWay)
        {
            _walker.Put(MarkerPoint);
            ShowArrival();
            return 0;
        }

        ShowRoad(0);
        Style.Walks?.Play();
        if (isFollowed && Style.HasWalker)
        {
            BringInSight(MarkerPoint, seconds);
        }

        var walk = _walker.Hop(MarkerPoint, seconds, hops, height).OnComplete(ShowArrival);
        return Wait.While(() => walk.IsActive);
    }

    /// <summary>Moves the land on until the marker is in the middle, if it has to.</summary>
    protected IEnumerator<Wait> Follow()
    {
        if (BringInSight(MarkerPoint, fMoveTime))
        {
            yield return fMoveTime;
        }
    }

    /// <summary>Opens the point of the feature. Over when it is open.</summary>
    protected virtual Wait OpenPoint()
    {
        var point = vecMapPointBase[Road.NewPoint - 1];
        point.ShowAnimation();
        Style.Arrives?.Play();
        if (!LeadsToBuilding && Style.HasWalker)
        {
            Delay(point.OpensAfter, SpringPrize);
        }

        return Wait.Until(() => point.bShowAnimationFinish);
    }

    /// <summary>Scrolls until a point stands in the middle; false where it does already.</summary>
    protected bool BringInSight(int point, float seconds = 0) => _window.BringInSight(vecMoveObjStandbyPoint[point], seconds);

    /// <summary>The sum that a point without a building has paid, if it is known.</summary>
    protected virtual string SumAt(int point) => "";

    /// <summary>Scrolls to the marker. Where nobody walks, the land does not move later either: then the next point is in sight from the start.</summary>
    private void ShowWhereItStands() => BringInSight(Style.HasWalker ? MarkerPoint : Math.Min(MarkerPoint + 1, Points));

    private void SpringPrize()
    {
        int point = Road.NewPoint;
        _badges[point - 1].Active = false;
        PutPrize();
        _prize.Spring(SumAt(point));
    }

    private void PutPrize()
    {
        var place = Land.PlaceOf(Road.NewPoint);
        _prize.Put(new Vector2(_window.KeepInside(place.X, PointPrize.Room), -place.Y));
    }

    private void ShowArrival()
    {
        txtMapStep.Text = string.Create(CultureInfo.InvariantCulture, $"{MarkerPoint} / {Points}");
        foreach (var (place, badge) in _badges.Index())
        {
            badge.Active = Style.HasWalker && place >= MarkerPoint && !Plan.IsBuilding(place + 1);
        }
    }

    /// <summary>Lights the road up to the marker, its last stretch from a part of it on.</summary>
    private void ShowRoad(float part)
    {
        anicRoadMove.Node.Active = MarkerPoint > 0;
        if (MarkerPoint > 0 && rtMapScrollView.Active)
        {
            anicRoadMove.Play((MarkerPoint - 1).ToString(CultureInfo.InvariantCulture), 0, part);
        }
    }
}
