namespace Kavora.Client;

/// <summary>All boards of a machine's features. Figures are the machine's own pictures; titles and captions are keys.</summary>
public abstract class FeatureDialogs(Node screen, SlotTheme theme, ISlotGameManager hub)
{
    protected FeatureBoards Boards { get; } = new(screen, theme);

    protected ISlotGameManager Hub { get; } = hub;

    /// <summary>Begins a feature. One without a number shows a picture in its place.</summary>
    protected AskingBoard Start(string name, string figure, string title, string caption, AudioSourceCtrl? sound, string? picture = null, string? button = "slot_start")
    {
        var board = Boards.Add(name, figure, title, caption, button);
        if (picture is not null)
        {
            _ = new FittedImage(board.Node.Box("guest", 290, 142, 260, 200), screen.World.Art[theme.Own(picture)]);
        }

        return new AskingBoard(Boards, board, Hub, sound);
    }

    protected AskingBoard Result(string name, string figure, string caption, AudioSourceCtrl sound) =>
        new(Boards, Boards.Add(name + "-result", figure, "slot_total", caption, "collect", AskingBoard.WinSize), Hub, sound);

    /// <summary>Tells of further free games, and is closed by the feature.</summary>
    protected AskingBoard More(string figure, AudioSourceCtrl sound) =>
        new(Boards, Boards.Add("more", figure, "slot_more_free_games", "slot_free_more", null), Hub, sound);

    /// <summary>Counts a jackpot up, and is closed by the feature.</summary>
    protected AskingBoard Jackpot(string figure) => new(Boards, Boards.Add("jackpot", figure, "slot_jackpot", "", null, AskingBoard.WinSize), Hub, null);
}
