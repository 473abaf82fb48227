using System.Numerics;
using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>The road of honey cells and four buildings. Each cell decides one booster of the building ahead.</summary>
public sealed class G042_MapManager(Node on, SlotStage stage, G042_GameManager hub, SlotMainGame game)
    : StepMap(on, stage, game, hub.collectBar, StyleOf(hub.soundSystem))
{
    public readonly List<G042_MapPoint_Building> vecMapBuilding = [];

    /// <summary>The building at or ahead of the server's point.</summary>
    public G042_MapPoint_Building Building => vecMapBuilding[Plan.StretchOf(Now)];

    /// <summary>When the games of the last building end, the server is back at the start already.</summary>
    internal int Now => Data.MapStep == 0 ? Points : Data.MapStep;

    private G042_GameData Data => hub.gameData;

    /// <summary>Cells that are reached on the way to that building.</summary>
    private int Cells => Now - Plan.StartOf(Plan.StretchOf(Now));

    private bool IsSuperOpen => hub.FreeCount.CurrGame == Gs.EnumGameType.GameSuperfree;

    public override void SetNowMapInfomation() => StandOn(IsSuperOpen ? Now : Data.MapStep);

    /// <summary>The map comes, and the road leads on to the point that was reached.</summary>
    public IEnumerator<Wait> ShowMapPoint()
    {
        yield return Wait.For(ComeIn(after: 0));
        yield return 1.3f;
        yield return Walk(1);
        OpenPoint();
        yield return LeadsToBuilding ? 3 : 2;
    }

    /// <summary>After a wheel the map stands there again. The booster of its cell is ticked or crossed, and the map goes.</summary>
    public IEnumerator<Wait> ShowCurrPointBooster()
    {
        BringInSight(Plan.Buildings[Plan.StretchOf(Now)].Step, .4f);
        Building.Boosters.SetNewBooster(Data, Cells, hub.wheelGame.CheckHasBuffBonus());
        yield return Wait.For(Leave());
    }

    /// <summary>After super free games the map stands there again. Their building is complete, and the map goes.</summary>
    public IEnumerator<Wait> ShowCurrBuildingComplete()
    {
        Building.ShowCompleteEffect();
        hub.soundSystem.Play(Sound.G042_G027_SE_LockFrameA);
        yield return Wait.For(Leave());
    }

    /// <summary>A booster or building whose game is still open is not decided yet.</summary>
    protected override void StandOn(int step)
    {
        base.StandOn(step);
        if (IsSuperOpen)
        {
            Building.SetInit();
        }

        bool isWheelOpen = Data.nextGameType == Gs.EnumGameType.GameWheel || Data.collectGameType == Gs.EnumCollectGameType.CollectG042WheelGame;
        if (step > 0 && !Building.bIsFinish)
        {
            Building.Boosters.Show(Data, isWheelOpen ? Cells - 1 : Cells);
        }
    }

    protected override Wait OpenPoint()
    {
        hub.soundSystem.Play(LeadsToBuilding ? Sound.G042_G029_SE_Meter_Light_Big : Sound.G042_G029_SE_Meter_Light);
        return base.OpenPoint();
    }

    protected override IMapPointBase AddPoint(int point, Vector2 place)
    {
        if (!Plan.IsBuilding(point))
        {
            return new G042_MapPoint_Grid(Content.Box("cell", place.X, place.Y, 0, 0), Land);
        }

        var node = Content.Box("building", place.X, place.Y + 14, 0, 0);
        vecMapBuilding.Add(new G042_MapPoint_Building(node, Theme, Plan.PictureOf(point), Plan.TreasuresOf(Plan.BuildingAt(point))));
        return vecMapBuilding[^1];
    }

    private static MapStyle StyleOf(G042_SoundSystem sounds) =>
        new(sounds.Entry(Sound.G042_G004_SE_MapUiOpen), null, null)
        {
            Closes = sounds.Entry(Sound.G042_G004_SE_MapUiClose),
            HasFirstWay = false,
            HasWalker = false,
            Dark = .75f,
        };

    private IEnumerator<Wait> Leave()
    {
        yield return 2;
        yield return Wait.For(LeavePoint());
        yield return .3f;
    }
}
