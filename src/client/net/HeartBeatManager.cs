namespace Kavora.Client;

/// <summary>Keeps the server clock.</summary>
public partial class HeartBeatManager(Node node) : Component(node);
