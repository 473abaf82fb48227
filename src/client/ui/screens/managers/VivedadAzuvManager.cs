namespace Kavora.Client;

public partial class VivedadAzuvManager(UIControlSystem system) : KeyedUIManager(system, "VivedadAzuv", "VivedadAzuvGroup");
