/*
 * Builds the scenery of growing reels once, in the constructor, and plays it on demand.
 * ShowLongSymbol switches the wolf on the first reel and picks his motion, ShowBuildEffect plays
 * the dust of the building site, and ShowHouse puts up a house and brings out a pig for each of
 * its levels. BlowAwayHouse sends the house and the visible pigs off and leaves them hidden and at
 * rest, ready for the next ShowHouse. Callbacks given to the frame's GivesWay fit the wolf and the
 * yard to the layout.
 */
using System.Numerics;
using Sound = Kavora.Games.G026.G026_SoundSystem.Sound;

namespace Kavora.Games.G026;

/// <summary>The live wolf on the first reel, the building site and the pigs' house.</summary>
public sealed partial class G026_ReelFaceTransfrom
{
    private const string Still = "still";
    private const string Start = "start";
    private const string Loop = "loop";
    private const string Blow01 = "blow-1";
    private const string Blow02 = "blow-2";
    private const string Blow02Fast = "blow-2-fast";
    private const string BreathLoop = "breath";
    private const float StartTime = .6f;
    /// <summary>
    /// Each blow's length is used twice, for its clip and for the last keys of Breath. The moments
    /// given to Breath must rise: here they are .7, .85, 1.4 and 1.9.
    /// </summary>
    private const float Blow01Time = 1.9f;
    private const float Blow02Time = 2.4f;
    private const float Blow02FastTime = 1.1f;
    private const int Gusts = 7;

    /// <summary>
    /// Each track ends on the value it began with, so that one motion can follow another, or a loop
    /// itself, without a jump.
    /// </summary>
    private static readonly ClipSet WolfMotions = new(
        "wolf",
        new Clip(Still, 1, true),
        new Clip(Start, StartTime, false,
            new Track("", Moves.ScaleX, (0, 1), (.15f, 1.16f), (.35f, .94f), (StartTime, 1)),
            new Track("", Moves.ScaleY, (0, 1), (.15f, .9f), (.35f, 1.05f), (StartTime, 1)),
            new Track("head", Moves.Angle, (.1f, 0), (.25f, -12), (.45f, 12), (StartTime, 0))),
        new Clip(Loop, 1, true,
            new Track("tail", Moves.Angle, (0, 0), (.25f, 14), (.75f, -14), (1, 0)),
            new Track("arms", Moves.Angle, (0, 0), (.25f, 4), (.75f, -4), (1, 0)),
            new Track("head", Moves.Angle, (0, 0), (.5f, 5), (1, 0))),
        new Clip(Blow01, Blow01Time, false, Breath(.7f, 1.4f, Blow01Time, 1.5f)),
        new Clip(Blow02, Blow02Time, false, Breath(.3f, 1.9f, Blow02Time, 1.65f)),
        new Clip(Blow02Fast, Blow02FastTime, false, Breath(.2f, .7f, Blow02FastTime, 1.35f)),
        new Clip(BreathLoop, 2.4f, true,
            new Track("trunk", Moves.ScaleX, (0, 1), (1.2f, 1.07f), (2.4f, 1)),
            new Track("head", Moves.Angle, (0, 0), (.6f, 3), (1.8f, -3), (2.4f, 0)),
            new Track("tail", Moves.Angle, (0, 0), (.6f, 8), (1.8f, -8), (2.4f, 0))));

    /// <summary>
    /// Holds the glowing ground and the wolf, so that switching this one node shows or hides both.
    /// </summary>
    private readonly Node _objExtraReelSymbolBgSprite;
    private readonly Animator _animExtraReelSymbol;
    private readonly Image _animHouse;
    /// <summary>
    /// In the order they come out: a house of level 2 brings the first two.
    /// </summary>
    private readonly Node[] _pigs;
    private readonly OneShot _site;
    private readonly OneShot _superSite;
    private readonly OneShot _gusts;

    /// <param name="screen">Over the reels, below the bars.</param>
    public G026_ReelFaceTransfrom(Node screen, G026_GameManager hub, G026_ReelFrame frame)
        : base(new Node(screen, "growth").Fill())
    {
        (_hub, _frame) = (hub, frame);
        // Copies each reel's list of faces as it is now, by reel and then by face, so the reels
        // must have their faces before this object is made.
        _faces = [.. hub.reelMgr.m_vecReel.Select(reel => reel.m_vecReelFace.ToArray())];
        var theme = hub.Stage.Theme;
        _objExtraReelSymbolBgSprite = new Node(frame.FirstReel, "long-symbol") { Active = false }.Fill();
        _ = new GradientBox(_objExtraReelSymbolBgSprite, Color.Hex(0xFFD75E), Color.Hex(0xD9420A));
        EffectKit.WinBeams(new Node(_objExtraReelSymbolBgSprite, "light"), 0, 0, 420, .5f);
        _animExtraReelSymbol = AddWolf(theme);

        // The pigs build where one of them waits beside the reels, upright above them. In free games he is not in their way there.
        var yard = new Node(Node, "yard");
        var free = hub.Stage.HouseOf(SlotStage.FreeGames);
        // House and pigs hang on the yard, so one Put moves and scales them all. Upright, the
        // place depends on whether the free games' house stands when the callback runs, not when
        // it is registered.
        frame.GivesWay((_, isUpright) => yard.Put(
            !isUpright ? new Place(1110, 232, 0, 0) : free.Stands ? new Place(556, 261, 0, 0, .875f) : new Place(420, 282, 0, 0, .76f)));
        // The first picture only gives the image something to hold; ShowHouse sets the one for the
        // level each time.
        _animHouse = new FittedImage(new Node(yard, "house") { Active = false }.At(0, 0, 168, 168), World.Art[theme.Own("house-1")]);
        _pigs = [.. ((string[])["pig-farmer", "pig-woodman", "pig-mason"]).Select((pig, place) => AddPig(yard, theme, pig, place))];
        (_site, _superSite) = (AddSite(theme, 1), AddSite(theme, 2));
        _gusts = AddGusts(theme);
    }

