namespace Kavora.Client;

public partial class Lucky77PrefabManager(UIControlSystem system) : KeyedUIManager(system, "Lucky77", "Lucky77Win", "Lucky77Win_Portrait");
