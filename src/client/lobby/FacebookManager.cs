/*
 * Exposes a user ID that is null until this class sets it.
 */
namespace Kavora.Client;

/// <summary>Facebook accounts.</summary>
public partial class FacebookManager(Node node) : Component(node)
{
    public string? FB_User_ID { get; private set; }
}
