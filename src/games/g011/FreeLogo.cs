namespace Kavora.Games.G011;

/// <summary>Names the games over their sets. Super free games have a crest, and the house of their page.</summary>
internal sealed class FreeLogo
{
    private readonly SlotTheme _theme;
    private readonly Node _large;
    private readonly Node _small;
    private readonly Node _guest;
    private readonly Image _crest;
    private readonly Image _picture;
    private readonly Label _title;
    private readonly Label _smallTitle;
    private readonly Label _pageName;

    public FreeLogo(Node on, SlotTheme theme)
    {
        _theme = theme;
        Node = new Node(on, "logo") { Active = false }.Fill();
        _large = Node.Box("large", 0, 0, 260, 250).Stands(new Place(10, 130, 260, 250), new Place(80, 116, 260, 250, .76f));
        EffectKit.Rays(_large, 130, 130, 400, .5f);
        _crest = new FittedImage(_large.Box("crest", 0, 0, 260, 110), theme.World.Art.White);
        _title = _large.Paragraph("", 20, 100, 220, 150, new TextLook(46, Face.Gold), Align.Middle);
        _guest = Node.Box("guest", 0, 0, 260, 250).Stands(new Place(1010, 150, 260, 250), new Place(430, 116, 260, 250, .76f));
        _picture = new FittedImage(_guest.Box("picture", 30, 0, 200, 200), theme.World.Art.White);
        _pageName = _guest.Text("", 130, 222, Looks.Name, fit: 250);
        _small = BarKit.Field(Node, 0, 0, 440, 44).Stands(new Place(420, 58, 440, 44), new Place(140, 114, 440, 44));
        _smallTitle = _small.TextInside("", Looks.Amount, 20);
    }

    public Node Node { get; }

    /// <param name="page">None in the free games of the map.</param>
    /// <param name="sets">Two of them leave room for one line only.</param>
    public void Show(VillagePage? page, int sets)
    {
        string title = page is null ? "slot_free_games" : "slot_super_free_games";
        _title.Says(title);
        _smallTitle.Says(title);
        _pageName.Says(page?.NameKey ?? "g011_map");
        _crest.Picture = _theme.World.Art[page is null ? "slot-kit/crest-free" : "slot-kit/crest-super"];
        _picture.Picture = _theme.World.Art[_theme.Own(page?.House ?? "fox")];
        _small.Active = sets == 2;
        _large.Active = _guest.Active = sets != 2;
        Node.Active = true;
    }
}
