namespace Kavora.Client;

/// <summary>Tells when the player might be asked for a rating. The scripts lead on to <see cref="RatingRule"/>, which decides.</summary>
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
