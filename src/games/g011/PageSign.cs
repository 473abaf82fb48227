namespace Kavora.Games.G011;

/// <summary>Names the page whose houses have won super free games. The bar says what the games are.</summary>
internal sealed class PageSign
{
    private readonly Node _node;
    private readonly Label _name;

    public PageSign(Node on)
    {
        _node = BarKit.Field(on, 0, 0, 230, 40).Stands(new Place(1040, 58, 230, 40), new Place(524, 122, 190, 40));
        (_node.Window, _node.Aside) = (WindowFit.Top, 1);
        _name = _node.TextInside("", new TextLook(24, Face.Gold, 4.5f));
        Show(null);
    }

    /// <param name="page">None outside of super free games.</param>
    public void Show(VillagePage? page)
    {
        _node.Active = page is not null;
        if (page is not null)
        {
            _name.Says(page.NameKey);
        }
    }
}
