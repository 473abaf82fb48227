namespace Kavora.Client;

public partial class VivedadAzuvLoadingManager(UIControlSystem system)
    : KeyedUIManager(system, "VivedadAzuv", BundleCatalog.JACKPOT_BALL_LOADING.GetDescription());
