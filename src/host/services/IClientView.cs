namespace Kavora.Host;

/// <summary>Where the player is.</summary>
public enum ClientPlace
{
    /// <summary>Starting, signing in or between two places.</summary>
    Underway,
    Lobby,
    Machine,
}

/// <summary>What the player could see and do at the running client, for whoever plays it by rule.</summary>
public interface IClientView
{
    ClientPlace Place { get; }

    /// <summary>What goes on, in words; it changes whenever the game goes on.</summary>
    string State { get; }

    /// <summary>None before the sign-in.</summary>
    string Player { get; }

    /// <summary>The coins as the client keeps them.</summary>
    decimal Coins { get; }

    /// <summary>The coins as the screen shows them; none while there is no display.</summary>
    decimal? ShownCoins { get; }

    /// <summary>All coins that have set out to the player since the client was started, also those that have landed.</summary>
    decimal CoinsSetOut { get; }

    /// <summary>What the next paid spin costs.</summary>
    decimal Bet { get; }

    /// <summary>The machine's round has ended and the next paid spin can begin.</summary>
    bool IsAtRest { get; }

    /// <summary>Something lies over the lobby or the machine.</summary>
    bool HasPopup { get; }

    /// <summary>Whose boards lie over the screen, the lowest first. What a board has led to is its own; questions and errors do not count.</summary>
    IEnumerable<string> Boards { get; }

    /// <summary>The spin button while a press on it would spin, paid or free.</summary>
    Button? Spin { get; }

    /// <summary>The way out of a machine.</summary>
    Button? Home { get; }

    /// <summary>The level that a machine of the lobby still waits for.</summary>
    int? LockOf(string machine);

    /// <summary>Opens a feature screen by its identifier's name.</summary>
    /// <exception cref="ArgumentException">There is none of that name.</exception>
    void Open(string screen);

    bool IsOpen(string screen);
}
