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

    /// <summary>Once the meter is full, the map comes for a feature, as it was before the last step. Over when it stands.</summary>
    protected IEnumerator<Wait> ComeIn(float after = 0)
    {
        Land.Wake();
        yield return Wait.For(Meter.FillUp());
        StandOn(Road.NewPoint - 1);
        yield return after;
        yield return Wait.For(Come());
    }

    /// <summary>The map comes for a feature, as it is. Over when it stands.</summary>
    protected IEnumerator<Wait> Come()
    {
        SetTouchable(false);
        ShowMap(null);
        yield return Wait.While(() => emMapScrollView.Enabled);
    }

    /// <summary>Points up to this one are open, all others closed, and the marker stands on it.</summary>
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

    /// <summary>The marker hops on to the next point, the road lights up with it, and the map follows.</summary>
    protected virtual Wait Walk(float seconds, int hops = 1, float height = 45)
    {
        MarkerPoint++;
        ShowRoad(0);
        Style.Walks?.Play();
        BringInSight(MarkerPoint, seconds);
        var walk = _walker.Hop(MarkerPoint, seconds, hops, height).OnComplete(ShowArrival);
        return Wait.While(() => walk.IsActive);
    }

    /// <summary>The marker goes on to the new point, which then opens. To a building it runs.</summary>
    /// <param name="stays">How long a treasure is looked at; without it, until it has opened.</param>
    protected IEnumerator<Wait> ReachPoint(float seconds, int hops = 1, float height = 45, float? stays = null)
    {
        if (LeadsToBuilding)
        {
            yield return Walk(1.5f, hops: 6, height: 26);
            yield return OpenBuilding(Wording.Of(Plan.Holds));
            yield break;
        }

        yield return Walk(seconds, hops, height);
        var opened = OpenPoint();
        yield return stays ?? opened;
    }

    /// <summary>The other way round: the new point opens first, and then the marker hops onto it.</summary>
    /// <param name="prize">What a building holds.</param>
    protected IEnumerator<Wait> OpenAndReach(string prize, float height = 45)
    {
        if (LeadsToBuilding)
        {
            yield return OpenBuilding(prize);
            yield return LeaveBuilding();
        }
        else
        {
            yield return OpenPoint();
        }

        yield return Walk(fMoveTime, height: height);
    }

    /// <summary>The building is on the map again, if that is still there. Over when nothing else is seen of it.</summary>
    protected Wait LeaveBuilding()
    {
        _arrival.Leave(() =>
        {
            if (!rtMapScrollView.Active)
            {
                Land.Rest();
            }
        });
        return Wait.While(() => _arrival.Node.Active);
    }

    /// <summary>The point of the feature opens. Over when it has.</summary>
    protected virtual Wait OpenPoint()
    {
        var point = vecMapPointBase[Road.NewPoint - 1];
        point.ShowAnimation();
        Style.Arrives?.Play();
        if (!LeadsToBuilding)
        {
            Delay(point.OpensAfter, SpringPrize);
        }

        return Wait.Until(() => point.bShowAnimationFinish);
    }

    /// <summary>Scrolls until a point stands in the middle.</summary>
    protected void BringInSight(int point, float seconds = 0) => _window.BringInSight(vecMoveObjStandbyPoint[point], seconds);

    /// <summary>The sum that a point without a building has paid, if it is known.</summary>
    protected virtual string SumAt(int point) => "";

    /// <summary>
    /// The building ahead comes close and opens its gate on what it holds. It stays until the map has gone, or until <see cref="LeaveBuilding"/>.
    /// </summary>
    private Wait OpenBuilding(string prize)
    {
        int point = Road.NewPoint;
        return _arrival.Show(point, vecMapPointBase[point - 1], rtMoveObj, prize, Style.BuildingStays ?? Style.Stays, () => OpenPoint());
    }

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
            badge.Active = place >= MarkerPoint && !Plan.IsBuilding(place + 1);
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
