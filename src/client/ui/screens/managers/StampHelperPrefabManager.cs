namespace Kavora.Client;

public partial class StampHelperPrefabManager(UIControlSystem system) : KeyedUIManager(system, "Stamp", "StampHelper_Panel", "StampHelper_Panel_Straight");
