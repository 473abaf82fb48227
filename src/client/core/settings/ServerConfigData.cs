/*
 * Carries optional server address parts and the isUseRsa flag; by default the strings are null and
 * the flag is false.
 */
namespace Kavora.Client;

public struct ServerConfigData
{
    public string? protocol { get; set; }

    public string? uri { get; set; }

    public string? port { get; set; }

    public string? station { get; set; }

    public bool isUseRsa { get; set; }
}
