namespace Kavora.Client;

/// <summary>One raised pause level: taken and given back at most once, whatever happened in between.</summary>
public sealed class PauseHold
{
    public bool IsTaken { get; private set; }

    public void Take(string callerName, GamePauseSystem.ActType level = GamePauseSystem.ActType.HighLevel)
    {
        if (!IsTaken)
        {
            IsTaken = true;
            GamePauseSystem.SetActType(callerName, level, true);
        }
    }

    public void Release()
    {
        if (IsTaken)
        {
            IsTaken = false;
            GamePauseSystem.PopActType();
        }
    }
}
