namespace Kavora.Client;

/// <summary>How the manager of each feature screen is made. Each module names those of its own screens.</summary>
public static class ScreenManagers
{
    public static readonly IReadOnlyDictionary<UIControl, Func<UIControlSystem, BaseUIManager>> All = new Dictionary<UIControl, Func<UIControlSystem, BaseUIManager>>(
        [.. SignInScreens.Managers, .. LobbyScreens.Managers, .. FeatureScreens.Managers, .. MissionScreens.Managers, .. OfferScreens.Managers]);
}
