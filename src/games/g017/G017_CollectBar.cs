using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>The meter that cogs and shields fill.</summary>
public sealed class G017_CollectBar(Node screen, SlotTheme theme, G017_GameManager hub)
    : RoadMeter(screen, theme, hub, G017_SlotMainGame.VisibleRows, G017_MapManager.Pictures)
{
    protected override AudioSourceCtrl LockSound => Entry(Sound.G017_SE_MeterOFF);

    protected override AudioSourceCtrl UnlockSound => Entry(Sound.G017_SE_MeterON);

    protected override AudioSourceCtrl FillSound => Entry(Sound.G017_SE_Mark_IntoMeter);

    protected override AudioSourceCtrl FullSound => Entry(Sound.G017_SE_MeterFull);

    protected override int NextBuilding => G017_MapManager.BuildingOf(Hub.MapStep + 1);

    /// <summary>It is heard when the machine opens; a change of the bet has a sound of its own.</summary>
    public override void Follow(decimal bet, bool isFirst)
    {
        base.Follow(bet, isFirst: true);
        if (isFirst && Hub.FeatureBets.Count == 0)
        {
            LockSound.Play();
        }
        else if (isFirst && Hub.Fills(bet))
        {
            UnlockSound.Play();
        }
    }

    private AudioSourceCtrl Entry(Sound sound) => ((G017_GameManager)Hub).soundSystem.Entry(sound);
}
