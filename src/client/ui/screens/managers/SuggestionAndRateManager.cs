namespace Kavora.Client;

public partial class SuggestionAndRateManager(UIControlSystem system) : KeyedUIManager(system, "SuggestionAndRate", "SuggestionAndRate");
