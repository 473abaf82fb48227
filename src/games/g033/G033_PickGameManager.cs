/*
 * Runs the mushroom bonus from the field to the final payment. ShowAllCollectImmediately must come
 * first: it sets the rungs and replays earlier picks without their animations. Each new pick then
 * goes through ShowCollect, which uncovers it and branches by symbol, and ShowCollectFinish pays
 * the rung where the marker ended. The list of found symbols is the shared state: the counters and
 * the lit skulls are worked out from it, so a find must be added before they are drawn.
 * Butterflies and the finish share Pay, which counts the prize up in the bottom bar.
 */
using System.Numerics;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>Plays what is found under the mushrooms: butterflies win a rung, level-ups raise the marker, and the second skull ends it all.</summary>
public sealed class G033_PickGameManager : Component
{
    /// <summary>
    /// These two are the figures the counters start from; ShowCounts takes the finds away, so one
    /// butterfly found leaves 3 on its sign.
    /// </summary>
    private const int MaxCountButterfly = 4;
    private const int MaxCountLevelup = 9;
    private const float RevealTime = 1.333f;
    private const float FlyTime = .6f;
    private const float Flown = 110;

    private static readonly Color Dim = Color.Hex(0xB8A0D8, .3f);

    /// <summary>
    /// The clip names are the motions that ShowButterfly and ShowSkull pass to Fly, so renaming one
    /// means changing its caller too.
    /// </summary>
    private static readonly ClipSet Flying = new(
        "find",
        new Clip("butterfly", .3f, true,
            new Track("wing-l", Moves.ScaleX, (0, 1), (.15f, .3f), (.3f, 1)),
            new Track("wing-r", Moves.ScaleX, (0, 1), (.15f, .3f), (.3f, 1)),
            new Track("", Moves.Angle, (0, -8), (.15f, 8), (.3f, -8))),
        new Clip("skull", .5f, true, new Track("", Moves.Angle, (0, 0), (.5f, -360, Ease.Linear))));

    private readonly G033_GameManager _hub;
    private readonly PrizeTree _tree;

    /// <summary>The rungs that are seen beside the shut gate; each half of it has all.</summary>
    private readonly List<PrizeRungs> _rungsOfGate = [];

    private readonly Label _butterflies;
    private readonly Label _levelUps;
    private readonly Image[] _skulls;
    private readonly OneShot _ending;
    private readonly OneShot _top;
    private readonly Node _confetti;
    private readonly List<int> _found = [];
    private IList<Gs.Prize> _rungs = [];

    internal G033_PickGameManager(Node stage, House house, G033_GameManager hub)
        : base(stage)
    {
        _hub = hub;
        var theme = house.Stage.Theme;
        _tree = new PrizeTree(new PrizeRungs(stage, theme), theme);
        // The house calls this with a node to furnish, and the rungs built there are kept so that
        // Tell can fill them.
        house.Furnish = on => _rungsOfGate.Add(new PrizeRungs(on, theme));
        Mushrooms = new Mushrooms(stage, theme);
        BarKit.Field(stage, 0, 0, 272, 36).Stands(new Place(92, 58, 272, 36), new Place(346, 122, 364, 50))
            .TextInside("", new TextLook(23, Edge: 5)).Says("g033_pays_rung");
        _butterflies = Counter(0, WoodSymbols.Butterfly);
        _levelUps = Counter(1, WoodSymbols.LevelUp);
        var skulls = Sign(2, "g033_skulls", 124);
        // The pictures are 54 wide and begin at 8 and 64, so the second ends at 118, just short of
        // the words at 124. The length of this array is also the number of skulls that ends the
        // bonus.
        _skulls = [.. Enumerable.Range(0, 2).Select(slot => skulls.Picture(WoodSymbols.PictureOf(WoodSymbols.Skull), 8 + slot * 56, 2, 54))];
        _confetti = new Node(stage, "top-confetti") { Active = false }.Fill();
        EffectKit.Confetti(_confetti, 0, 60, 1280, 640, 50);
        _top = CaptionKit.Caption(stage, "g033_top", theme.Own("sprigglet-figure"), 2.6f);
        _ending = CaptionKit.Caption(stage, "g033_end", WoodSymbols.PictureOf(WoodSymbols.Skull), 4);
    }

    internal Mushrooms Mushrooms { get; }

    private G033_SoundSystem Sounds => _hub.soundSystem;

    /// <summary>
    /// Counted afresh from the finds, so it already includes a skull whose flight has not ended.
    /// </summary>
    private int SkullCount => _found.Count(find => find == WoodSymbols.Skull);

    /// <summary>The prizes are told before the gate shuts.</summary>
    public void Tell(Gs.G033WheelStepInfo info) => _rungsOfGate.ForEach(rungs => rungs.Show(info.Step.PrizeList.Select(CoinsOf)));

