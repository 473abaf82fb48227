using Kavora.Host;

namespace Kavora.Client;

/// <summary>What the logic of a feature's start or result needs.</summary>
public sealed record FeatureView(Node Node, Label Title, Label Number, Label Caption, Button Go, Animator Zoom);
