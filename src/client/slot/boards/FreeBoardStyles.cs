namespace Kavora.Client;

/// <summary>The three boards of one kind of free games.</summary>
public sealed record FreeBoardStyles(BoardStyle Start, BoardStyle More, BoardStyle Total)
{
    /// <param name="intro">Sounds at the start and with more games.</param>
    public static FreeBoardStyles Of(string figure, AudioSourceCtrl? intro, AudioSourceCtrl? result) => new(
        BoardStyle.FreeGames(figure) with { Sound = intro },
        BoardStyle.MoreGames(figure) with { Sound = intro },
        BoardStyle.FreeTotal(figure) with { Sound = result });

    /// <summary>The same boards for greater games than the plain ones, in a dress and under a name of their own.</summary>
    /// <param name="title">Key of what they are called.</param>
    public FreeBoardStyles As(BoardDress dress, string title) =>
        (this with { Start = Start with { Title = title } }).Each(style => style with { Dress = dress });

    /// <summary>Lets the total stand for so long after the reply.</summary>
    public FreeBoardStyles TotalStays(float seconds) => this with { Total = Total with { Hold = seconds } };

    /// <param name="symbol">Wins more games, where that is not <see cref="SlotTheme.Emblem"/>.</param>
    public FreeBoardStyles MoreBy(string symbol) => this with { More = More with { Symbol = symbol } };

    public FreeBoardStyles MoreStands(float seconds) => this with { More = More with { GoesAfter = seconds } };

    public FreeBoardStyles Each(Func<BoardStyle, BoardStyle> change) => new(change(Start), change(More), change(Total));
}
