/*
 * Shows a building as still ahead, or as used: dark and with nothing round it. SetInit and
 * SetFinish set these states at once, while ShowAnimation passes from the first to the second in
 * two timed phases. Both phases share efTemp, actChange and actFinish, so just one can run at a
 * time, and OnFrame drives them only while the component is enabled. Between those states the map
 * calls SetBuildingInfo with the boosters won so far, and reads bHaveIncreaseCoins to work out the
 * pay per pig.
 */
using System.Globalization;

namespace Kavora.Games.G001;

/// <summary>A building on the map, with the boosters that its stretch has won.</summary>
public sealed class G001_MapPointInfo_Building(Node node, G001_SpriteStore store) : IMapPointBase(node)
{
    private const float PhaseTime = .3f;
    private const float Used = .5f;

    /// <summary>How many boosters were won.</summary>
    [Scene] public Label imgBoostersGet = null!;

    public List<Image> vecImgBooster = [];
    public List<Image> vecImgAchieve = [];

    [Scene] public Label txtEachWin = null!;
    [Scene] public Image imgBuilding = null!;
    [Scene] public Node canvasGroupTop = null!;
    [Scene] public Node canvasGroupBot = null!;

    /// <summary>Pigs pay one more average bet there.</summary>
    public bool bHaveIncreaseCoins;

    /// <summary>
    /// It starts out finished, so OnFirstFrame turns the frame updates off until Change needs them.
    /// </summary>
    public readonly EasingFloat efTemp = new() { bFinish = true };
    public Action? actChange;
    public Action? actFinish;

    public override void SetInit()
    {
        SetGroups(1);
        imgBuilding.Color = Color.White;
        ShowCount(0);
        vecImgBooster.Concat(vecImgAchieve).ToList().ForEach(image => image.Node.Active = false);
        bHaveIncreaseCoins = false;
    }

    public override void SetFinish()
    {
        SetGroups(0);
        SetLight(Used);
        bHaveIncreaseCoins = false;
    }

    /// <summary>What stands round the building goes, then its lights.</summary>
    public override void ShowAnimation()
    {
        bShowAnimationFinish = false;
        // The second phase is started by the end of the first, and bShowAnimationFinish turns true
        // only after both, about .6 seconds in.
        Change(1, 0, SetGroups, () => Change(1, Used, SetLight, () => bShowAnimationFinish = true));
    }

    /// <summary>
    /// Only the first iCurrentOpenTreasury slots are touched; later ones stay as SetInit hid them.
    /// With boosters true, false and a count of 2, slot 0 gets mark 0, slot 1 gets mark 1, and the
    /// count shown is 1.
    /// </summary>
    public void SetBuildingInfo(IReadOnlyList<bool> vecBooster, int iCurrentOpenTreasury)
    {
        var marks = store.vecSpBuildingBoosterGetSymbol;
        int won = 0;
        for (int i = 0; i < iCurrentOpenTreasury; i++)
        {
            vecImgBooster[i].Node.Active = vecImgAchieve[i].Node.Active = true;
            vecImgAchieve[i].Picture = marks[vecBooster[i] ? 0 : 1];
            won += vecBooster[i] ? 1 : 0;
        }

        // The second treasury holds the booster that raises the pay. Before it is reached, the
        // flag keeps its value.
        if (iCurrentOpenTreasury > 1)
        {
            bHaveIncreaseCoins = vecBooster[1];
        }

        ShowCount(won);
    }

    protected override void OnFirstFrame() => Enabled = !efTemp.bFinish;

    protected override void OnFrame()
    {
        // The value is written before the end is checked, so the last one is shown too.
        actChange?.Invoke();
        if (efTemp.bFinish)
        {
            // Must come before actFinish, which may call Change and enable the frames again; the
            // other way round the second phase would never run.
            Enabled = false;
            actFinish?.Invoke();
        }
    }

    private void Change(float from, float to, Action<float> write, Action done)
    {
        efTemp.SetInformation(PhaseTime, from, to);
        actChange = () => write(efTemp.FloatUpdate());
        actFinish = done;
        Enabled = true;
    }

    private void SetGroups(float alpha) => canvasGroupTop.Alpha = canvasGroupBot.Alpha = alpha;

    private void SetLight(float light) => imgBuilding.Color = new Color(light, light, light);

    private void ShowCount(int won) =>
        imgBoostersGet.Says("slot_boosters", won.ToString(CultureInfo.InvariantCulture), vecImgBooster.Count.ToString(CultureInfo.InvariantCulture));
}
