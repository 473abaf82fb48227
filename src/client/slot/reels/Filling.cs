namespace Kavora.Client;

/// <summary>Why a face gets a symbol, and with it from which side the column is filled.</summary>
public enum Filling
{
    /// <summary>The face wrapped to the top of the turning strip.</summary>
    Tape,

    /// <summary>The face wrapped to the top while the result is placed, bottom symbol first.</summary>
    Result,

    /// <summary>The reel lands; faces are visited from the lowest up.</summary>
    Landing,

    /// <summary>A whole column is shown at once.</summary>
    Column,
}
