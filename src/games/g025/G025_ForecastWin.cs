/*
 * Shows and ends the forecast of a wheel. The constructor builds the burning frame and the dust
 * once and leaves them inactive; PlayForecastAni and StopForecastAni then switch both together.
 * Whether the frame is active also serves as the record that a forecast is on, which TrembleOn and
 * StopForecastAni consult before they touch the shake.
 */
using System.Numerics;

namespace Kavora.Games.G025;

/// <summary>Tells that the spin wins a wheel: a fuse burns round the frame, dust wells up, and the reels tremble.</summary>
public sealed class G025_ForecastWin
{
    private static readonly ClipSet Glowing = new("fuse", new Clip("glow", .5f, true, new Track("", Moves.Alpha, (0, 1), (.25f, .6f), (.5f, 1))));

    private readonly Node _frameObj;
    private readonly Node _fogObj;
    /// <summary>
    /// Handed in from outside, so other effects may shake the same reels.
    /// </summary>
    private readonly ScreenShake _reelAni;

    public G025_ForecastWin(ReelsView view, SlotTheme theme, ScreenShake shake)
    {
        _reelAni = shake;
        _fogObj = new Node(view.Node, "fog") { Active = false }.Stands(Foot(view.Wide), Foot(view.Upright));
        _ = new Particles(_fogObj, new ParticleLook
        {
            Picture = theme.Own("dust"),
            PerSecond = 14,
            Loops = true,
            Life = 1.5f,
            Size = new Vector2(110, 220),
            Speed = new Vector2(30, 90),
            Spread = 120,
            Area = new Vector2(view.Wide.Frame.Width, 10),
            Color = Color.White.Fade(.55f),
        });
        _frameObj = new Node(view.Node, "fuse") { Active = false }.Stands(view.Wide.Frame, view.Upright.Frame);
        _ = new Animator(new Image(new Node(_frameObj, "cord").Fill(), theme.World.Art[theme.Own("fuse-frame")]).Node, Glowing, "glow");
        foreach (var corner in (Vector2[])[new(0, 0), new(0, 1), new(1, 0), new(1, 1)])
        {
            // Anchoring the sparks to the corners keeps them there when the frame changes its size
            // with the form.
            EffectKit.Sparks(new Node(_frameObj, "sparks") { AnchorMin = corner, AnchorMax = corner }, 30, new Vector2(24, 60), new Vector2(90, 260));
        }
    }

    public void PlayForecastAni()
    {
        // The frame must be active before TrembleOn, which does nothing otherwise.
        _frameObj.Active = _fogObj.Active = true;
        TrembleOn();
    }

    public void StopForecastAni()
    {
        // Without a forecast the shake is left alone, so a stop does not cut off a jolt begun by
        // something else.
        if (_frameObj.Active)
        {
            _frameObj.Active = _fogObj.Active = false;
            _reelAni.Shake(0, 0);
        }
    }

    /// <summary>A forecast outlasts the jolt of a blast.</summary>
    public void TrembleOn()
    {
        if (_frameObj.Active)
        {
            // Without an end of its own, the tremble lasts until StopForecastAni or another shake
            // replaces it.
            _reelAni.Shake(float.PositiveInfinity, 3);
        }
    }

    /// <summary>
    /// A point without size in the middle of the lower edge: a frame at (40, 100) of 800 by 500
    /// gives (440, 600).
    /// </summary>
    private static Place Foot(ReelForm form) => new(form.Frame.X + form.Frame.Width / 2, form.Frame.Y + form.Frame.Height, 0, 0);
}
