using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace Kavora.Client;

/// <summary>This machine's own IPv6 address, empty where it has none. It is looked up once a run.</summary>
public static class OwnAddress
{
    private static Task<string>? _found;

    public static string Text => (_found ?? Look()).Result;

    /// <summary>Begins to look the address up, which takes a moment.</summary>
    public static Task<string> Look() => _found = Task.Run(Find);

    private static string Find()
    {
        try
        {
            var address = NetworkInterface.GetAllNetworkInterfaces()
                .Where(network => network.OperationalStatus == OperationalStatus.Up && network.NetworkInterfaceType != NetworkInterfaceType.Loopback)
                .SelectMany(network => network.GetIPProperties().UnicastAddresses)
                .Select(unicast => unicast.Address)
                .Where(found => found.AddressFamily == AddressFamily.InterNetworkV6)
                .OrderBy(found => found.IsIPv6LinkLocal)
                .FirstOrDefault();
            return address?.ToString() ?? "";
        }
        catch (NetworkInformationException)
        {
            return "";
        }
    }
}
