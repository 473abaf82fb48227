namespace Kavora.Client;

/// <summary>All boards of a machine's features. Figures are the machine's own pictures; titles and captions are keys.</summary>
public abstract class FeatureDialogs(Node screen, SlotTheme theme, ISlotGameManager hub)
{
    protected FeatureBoards Boards { get; } = new(screen, theme, hub);

    protected ISlotGameManager Hub { get; } = hub;

    /// <summary>Begins a feature. One without a number shows a picture in its place.</summary>
    protected AskingBoard Start(string name, string figure, string title, string caption, AudioSourceCtrl? sound, string? picture = null, string? button = "slot_start") =>
        Boards.Add(name, new BoardStyle(figure, title, caption, button) { Sound = sound, Picture = picture });

    protected AskingBoard Result(string name, string figure, string caption, AudioSourceCtrl sound) =>
        Boards.Add(name + "-result", new BoardStyle(figure, "slot_total", caption, "collect") { Sound = sound });

    /// <summary>Tells of further free games, and is closed by the feature.</summary>
    protected AskingBoard More(string figure, AudioSourceCtrl sound) =>
        Boards.Add("more", BoardStyle.MoreGames(figure) with { Sound = sound });

    /// <summary>Counts a jackpot up, and is closed by the feature.</summary>
    protected AskingBoard Jackpot(string figure) => Boards.Add("jackpot", BoardStyle.Jackpot(figure) with { Button = null });
}