    /// <summary>How the wolf blows: he fills his chest until one moment, and bends forward as long as he blows.</summary>
    private static Track[] Breath(float full, float empty, float end, float chest) =>
    [
        new("trunk", Moves.ScaleX, (0, 1), (full, chest), (full + .15f, 1.1f), (empty, .86f), (end, 1)),
        new("head", Moves.Angle, (0, 0), (full, 18), (full + .15f, -16, Ease.OutBack), (empty, -12), (end, 0)),
        new("head", Moves.ScaleX, (0, 1), (full, .92f), (full + .15f, 1.2f), (empty, 1.12f), (end, 1)),
        new("arms", Moves.Angle, (0, 0), (full, -8), (full + .15f, 10), (empty, 8), (end, 0)),
        new("still", Moves.ScaleY, (full, 1), (full + .15f, 1.3f), (empty, 1.3f), (end, 1)),
        new("", Moves.Angle, (0, 0), (full, 5), (full + .15f, -6), (empty, -5), (end, 0)),
    ];

    /// <summary>Adds the wolf on the first reel. He grows with it, and leaves it a little on both sides.</summary>
    private Animator AddWolf(SlotTheme theme)
    {
        const float Width = 100;
        const float Tallest = 580;
        var holder = new Node(_objExtraReelSymbolBgSprite, "holder");
        var wolf = holder.Figure(theme.Own("wolf-tall"), -Width / 2, -3 * Width, Width);
        // He turns and stretches about the middle of his lower edge, so his feet stay in place
        // while he leans and blows.
        wolf.TurnAbout(Width / 2, 3 * Width);
        _frame.GivesWay((_, _) =>
        {
            // The holder goes to the foot of the reel, and the wolf is scaled from his own height
            // of 300. A reel 450 high gives 1.5; from 580 on he stays at about 1.93 and grows no
            // further.
            float height = _frame.FirstReel.SizeDelta.Y;
            holder.Position = new Vector2(0, -height / 2);
            holder.Scale = new Vector2(Math.Min(height, Tallest) / (3 * Width));
        });
        return new Animator(wolf, WolfMotions);
    }

    private Node AddPig(Node yard, SlotTheme theme, string picture, int place)
    {
        // The pigs stand 56 apart but are 62 wide, so neighbours overlap by 6: they begin at -6,
        // 50 and 106.
        var pig = new Node(yard, picture) { Active = false }.At(-6 + 56 * place, 110, 62, 62);
        _ = new FittedImage(pig, World.Art[theme.Own(picture)]);
        return pig;
    }

    /// <summary>The place where the pigs build: a trowel beats in a cloud of dust, and in super free games there is more of that.</summary>
    private OneShot AddSite(SlotTheme theme, int clouds)
    {
        const float Seconds = 1.7f;
        var site = new Node(Node, "building").Stands(new Place(690, 330, 0, 0), new Place(360, 690, 0, 0));
        for (int cloud = 0; cloud < clouds; cloud++)
        {
            // Each further cloud lies 40 lower and 240 wider: the first covers a width of 420, the
            // second 660.
            _ = new Particles(new Node(site, "smoke") { Position = new Vector2(0, -60 - 40 * cloud) }, new ParticleLook
            {
                Picture = theme.Own("smoke"),
                PerSecond = 26,
                Loops = true,
                Life = .9f,
                Size = new Vector2(70, 190),
                Speed = new Vector2(60, 260),
                Spread = 180,
                Direction = 90,
                Area = new Vector2(420 + 240 * cloud, 60),
                Color = Color.White.Fade(.8f),
            });
        }

        EffectKit.Sparks(new Node(site, "dust"), 60, new Vector2(30, 70), new Vector2(300, 700));
        site.Picture(theme.Own("trowel"), -130, -130, 260);
        // The trowel has shrunk to nothing at .9 seconds, while the site stays until 1.3 and then
        // fades, so that the dust outlasts the work.
        return new OneShot(site, new Clip(
            "build",
            Seconds,
            false,
            new Track("", Moves.Alpha, (0, 0), (.15f, 1), (1.3f, 1), (Seconds, 0)),
            new Track("trowel", Moves.Angle, (0, 0), (.15f, 25), (.25f, -12), (.4f, 25), (.5f, -12), (.65f, 25), (.75f, 0)),
            new Track("trowel", Moves.Scale, (0, 1), (.7f, 1), (.9f, 0))));
    }

