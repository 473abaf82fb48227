namespace Kavora.Games.G011;

/// <summary>Names the page whose houses have won super free games. The bar says what the games are.</summary>
internal sealed class FreeLogo
{
    private static readonly TextLook Look = new(24, Face.Gold, 4.5f);

    private readonly Node _page;
    private readonly Label _pageName;

    public FreeLogo(Node on)
    {
        Node = new Node(on, "logo") { Active = false }.Fill();
        _page = BarKit.Field(Node, 0, 0, 230, 40).Stands(new Place(1040, 58, 230, 40), new Place(524, 122, 190, 40));
        _pageName = _page.TextInside("", Look);
    }

    public Node Node { get; }

    /// <param name="page">None in the free games of the map.</param>
    public void Show(VillagePage? page)
    {
        Node.Active = true;
        if (_page.Active = page is not null)
        {
            _pageName.Says(page!.NameKey);
        }
    }
}
