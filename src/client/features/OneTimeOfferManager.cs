namespace Kavora.Client;

/// <summary>The offer that comes once.</summary>
public partial class OneTimeOfferManager
{
    private static OneTimeOfferManager? _instance;

    public static OneTimeOfferManager GetInstance() => _instance ??= new OneTimeOfferManager();
}
