using Sound = Kavora.Games.G023.G023_SoundSystem.Sound;

namespace Kavora.Games.G023;

/// <summary>The way through the village: embers with a classic machine, and houses with super free games.</summary>
public sealed class G023_MapManager(Node screen, SlotTheme theme, G023_GameManager hub, RoundMainGame game)
    : RoadMap(screen, theme, hub, game, G023_WinSymbolSystem.Rows)
{
    internal static readonly string[] Pictures = ["classic-12-flame-red", "building-1", "building-2", "building-3", "building-4"];

    protected override AudioSourceCtrl SlideSound => Manager.soundSystem.Entry(Sound.G023_SE_MapOpen);

    protected override AudioSourceCtrl WalkSound => Manager.soundSystem.Entry(Sound.G023_SE_MapMove);

    protected override AudioSourceCtrl ArrivalSound => Manager.soundSystem.Entry(Sound.G023_SE_MapFeaturePoint);

    private G023_GameManager Manager => (G023_GameManager)Hub;

    /// <summary>A feature is over: the player stands where it has left him, after the last house at the start.</summary>
    public void InitMap()
    {
        var map = Manager.gameData.Map;
        map.RunData.NowCellIdx = map.EndData.NowCellIdx;
        SetNowMapInfomation(false);
    }
}
