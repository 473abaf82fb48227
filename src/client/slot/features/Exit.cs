namespace Kavora.Client;

/// <summary>Where the main game goes on after a feature.</summary>
public enum Exit
{
    /// <summary>Counts all that the round has won on the bar.</summary>
    ShowTotal,

    /// <summary>Adds the win of the last reply to the bar.</summary>
    ShowWin,

    /// <summary>Shows the wins of the spin that has won the feature, and counts them.</summary>
    ShowResult,

    /// <summary>Goes straight on with what the last reply leads to. Nothing is counted, and no great win is celebrated.</summary>
    CheckState,
}
