namespace Kavora.Games.G025;

/// <summary>What stands round the six rows: the name of the games, and what a gem does.</summary>
public sealed class G025_FreeSign
{
    private readonly Node _group;
    private readonly Label _name;

    public G025_FreeSign(Node screen, SlotTheme theme)
    {
        _group = new Node(screen, "free-sign") { Active = false }.Fill();
        var sign = _group.Box("sign", 0, 0, 300, 190).Stands(new Place(24, 150, 300, 190), new Place(210, 140, 300, 190));
        sign.Bar("kit/row-nineslice", 0, 0, 300, 190);
        _name = sign.Text("", 150, 42, new TextLook(38, Face.Gold, 6), fit: 266);
        sign.Picture(theme.Own("plus-gem"), 20, 76, 92);
        sign.Text("", 200, 122, new TextLook(36, Edge: 6), fit: 156).Says("g025_one_more");
        _group.Picture(theme.Own("crystals"), 0, 0).Node.Stands(new Place(80, 400, 190, 190), new Place(60, 124, 140, 140));
        _group.Picture(theme.Own("mine-cart"), 0, 0).Node.Stands(new Place(980, 380, 210, 210), new Place(530, 160, 170, 170));
    }

    /// <summary>By the key of the games' name; none hides it.</summary>
    public void Show(string? name)
    {
        _group.Active = name is not null;
        _name.Text = name is null ? "" : Wording.Of(name);
    }
}
