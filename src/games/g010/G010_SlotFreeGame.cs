using static Kavora.Games.G010.G010_GameManager;
using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>The free games, or the super free games of a building, which are played at the map's bet.</summary>
public sealed class G010_SlotFreeGame(Node node, G010_GameManager hub, G010_PanelManager panels, bool isSuper) : FreeGame(
    node,
    isSuper ? panels.SuperFreeStart : panels.FreeStart,
    isSuper ? panels.SuperFreeExtra : panels.FreeExtra,
    isSuper ? panels.SuperFreeCollect : panels.FreeCollect)
{
    /// <summary>When the passage into the games began.</summary>
    private double _entered = double.PositiveInfinity;

    public override AudioSourceCtrl Music => hub.soundSystem.Entry(BG.G010_BGM_FreeGames);

    public override bool IsSuper => isSuper;

    /// <summary>Free games that have waited for super free games follow them at once.</summary>
    protected override float TotalComesAfter => isSuper && Data.nextGameType == Gs.EnumGameType.GameFree ? 0 : base.TotalComesAfter;

    /// <summary>The wait before a game spins by itself. For the first game it runs from the start of the passage, and does not follow that.</summary>
    protected override float SpinsItselfAfter =>
        FreeCount.CurrRound > 0 ? base.SpinsItselfAfter : Math.Clamp(base.SpinsItselfAfter - (float)(World.Time - _entered), 0, base.SpinsItselfAfter);

    public override IEnumerator<Wait> ShowFreeExtra() => MoreBoard!.Ask(FreeCount.ExtraRound, untilGone: false);

    /// <summary>The board of the super free games tells how many wolves their building brings.</summary>
    protected override IEnumerator<Wait> ShowFreeStart()
    {
        IRoad road = hub.gameData;
        if (isSuper)
        {
            yield return Wait.For(hub.mapManager.ShowMapPoint());
        }

        yield return Wait.For(StartBoard.Ask(isSuper ? road.Plan.BuildingAt(road.NewPoint) + 1 : FreeCount.MaxRound, untilGone: false));
    }

    /// <summary>The way in has the tune of the games already.</summary>
    protected override IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        if (isIn)
        {
            _entered = World.Time;
            hub.soundSystem.KeepPlaying(BG.G010_BGM_FreeGames);
        }

        return base.Pass(isIn, change);
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        hub.ChangeBGUI(Look.Free);
    }

    protected override IEnumerator<Wait> BeforeFirstSpin() => GameWait.Nothing();

    protected override void LeaveStage()
    {
        base.LeaveStage();
        hub.ChangeBGUI(Look.Base);
    }
}
