using System.Numerics;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>The pixie beside the wheel. She flies in, cheers, and gives the wheel a push when it has just missed a great prize.</summary>
public sealed class G033_PixieCtrl : Component
{
    private const float Width = 240;
    private const float Height = 284;
    private const float CheerTime = 1.6f;

    private readonly G033_SoundSystem _sounds;
    private readonly Node _flyer;
    private bool _cheers;

    internal G033_PixieCtrl(Node on, SlotTheme theme, G033_SoundSystem sounds)
        : base(new Node(on, "pixie").Stands(new Place(110, 300, Width, Height), new Place(0, 776, Width, Height, .66f)))
    {
        _sounds = sounds;
        _flyer = new Node(Node, "flyer").Fill();
        EffectKit.Sparks(new Node(_flyer, "dust"), 14, new Vector2(16, 38), new Vector2(30, 110), new Vector2(Width, Height));
        var figure = _flyer.Figure(theme.Own("sprigglet-figure"), 0, 0, Width);
        figure.TurnAbout(Width / 2, Height);
        _ = new Mascot(figure, World.Art[theme.Own("sprigglet-figure")], () => _cheers);
    }

    public void InitPixie(bool isThere) => _flyer.Active = isThere;

    public IEnumerator<Wait> ShowPixieStart()
    {
        (_flyer.Active, _flyer.Shift) = (true, new Vector2(-420, 420));
        World.Tweens.Shift(_flyer, Vector2.Zero, 1.2f).Eased(Ease.OutBack);
        _sounds.Play(Sound.G033_SE_ButterflyFly);
        _sounds.PlayAudio(Sound.G033_G021_SE_PixieAppearEffect, .5f);
        _sounds.PlayAudio(Sound.G033_SE_YounggirLaugh, 1.55f);
        yield return GameWait.Seconds(1.8f);
    }

    public IEnumerator<Wait> ShowPixieWin(float laughsAfter)
    {
        _cheers = true;
        _sounds.PlayAudio(Sound.G033_SE_YounggirLaugh, laughsAfter);
        yield return GameWait.Seconds(CheerTime);
        _cheers = false;
    }

    /// <summary>Ends at the moment when she touches the rim; she flies back by herself.</summary>
    public IEnumerator<Wait> ShowPixieSpecial(Vector2 rim, float seconds)
    {
        World.Tweens.MoveWorld(_flyer, rim, seconds).Eased(Ease.InBack);
        yield return GameWait.Seconds(seconds);
        _flyer.Bump(1.2f);
        World.Tweens.Move(_flyer, Vector2.Zero, 1).Eased(Ease.InOut);
    }
}
