/*
 * Lays out six fixed levels of the medal track side by side without asking a server. The item and
 * package are put into GameData first, because the rows name their rewards only by the package's
 * ID.
 */
namespace Kavora.Client;

/// <summary>Levels of the medal track standing still, in all their states.</summary>
internal sealed class MedalSample : Component
{
    private const int PlayerLevel = 3;

    public MedalSample(Node node)
        : base(node)
    {
        PanelKit.Night(node);
        GameData.Instance.FetchItemData(new Ss.ItemList { List = { new Ss.Item { ItemID = "gift", IconID = "kit/gift", InboxDescribeID = "mission_reward_points" } } });
        GameData.Instance.FetchPackageData(new Ss.PackageList { List = { new Ss.Package { PackageID = "gifts", InsideItemID = "[\"gift\"]", InsideItemQuantity = "[5]" } } });
        var track = node.Box("track", 52, 125, 1176, 470);
        // With the player at level 3, the rows cover levels below, at and above it. Levels 1, 2
        // and 5 each differ from the rest in one flag.
        for (int level = 1; level <= 6; level++)
        {
            var row = new MissionMedalReuseItem(track.Box("level", (level - 1) * 196, 0, 196, 470));
            string gifts = "[\"gifts\"]";
            row.UpdataByData(PlayerLevel, FormattableString.Invariant($"{level}"), level != 5, gifts, "mission_collect", level == 1, gifts, "mission_play", level == 2, static () => { });
            // Set after UpdataByData, so these symbols show whatever the row chose.
            row.img_RegularSymbol.Enabled = row.img_PremiumSymbol.Enabled = true;
            row.img_RegularSymbol.Picture = World.Art["kit/coin-pile"];
        }
    }
}
