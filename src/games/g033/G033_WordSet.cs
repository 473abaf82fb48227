namespace Kavora.Games.G033;

/// <summary>One letter of the word map: pale until it is collected, and with a count when it came more than once.</summary>
internal sealed record G033_WordSet(Image Leaf, Label Letter, Node Badge, Label Count)
{
    private const int MostShown = 99;

    private static readonly Color Unlit = Color.Hex(0xACA4DC);

    public void Show(int count)
    {
        Leaf.Color = count > 0 ? Color.White : Unlit;
        Letter.Look = Letter.Look with { Face = count > 0 ? Face.Gold : Face.White };
        Letter.Color = count > 0 ? Color.White : Color.Hex(0xF0ECFF);
        Badge.Active = Count.Enabled = count > 1;
        Count.Set(Math.Min(count, MostShown));
    }
}
