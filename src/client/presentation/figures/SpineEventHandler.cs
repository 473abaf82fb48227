/*
 * Passes callbacks straight on to the events of the figure it is given and holds no state itself.
 * Each kind of event has an add and a remove, and the caller has to keep the callback to be able
 * to take it off again.
 */
namespace Kavora.Client;

/// <summary>Adds and removes callbacks of a figure's events, for the scripts.</summary>
public class SpineEventHandler
{
    public void AddStartEvent(Figure skeleton, Action<FigureEntry> callback) => skeleton.Started += callback;

    /// <summary>
    /// Removal works by delegate equality: the same method on the same target. A lambda written out
    /// a second time doesn't match, and then nothing is removed.
    /// </summary>
    public void RemoveStartEvent(Figure skeleton, Action<FigureEntry> callback) => skeleton.Started -= callback;

    public void AddEndEvent(Figure skeleton, Action<FigureEntry> callback) => skeleton.Ended += callback;

    public void RemoveEndEvent(Figure skeleton, Action<FigureEntry> callback) => skeleton.Ended -= callback;

    public void AddCompleteEvent(Figure skeleton, Action<FigureEntry> callback) => skeleton.Completed += callback;

    public void RemoveCompleteEvent(Figure skeleton, Action<FigureEntry> callback) => skeleton.Completed -= callback;

    public void AddInterruptEvent(Figure skeleton, Action<FigureEntry> callback) => skeleton.Interrupted += callback;

    public void RemoveInterruptEvent(Figure skeleton, Action<FigureEntry> callback) => skeleton.Interrupted -= callback;

    public void AddDisposeEvent(Figure skeleton, Action<FigureEntry> callback) => skeleton.Disposed += callback;

    public void RemoveDisposeEvent(Figure skeleton, Action<FigureEntry> callback) => skeleton.Disposed -= callback;

    /// <summary>
    /// Unlike the others, this callback receives a string along with the entry.
    /// </summary>
    public void AddSpineEvent(Figure skeleton, Action<FigureEntry, string> callback) => skeleton.Event += callback;

    public void RemoveSpineEvent(Figure skeleton, Action<FigureEntry, string> callback) => skeleton.Event -= callback;
}
