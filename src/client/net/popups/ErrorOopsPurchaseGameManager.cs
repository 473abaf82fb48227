namespace Kavora.Client;

/// <summary>A purchase could not be completed.</summary>
public class ErrorOopsPurchaseGameManager(UIControlSystem system) : ErrorPopupManager(system, "OopsPurchase", "Msg_Oops_Purchase");
