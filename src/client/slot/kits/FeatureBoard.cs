using Kavora.Host;

namespace Kavora.Client;

/// <summary>What stands on the board of a feature's start or result.</summary>
public sealed record FeatureBoard(Node Node, Label Title, Label Number, Label Caption, Image Figure, Button? Go);
