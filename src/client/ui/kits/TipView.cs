namespace Kavora.Client;

/// <summary>What a question's logic needs of its panel.</summary>
public sealed record TipView(Node Panel, Label Message, Button? Ok, Button? Cancel, Button? Close);
