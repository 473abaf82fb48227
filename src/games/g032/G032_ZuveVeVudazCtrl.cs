/*
 * Plays the cat's moves as key-framed clips on groups of figures. A public move goes through
 * PlayBase or PlayCoin, which lowers a finish flag, hands the figures to Play and answers with a
 * wait on that flag. Play shows the figures, starts the clip by name and raises the flag by a
 * timer. A figure must be taught a clip before it is asked for it. Base is looked up as a move
 * starts, so the scene and the respin flag must be set before the call.
 */
using System.Numerics;
using Sound = Kavora.Games.G032.G032_SoundSystem.Sound;

namespace Kavora.Games.G032;

/// <summary>
/// The cat, who runs ahead to every place. The base figure is whoever has the sword there: at home, on the battlement, or come to visit the
/// respin's treasure. The coin figure is the one that sits there. Each move answers with a wait for its end.
/// </summary>
public sealed class G032_ZuveVeVudazCtrl : Component
{
    private const float Away = 460;
    private const float Across = 1300;
    /// <summary>
    /// The least time for a hop: Hops fits whole hops into a run and stretches them, so 3 seconds
    /// hold 9 hops of .333.
    /// </summary>
    private const float HopTime = .33f;
    /// <summary>
    /// The moment of the cut, shared by the body's and the sword's tracks in Up and by the board's
    /// shake. The swing's sound has a delay of its own and must be moved along by hand.
    /// </summary>
    private const float SlashAfter = 2.42f;

    /// <summary>The last pose stays until the figure is hidden.</summary>
    private const float Held = .1f;

    private const float GuestWidth = 200;

    private static readonly Clip RunOut = Run("tRunOut", 2.333f, 0, Across, Ease.In);
    private static readonly Clip RunOutCoin = Run("tRunOutCoin", 3.067f, -Away, Across, Ease.Linear);
    private static readonly Clip RunIn = Run("tRunIn", 3, -Away, 0);
    private static readonly Clip RunInCoin = Run("tRunInCoin", 1, Away, 0);
    private static readonly Clip RunOutCoinPre = Run("tRunOutCoinPre", .433f, 0, Away);

    /// <summary>Two blows of the elbow against the reels, then a leap; whatever hangs loose comes down with it.</summary>
    private static readonly Clip Drop = new(
        "tDrop",
        2.667f + Held,
        false,
        new Track("", Moves.X, (0, 0), (.5f, -34), (.7f, 34, Ease.In), (.85f, 0), (1, 34, Ease.In), (1.4f, 0)),
        new Track("", Moves.Y, (0, 0), (1.8f, 0), (2.25f, 90, Ease.Out), (2.667f, 0, Ease.In)),
        new Track("", Moves.Angle, (0, 0), (.5f, 12), (.7f, -18, Ease.In), (.85f, 4), (1, -18, Ease.In), (1.4f, 0)));

    /// <summary>The cat comes in, winds up, cuts, leaps for joy with a whirl of the sword, and runs off.</summary>
    private static readonly Clip Up = new(
        "tUp",
        5.667f + Held,
        false,
        new Track("", Moves.X, (0, -Away), (1.2f, 0, Ease.Linear), (5.25f, 0), (5.667f, -Away, Ease.In)),
        new Track("", Moves.Y, [.. Hops(1.2f), (3.2f, 0, Ease.InOut), (3.65f, 70, Ease.Out), (4.1f, 0, Ease.In)]),
        new Track("", Moves.Angle, (0, -9), (1.2f, -9), (1.5f, 0), (2.1f, 16), (2.3f, 19), (SlashAfter, -24, Ease.In), (2.9f, -18), (3.2f, 0), (5.15f, 0), (5.3f, 9)),
        new Track("sword", Moves.Angle, (1.4f, 0), (2.1f, 70), (2.3f, 78), (SlashAfter, -95, Ease.In), (2.9f, -88), (3.2f, 0), (4.1f, -720, Ease.Linear)));

    private readonly SlotStage _stage;
    private readonly G032_GameManager _hub;
    private readonly Mascot[] _home;
    private readonly Mascot[] _fencers;
    private readonly Mascot[] _guests;
    private readonly Mascot[] _sitters;
    private readonly OneShot[] _blows;
    private readonly ScreenShake _reelsShake;
    private readonly ScreenShake _boardShake;

