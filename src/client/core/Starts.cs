namespace Kavora.Client;

/// <summary>Counts the starts from the logo, so that what an earlier one has left running can tell.</summary>
internal static class Starts
{
    public static int Number { get; private set; }

    public static void Count() => Number++;

    /// <summary>For a task before it goes on: after a full reconnect nobody is signed in any more.</summary>
    public static bool IsStale(int number, string task)
    {
        if (number == Number)
        {
            return false;
        }

        App.World.Log.Info($"{task} was begun before the last reconnect and stops");
        return true;
    }
}
