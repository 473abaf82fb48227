/*
 * Builds suspense before a wheel: it darkens the surroundings, sends waves of light over and
 * behind the reels, and lets the wild panels light up ever faster. ShowForecast clears both flags
 * and starts a coroutine that leads the hub's other managers through the scene. isForecastStopReel
 * turns true first, when the last reel may land, and isForecastFinish at the very end, when the
 * screen is restored. ShowOnce plays a single wave and leaves the flags alone.
 */
using Music = Kavora.Games.G041.G041_SoundSystem.Music;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>Foretells a wheel: light runs over the darkened machine, and the coloured panels light up in turn until one is chosen.</summary>
public sealed class G041_ForecastSystem : Component
{
    private const float NORMAL_LOOP_TIME = 1;
    private const float MIN_LOOP_TIME = .2f;
    private const float Quickening = .8f;
    private const int FastSteps = 10;
    private const float ShineTime = .8f;

    private readonly OneShot _sgcFlowFront;
    private readonly OneShot _sgcFlowBack;
    private readonly OneShot _sgcShine;

    /// <param name="node">The whole screen, over the reels.</param>
    /// <param name="behind">The whole screen, behind the reels.</param>
    public G041_ForecastSystem(Node node, Node behind, G041_GameManager hub)
        : base(node)
    {
        Hub = hub;
        _sgcFlowFront = AddFlow(node, isBack: false);
        _sgcFlowBack = AddFlow(behind, isBack: true);
        _sgcShine = AddShine(node);
    }

    private G041_GameManager Hub { get; }

    /// <summary>The panel is chosen, so the last reel lands.</summary>
    public bool isForecastStopReel { get; private set; } = true;

    /// <summary>
    /// Both flags start true, so a round without a forecast is not held up by them.
    /// </summary>
    public bool isForecastFinish { get; private set; } = true;

    private int LastReel => Hub.reelMgr.Count - 1;

    public void ShowForecast()
    {
        // Cleared before the coroutine starts, so a caller that checks right after this call
        // already finds the forecast running.
        isForecastStopReel = isForecastFinish = false;
        // Panels count from 0 and begin with colour 2, so colour 2 gives panel 0 and colour 5
        // gives panel 3.
        Run(WaitShowForecast(Hub.GetScatterId() - 2));
    }

    /// <summary>One wave of light, which announces wilds as well.</summary>
    public void ShowOnce()
    {
        Flow(1);
        Shine();
    }

    private static void Play(OneShot flow, float seconds)
    {
        flow.Play();
        // A flow's clip is 1 second long, so a speed of 1 / seconds makes it fill the time asked:
        // .2 seconds needs speed 5.
        flow.Node.Get<Animator>()!.Speed = 1 / seconds;
    }

    private void Shine()
    {
        _sgcShine.Play();
        Hub.soundSystem.Play(Sound.G041_SE_FGTrigger);
    }

    private void Flow(float seconds)
    {
        Play(_sgcFlowFront, seconds);
        Play(_sgcFlowBack, seconds);
    }

    private void PlayForecast(float rTime, int rPanelIndex)
    {
        Flow(rTime);
        Hub.wildPanelManager.ShowTemporarySelectedWildPanel(rTime, rPanelIndex);
    }

    private IEnumerator<Wait> WaitShowForecast(int finalPanel)
    {
        const float Behind = .2f;
        var (masks, sounds) = (Hub.maskManager, Hub.soundSystem);
        sounds.KillMainMusicFadeTween();
        sounds.FadeTo(Music.G041_BGM_Main, Behind, 0);
        Hub.uiManager.ShowUiGameShake();
        Hub.Stage.View.Lights.Fast = true;
        Shine();
        var flows = Repeat(NORMAL_LOOP_TIME, NORMAL_LOOP_TIME, () => Flow(1));
        yield return masks.ShowOrHideMask(G041_MaskManager.Surroundings, true);
        // The waves repeat each second until the last reel but one has stopped, so this needs at
        // least two reels.
        yield return Wait.Until(() => Hub.reelMgr.At(LastReel - 1).m_bReelStop);
        Hub.winSymbolSystem.ShowOrHideFocusFrame(true);
        flows.Stop();
        // The last repeated wave runs out first, as the loops below play the same two flows again.
        yield return Wait.While(() => _sgcFlowFront.Node.Active || _sgcFlowBack.Node.Active);
        int panel = 0;
        // The times run 1, .8, .64 and so on down to about .21, which makes 8 steps in some 4.2
        // seconds; the next, about .17, is below the least.
        for (float time = NORMAL_LOOP_TIME; time >= MIN_LOOP_TIME; time *= Quickening)
        {
            PlayForecast(time, panel++);
            yield return time;
        }

        // Ten more steps at the shortest time take 2 seconds. The index is not wrapped here but
        // goes on from 8 to 17, so the panel manager receives a number that keeps rising.
        for (int last = panel + FastSteps; panel < last; panel++)
        {
            PlayForecast(MIN_LOOP_TIME, panel);
            yield return MIN_LOOP_TIME;
        }

        // The flag is set before StopReels, so whatever reads it during that call finds the last
        // reel released.
        isForecastStopReel = true;
        Hub.mainGame.StopReels();
        Hub.wildPanelManager.ShowFinalSelectedWildPanel(finalPanel);
        yield return Wait.Until(() => Hub.reelMgr.At(LastReel).m_bReelStop);
        yield return 1;
        Hub.uiManager.ShowUiGameInit();
        Hub.Stage.View.Lights.Fast = false;
        yield return masks.ShowOrHideMask(G041_MaskManager.Surroundings, false);
        Hub.wildPanelManager.Init();
        // Set last, after the mask is gone and the panels are reset, so a wait on it ends with the
        // screen restored.
        isForecastFinish = true;
    }

