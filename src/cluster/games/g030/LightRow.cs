namespace Kavora.Cluster.G030;

/// <summary>The lights of the meter that make free games mega and super. The second is its last.</summary>
internal sealed record LightRow(int Mega, int Super);
