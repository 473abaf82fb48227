namespace Kavora.Client;

/// <summary>Asks the player for a rating when the scripts say that it is time.</summary>
public class SuggestionAndRateSystem
{
    public static Action? CheckShowSuggestionAndRatePanelTs;

    private static SuggestionAndRateSystem? _instance;

    public static SuggestionAndRateSystem Instance => _instance ??= new SuggestionAndRateSystem();

    public void CheckShowSuggestionAndRatePanel() => CheckShowSuggestionAndRatePanelTs?.Invoke();
}
