using System.Numerics;
using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>The road of the smith: four ingots that pay at once, then a building with picks, five times over.</summary>
public sealed class G017_MapManager(Node screen, SlotTheme theme, G017_GameManager hub, RoundMainGame game)
    : RoadMap(screen, theme, hub, game, G017_SlotMainGame.VisibleRows)
{
    internal static readonly string[] Pictures = ["ingot", "building-1", "building-2", "building-3", "building-4", "building-5"];

    private const int BuildingEvery = 5;
    private const float IngotOpens = .5f;

    private bool bMapShowing;

    protected override int Points => (Pictures.Length - 1) * BuildingEvery;

    protected override AudioSourceCtrl SlideSound => Manager.soundSystem.Entry(bMapShowing ? Sound.G017_SE_MapOpen : Sound.G017_SE_MapClose);

    protected override AudioSourceCtrl WalkSound => Manager.soundSystem.Entry(Sound.G017_SE_Mark_CollectLine);

    protected override AudioSourceCtrl ArrivalSound => Manager.soundSystem.Entry(Sound.G017_SE_Map_MoveToPoint);

    private G017_GameManager Manager => (G017_GameManager)Hub;

    /// <summary>Which building stands on a point, from 0; below zero for an ingot.</summary>
    public static int BuildingOf(int point) => point % BuildingEvery == 0 ? point / BuildingEvery - 1 : -1;

    public override void ShowMap(Action? act)
    {
        bMapShowing = true;
        base.ShowMap(act);
    }

    public override void HideMap(Action? act)
    {
        bMapShowing = false;
        base.HideMap(act);
    }

    /// <summary>Points, their prizes and the meter's goal are as the record says.</summary>
    public void ShowState()
    {
        SetMapEachWin();
        SetNowMapInfomation(false);
        Manager.collectBar.SetCoinBarMapBuilding();
    }

    /// <summary>Shows the point of a win that waits to be collected.</summary>
    public void ShowReached()
    {
        Close.Node.Active = graphicRaycaster.Touchable = false;
        ShowMap(null);
        ShowState();
    }

    /// <summary>Asks the server what the new point holds, and leads to it. The map stays.</summary>
    public IEnumerator<Wait> WaitPointMove()
    {
        Manager.gameNetwork.SendFeatureSpin();
        yield return Wait.Until(() => Manager.gameNetwork.bReceiveSpinResponse);
        SetMapEachWin();
        yield return Wait.For(WalkToPoint());
        yield return Wait.Until(() => vecMapPointBase[Hub.MapStep - 1].bShowAnimationFinish);
        yield return Pause(.5f);
        Manager.soundSystem.FadeOut(Manager.ReelMusic);
    }

    protected override int BuildingAt(int point) => BuildingOf(point);

    protected override IMapPointBase AddPoint(int point, Vector2 place) =>
        BuildingOf(point) < 0 ? new PrizePoint(Content, place, Theme.Own(Pictures[0]), IngotOpens) : base.AddPoint(point, place);

    private void SetMapEachWin()
    {
        var map = Manager.gameData.extraInfo.MapInfo;
        for (int point = 1; point < Math.Min(map.MapDotCoins.Count, Points); point++)
        {
            decimal coins = ServerNumber.Decimal(map.MapDotCoins[point]);
            (vecMapPointBase[point - 1] as PrizePoint)?.SetText(AmountTexts.Brief(coins > 0 ? coins : ServerNumber.Decimal(map.PlayerBetCoins)));
        }
    }
}
