/*
 * Shows one waiting prize as a tile of 150 by 150. The constructor builds a coin side and a pack
 * side on top of each other, and DataInit switches on the one that fits and fills it.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>A prize that waits: coins, or packs of one kind.</summary>
public sealed class StampMiniGameSlotReward : Component
{
    public Node m_CoinObj;
    public Label m_CoinText;
    public Node m_StampObj;
    public Node m_StampGreenObj;
    public Node m_StampPurpleObj;
    public Label m_StampText;

    private readonly FittedImage _treasure;

    public StampMiniGameSlotReward(Node node)
        : base(node)
    {
        node.Sized(150, 150);
        m_CoinObj = new Node(node, "coins").Fill();
        _treasure = new FittedImage(m_CoinObj.Box("treasure", -6, -14, 162, 128), World.Art[TreasureKit.Picture(0)]);
        m_CoinText = m_CoinObj.Text("", 75, 130, Looks.Amount, fit: 150);
        m_StampObj = new Node(node, "packs").Fill();
        m_StampGreenObj = m_StampObj.Picture("stamps/pack-common", 24, 0, 102).Node;
        m_StampPurpleObj = m_StampObj.Picture("stamps/pack-lucky", 24, 0, 102).Node;
        m_StampText = m_StampObj.Text("", 122, 126, Looks.Amount with { Size = 44 }, fit: 60);
    }

    /// <summary>The coins of the prize; "0" on a tile of packs.</summary>
    public string m_Coins { get; private set; } = "0";

    /// <summary>
    /// The coin text decides the kind: exactly "0" means packs, anything else is read as an amount.
    /// With "0", "lucky" and 3 the tile shows the purple pack and a 3.
    /// </summary>
    public void DataInit(string coin, string? openPack, int stamp)
    {
        bool isPack = coin == "0";
        m_CoinObj.Active = !isPack;
        m_StampObj.Active = isPack;
        m_Coins = coin;
        if (isPack)
        {
            // The two tests are separate, so a pack name that is neither of them shows the number
            // without a picture.
            m_StampPurpleObj.Active = openPack == "lucky";
            m_StampGreenObj.Active = openPack == "common";
            m_StampText.Text = stamp.ToString(CultureInfo.InvariantCulture);
        }
        else
        {
            decimal coins = ServerNumber.Decimal(coin);
            m_CoinText.Text = StampKit.Short(coins);
            // The picture depends on the amount, so it is chosen anew each time the tile is filled
            // with coins.
            _treasure.Picture = World.Art[TreasureKit.Picture(coins)];
        }
    }
}
