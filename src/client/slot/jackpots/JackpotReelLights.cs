namespace Kavora.Client;

/// <summary>What shines on a jackpot reel: a frame while it is held in suspense, and the prize in its middle.</summary>
public sealed class JackpotReelLights
{
    private static readonly ClipSet Glow = new("jackpot-focus", new Clip("glow", .5f, true, new Track("", Moves.Alpha, (0, 1), (.25f, .6f), (.5f, 1))));

    private readonly Node _prize;
    private readonly Node _light;

    public JackpotReelLights(ReelsView view)
    {
        _prize = view.JackpotFaces[view.JackpotFaces.Length / 2].Content;
        Middle = view.Node.Box("jackpot-middle", 0, 0, 1, 1).Stands(MiddleOf(view.Wide), MiddleOf(view.Upright));
        _light = EffectKit.WinBeams(Middle, 0, 0, 380, .55f).Node;
        FocusFrame = view.Node.Picture("slot-kit/focus-frame", 0, 0).Node.Stands(view.Wide.JackpotFrame, view.Upright.JackpotFrame);
        _ = new Animator(FocusFrame, Glow, "glow");
        _light.Active = FocusFrame.Active = false;
    }

    public Node FocusFrame { get; }

    /// <summary>Where the prize lands on the jackpot reel; what stands on it is measured as on a main reel.</summary>
    public Node Middle { get; }

    public static Place MiddleOf(ReelForm form) =>
        new(form.JackpotReel.CenterX, form.JackpotReel.CenterY, 0, 0, Math.Min(1, form.JackpotReel.W / TokenKit.Width) * .78f);

    /// <summary>Lets the prize shine and pulse, or rest again.</summary>
    public void Flash(bool isOn)
    {
        _light.Active = isOn;
        _prize.Calm();
        if (isOn)
        {
            _prize.Pulse(1.16f, .8f);
        }
    }
}
