/*
 * Sets up the shared RoadMeter with this game's sounds and egg picture, and fades the meter out or
 * brings it back. The map button is switched along with it.
 */
using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>The meter that eggs fill. It makes room while the frames of a lock-up game open.</summary>
public sealed class G027_CollectBar : RoadMeter
{
    private readonly G027_GameManager _hub;
    private readonly EasingCanvasGroupAlpha _ecgaCollectBar;

    public G027_CollectBar(Node on, SlotStage stage, G027_GameManager hub)
        : base(on, stage, hub, hub.gameData, StyleOf(hub))
    {
        _hub = hub;
        _ecgaCollectBar = new EasingCanvasGroupAlpha(Node) { canvasGroup = Node };
    }

    public void HideCollectBar()
    {
        _ecgaCollectBar.From(1).To(0, 1);
        // Goes at once, while the meter takes a second to fade.
        _hub.mapManager.Button.Active = false;
    }

    public void ShowCollectBar()
    {
        // A fade still running would go on lowering the alpha set below, so it is cancelled first.
        _ecgaCollectBar.Cancel();
        Node.Alpha = 1;
        _hub.mapManager.Button.Active = true;
    }

    /// <summary>
    /// Static and given the hub, because it runs for the base constructor call, before _hub is set.
    /// </summary>
    private static MeterStyle StyleOf(G027_GameManager hub) => new(
        new LockStyle(hub.soundSystem.Entry(Sound.G027_G023_SE_Maplock), hub.soundSystem.Entry(Sound.G027_G023_SE_MapUnlock)),
        hub.soundSystem.Entry(Sound.G027_G021_SE_C1Collect),
        hub.soundSystem.Entry(Sound.G027_G021_SE_MeterFull))
    {
        Flight = hub.soundSystem.Entry(Sound.G027_G021_SE_C1Collect),
        GatherTime = .3f,
        Collects = "egg-teal",
    };
}
