/*
 * Keeps two effects on one cell that can run apart from each other: lightning, switched by the
 * active state of its node, and a burst of stars, played as a clip.
 */
namespace Kavora.Games.G031;

/// <summary>The lightning round a power reel, and the stars with which it stops.</summary>
public sealed partial class G031_PowerReelFxCtrl
{
    /// <summary>
    /// The stars grow from .4 to 1.2 over .7 seconds, and fade only from .3 on, so the burst has
    /// vanished when the clip ends.
    /// </summary>
    private static readonly Clip Bursting = new(
        "stars",
        .7f,
        false,
        new Track("", Moves.Scale, (0, .4f), (.7f, 1.2f, Ease.Out)),
        new Track("", Moves.Alpha, (0, 1), (.3f, 1), (.7f, 0)));

    private readonly Node _lightning;
    private readonly OneShot _stars;

    /// <param name="cell">As large as the reel.</param>
    public G031_PowerReelFxCtrl(Node cell, SlotTheme theme, float height)
    {
        _lightning = StormKit.Surge(cell, theme);
        var burst = new Node(cell, "stars");
        EffectKit.WinBeams(burst, 0, 0, 2.2f * height);
        _stars = new OneShot(burst, Bursting);
    }

    public void Close_AllFx()
    {
        CloseLightning();
        CloseStar();
    }

    public void OpenLightning() => _lightning.Active = true;

    public void CloseLightning() => _lightning.Active = false;

    public void OpenStar() => _stars.Play();

    public void CloseStar() => _stars.Stop();
}
