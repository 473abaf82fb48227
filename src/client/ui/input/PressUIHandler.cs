/*
 * Maps click, press and release to the fields set for them and runs these through ExeAction, with
 * the action's name as the first value. Subclasses add events by overriding the virtual methods
 * and reusing ExeAction and Drop.
 */
namespace Kavora.Client;

/// <summary>Runs what a scene has set for a click, a press and a release.</summary>
public class PressUIHandler(Node node) : Component(node)
{
    /// <summary>Logs every action.</summary>
    public bool ShowDebug;
    public PressEventField? OnClickEvent;
    public PressEventField? OnPressDownEvent;
    public PressEventField? OnPressUpEvent;

    public void SetActive(bool active) => Node.Active = active;

    public virtual void OnClick() => ExeAction(OnClickEvent, ["Click"]);

    public virtual void OnPress(bool isPressed) => ExeAction(isPressed ? OnPressDownEvent : OnPressUpEvent, [isPressed ? "PressDown" : "PressUp"]);

    public void ExeAction(PressEventField? field, object?[] values) => ExeAction([field], values);

    public void ExeAction(IReadOnlyList<PressEventField?>? list, object?[] values)
    {
        // A disabled component runs nothing, whichever way the action was asked for.
        if (!Enabled || list is null)
        {
            return;
        }

        if (ShowDebug && values.Length > 0)
        {
            World.Log.Warning($"{Name} : 執行「{values[0]}」動作", this);
        }

        foreach (var field in list)
        {
            // An event left unset arrives as a null entry and is skipped.
            field?.Exe(this, values);
        }
    }

    public virtual void Clear()
    {
        Drop(ref OnClickEvent);
        Drop(ref OnPressDownEvent);
        Drop(ref OnPressUpEvent);
    }

    /// <summary>
    /// Taking the field by reference lets it empty the event and also unset the caller's own field.
    /// </summary>
    protected static void Drop(ref PressEventField? field)
    {
        field?.Clear();
        field = null;
    }

    protected override void OnEnabled()
    {
        // Start positions are taken anew at each enabling, so relative slides follow targets that
        // were moved in between.
        OnClickEvent?.SetupOriginalPos();
        OnPressUpEvent?.SetupOriginalPos();
        OnPressDownEvent?.SetupOriginalPos();
    }
}
