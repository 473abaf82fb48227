namespace Kavora.Client;

public partial class VivedadAzuvLoadingManager(UIControlSystem system) : KeyedUIManager(system, "VivedadAzuv", "VivedadAzuvLoading");