    /// <summary>A current that sweeps across the machine, and one that comes back behind the reels.</summary>
    private OneShot AddFlow(Node on, bool isBack)
    {
        const float Width = 1100;
        const float Way = 1300;
        var node = new Node(on, "flow").Stands(new Place(640, 360, 0, 0), new Place(360, 700, 0, 0));
        foreach (var (i, height) in ((float[])[190, -20, -220]).Index())
        {
            // The tracks below find each stream by this name, so the two must match. The negative
            // scale mirrors the streams that run the other way.
            var stream = node.Picture(Hub.Stage.Theme.Own("light-stream"), -Width / 2, -height - 160, Width);
            (stream.Blend, stream.Node.Name, stream.Node.Scale) = (Blend.Add, FormattableString.Invariant($"stream{i}"), new(isBack ? -1 : 1, 1));
        }

        float side = isBack ? -1 : 1;
        // Each stream sets out .08 after the one before, and the third arrives at .84 + .16 = 1,
        // just as the clip ends.
        return new OneShot(node, new Clip("Flow", 1, false,
        [
            .. Enumerable.Range(0, 3).SelectMany(i => (Track[])
            [
                new(FormattableString.Invariant($"stream{i}"), Moves.X, (.08f * i, -Way * side), (.84f + .08f * i, Way * side, Ease.Linear)),
                new(FormattableString.Invariant($"stream{i}"), Moves.Y, (.08f * i, -60), (.4f, 40), (.84f + .08f * i, -30)),
            ]),
            new Track("", Moves.Alpha, (0, 0), (.1f, .6f), (.85f, .6f), (1, 0)),
        ]));
    }

    /// <summary>The lanterns of all colours flare up in a row over the reels and rise out of the way of what they announce.</summary>
    private OneShot AddShine(Node on)
    {
        const float Size = 130;
        var node = new Node(on, "shine").Stands(new Place(640, 250, 0, 0), new Place(360, 590, 0, 0, .72f));
        EffectKit.WinShine(node, 0, 0, 1100);
        string[] lanterns = ["paper-lantern", "moon-lantern", "hex-lantern", "leaf-lantern"];
        var tracks = new List<Track> { new("", Moves.Alpha, (0, 0), (.1f, 1), (.6f, 1), (ShineTime, 0)) };
        foreach (var (i, lantern) in lanterns.Index())
        {
            var hanging = node.Picture(Hub.Stage.Theme.Own(lantern), 190 * (i - 1.5f) - Size / 2, -Size / 2, Size).Node;
            // The lanterns open .04 apart. The fourth is at its widest at .12 + .2 = .32, so all
            // have opened before they begin to rise and fade at .45.
            tracks.Add(new(hanging.Name, Moves.Scale, (.04f * i, 0), (.04f * i + .2f, 1.25f, Ease.OutBack), (.5f, 1)));
            tracks.Add(new(hanging.Name, Moves.Angle, (0, -12), (.35f, 12), (ShineTime, -10)));
            tracks.Add(new(hanging.Name, Moves.Y, (.45f, 0), (ShineTime, 220, Ease.In)));
            tracks.Add(new(hanging.Name, Moves.Alpha, (.45f, 1), (.7f, 0)));
        }

        return new OneShot(node, new Clip("Shine", ShineTime, false, [.. tracks]));
    }
}
