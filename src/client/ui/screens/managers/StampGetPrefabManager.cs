namespace Kavora.Client;

public partial class StampGetPrefabManager(UIControlSystem system) : KeyedUIManager(system, "Stamp", "StampGet_Panel", "StampGet_Panel_Straight");
