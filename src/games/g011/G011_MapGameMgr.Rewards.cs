/*
 * Flies rewards on the map to the place where they count, as coroutines that end after the
 * arrival. They share the one node _flight: Lift puts it at the start, the caller hangs a picture
 * or text on it, and Fly moves it, empties it and lets the goal shine. Two flights must therefore
 * not overlap. What the goal shows is updated only after Fly has ended.
 */
using System.Globalization;
using System.Numerics;
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>What the fox finds flies to where it counts: coins to the bar, items to the free games, paws to the house.</summary>
public sealed partial class G011_MapGameMgr
{
    private const float AppearTime = 1.1f;
    private const float FlyTime = .5f;

    private IEnumerator<Wait> TakeReward()
    {
        var point = _meadow.Points[Map.NowGrid];
        point.PointSetInfo(Map.MapList[Map.NowGrid]);
        // This method is no iterator itself: the stone above is redrawn at the call, while the
        // flight starts only when the returned coroutine runs.
        return G011_MapPoint.HoldsItem(Map.AddReward) ? BringItem(point.Node, Map.AddReward) : BringCoins(point.Node, Map.AddReward.Coins);
    }

    private IEnumerator<Wait> BringCoins(Node from, string coins)
    {
        var bar = g011gm.barBottomGame;
        Lift(from).Text(GameTool.CheckNumberShow(ServerNumber.Decimal(coins), 1, "N1", 1, true), 0, 28, Looks.Amount with { Size = 36 });
        Sounds.Play(Sound.G011_SE_DenmoorBonusLightPoint);
        yield return etWait.WaitFor(AppearTime);
        Sounds.Play(Sound.G011_SE_DenmoorBonusCollectCoins);
        yield return Wait.For(Fly(bar.m_unaTotalWin.Node));
        // Sets the bar to the round's whole win instead of adding the coins, so nothing is counted
        // twice.
        bar.SetWinImmediately(g011gm.Data.decTotalWinNum);
    }

    private IEnumerator<Wait> BringItem(Node from, Gs.G011ChessMapReward item)
    {
        // An item with extra free games flies to their number, any other to the preview of the
        // reels.
        bool isGames = item.AddFgExtra != 0;
        G011_MapPoint.DrawItem(Lift(from), _theme, item);
        Sounds.Play(Sound.G011_SE_DenmoorBonusCollectCoins);
        yield return etWait.WaitFor(.3f);
        yield return Wait.For(Fly(isGames ? txtGetFreeRounds.Node : _preview.Node));
        // Shows the final number from the map's record, without adding anything here.
        txtGetFreeRounds.Set(Map.FinalFgRound);
        CheckReelPanelShow();
        Sounds.Play(isGames ? Sound.G011_SE_AddFreeGames : Sound.G011_SE_Reel);
    }

    private IEnumerator<Wait> BringPoints()
    {
        Lift(imgDice.Node).Picture(_theme.Own("paw"), -32, -32, 64).Node.Text(PointsThrown.ToString(CultureInfo.InvariantCulture), 32, 46, Looks.Name);
        yield return etWait.WaitFor(.3f);
        Sounds.Play(Sound.G011_SE_DenmoorBonusLightPoint);
        yield return Wait.For(Fly(House.Count.Node));
        g011gm.housePanel.PlayMapHouseMarkIn();
    }

    /// <summary>The empty object that is about to fly, growing on its start.</summary>
    private Node Lift(Node from)
    {
        (_flight.WorldPosition, _flight.Scale) = (from.WorldPosition, Vector2.Zero);
        // Growing takes .25 seconds, less than the shortest wait of the callers, .3, so it is over
        // before Fly starts its own scaling.
        World.Tweens.Scale(_flight, 1.4f, .25f).Eased(Ease.OutBack);
        return _flight;
    }

    private IEnumerator<Wait> Fly(Node goal)
    {
        World.Tweens.MoveWorld(_flight, goal.WorldPosition, FlyTime).Eased(Ease.In);
        World.Tweens.Scale(_flight, .6f, FlyTime).Eased(Ease.InCubic);
        yield return etWait.WaitFor(FlyTime);
        // Without this the next Lift would carry the old picture along.
        _flight.DestroyChildren();
        Shine(goal);
    }

    private void Shine(Node place)
    {
        _arrival.Node.WorldPosition = place.WorldPosition;
        _arrival.Play();
    }
}