    /// <summary>The field as these picks have left it.</summary>
    public void ShowAllCollectImmediately(Gs.G033WheelStepInfo info, IEnumerable<int> picks)
    {
        // Every later search for a butterfly's rung uses this list; while it is empty, IndexOf
        // gives -1.
        _rungs = info.Step.PrizeList;
        _found.Clear();
        _confetti.Active = false;
        _tree.InitPrize(_rungs.Select(CoinsOf));
        Mushrooms.Init();
        // The first pick belongs to the first prize and so on. Zip stops at the shorter list, so a
        // pick without a prize stays covered.
        foreach (var (place, prize) in picks.Zip(info.GetPrizeList))
        {
            _found.Add(WoodSymbols.Of(prize));
            Mushrooms.Uncover(place, prize, false);
            if (_found[^1] == WoodSymbols.Butterfly)
            {
                _tree.Win(_rungs.IndexOf(prize));
            }
            else if (_found[^1] == WoodSymbols.LevelUp)
            {
                _tree.Climb(false);
            }
        }

        ShowCounts();
    }

    public IEnumerator<Wait> ShowCollect(int iClickIndex, Gs.Prize prize)
    {
        int symbol = WoodSymbols.Of(prize);
        var find = Mushrooms.Uncover(iClickIndex, prize, true);
        // Added before the branch below, because ShowSkull picks its slot from the count and
        // ShowCounts reads the same list.
        _found.Add(symbol);
        Sounds.Play(symbol == WoodSymbols.Skull ? Sound.G033_SE_RevealSkull : Sound.G033_G022_SE_RevealReward);
        yield return RevealTime;
        // Whatever is neither skull nor level-up is treated as a butterfly, so its prize has to be
        // among the rungs.
        yield return Wait.For(symbol switch
        {
            WoodSymbols.Skull => ShowSkull(find),
            WoodSymbols.LevelUp => ShowLevelUp(),
            _ => ShowButterfly(find, prize),
        });
    }

    /// <summary>Pays the marker's rung.</summary>
    public IEnumerator<Wait> ShowCollectFinish(Gs.G033WheelStepInfo info)
    {
        // The tolls are played only when the skulls have ended the bonus; a finish with fewer
        // skulls goes straight on to the marker's rung.
        if (info.DeadCount >= _skulls.Length)
        {
            _ending.Play();
            for (int toll = 0; toll < 3; toll++)
            {
                Sounds.Play(Sound.G033_SE_EndBonus);
                Array.ForEach(_skulls, skull => skull.Node.Bump(1.4f, .6f));
                yield return 1;
            }
        }

        // The last index is the top: with five rungs, NowIdx 4 sets off the confetti, which stays
        // on until the field is next set up.
        if (info.NowIdx >= _rungs.Count - 1)
        {
            _tree.ShowTopWin();
            _top.Play();
            _confetti.Active = true;
            Sounds.Play(Sound.G033_SE_Highest);
        }

        Sounds.Play(Sound.G033_SE_YounggirLaugh);
        yield return Wait.For(Cheer());
        _tree.Light(info.NowIdx);
        yield return Wait.For(Pay(info.NowIdx, info.NowPrize));
        yield return .6f;
    }

    private static decimal CoinsOf(Gs.Prize prize) => ServerNumber.Decimal(prize.Coins.Coin);

    private Label Counter(int place, int symbol)
    {
        var sign = Sign(place, "g033_hidden", 116);
        sign.Picture(WoodSymbols.PictureOf(symbol), 8, 1, 56);
        return sign.Text("", 90, 29, new TextLook(40, Face.Gold, 7));
    }

    /// <param name="words">Where its words begin.</param>
    private Node Sign(int place, string caption, float words)
    {
        // The wide layout sets the signs side by side, 296 apart for a width of 286, which leaves
        // gaps of 10. The other layout stacks them 82 apart.
        const float Width = 286;
        var sign = BarKit.Field(Node, 0, 0, Width, 58).Stands(new Place(386 + place * 296, 59, Width, 58), new Place(346, 180 + place * 82, Width, 58, 1.27f));
        sign.Text("", words, 29, new TextLook(24, Edge: 5), Align.Left, Width - words - 12).Says(caption);
        return sign;
    }

    private void ShowCounts()
    {
        _butterflies.Set(MaxCountButterfly - _found.Count(find => find == WoodSymbols.Butterfly));
        _levelUps.Set(MaxCountLevelup - _found.Count(find => find == WoodSymbols.LevelUp));
        foreach (var (slot, skull) in _skulls.Index())
        {
            // With one skull found, slot 0 is white and slot 1 stays dim.
            skull.Color = slot < SkullCount ? Color.White : Dim;
        }
    }

