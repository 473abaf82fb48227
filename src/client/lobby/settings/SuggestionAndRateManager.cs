/*
 * Opens the rating screen at the view its caller asks for. CallPrefab notes the argument, and
 * OnInstantiate reads it once the screen has been made.
 */
namespace Kavora.Client;

/// <summary>The argument "iShowPanel" chooses the view: "0" the congratulation, "1" the rating, anything else the suggestion.</summary>
public partial class SuggestionAndRateManager(UIControlSystem system) : KeyedUIManager(system, "SuggestionAndRate", "SuggestionAndRate")
{
    private string _showPanel = "0";

    public override void CallPrefab(UIControl type, IReadOnlyDictionary<string, object?>? args, Action? onComplete)
    {
        if (args?.GetValueOrDefault("iShowPanel") is string panel)
        {
            // Noted before the base call, so that it is there when the screen is made. A call
            // without the argument keeps the last value, "0" at the start.
            _showPanel = panel;
        }

        base.CallPrefab(type, args, onComplete);
    }

    protected override void OnInstantiate(Node screen)
    {
        if (screen.Get<SuggestionAndRate>() is not { } view)
        {
            return;
        }

        switch (_showPanel)
        {
            case "0":
                view.ShowCongratulation();
                break;
            case "1":
                view.ShowRate();
                break;
            default:
                view.ShowSuggestion();
                break;
        }
    }
}
