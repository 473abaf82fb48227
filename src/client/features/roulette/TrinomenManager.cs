namespace Kavora.Client;

public partial class TrinomenManager(UIControlSystem system) : KeyedUIManager(system, "Trinomen", "TrinomenGroup");
