using Music = Kavora.Games.G041.G041_SoundSystem.Music;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>Foretells a wheel: the last reel turns on while the coloured panels light up in turn, faster and faster, until one is chosen.</summary>
public sealed class G041_ForecastSystem(Node node, G041_GameManager hub) : Component(node)
{
    private const float NORMAL_LOOP_TIME = 1;
    private const float MIN_LOOP_TIME = .2f;
    private const float Quickening = .8f;
    private const int Steps = 18;

    private readonly OneShot _flow = OneShotKit.Omen(node, "g041/hex-lantern", .8f);
    private bool isForecastStopReel = true;

    public bool isForecastFinish { get; private set; } = true;

    public bool HoldsReels => !isForecastStopReel && hub.reelMgr.m_iReelStopCount == LastReel;

    private int LastReel => hub.reelMgr.Count - 1;

    public void ShowForecast()
    {
        isForecastStopReel = isForecastFinish = false;
        Run(WaitShowForecast());
    }

    public void ShowOnce()
    {
        _flow.Play();
        hub.soundSystem.Play(Sound.G041_SE_FGTrigger);
    }

    private IEnumerator<Wait> WaitShowForecast()
    {
        const float Behind = .2f;
        hub.Sounds.FadeTo(hub.soundSystem.Entry(Music.G041_BGM_Main), Behind);
        hub.shake.Shake(float.PositiveInfinity, 3);
        hub.Stage.View.Lights.Fast = true;
        ShowOnce();
        yield return Wait.Until(() => hub.reelMgr.At(LastReel - 1).m_bReelStop);
        hub.Stage.View.FocusFrames[LastReel].Active = true;
        for (int step = 0; step < Steps; step++)
        {
            float time = Math.Max(MIN_LOOP_TIME, NORMAL_LOOP_TIME * MathF.Pow(Quickening, step));
            hub.wildPanelManager.ShowTemporarySelectedWildPanel(time, step);
            yield return GameWait.Seconds(time);
        }

        isForecastStopReel = true;
        hub.wildPanelManager.ShowFinalSelectedWildPanel();
        yield return Wait.Until(() => hub.reelMgr.At(LastReel).m_bReelStop);
        yield return GameWait.Seconds(1);
        hub.shake.Shake(0, 0);
        hub.Stage.View.Lights.Fast = false;
        isForecastFinish = true;
    }
}
