/*
 * Holds the lookup tables for items, packages and rank settings. Each Fetch method empties its
 * table and fills it from the server's list, so entries missing from a new list are gone.
 */
namespace Kavora.Client;

/// <summary>Items, packages and ranks.</summary>
public partial class GameData
{
    private readonly Dictionary<string, Ss.Item> _dictItems = [];
    private readonly Dictionary<string, Ss.Package> _dictPackages = [];
    private readonly List<Ss.RankSetting> _listRankSetting = [];

    public void FetchItemData(Ss.ItemList list)
    {
        _dictItems.Clear();
        foreach (var item in list.List)
        {
            // Add throws on a repeated ID, which would leave the table filled up to that row.
            _dictItems.Add(item.ItemID, item);
        }
    }

    /// <summary>
    /// Throws for an unknown ID, so call it after the items have been fetched.
    /// </summary>
    public Ss.Item GetItemData(string itemId) => _dictItems[itemId];

    public void FetchPackageData(Ss.PackageList list)
    {
        _dictPackages.Clear();
        foreach (var package in list.List)
        {
            _dictPackages.Add(package.PackageID, package);
        }
    }

    /// <summary>
    /// Throws for an unknown ID too, unlike GetRankSetting, which falls back to an empty setting.
    /// </summary>
    public Ss.Package GetPackageData(string packageId) => _dictPackages[packageId];

    public void FetchRankingSettingData(Ss.RankSettingList list)
    {
        _listRankSetting.Clear();
        _listRankSetting.AddRange(list.List);
    }

    /// <summary>An empty setting where none fits.</summary>
    public Ss.RankSetting GetRankSetting(uint rankType, uint playerClass) =>
        _listRankSetting.Find(setting => setting.RankType == rankType && setting.RankClass == playerClass) ?? new Ss.RankSetting();
}