    public G032_ZuveVeVudazCtrl(SlotStage stage, G032_GameManager hub)
        : base(new Node(stage.Screen, "cat"))
    {
        (_stage, _hub) = (stage, hub);
        _home = [StageKit.Mascot(stage.Screen, stage.Theme, "cat", stage.Rows, () => hub.winSymbolSystem.Enabled)];
        _fencers = HostsOf(SlotStage.FreeGames);
        _sitters = HostsOf(SlotStage.Respin);
        _guests = Array.ConvertAll(_sitters, GuestOf);
        Teach(_home, RunIn);
        Teach(_fencers, RunIn, Drop);
        Teach(_guests, Up);
        Teach(_sitters, RunInCoin, RunOutCoinPre);
        Show(_sitters, false);

        // Upright it is not as far to the edge.
        Node.OnForm(isUpright =>
        {
            // Play asks for a clip by name and times its end by the static clip, so the upright
            // run must keep both the name and the seconds of RunOut; the distance alone may
            // differ.
            Teach(_home, isUpright ? Run(RunOut.Name, 2.333f, 0, 440, Ease.In) : RunOut);
            Teach(_fencers, isUpright ? Run(RunOut.Name, 2.333f, 0, 690, Ease.In) : RunOut);
            Teach(_guests, isUpright ? Run(RunOutCoin.Name, 3.067f, -Away, Away, Ease.Linear) : RunOutCoin);
        });
        _blows = Array.ConvertAll(_fencers, fencer => OneShotKit.Flash(fencer.Place, 200, 190, 220, .4f));
        _reelsShake = new ScreenShake(new Node(Node, "reels-shake"), stage.View.Node);
        _boardShake = new ScreenShake(new Node(Node, "board-shake"), hub.winSymbolSystemCR.Node);
    }

    /// <summary>
    /// Base moves share this flag, so let one end before the next starts: the earlier timer would
    /// end the later wait as well.
    /// </summary>
    public bool bBaseAnimFinish { get; private set; } = true;

    public bool bCoinAnimFinish { get; private set; } = true;

    /// <summary>
    /// A stage without a "host" piece means the cat is at home. Play keeps the array it was given,
    /// so a change of scene during a move does not change which figures are hidden at its end.
    /// </summary>
    private Mascot[] Base => _stage.Piece("host") is null ? _home : _hub.bInCoinsRespinGame ? _guests : _fencers;

    /// <summary>The scene has changed, and the cat has still to run in.</summary>
    public void StayOut() => Show(Base, false);

    public Wait SetZuveVeVudazAnim_RunIn() => PlayBase(RunIn, isFinishHide: false);

    public Wait SetZuveVeVudazAnim_RunOut(bool bFreeGame) =>
        PlayBase(RunOut, isFinishHide: true, (bFreeGame ? Sound.G032_LSE_FreeGames_CutScene : Sound.G032_LSE_CoinsRespin_CutScene, 0));

    public Wait SetZuveVeVudazAnim_Drop()
    {
        // Both times match keys in Drop, where the body stands at 34 and tilts by -18, and the
        // delays of the two sounds below. Of the base figures only the fencers are taught Drop.
        foreach (float blow in (float[])[.7f, 1])
        {
            Delay(blow, () =>
            {
                Array.ForEach(_blows, static flash => flash.Play());
                _reelsShake.Shake(.22f, 9);
            });
        }

        return PlayBase(Drop, isFinishHide: false, (Sound.G032_SE_FreeGames_CatElbow, .7f), (Sound.G032_SE_FreeGames_CatElbow2, 1));
    }

    public Wait SetZuveVeVudazAnim_Up()
    {
        Delay(SlashAfter, () => _boardShake.Shake(.3f, 12));
        // The swing is heard .07 seconds before the cut at 2.42, and the steps from 5.25, the key
        // where the cat starts to run off.
        return PlayBase(Up, isFinishHide: true, (Sound.G032_SE_CoinsRespin_SwingSword, 2.35f), (Sound.G032_G020_SE_SantaRun, 5.25f));
    }

    public Wait SetZuveVeVudazAnim_RunOutCoin() =>
        PlayBase(RunOutCoin, isFinishHide: true, (Sound.G032_G020_SE_SantaRun, 0), (Sound.G032_LSE_CoinsRespin_CutScene, .65f));

    public Wait SetCoinZuveVeVudazAnim_RunInCoin() => PlayCoin(RunInCoin, isFinishHide: false);

