namespace Kavora.Client;

/// <summary>Lets the player feel that a reel may complete something big: a burning frame and a sound as long as it runs on.</summary>
public sealed class ReelSuspense
{
    private const float Pulse = .25f;
    private const float Dim = .6f;

    private readonly ReelsView _view;
    private readonly SoundSource _sound;

    /// <param name="sound">Where it has a short form, that one is heard: a held reel lands after two seconds.</param>
    public ReelSuspense(ReelsView view, SoundSource sound)
    {
        (_view, _sound) = (view, sound);
        if ($"{sound.Clip?.Name}-short" is var shorter && sound.World.Sounds.Has(shorter))
        {
            sound.Clip = sound.World.Sounds[shorter];
        }
    }

    /// <summary>What burns round the reel; a machine that waits for different things tells them apart by it.</summary>
    public string Frame { get; init; } = "slot-kit/focus-frame";

    /// <summary>The sound of the suspense ends with the reel, also when the player lands that early; otherwise it plays out.</summary>
    public bool SoundEndsWithReel { get; set; }

    public void Begin(int reel)
    {
        var frame = _view.FocusFrames[reel];
        frame.Get<Image>()!.Picture = frame.World.Art[Frame];
        frame.Active = true;
        frame.Fade = 1;
        frame.World.Tweens.To(() => frame.Fade, value => frame.Fade = value, Dim, Pulse, frame).Eased(Ease.InOut).Loops(-1, true);
        _sound.Play();
    }

    public void End(int reel)
    {
        var frame = _view.FocusFrames[reel];
        if (frame.Active)
        {
            frame.World.Tweens.Kill(frame);
            frame.Active = false;
            if (SoundEndsWithReel)
            {
                _sound.Stop();
            }
        }
    }
}
