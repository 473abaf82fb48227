namespace Kavora.Client;

public partial class StampPrefabManager(UIControlSystem system) : KeyedUIManager(system, "Stamp", "Stamp_Panel");
