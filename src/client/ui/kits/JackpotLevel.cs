namespace Kavora.Client;

public enum JackpotLevel
{
    Grand,
    Major,
    Minor,
    Mini,

    /// <summary>Between the two greatest, where a machine has five.</summary>
    Mega,

    /// <summary>What other machines call that fifth one.</summary>
    Maxi,
}