    /// <summary>Adds the gusts that cross all reels, from the wolf's mouth to the house.</summary>
    private OneShot AddGusts(SlotTheme theme)
    {
        const float Time = 1.5f;
        var wind = new Node(Node, "gusts").Stands(new Place(360, 300, 0, 0), new Place(70, 640, 0, 0, .7f));
        var tracks = new List<Track>();
        for (int i = 0; i < Gusts; i++)
        {
            // Multiplying by 3 modulo 7 keeps the gusts from starting in a row from top to bottom:
            // they start at 0, .24, .48, .16, .4, .08 and .32 seconds. The last one ends at 1.38,
            // within the clip's 1.5.
            float late = i * 3 % Gusts * .08f;
            string name = FormattableString.Invariant($"gust{i}");
            wind.Picture(theme.Own("gust"), -100, -300 + i * 85, 240).Node.Name = name;
            tracks.Add(new Track(name, Moves.X, (0, 0), (late, 0), (late + .9f, 980, Ease.Linear)));
            tracks.Add(new Track(name, Moves.Scale, (late, .5f), (late + .9f, 1.4f, Ease.Linear)));
            // The gust stays unseen until its own start, or it would hang in the air at the wolf's
            // mouth while it waits.
            tracks.Add(new Track(name, Moves.Alpha, (0, 0), (late, 0), (late + .12f, 1), (late + .65f, 1), (late + .9f, 0)));
        }

        return new OneShot(wind, new Clip("blow", Time, false, [.. tracks]));
    }

    /// <summary>The wolf comes alive on the first reel; no motion takes him away.</summary>
    private void ShowLongSymbol(string? motion)
    {
        _objExtraReelSymbolBgSprite.Active = motion is not null;
        if (motion is not null)
        {
            // A motion moves only some parts of him. Without the rest, a blow that was cut short
            // would leave his chest swollen during the loop, which has no track for the trunk.
            _animExtraReelSymbol.ToRest();
            _animExtraReelSymbol.Play(motion, 0);
        }
    }

    private void ShowBuildEffect(Gs.EnumGameType rGameType) => (rGameType == Gs.EnumGameType.GameSuperfree ? _superSite : _site).Play();

    /// <summary>Straw for one row, sticks for two or three, and bricks for more and in super free games.</summary>
    private void ShowHouse(int rOpenAmount, Gs.EnumGameType rGameType)
    {
        // Whole division makes the steps: 1 gives 1 / 2 + 1 = 1, 2 and 3 give 2, and 4 gives 3,
        // where the minimum holds all taller reels.
        int level = rGameType == Gs.EnumGameType.GameSuperfree ? 3 : Math.Min(3, rOpenAmount / 2 + 1);
        var house = _animHouse.Node;
        _animHouse.Picture = World.Art[_hub.Stage.Theme.Own(FormattableString.Invariant($"house-{level}"))];
        // A house still flying from BlowAwayHouse would go on moving under the new picture, so its
        // tweens are stopped before it is put back to rest.
        World.Tweens.Kill(house);
        house.Rest();
        house.PopIn(.4f);
        // Runs beside the caller, who doesn't wait for the pigs.
        Run(ShowHouseSound(level));
    }

    /// <summary>A pig looks out and squeals for each level of the house.</summary>
    private IEnumerator<Wait> ShowHouseSound(int rTime)
    {
        Sounds.Play(Sound.G026_SE_ReelGrowOut_House);
        yield return 1.1f;
        // The level is used as a count of pigs, so it must not exceed their number. They come out
        // at about 1.3, 1.5 and 1.7 seconds after the house's sound.
        foreach (var pig in _pigs[..rTime])
        {
            yield return .2f;
            pig.PopIn();
            Sounds.Play(Sound.G026_SE_ReelGrowOut_Pig);
        }
    }

    private void BlowAwayHouse()
    {
        const float Time = .7f;
        // The house comes first as place 0, and the pigs that are out follow from 1. Pigs that
        // never came out are passed over.
        foreach (var (place, thing) in _pigs.Where(pig => pig.Active).Prepend(_animHouse.Node).Index())
        {
            World.Tweens.To(() => thing.Tilt, value => thing.Tilt = value, -720, Time, thing).Eased(Ease.Linear);
            // Each place flies less far, so that they spread: the house is shifted by (800, 800),
            // the first pig by (740, 680) and the third by (620, 440).
            World.Tweens.Shift(thing, new Vector2(800 - 60 * place, 800 - 120 * place), Time).Eased(Ease.Linear).OnComplete(() =>
            {
                // Hidden first and then put back, so that it isn't seen at its old place again.
                thing.Active = false;
                thing.Rest();
            });
        }
    }
}
