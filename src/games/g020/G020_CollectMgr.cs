using Sound = Kavora.Games.G020.G020_SoundSystem.Sound;

namespace Kavora.Games.G020;

/// <summary>The string of lights: one for each time that free games were won. Stars are mega games, the tree is ultra.</summary>
public sealed class G020_CollectMgr(Node on, G020_GameManager hub)
    : LightMeter(on, hub.Stage, hub, Enumerable.Range(1, Steps).Select(LampOf), null, StyleOf(hub.soundSystem.Entry(Sound.G020_SE_MeterONOFF)))
{
    private const int Steps = 16;

    /// <summary>The record counts the lamp of the free games only when they are over.</summary>
    public void AddOneProgress()
    {
        if (!bCoinHintIsShow)
        {
            SetLightMap(Lit() + 1, flares: true);
            hub.soundSystem.Play(hub.gameData.HasWilds ? Sound.G015_SE_MeterCoin_max : Sound.G015_SE_MeterCoin);
        }
    }

    private static LockStyle StyleOf(AudioSourceCtrl click) => new(click, click);

    private static LampLook LampOf(int step) => step switch
    {
        4 or 8 => new("meter-star-on", 58),
        Steps => new("meter-tree-on", 62),
        _ => new("meter-lamp-on"),
    };
}
