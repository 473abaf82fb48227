using System.Numerics;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>The pixie beside the wheel. She flies in, cheers, and brings the wheel on when it has just missed a great prize.</summary>
public sealed class G033_PixieCtrl : Component
{
    private const string Start = "Start";
    private const string WinWheel = "Win_Wheel";
    private const string WinFg = "Win_FG";
    private const string Special = "Special";
    private const string SpecialSpare = "Special_Spare";

    private const float Width = 240;
    private const float Height = 284;
    private const float PushAfter = 1.1f;
    private const float SpellAfter = 1.4f;
    private const float SpellFlies = .6f;

    private static readonly Clip[] Clips =
    [
        // She tumbles in the air before she stands still.
        new(Start, 1.8f, false,
            new Track("", Moves.Angle, (0, -30), (.5f, 20), (.9f, 380, Ease.InOut), (1.2f, 352), (1.5f, 362), (1.8f, 360)),
            new Track("wings", Moves.ScaleX, Beat(1.8f, 12, .6f))),

        // A somersault with both arms up, twice.
        new(WinWheel, 1.6f, false,
            new Track("", Moves.Y, (0, 0), (.2f, -10), (.5f, 110, Ease.Out), (.8f, 0, Ease.In), (1.1f, 90, Ease.Out), (1.4f, 0, Ease.In)),
            new Track("", Moves.Angle, (.2f, 0), (.8f, -360, Ease.Linear)),
            new Track("wand", Moves.Angle, (0, 0), (.9f, 30), (1.1f, -30), (1.3f, 30), (1.6f, 0)),
            new Track("wings", Moves.ScaleX, Beat(1.6f, 10, .55f))),

        // She draws a circle with her wand and lifts off after it.
        new(WinFg, 1.4f, false,
            new Track("wand", Moves.Angle, (0, 0), (.2f, -40), (.8f, 320, Ease.Linear), (1, 360)),
            new Track("pixie", Moves.Angle, (0, 0), (.3f, 10), (.8f, -10), (1.2f, 0)),
            new Track("", Moves.Y, (.3f, 0), (1, 60, Ease.Out), (1.4f, 40)),
            new Track("", Moves.Scale, (.6f, 1), (1, 1.12f), (1.4f, 1.08f))),

        // Shoulder first, with her whole weight.
        new(Special, 2.2f, false,
            new Track("", Moves.Angle, (0, 0), (.3f, 12), (.9f, -38, Ease.In), (1.7f, -30), (2.2f, 0)),
            new Track("", Moves.ScaleX, (.8f, 1), (PushAfter, .84f), (1.3f, 1.1f), (1.7f, 1)),
            new Track("wings", Moves.ScaleX, Beat(2.2f, 18, .5f))),

        // She winds up her wand and hurls a spell.
        new(SpecialSpare, 2.2f, false,
            new Track("wand", Moves.Angle, (0, 0), (.5f, 60), (.75f, 60), (.9f, -50, Ease.In), (1.4f, -40), (2, 0)),
            new Track("", Moves.Angle, (0, 0), (.5f, 14), (.75f, 16), (.9f, -18, Ease.In), (1.5f, -10), (2, 0)),
            new Track("", Moves.ScaleY, (0, 1), (.6f, .86f), (.9f, 1.12f), (1.4f, 1))),
    ];

    private readonly G033_SoundSystem _sounds;
    private readonly Node _flyer;
    private readonly Mascot _pixie;

    internal G033_PixieCtrl(Node on, SlotTheme theme, G033_SoundSystem sounds)
        : base(new Node(on, "pixie").Stands(new Place(80, 204, Width, Height, .94f), new Place(4, 800, Width, Height, .62f)))
    {
        _sounds = sounds;
        _flyer = new Node(Node, "flyer").Fill();
        EffectKit.Sparks(new Node(_flyer, "dust"), 14, new Vector2(16, 38), new Vector2(30, 110), new Vector2(Width, Height));
        var figure = _flyer.Figure(theme.Own("sprigglet-figure"), 0, 0, Width);
        figure.TurnAbout(Width / 2, Height * .6f);
        _pixie = new Mascot(figure, World.Art[theme.Own("sprigglet-figure")], null);
        _pixie.Teach(Clips);
    }

    public bool bPlayFinish => _pixie.IsCalm;

    public void InitPixie() => _flyer.Active = false;

    public IEnumerator<Wait> ShowPixieStart()
    {
        (_flyer.Active, _flyer.Shift) = (true, new Vector2(-420, 420));
        World.Tweens.Shift(_flyer, Vector2.Zero, 1.2f).Eased(Ease.OutBack);
        _sounds.Play(Sound.G033_SE_ButterflyFly);
        _sounds.PlayAudio(Sound.G033_G021_SE_PixieAppearEffect, .5f);
        _sounds.PlayAudio(Sound.G033_SE_YounggirLaugh, 1.55f);
        _pixie.Play(Start);
        yield return 1.8f;
    }

    public IEnumerator<Wait> ShowPixieWinJP()
    {
        _sounds.PlayAudio(Sound.G033_SE_YounggirLaugh, .5f);
        _flyer.Active = true;
        _pixie.Play(WinWheel);
        yield return 1.6f;
    }

    public void ShowPixieWinFG()
    {
        _sounds.PlayAudio(Sound.G033_SE_YounggirLaugh, .25f);
        _flyer.Active = true;
        _pixie.Play(WinFg);
    }

    /// <summary>The pixie flies to the wheel and pushes it. The task ends when she touches it; she flies back by herself.</summary>
    /// <param name="rim">Where she touches it.</param>
    public IEnumerator<Wait> ShowPixieSpecial(Vector2 rim)
    {
        _pixie.Play(Special);
        World.Tweens.MoveWorld(_flyer, rim, PushAfter).Eased(Ease.InBack);
        yield return PushAfter;
        World.Tweens.Move(_flyer, Vector2.Zero, 1).Eased(Ease.InOut).After(.5f);
    }

    /// <summary>The pixie throws a spell at the wheel. The task ends when it strikes.</summary>
    public IEnumerator<Wait> ShowPixieSpecialSpare(Vector2 rim)
    {
        _pixie.Play(SpecialSpare);
        yield return SpellAfter - SpellFlies;
        var wand = _flyer.ToWorld(new Vector2(Width * .4f, 0));
        ThrowKit.Throw(Node.Parent!, World.Art["kit/sparkle"], 190, wand, rim, SpellFlies);
        yield return SpellFlies;
    }

    private static KeyPoint[] Beat(float seconds, int times, float folded) =>
        [.. Enumerable.Range(0, times + 1).Select(i => new KeyPoint(seconds * i / times, i % 2 == 0 ? 1 : folded))];
}
