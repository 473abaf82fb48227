/*
 * Plays the tycoon's motions and times sounds, smoke and banknotes to them. One clip set drives
 * two figures: the one beside the reels, made in the constructor, and a twin that Seat puts on the
 * screen of the choice. In the free games' house a host stands in for him, with clips taught to it
 * here. Short motions fall back to idle when they end, and most motions of the base figure pass
 * through PlaySeen, which drops them while he is out of sight. Smoke and money start with the
 * motion but appear only after SmokesAfter and ThrowsAfter.
 */
using System.Numerics;
using Sound = Kavora.Games.G038.G038_SoundSystem.Sound;

namespace Kavora.Games.G038;

/// <summary>The tycoon beside the reels and over the choice: he waits, trembles with a reel in suspense, laughs, throws money and blows smoke.</summary>
public sealed class G038_BillionaireManager : Component
{
    /// <summary>Seconds for which the tycoon draws breath before the smoke comes.</summary>
    public const float SmokesAfter = 1.45f;

    /// <summary>Seconds for which the tycoon swings his arm before the money flies.</summary>
    public const float ThrowsAfter = 1.4f;

    private const string Idle = "idle";
    private const string Ready = "ready";
    private const string Blows = "smoke";
    private const string Head = "figure";
    private const string Arm = "arm-right";
    private const float Width = 200;
    private const float Height = 270;
    private const float WavesEvery = 12;

    /// <summary>
    /// Keys are a time in seconds, a value and sometimes an ease. Idle and ready repeat, while the
    /// others run once. The arm in the throw is at its furthest at 1.4 seconds, written out here
    /// and in HostThrows, so a change of ThrowsAfter must be made in those keys too.
    /// </summary>
    private static readonly ClipSet Motions = new(
        "tycoon",
        new Clip(Idle, 3, true, new Track("", Moves.ScaleY, (0, 1), (1.5f, 1.02f), (3, 1)), new Track(Head, Moves.Angle, (0, 0), (.8f, 2), (2.2f, -2), (3, 0))),
        new Clip("wave", 1.6f, false, new Track(Arm, Moves.Angle, (0, 0), (.3f, 16), (.6f, -8), (.9f, 16), (1.2f, -8), (1.6f, 0))),
        new Clip(
            Ready,
            .3f,
            true,
            new Track("", Moves.Angle, (0, -4), (.15f, -2), (.3f, -4)),
            new Track(Head, Moves.Scale, (0, 1.06f), (.15f, 1.09f), (.3f, 1.06f))),
        new Clip("laugh", 3, false,
            new Track("", Moves.ScaleY, (0, 1), (.3f, .93f), (.6f, 1.04f), (.9f, .93f), (1.2f, 1.04f), (1.5f, .93f), (1.8f, 1.04f), (2.1f, .93f), (3, 1)),
            new Track(Head, Moves.Angle, (0, 0), (.4f, 10), (2.4f, 8), (3, 0))),
        new Clip(Blows, 2.8f, false,
            new Track("", Moves.ScaleX, (0, 1), (1.3f, 1.16f), (SmokesAfter, 1.16f), (1.9f, .94f, Ease.Out), (2.8f, 1)),
            new Track(Head, Moves.Scale, (0, 1), (1.3f, 1.12f), (1.7f, .97f), (2.8f, 1)),
            new Track(Head, Moves.Angle, (0, 0), (1.3f, 13), (1.6f, -9, Ease.Out), (2.3f, -7), (2.8f, 0)),
            new Track(Arm, Moves.Angle, (0, 0), (.6f, 34), (SmokesAfter, 34), (1.8f, -14), (2.8f, 0))),
        new Clip("puff", 2.4f, false,
            new Track(Head, Moves.Angle, (0, 0), (1.2f, 7), (1.5f, -4, Ease.Out), (2.4f, 0)),
            new Track(Arm, Moves.Angle, (0, 0), (.6f, 34), (SmokesAfter, 34), (1.8f, 0))),
        new Clip("throw", 2.2f, false,
            new Track(Arm, Moves.Angle, (0, 0), (1.1f, -35), (1.4f, 40, Ease.Out), (2.2f, 0)),
            new Track("", Moves.Y, (0, 0), (1.1f, 0), (1.4f, 36, Ease.Out), (1.7f, 0, Ease.In))));

    /// <summary>Where hands and mouth are: those of the tycoon from his middle, those of his host from the foot of the figure.</summary>
    private static readonly Vector2 Hand = new(Width / 2 - 20, Height / 2 - 120);
    private static readonly Vector2 HostsHand = new(112, 133);
    private static readonly Vector2 HostsMouth = new(36, 176);

