namespace Kavora.Client;

/// <summary>The signed-in player, as the servers told.</summary>
public partial class PlayerData
{
    private static PlayerData? _instance;

    public long SerialNumber;
    public string UserId = "";

    public static PlayerData Instance => _instance ??= new PlayerData();
}