    private IEnumerator<Wait> ShowSkull(Node find)
    {
        // The new skull is already counted, so the first one flies to slot 0 and the second to
        // slot 1.
        var slot = _skulls[SkullCount - 1].Node;
        find.Bump(1.2f, .2f);
        yield return .2f;
        Sounds.Play(Sound.G033_SE_SkullFly);
        yield return Wait.For(Fly(WoodSymbols.PictureOf(WoodSymbols.Skull), "skull", find, slot, isStraight: true));
        // Held back until the flight is over, so that the slot lights up as the skull arrives.
        ShowCounts();
        slot.Bump(1.6f);
    }

    /// <summary>
    /// Not an iterator: the counter, the sound and the climb happen as soon as it is called, and
    /// only the cheering is left to wait for.
    /// </summary>
    private IEnumerator<Wait> ShowLevelUp()
    {
        ShowCounts();
        Sounds.Play(Sound.G033_SE_Jump);
        _tree.Climb(true);
        return Cheer();
    }

    private IEnumerator<Wait> ShowButterfly(Node find, Gs.Prize prize)
    {
        int rung = _rungs.IndexOf(prize);
        ShowCounts();
        find.Pulse(1.2f, .3f);
        yield return Wait.For(_tree.RunLight(rung, () => Sounds.Play(Sound.G033_G021_SE_LightFrame)));
        find.Calm();
        Sounds.Play(Sound.G033_SE_ButterflyFly);
        yield return Wait.For(Fly(WoodSymbols.PictureOf(WoodSymbols.Butterfly), "butterfly", find, _tree.RungAt(rung)));
        Sounds.Play(Sound.G033_G021_SE_ButterflyStop);
        _tree.Land(rung);
        yield return .2f;
        yield return Wait.For(Pay(rung, prize));
        _tree.Paint();
    }

    private IEnumerator<Wait> Cheer()
    {
        _tree.Cheers = true;
        yield return 1.5f;
        _tree.Cheers = false;
    }

    /// <summary>Light flies from the rung to the bar, where the prize goes on top of what is still counting.</summary>
    private IEnumerator<Wait> Pay(int rung, Gs.Prize prize)
    {
        var bar = _hub.barBottomGame;
        _tree.RungAt(rung).Bump(1.12f);
        yield return Wait.For(Fly("kit/coin", "", _tree.RungAt(rung), bar.m_unaTotalWin.Node));
        yield return .2f;
        Sounds.Play(Sound.G033_LSE_WinningsLow);
        // The bar works out how long the count lasts from the size of this prize alone. Pay does
        // not wait for the count, so the next pick can begin while the money still rolls.
        float seconds = bar.CheckWinNumRollingTimes(CoinsOf(prize), bBig: false);
        bar.RollBotBarMoney(bar.GetBotBarCurrentMoney(), bar.m_decShowWinNum + CoinsOf(prize), bBig: false, seconds, EndCount, bOpenRollImmediatelyBtn: false);
    }

    /// <summary>
    /// Handed to the bar as the callback of the count, to swap the counting sound for its closing
    /// one.
    /// </summary>
    private void EndCount()
    {
        Sounds.Stop(Sound.G033_LSE_WinningsLow);
        Sounds.Play(Sound.G033_SE_WinningsLow_Stop);
    }

    /// <summary>Sends a picture off, in a bow unless it goes straight; ends when it has arrived.</summary>
    private IEnumerator<Wait> Fly(string picture, string motion, Node from, Node to, bool isStraight = false)
    {
        // Both ends are read once at the start, so the flight does not follow a node that moves
        // later.
        var (start, end) = (from.WorldPosition, to.WorldPosition);
        var flyer = new Node(_hub.tipManager.Node, "find") { WorldPosition = start };
        EffectKit.Sparks(new Node(flyer, "trail"), 40, new Vector2(18, 44), new Vector2(40, 160));
        var figure = flyer.Figure(picture, -Flown / 2, -Flown / 2, Flown);
        if (motion.Length > 0)
        {
            _ = new Animator(figure, Flying, motion);
        }

        float way = 0;
        // The tween runs from 0 to 1 evenly, so the bow gets its shape from Move alone. The flyer
        // is destroyed on arrival, and the wait below lasts just as long.
        World.Tweens.To(() => way, Move, 1, FlyTime, flyer).Eased(Ease.Linear).OnComplete(flyer.Destroy);
        yield return FlyTime;

        void Move(float part)
        {
            way = part;
            // Across, the way is even; up or down, it follows a quarter circle. At half time a
            // bowed flight has covered .5 of the width but only about .13 of the height, and both
            // reach 1 together.
            flyer.WorldPosition = start + (end - start) * new Vector2(part, isStraight ? part : 1 - MathF.Sqrt(1 - part * part));
            // Shrinks from 1.2 to .62 on the way, towards the size of its target.
            flyer.Scale = new Vector2(1.2f - .58f * part);
        }
    }
}
