using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>The map: four stretches of treasuries, which win boosters for the building at their end.</summary>
public sealed partial class G001_MapManager(Node on, SlotStage stage, G001_GameManager hub, SlotMainGame game)
    : StepMap(
        on,
        stage,
        game,
        hub.coinCollectBar,
        new MapStyle(null, hub.soundSys.Entry(Sound.SE_Pelloran_PlayerStep), null) { PressInAutoSpins = MapPress.Opens })
{
    public List<G001_MapPointInfo_Building> vecMapPointInfo_Building = [];
    public float fAddMoveHeight = 45;

    private bool[] _boosters = new bool[5];
    private decimal _won;

    private G001_GameData Data => hub.gameData;

    public static string CheckShowEachWin(decimal coins) => GameTool.CheckNumberShow(coins, 1, "N2", 2, true);

    /// <summary>What the last treasury adds to a building's pay is told only here, when the map has shown that treasury.</summary>
    public override void SetNowMapInfomation()
    {
        base.SetNowMapInfomation();
        SetMapEachWin();
    }

    /// <summary>The map comes, the new point opens on what was won there, the pig hops onto it, and the map goes again.</summary>
    public IEnumerator<Wait> FeatureOverMoveMap(decimal won)
    {
        _won = won;
        yield return Wait.For(ComeIn(after: .5f));
        yield return .5f;
        yield return OpenPoint();
        yield return Walk(fMoveTime, hops: 1, fAddMoveHeight, isFollowed: false);
        yield return Wait.For(Follow());
        graphicRaycaster.Touchable = true;
        yield return 1;
        yield return Wait.For(LeavePoint());
    }

    /// <summary>The map's button is not heard.</summary>
    protected override void SoundPress()
    {
    }

    protected override string SumAt(int point) => CheckShowEachWin(_won);

    protected override void StandOn(int step)
    {
        SetMapEachWin();
        base.StandOn(step);
        SetBooster();
    }

    /// <summary>Shows on the building ahead what its treasuries gave. It keeps that until the pig is there, though the record has let it go.</summary>
    private void SetBooster()
    {
        int step = Data.MapStep;
        if (step > 0 && !Plan.IsBuilding(step))
        {
            _boosters = Data.Boosters;
        }
        else if (Plan.IsBuilding(MarkerPoint + 1))
        {
            step = MarkerPoint;
        }
        else
        {
            return;
        }

        int stretch = Plan.StretchOf(step);
        vecMapPointInfo_Building[stretch].SetBuildingInfo(_boosters, step - Plan.StartOf(stretch));
    }

    private void SetMapEachWin()
    {
        decimal average = Data.AverageBet ?? 0;
        foreach (var (stretch, building) in vecMapPointInfo_Building.Index())
        {
            building.txtEachWin.Text = CheckShowEachWin(average * (stretch + 2 + (building.bHaveIncreaseCoins ? 1 : 0)));
        }
    }
}
