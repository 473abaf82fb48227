/*
 * Carries one VIP level's benefits; VipLevels needs the rows in ascending Points.
 */
namespace Kavora.Cluster;

internal sealed record VipRow(
    uint Level,
    long Points,
    uint ShopTenths,
    uint AlbumTenths,
    uint PointTimes,
    uint FreeCoinPercent,
    ulong FriendGift,
    uint StoreBonusTimes,
    ulong DailyGift,
    bool CollectAll);
