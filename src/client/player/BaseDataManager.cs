namespace Kavora.Client;

/// <summary>Base of the managers that belong to the game data.</summary>
public abstract class BaseDataManager(GameData gameData)
{
    protected GameData gameData = gameData;

    public abstract void Clear();

    /// <summary>Refreshes what is worked out from the data; most have nothing of the kind.</summary>
    public void Update()
    {
    }
}
