namespace Kavora.Bake;

/// <summary>Pictures that only one form of the screen shows have pages of their own, which the other need not load.</summary>
public enum PageForm
{
    Both,
    Wide,
    Upright,
}
