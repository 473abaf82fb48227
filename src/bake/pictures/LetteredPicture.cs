namespace Kavora.Bake;

/// <summary>A picture with its word, the picture as it was and the word alone, for figures and for live text.</summary>
public sealed record LetteredPicture(Picture Whole, Picture Bare, PartPicture Word);
