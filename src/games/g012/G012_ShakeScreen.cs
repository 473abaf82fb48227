namespace Kavora.Games.G012;

/// <summary>Shakes the machine's screen.</summary>
public sealed class G012_ShakeScreen(Node node, Node shaken) : ScreenShake(node, shaken);
