namespace Kavora.Client;

/// <summary>When the player is asked for a rating is the scripts' decision; compiled code only tells them when to think about it.</summary>
public class SuggestionAndRateSystem
{
    public static Action? InitTs;
    public static Action? CheckShowSuggestionAndRatePanelTs;
    public static Action? SetRateUsEndTs;

    private static SuggestionAndRateSystem? _instance;

    public static SuggestionAndRateSystem Instance => _instance ??= new SuggestionAndRateSystem();

    public void Init() => InitTs?.Invoke();

    public void CheckShowSuggestionAndRatePanel() => CheckShowSuggestionAndRatePanelTs?.Invoke();

    /// <summary>The player has gone to rate.</summary>
    public void SetRateUsEnd() => SetRateUsEndTs?.Invoke();
}
