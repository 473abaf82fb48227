/*
 * Walks the fox by the record in Map and shows what lies where it stops. After a throw,
 * WaitFoxMove hops to Map.NowGrid, TakeReward starts the flight of the reward, and CrossBridge
 * goes on to another stone when IsAtBridge holds. CatchUpBridge is the short form that Play runs
 * before the first throw. Map is read afresh at each use, so a reply in between changes what
 * NowGrid and AddReward say.
 */
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The fox's way over the map, and what it finds there.</summary>
public sealed partial class G011_MapGameMgr
{
    private bool IsAtBridge => Map.AddReward is { MoveToGrid: not 0 };

    private G011_MapFox Fox => _meadow.Fox;

    private IEnumerator<Wait> WaitFoxMove()
    {
        CheckFoxPos();
        for (int hop = 0; hop < Map.MoveGrid; hop++)
        {
            int grid = Fox.iFoxCurrPosNum + 1;
            if (grid > Map.NowGrid)
            {
                World.Log.Error("狐狸若往前走會超過目前地圖資訊中應該設定的位置，強制設定回需要移動到的位置", this);
                World.Log.Error($"iTempPos = {grid}", this);
                World.Log.Error($"地圖結果: {Map.NowGrid}", this);
            }

            // Clamped to the goal: with goal 3, a hop to 4 becomes a hop to 3.
            Fox.FoxMovePoint(Math.Min(grid, Map.NowGrid));
            Sounds.Play(Sound.G011_SE_DenmoorBonusMove);
            yield return Fox.fFoxMoveTime;
            yield return .5f;
        }
    }

    /// <summary>The server's word holds over where the fox stands.</summary>
    private void CheckFoxPos()
    {
        // Fox at 4, 3 steps, goal 9: 4 + 3 is not 9, so the fox is set to 9 - 3 = 6 and the hops
        // end right. A goal below the step count would give a negative stone, so then the fox is
        // left where it is.
        var (fox, steps, goal) = (Fox.iFoxCurrPosNum, Map.MoveGrid, Map.NowGrid);
        if (fox + steps == goal)
        {
            return;
        }

        World.Log.Error(
            fox < goal ? $"狐狸從目前({fox})位置移動 MoveGrid({steps}) 次後會超過目標位置({goal})" : "狐狸一開始的位置已經站在或超過需要移動到的位置",
            this);
        if (fox >= goal && HasPoints && PointsThrown > 0)
        {
            World.Log.Error("在要移動的時候檢查出本回合的腳印點數不為0，正常情況有點數就不會移動", this);
        }

        if (goal < steps)
        {
            World.Log.Error($"目標位置(NowGrid：{goal})減去移動次數(MoveGrid：{steps})後小於0，不應該出現這種情況", this);
        }
        else
        {
            World.Log.Error($"重新設定目前狐狸位置：{goal - steps}", this);
            Fox.SetFoxPos(goal - steps);
        }
    }

    /// <summary>
    /// No iterator itself: the stone is emptied as soon as this is called, and the caller must wait
    /// on the returned flight.
    /// </summary>
    private IEnumerator<Wait> TakeReward()
    {
        var point = _meadow.Points[Map.NowGrid];
        point.PointSetInfo(null);
        _meadow.Show(Map.MapList);
        return G011_MapPoint.ItemOf(Map.AddReward) is { } item
            ? winItem.ShowWinItemInfo(point.Node, item)
            : winCoin.ShowCoin(point.Node, ServerNumber.Decimal(Map.AddReward.Coins));
    }

    /// <summary>Where no bridge is drawn the fox stays, though it counts as being there.</summary>
    private IEnumerator<Wait> CrossBridge()
    {
        // Looked up before the step is sent, as the reply may put another stone in NowGrid.
        var bridge = _meadow.Bridges.GetValueOrDefault(Map.NowGrid);
        if (bridge is null)
        {
            Fox.iFoxCurrPosNum = Map.AddReward.MoveToGrid;
        }
        else
        {
            Fox.FoxMove(Map.AddReward.MoveToGrid, 2 * Fox.fFoxMoveTime);
            Sounds.Play(Sound.G011_SE_FallBack);
        }

        Link.SendStep();
        if (bridge is not null)
        {
            yield return 2 * Fox.fFoxMoveTime;
            bridge.Sink();
            Sounds.Play(Sound.G011_SE_RoadDisappear);
        }

        yield return 1;
        yield return Reply();
        CheckRecord();
        yield return Wait.For(TakeReward());
    }

    /// <summary>A crossing that a break has cut off is not shown again.</summary>
    private IEnumerator<Wait> CatchUpBridge()
    {
        _meadow.Bridges[Map.NowGrid].Set(false);
        yield return Send();
        CheckRecord();
        Fox.SetFoxPos(Map.NowGrid);
        _meadow.Points[Map.NowGrid].PointSetInfo(Map.MapList.ElementAtOrDefault(Map.NowGrid));
        // No flight here: the total or the reel picture is set at once to what the new record
        // says.
        if (G011_MapPoint.ItemOf(Map.AddReward) is null)
        {
            Bar.SetWinImmediately(Data.decTotalWinNum);
        }
        else
        {
            CheckReelPanelShow();
        }
    }
}