    public Wait SetCoinZuveVeVudazAnim_RunOutCoinPre() => PlayCoin(RunOutCoinPre, isFinishHide: true);

    /// <summary>
    /// Swaps guest for sitter at once, with no clip, and leaves both finish flags alone.
    /// </summary>
    public void SetCoinZuveVeVudazAnim_WaitCoin()
    {
        Show(_guests, false);
        Show(_sitters, true);
    }

    /// <summary>
    /// The lean follows the direction, -9 towards greater X and 9 towards smaller, and takes .15
    /// seconds at either end. A run must therefore last longer than .3 seconds to keep its keys in
    /// order; the shortest, .433, has them at .15 and .283.
    /// </summary>
    private static Clip Run(string name, float seconds, float from, float to, Ease ease = Ease.InOut) => new(
        name,
        seconds + Held,
        false,
        new Track("", Moves.X, (0, from), (seconds, to, ease)),
        new Track("", Moves.Y, [.. Hops(seconds)]),
        new Track("", Moves.Angle, (0, 0), (.15f, from < to ? -9 : 9), (seconds - .15f, from < to ? -9 : 9), (seconds, 0)));

    private static IEnumerable<KeyPoint> Hops(float seconds)
    {
        // Counting in half hops makes the last key an even one, so the run ends on the ground. For
        // 1.2 seconds, 3.6 is cut to 3 hops: 6 halves of .2 seconds, and seven keys.
        int halves = 2 * Math.Max(1, (int)(seconds / HopTime));
        return Enumerable.Range(0, halves + 1).Select(i => new KeyPoint(seconds * i / halves, i % 2 == 0 ? 0 : 36, i % 2 == 0 ? Ease.In : Ease.Out));
    }

    private static void Teach(Mascot[] figures, params Clip[] moves) => Array.ForEach(figures, figure => figure.Teach(moves));

    private static void Show(Mascot[] figures, bool isSeen) => Array.ForEach(figures, figure => figure.Node.Active = isSeen);

    /// <summary>The figures that wait at a feature's house, one for each form of the screen.</summary>
    private Mascot[] HostsOf(string feature) =>
        [.. new[] { "host", "host-up" }.SelectMany(name => _stage.HouseOf(feature).Piece(name)!.FindAll<Mascot>())];

    /// <summary>The cat as a guest: he stands in the place of who sits there, and looks at the board.</summary>
    private Mascot GuestOf(Mascot sitter)
    {
        var art = World.Art[_stage.Theme.Own("cat")];
        float height = GuestWidth * art.Height / art.Width;
        // Top plus height gives the sitter's own height, so both figures end on the same line
        // whatever the shape of the art.
        var place = sitter.Place.Box("guest", 15, sitter.Node.Size.Y - height, GuestWidth, height).TurnAbout(GuestWidth / 2, height);
        // The place is mirrored rather than the figure, so the clips' path is mirrored with it;
        // turning about the middle keeps the guest on his spot.
        place.Scale = new Vector2(-1, 1);
        var figure = place.Figure(art.Name, 0, 0, GuestWidth).TurnAbout(GuestWidth / 2, height);
        figure.Active = false;
        return new Mascot(figure, art, null);
    }

    private Wait PlayBase(Clip clip, bool isFinishHide, params (Sound Sound, float Delay)[] sounds)
    {
        // Must come before the wait is made, or that would see the true left by the last move and
        // end at once.
        bBaseAnimFinish = false;
        Play(Base, clip, isFinishHide, () => bBaseAnimFinish = true);
        Array.ForEach(sounds, cue => _hub.soundSystem.PlayAudio(cue.Sound, cue.Delay));
        return Wait.Until(() => bBaseAnimFinish);
    }

    private Wait PlayCoin(Clip clip, bool isFinishHide)
    {
        bCoinAnimFinish = false;
        Play(_sitters, clip, isFinishHide, () => bCoinAnimFinish = true);
        return Wait.Until(() => bCoinAnimFinish);
    }

    private void Play(Mascot[] figures, Clip clip, bool isFinishHide, Action end)
    {
        Show(figures, true);
        Array.ForEach(figures, figure => figure.Play(clip.Name));
        // Takes off the Held that each clip has added, so Up ends at 5.667 seconds while its last
        // pose still stands. The figures are hidden before the flag is raised, so whoever waited
        // finds them gone.
        Delay(clip.Seconds - Held, () =>
        {
            Show(figures, !isFinishHide);
            end();
        });
    }
}
