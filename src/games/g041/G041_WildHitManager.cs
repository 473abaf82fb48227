/*
 * Runs the show as a coroutine that ShowHitWilds starts and two flags report on. Either kind of
 * show sends its emblem to the hit cells through Strike, then GiveToReels lets the reels land and
 * puts the wilds on them, and Init brings back the resting state. isHitFinish turns true while the
 * reels still turn, isShowHitFinish only at the very end, so the two can't stand in for each
 * other. The guaranteed show also trades the main music for a jingle, whose end a second coroutine
 * watches.
 */
using System.Numerics;
using static Kavora.Games.G041.G041_GameManager;
using Music = Kavora.Games.G041.G041_SoundSystem.Music;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>Throws wilds onto the turning reels: the blue ones of the base game with a show of their own, and those of free games.</summary>
public sealed class G041_WildHitManager : Component
{
    private const float FadeTime = .2f;

    private readonly Node _gobjBgMachineLight;
    private readonly List<Particles> _arrPscBgMachineLight;
    private readonly Node _gobjWildLight;
    private readonly G041_WildHitHexagon _wildHitHexagon;
    private readonly G041_WildHitPentagon[] _arrWildHitPentagon;

    /// <param name="node">The whole screen, over the reels.</param>
    /// <param name="behind">The whole screen, behind the reels.</param>
    public G041_WildHitManager(Node node, Node behind, G041_GameManager hub)
        : base(node)
    {
        Hub = hub;
        var view = hub.Stage.View;
        _gobjBgMachineLight = new Node(behind, "machine-lights") { Active = false }.Fill();
        foreach (float side in (float[])[0, 1])
        {
            var foot = new Node(_gobjBgMachineLight, "lights").Stands(FootOf(view.Wide, side), FootOf(view.Upright, side));
            _ = new Particles(foot, new ParticleLook
            {
                Picture = hub.Stage.Theme.Own("firefly"),
                PerSecond = 34,
                Loops = true,
                Life = 1.5f,
                Size = new Vector2(24, 74),
                Speed = new Vector2(220, 460),
                Spread = 24,
                Area = new Vector2(150, 20),
                Blend = Blend.Add,
                Color = LightOf(SYMBOL_ID_C1),
            });
        }

        // This has to follow the loop, as it gathers the particles just made at both feet, so that
        // their looping can be switched together.
        _arrPscBgMachineLight = _gobjBgMachineLight.FindAll<Particles>();
        var home = new Node(node, "home").Stands(new Place(640, 360, 0, 0), new Place(360, 720, 0, 0));
        _gobjWildLight = new Node(home, "light") { Active = false };
        EffectKit.WinShine(_gobjWildLight, 0, 0, 900);
        _wildHitHexagon = new G041_WildHitHexagon(new Node(home, "hexagon"), hub);
        // The second number of Range is a count, so the colours run from SYMBOL_ID_C1 + 1 to
        // SYMBOL_ID_C1 + Gold - 1. WaitShowHitWilds uses one index for this array and for the
        // panels, so both must keep the same order.
        _arrWildHitPentagon =
            [.. Enumerable.Range(SYMBOL_ID_C1 + 1, Gold - 1).Select(colour => new G041_WildHitPentagon(new Node(home, "pentagon"), hub, colour))];
    }

    private G041_GameManager Hub { get; }

    /// <summary>The flights are over, so the reels may land.</summary>
    public bool isHitFinish { get; private set; } = true;

    /// <summary>The landed reels show the wilds, and the show is over.</summary>
    public bool isShowHitFinish { get; private set; } = true;

    private G041_SoundSystem Sounds => Hub.soundSystem;

    private AudioSourceCtrl Jingle => Sounds.Entry(Sound.G041_LSE_GuaranteedWilds);

    public void ShowHitWilds()
    {
        // Both flags fall before the coroutine starts, so that nobody who polls them after this
        // call reads the true left by the last show.
        isHitFinish = isShowHitFinish = false;
        var hits = G041_GameData.HitsIn(Hub.gameData.commonBuffList_Run);
        bool isBase = Hub.gameData.currentGameType == Gs.EnumGameType.GameBase;
        // Outside the base game, the first hit with a wild of the games picks the pentagon show
        // and lends its id to all cells. If Find meets none, as with an empty list, it gives null
        // and the guaranteed show runs.
        Run(!isBase && hits.Find(hit => IsWildOfGames(hit.Symbol.Id)) is { } own ? WaitShowHitWilds(hits, own.Symbol.Id) : WaitShowHitWildsGuaranteed(hits));
    }

    /// <summary>
    /// Each show ends here too, and this is what raises isShowHitFinish. Looping is set again
    /// because the guaranteed show turns it off at its end, and the next one needs it on.
    /// </summary>
    public void Init()
    {
        _gobjBgMachineLight.Active = _gobjWildLight.Active = false;
        _arrPscBgMachineLight.ForEach(static light => light.Loops = true);
        isHitFinish = isShowHitFinish = true;
    }

    /// <summary>
    /// A lower corner of the reel frame: side 0 is the left one, 1 the right. A frame at (100, 50)
    /// of 600 by 400 gives (700, 450) for side 1.
    /// </summary>
    private static Place FootOf(ReelForm form, float side) => new(form.Frame.X + side * form.Frame.Width, form.Frame.Y + form.Frame.Height, 0, 0);

