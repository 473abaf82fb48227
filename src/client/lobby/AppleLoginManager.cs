/*
 * Reports no user: null from GetUserId, an empty string from GetLogUserID.
 */
namespace Kavora.Client;

/// <summary>Apple accounts.</summary>
public partial class AppleLoginManager(Node node) : Component(node)
{
    public string? GetUserId() => null;

    public string GetLogUserID() => "";
}
