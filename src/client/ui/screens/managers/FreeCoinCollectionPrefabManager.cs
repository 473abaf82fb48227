namespace Kavora.Client;

public partial class FreeCoinCollectionPrefabManager(UIControlSystem system) : KeyedUIManager(system, "FreeCoinCollection", "FreeCoinCollection");
