namespace Kavora.Client;

/// <summary>Base of the managers that belong to the game data.</summary>
public abstract class BaseDataManager(GameData gameData)
{
    protected GameData gameData = gameData;

    public abstract void Clear();

    /// <summary>Does nothing, but scripts may call it: nothing is worked out from the data that would have to be refreshed.</summary>
    public void Update()
    {
    }
}
