namespace Kavora.Client;

/// <summary>The machine's own pictures of its two wheels and of the figures beside them.</summary>
/// <param name="Notice">Key of what is said of the super wheel.</param>
public sealed record WheelPairLook(string Wheel, string SuperWheel, int Sectors, string Left, string Right, string Notice);
