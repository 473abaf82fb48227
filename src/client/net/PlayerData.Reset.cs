namespace Kavora.Client;

public partial class PlayerData
{
    /// <summary>Forgets the player.</summary>
    public void Reset() => _instance = null;
}