    private IEnumerator<Wait> WaitShowHitWildsGuaranteed(List<Gs.CommonBuffCell> hits)
    {
        Sounds.KillMainMusicFadeTween();
        Sounds.FadeOut(Music.G041_BGM_Main, FadeTime);
        Hub.forecastSystem.ShowOnce();
        Hub.wildPanelManager.SetHexagonWildCanvasPanel();
        yield return Wait.For(Hub.maskManager.ShowOrHideMachine(true));
        Jingle.ResumeOriVolume();
        Jingle.Play();
        // The watcher is kept in hand because it must be stopped if the throws are over before the
        // jingle.
        var jingle = Run(WaitGuaranteedAudioFinish());
        yield return .4f;
        _gobjBgMachineLight.Active = _gobjWildLight.Active = Hub.Stage.View.Lights.Fast = true;
        // The fade below leaves the light at alpha 0, so without this it would be active but
        // unseen in the next show.
        _gobjWildLight.Alpha = 1;
        _wildHitHexagon.SetResult(hits.Count);
        _wildHitHexagon.ShowIn();
        // This outlasts the emblem's words (1.5) and its wisp (1.7), so the first throw starts
        // from a finished wisp.
        yield return 2;
        World.Tweens.Fade(_gobjWildLight, 0, FadeTime);
        yield return Wait.For(Strike(_wildHitHexagon, SYMBOL_ID_W1, hits, _ => Hub.wildPanelManager.ConsumeHexagonWildPanelResult()));
        _gobjWildLight.Active = false;
        // A jingle that still plays is cut short. Its watcher is stopped first, or it would take
        // the end of the fade for a natural end and bring the music back a second time. If the
        // jingle is already silent, the watcher does that work.
        if (Jingle.Source.IsPlaying)
        {
            jingle.Stop();
            Jingle.FadeStop(FadeTime, false);
            Sounds.FadeTo(Music.G041_BGM_Main, 1, FadeTime);
        }

        yield return Wait.For(Hub.maskManager.ShowOrHideMachine(false));
        yield return Wait.For(GiveToReels(SYMBOL_ID_W1, hits));
        // Looping ends before Init switches the node off, so the lights thin out for .8 instead of
        // vanishing at once.
        _arrPscBgMachineLight.ForEach(static light => light.Loops = false);
        Hub.Stage.View.Lights.Fast = false;
        yield return .8f;
        Init();
    }

    /// <param name="wild">All cells get this one, whatever else the server names.</param>
    private IEnumerator<Wait> WaitShowHitWilds(List<Gs.CommonBuffCell> hits, int wild)
    {
        // Panels count from 0 and their scatter ids from 2, so id 4 gives panel 2.
        int panel = Hub.GetScatterIdCorrespondingToChangedWildId(wild) - 2;
        var emblem = _arrWildHitPentagon[panel];
        var masks = Hub.maskManager;
        Hub.wildPanelManager.SetPentagonWildCanvasPanel(panel);
        yield return masks.ShowOrHideMask(G041_MaskManager.Reels, true);
        emblem.ShowIn();
        yield return masks.ShowOrHideMask(G041_MaskManager.Surroundings, true);
        yield return 1;
        yield return Wait.For(Strike(emblem, wild, hits, hit =>
        {
            Hub.wildPanelManager.ConsumePentagonWildPanelResult(panel);
            // A reel face is lit only for hits whose column, Point.X, is among the wild reels.
            if (Hub.gameData.WildReels.Contains(hit.Point.X))
            {
                Hub.uiManager.SetHighlightReelFace(hit.Point.X, hit.Point.Y, G041_GameData.XOddsOf(hit.Symbol.ExtraInfo));
            }
        }));
        yield return Wait.For(masks.ShowOrHideMachine(false));
        yield return Wait.For(GiveToReels(wild, hits));
        Init();
    }

    /// <summary>
    /// Throws one after the other, each waiting for the one before, and hides the emblem after the
    /// last. The callback shows the wild in the cell before it calls struck, through which each
    /// show takes a wild off its own panel. With no hits only the hiding is left.
    /// </summary>
    private IEnumerator<Wait> Strike(G041_WildHitBase emblem, int wild, List<Gs.CommonBuffCell> hits, Action<Gs.CommonBuffCell> struck)
    {
        var wins = Hub.winSymbolSystem;
        foreach (var hit in hits)
        {
            var cell = (hit.Point.X, hit.Point.Y);
            yield return Wait.For(emblem.ShowHit(wins.MiddleOf(cell), () =>
            {
                Hub.uiManager.ShowUiGameShakeOnce();
                wins.ShowHitSymbol(cell, wild, G041_GameData.XOddsOf(hit.Symbol.ExtraInfo));
                struck(hit);
                Sounds.Play(Sound.G041_SE_Guaranteedwildshit);
            }));
        }

        yield return Wait.For(emblem.Hide());
    }

    /// <summary>Lets the reels land, and puts the wilds on them.</summary>
    private IEnumerator<Wait> GiveToReels(int wild, List<Gs.CommonBuffCell> hits)
    {
        // Raised before the wait, because this flag is what lets the reels land; raised after it,
        // the wait could go on for ever.
        isHitFinish = true;
        var reels = Hub.reelMgr;
        // Only the last reel is looked at, which relies on its being the last to stop.
        yield return Wait.Until(() => reels.At(reels.Count - 1).m_bReelStop);
        hits.ForEach(hit =>
            Hub.winSymbolSystem.GiveToReel((hit.Point.X, hit.Point.Y), wild, G041_GameData.XOddsOf(hit.Symbol.ExtraInfo)));
    }

    /// <summary>The music of the base game comes back when the jingle has ended by itself.</summary>
    private IEnumerator<Wait> WaitGuaranteedAudioFinish()
    {
        yield return Wait.While(() => Jingle.Source.IsPlaying);
        Sounds.FadeTo(Music.G041_BGM_Main, 1, FadeTime);
    }
}
