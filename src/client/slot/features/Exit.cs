namespace Kavora.Client;

/// <summary>Where the main game goes on after a feature.</summary>
public enum Exit
{
    /// <summary>The main game counts all that the round has won on the bar.</summary>
    ShowTotal,

    /// <summary>The main game adds the win of the last reply to the bar.</summary>
    ShowWin,

    /// <summary>The main game shows the wins of the spin that has won the feature, and counts them.</summary>
    ShowResult,

    /// <summary>The main game goes straight on with what the last reply leads to. Nothing is counted, and no great win is celebrated.</summary>
    CheckState,
}