    private static readonly Clip HostThrows = new(Mascot.Throw, 2.2f, false,
        new Track("", Moves.Angle, (0, 0), (1.1f, 7), (1.4f, -9, Ease.Out), (2.2f, 0)),
        new Track("", Moves.Y, (1.1f, 0), (1.4f, 30, Ease.Out), (1.7f, 0, Ease.In)));

    /// <summary>
    /// It bears the same name as the tycoon's own clip, so Blows starts the smoke on either figure.
    /// </summary>
    private static readonly Clip HostBlows = new(Blows, 2.8f, false,
        new Track("", Moves.Angle, (0, 0), (1.3f, 5), (1.7f, -5, Ease.Out), (2.8f, 0)),
        new Track("", Moves.ScaleY, (0, 1), (1.3f, 1.05f), (1.7f, .98f), (2.8f, 1)));

    private readonly Animator _motion;
    private readonly Particles _money;
    private readonly OneShot _breath;
    private readonly SlotStage _stage;
    private readonly G038_SoundSystem _sounds;
    /// <summary>
    /// Filled once with the hosts of the free games' house. A host that is not among them has no
    /// breath here, and looking it up throws.
    /// </summary>
    private readonly Dictionary<Mascot, OneShot> _hostsBreath = [];

    /// <summary>
    /// Empty until Seat has run, so the smoke of the choice may be shown only after that.
    /// </summary>
    private (Animator Motion, OneShot Breath) _host;

    public G038_BillionaireManager(SlotStage stage, G038_SoundSystem sounds)
        : base(new Node(Window(stage.Screen), "tycoon").Stands(new Place(18, 324, Width, Height), new Place(130, 264, Width, Height, 1.06f)))
    {
        (_stage, _sounds) = (stage, sounds);
        (_motion, _breath) = Stand(Node);

        var window = Node.Parent!;
        // Upright the window takes the reels' own place among its siblings; otherwise it takes the
        // place after them. It is set again with each change of form.
        window.OnForm(isUpright => window.SiblingIndex = stage.View.Node.SiblingIndex + (isUpright ? 0 : 1));
        // The money hangs on the screen and not in the tycoon's window, whose mask would cut it
        // off at the edge.
        _money = EffectKit.Fountain(new Node(stage.Screen, "money"), stage.Theme.Own("banknote"), 24, playsAtOnce: false);
        foreach (var host in stage.HouseOf(SlotStage.FreeGames).Hosts)
        {
            // The hosts must know these clips before a throw or smoke is asked of them.
            host.Teach(HostThrows, HostBlows);
            _hostsBreath[host] = Breath(new Node(host.Node, "breath") { Position = HostsMouth });
        }
    }

    /// <summary>The tycoon in the free games' house, who leans on his safe.</summary>
    private Mascot? Host => _stage.Hosts.FirstOrDefault();

    public void ShowBaseBillionaireReadyStart()
    {
        // Repeated calls during one suspense leave the trembling as it is and do not start it
        // again from 0.
        if (!_motion.IsState(Ready))
        {
            PlaySeen(Ready);
        }
    }

    /// <summary>
    /// Only trembling is ended. If a laugh or a throw has taken over meanwhile, it plays on to its
    /// end.
    /// </summary>
    public void ShowBaseBillionaireReadyEnd() => PlayFrom(Ready, Idle);

    public void ShowBaseBillionaireLaugh() => PlaySeen("laugh");

    public void ShowBaseBillionaireThrowMoney()
    {
        // The spot is taken at the call, not when the money flies: the tycoon's hand by default,
        // (80, 15) from his middle, or the host's where one is present.
        var hand = Node.ToWorld(Hand);
        if (Host is { } host)
        {
            host.Play(Mascot.Throw);
            hand = host.Node.ToWorld(HostsHand);
        }
        else
        {
            _motion.Play("throw", 0);
        }

        _sounds.Play(Sound.G038_G020_SE_SantaHoHoHo);
        // The sound waits as long as the money does, so both come as the arm swings forward.
        _sounds.Entry(Sound.G038_SE_JackpotMatch_ThrowCoins).PlayWithDelay(ThrowsAfter);
        _money.Node.WorldPosition = hand;
        Delay(ThrowsAfter, () =>
        {
            // The way to the match has begun, and the money flies before its gate.
            _money.Node.MoveTo(_stage.Screen, true);
            _money.Play();
        });
    }

