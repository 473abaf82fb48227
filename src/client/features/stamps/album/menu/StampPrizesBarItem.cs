/*
 * Shows the reward for one full set: the set's logo, the coins and a treasure picture chosen by
 * their amount. The constructor builds the line without data; DataInit fills it and has
 * StampManager load the logo from the atlas of the set's season.
 */
namespace Kavora.Client;

/// <summary>What the player gets for a full set.</summary>
public sealed class StampPrizesBarItem : Component
{
    public Label m_Coins;
    public Image m_Logo;
    public string m_LobbyLogoName = "Lobby_Logo_";

    private readonly FittedImage _treasure;

    public StampPrizesBarItem(Node row)
        : base(row)
    {
        // The emblem comes in its own size.
        var place = row.Box("logo", 76, 71, 0, 0);
        place.Scale = new System.Numerics.Vector2(.42f);
        // The plain white picture is drawn clear, so that no white patch shows while there is no
        // logo.
        m_Logo = new Image(new Node(place, "picture"), World.Art.White) { Color = Color.Clear };
        row.Text("", 150, 70, Looks.Row, Align.Left, 170).Says("stamps_full_set");
        m_Coins = row.Text("", 464, 70, Looks.Amount with { Size = 44, Edge = 8 }, fit: 270);
        _treasure = new FittedImage(row.Box("treasure", 612, -2, 200, 142), World.Art[TreasureKit.Picture(0)]);
    }

    public static string GetKeyName(string objName, int year, int season) => StampKit.Atlas(objName, year, season);

    public void DataInit(string coin, int year, int season, string logo)
    {
        m_Coins.Text = StampKit.Grouped(coin);
        // The amount comes as text, so it is read as a number to choose the picture, while the
        // label groups the text itself.
        _treasure.Picture = World.Art[TreasureKit.Picture(ServerNumber.Decimal(coin))];
        GetSprite(GetKeyName(m_LobbyLogoName, year, season), logo);
    }

    public void GetSprite(string key, string vaule) => StampManager.GetAutoNativeSizeSprite(key, vaule, m_Logo);
}
