using System.Security.Cryptography;
using System.Text;

namespace Kavora.Client;

/// <summary>An account at another company that stands in for a real one, so that binding works without its owner.</summary>
public sealed record OutsideAccount(string Id, string Name, string Token)
{
    /// <summary>A practice account: the same at each start on one device, another on each other device. Its id tells nothing of its token.</summary>
    public static OutsideAccount Practice(Device device) => new("practice-" + Digest("id", device)[..16], "Fern Fox", Digest("token", device));

    private static string Digest(string use, Device device) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{use} {device.UniqueId}")));
}