    public void ShowChooseBillionaireLittleSmoke() => Smoke(_host, "puff");

    public void ShowChooseBillionaireSmoke() => Smoke(_host, Blows);

    public void ShowFreeBillionaireSmoke()
    {
        // With a host present only he moves and breathes; his breath hangs on his own node and
        // goes with him.
        if (Host is { } host)
        {
            host.Play(Blows);
            _hostsBreath[host].Play();
            HearSmoke();
        }
        else
        {
            Smoke((_motion, _breath), Blows);
        }
    }

    /// <summary>Puts the tycoon's twin on the screen of the choice.</summary>
    public void Seat(Node place) => _host = Stand(place);

    /// <summary>
    /// Every 12 seconds he waves if he is idle. A turn that falls into another motion is left out,
    /// not made up for later.
    /// </summary>
    protected override void OnFirstFrame() => Repeat(WavesEvery, WavesEvery, () =>
    {
        if (_motion.IsState(Idle))
        {
            PlaySeen("wave");
        }
    });

    /// <summary>The part of the screen in which the tycoon is seen. Upright he ends behind the lamps, so that he can come close.</summary>
    private static Node Window(Node screen)
    {
        var window = new Node(screen, "tycoon-window").Stands(new Place(0, 0, 1280, 720), new Place(0, 0, 720, 470));
        // The mask attaches itself to the window, so it need not be kept.
        _ = new RectMask(window);
        return window;
    }

    private (Animator Motion, OneShot Breath) Stand(Node on)
    {
        // He turns about the middle of his lower edge, (100, 270), so that leaning and stretching
        // leave his feet in place.
        var motion = new Animator(on.Figure(_stage.Theme.Own("tycoon-figure"), 0, 0, Width).TurnAbout(Width / 2, Height), Motions, Idle);
        // A motion that runs once would leave him without one at its end, and he waves only from
        // idle.
        motion.Ended += _ => motion.Play(Idle, 0);
        return (motion, Breath(on.Box("breath", Width * .6f, Height * .42f, 0, 0)));
    }

    /// <summary>Puffs that leave a mouth.</summary>
    private OneShot Breath(Node mouth)
    {
        var tracks = new List<Track>();
        for (int puff = 0; puff < 5; puff++)
        {
            string name = FormattableString.Invariant($"puff{puff}");
            // The puffs start .14 seconds apart, at 1.45, 1.59, 1.73, 1.87 and 2.01, and each
            // lasts .9. The last is gone at 2.91, just inside the clip's 2.95, so more or slower
            // puffs need a longer clip.
            float at = SmokesAfter + puff * .14f;
            // The node's name is what the tracks below find it by, so both must use the same one.
            _ = new FittedImage(new Node(mouth, name) { SizeDelta = new Vector2(170) }, World.Art[_stage.Theme.Own("smoke")]);
            tracks.Add(new Track(name, Moves.Scale, (at, 0), (at + .9f, 1, Ease.Out)));
            tracks.Add(new Track(name, Moves.X, (at, 0), (at + .9f, 250, Ease.Out)));
            // The remainder spreads the puffs over three heights: -45, 0, 45, then -45 and 0
            // again.
            tracks.Add(new Track(name, Moves.Y, (at, 0), (at + .9f, puff % 3 * 45 - 45, Ease.In)));
            tracks.Add(new Track(name, Moves.Alpha, (at + .5f, 1), (at + .9f, 0)));
        }

        return new OneShot(mouth, new Clip("breath", SmokesAfter + 1.5f, false, [.. tracks]));
    }

    private void Smoke((Animator Motion, OneShot Breath) smoker, string motion)
    {
        smoker.Motion.Play(motion, 0);
        // The breath starts with the motion and needs no delay, because its clip keeps the puffs
        // at size 0 until SmokesAfter.
        smoker.Breath.Play();
        HearSmoke();
    }

    private void HearSmoke() => _sounds.Entry(Sound.G038_SE_Smoking).PlayWithDelay(SmokesAfter);

    /// <summary>Moves the tycoon, unless his host is seen in his place, as in free games.</summary>
    private void PlaySeen(string motion)
    {
        // At rest means the figure is not on show, and the motion is dropped, not kept for his
        // return.
        if (!_stage.IsAtRest(Node))
        {
            _motion.Play(motion, 0);
        }
    }

    private void PlayFrom(string state, string next)
    {
        if (_motion.IsState(state))
        {
            _motion.Play(next, 0);
        }
    }
}
