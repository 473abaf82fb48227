using System.Numerics;

namespace Kavora.Host;

public enum Orientation
{
    Portrait = 1,
    PortraitUpsideDown = 2,
    LandscapeLeft = 3,
    LandscapeRight = 4,
}

/// <summary>The window's side of turning and of typing.</summary>
public interface IScreen
{
    /// <summary>Asks the window to take a landscape or an upright form, as large as the display allows, and tells its size in pixels since then.</summary>
    Vector2 Turn(bool upright);

    /// <summary>Opens the system's own program for an absolute http or https address. False where there is none.</summary>
    bool OpenAddress(Uri address);

    /// <summary>Typed text goes to the running text field; the place is where composition windows should appear, in design pixels.</summary>
    void StartTyping(Rect place);

    void StopTyping();
}
