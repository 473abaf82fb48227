namespace Kavora.Client;

/// <summary>What the player gets for a full set.</summary>
public sealed class StampPrizesBarItem : Component
{
    public Label m_Coins;
    public Image m_Logo;
    public string m_LobbyLogoName = "Lobby_Logo_";

    public StampPrizesBarItem(Node row)
        : base(row)
    {
        // The emblem comes in its own size.
        var place = row.Box("logo", 66, 52, 0, 0);
        place.Scale = new System.Numerics.Vector2(.36f);
        m_Logo = new Image(new Node(place, "picture"), World.Art.White) { Color = Color.Clear };
        row.Text("", 130, 52, Looks.Row, Align.Left, 280).Says("stamps_full_set");
        row.Picture("kit/coin", 450, 24, 56);
        m_Coins = row.Text("", 518, 52, Looks.Amount with { Size = 42 }, Align.Left, 290);
    }

    public static string GetKeyName(string objName, int year, int season) => StampKit.Atlas(objName, year, season);

    public void DataInit(string coin, int year, int season, string logo)
    {
        m_Coins.Text = StampKit.Grouped(coin);
        GetSprite(GetKeyName(m_LobbyLogoName, year, season), logo);
    }

    public void GetSprite(string key, string vaule) => StampManager.GetAutoNativeSizeSprite(key, vaule, m_Logo);
}
