namespace Kavora.Games.G041;

/// <summary>The emblem of free games.</summary>
public sealed class G041_WildHitPentagon(Node home, G041_GameManager hub, int colour) : G041_WildHitBase(home, hub, colour);
