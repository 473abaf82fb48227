namespace Kavora.Client;

public enum JackpotLevel
{
    Grand,
    Major,
    Minor,
    Mini,

    /// <summary>The second greatest of five jackpots.</summary>
    Mega,

    /// <summary>What other machines call the second greatest of five.</summary>
    Maxi,
}
