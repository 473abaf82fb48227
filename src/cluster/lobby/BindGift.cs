/*
 * Keeps one player's gift for tying an outside account; PlayerValues takes zero coins to mean that
 * none was laid out yet.
 */
namespace Kavora.Cluster;

internal sealed class BindGift
{
    public decimal Coins { get; set; }

    public bool IsWaiting { get; set; }
}
