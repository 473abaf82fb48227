namespace Kavora.Client;

/// <summary>How a board looks, sounds and keeps time. Times are seconds.</summary>
/// <param name="Figure">
/// A picture of the machine's own: its mascot, which has left its seat meanwhile, or one of that kind. The symbol that the board is about stands there
/// already.
/// </param>
/// <param name="Title">A key, as are caption and button.</param>
/// <param name="Caption">Below the number. Where the table has the same key with "_one", that one stands below a count of 1.</param>
/// <param name="Button">Without one the board only tells.</param>
public sealed record BoardStyle(string Figure, string Title, string Caption, string? Button)
{
    public BoardDress Dress { get; init; }

    /// <summary>
    /// What the board is about, where that is not <see cref="SlotTheme.Emblem"/>: it becomes the count, or stands in its place. A picture of the
    /// machine's own, or a shared one with its group's name.
    /// </summary>
    public string? Symbol { get; init; }

    /// <summary>How large the count or the win is, where a machine has more on the board than that.</summary>
    public float? NumberSize { get; init; }

    /// <summary>What is heard from the opening on.</summary>
    public AudioSourceCtrl? Sound { get; init; }

    /// <summary>What is heard when the board's button is pressed.</summary>
    public SoundSystemCommon_Slot.SlotCommonAudioSource? PressSound { get; init; } = SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_PressButton;

    /// <summary>Seconds from the board's opening until its button works.</summary>
    public float LockedFor { get; init; }

    /// <summary>Seconds from the board's opening until it answers itself.</summary>
    public float GoesAfter { get; init; } = float.PositiveInfinity;

    /// <summary>Seconds from the board's opening until the win begins to roll. After such a wait the button comes only when it has rolled.</summary>
    public float RollsAfter { get; init; }

    public float RollTime { get; init; } = 3;

    public JackpotCall Call { get; init; }

    /// <summary>Seconds from the board's opening until the jackpot is called.</summary>
    public float CalledAfter { get; init; }

    /// <summary>How long the board stays once it is told to close; by default only as long as <see cref="FeatureBoards.HoldAfterCut"/> says.</summary>
    public float? Hold { get; init; }

    /// <summary>
    /// Whether this board goes with the press, where it differs in that from the machine's others: <see cref="FeatureBoards.GoesWithPress"/>.
    /// </summary>
    public bool? GoesWithPress { get; init; }

    /// <summary>Seconds in which this board goes, where it differs in that from the machine's others: <see cref="FeatureBoards.ClosesFor"/>.</summary>
    public float? ClosesFor { get; init; }

    /// <summary>A board that begins a feature.</summary>
    public static BoardStyle Start(string figure, string title, string caption) => new(figure, title, caption, "slot_start");

    /// <summary>A board that begins free games and tells their number.</summary>
    public static BoardStyle FreeGames(string figure) => Start(figure, "slot_free_games", "slot_free_won") with { Dress = BoardDress.Free };

    public static BoardStyle SuperGames(string figure) => FreeGames(figure) with { Title = "slot_super_free_games", Dress = BoardDress.Super };

    /// <summary>A board that tells of further free games, and goes by itself.</summary>
    public static BoardStyle MoreGames(string figure) => new(figure, "slot_more_free_games", "slot_free_more", null) { Dress = BoardDress.Free, GoesAfter = 3 };

    /// <summary>A board that ends free games with all that the round has won.</summary>
    public static BoardStyle FreeTotal(string figure) => Total(figure) with { Dress = BoardDress.Free };

    public static BoardStyle SuperTotal(string figure) => Total(figure) with { Dress = BoardDress.Super };

    /// <summary>A board that ends a feature with all that the round has won, the spin that began it included.</summary>
    public static BoardStyle Total(string figure) => new(figure, "slot_total", "slot_in_round", "collect");

    /// <summary>A total that says it leaves jackpots out, for machines that pay them as soon as they are won.</summary>
    public BoardStyle WithoutJackpots() => this with { Caption = "slot_in_round_besides" };

    /// <summary>A board that tells what one feature has won by itself.</summary>
    public static BoardStyle Win(string figure, string caption) => new(figure, "slot_you_win", caption, "collect");

    /// <summary>A board that tells a jackpot. <see cref="AskingBoard.Dress(string)"/> gives it the jackpot's colours before it is shown.</summary>
    public static BoardStyle Jackpot(string figure) => new(figure, "slot_jackpot", "slot_well_done", "collect");

    /// <summary>A board for the jackpot of a sixth reel: it burns for a second, and can be collected only when it has rolled up.</summary>
    public static BoardStyle ReelJackpot(string figure) =>
        Jackpot(figure) with { Caption = "slot_on_jackpot_reel", RollsAfter = 1, CalledAfter = 1, LockedFor = 4.4f };

    /// <summary>A board for a jackpot that is paid later, with something else: it goes by itself.</summary>
    public static BoardStyle ToldJackpot(string figure, float seconds) => Jackpot(figure) with { Button = null, GoesAfter = seconds };
}
