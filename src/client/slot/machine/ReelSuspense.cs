namespace Kavora.Client;

/// <summary>Lets the player feel that a reel may complete something big: a burning frame and a sound as long as it runs on.</summary>
public sealed class ReelSuspense(ReelsView view, SoundSource sound)
{
    private const float Pulse = .25f;
    private const float Dim = .6f;

    /// <summary>What burns round the reel; a machine that waits for different things tells them apart by it.</summary>
    public string Frame { get; init; } = "slot-kit/focus-frame";

    public void Begin(int reel)
    {
        var frame = view.FocusFrames[reel];
        frame.Get<Image>()!.Picture = frame.World.Art[Frame];
        frame.Active = true;
        frame.Fade = 1;
        frame.World.Tweens.To(() => frame.Fade, value => frame.Fade = value, Dim, Pulse, frame).Eased(Ease.InOut).Loops(-1, true);
        sound.Play();
    }

    public void End(int reel)
    {
        var frame = view.FocusFrames[reel];
        if (frame.Active)
        {
            frame.World.Tweens.Kill(frame);
            frame.Active = false;
            sound.Stop();
        }
    }
}
