namespace Kavora.Client;

/// <summary>A preset of the server picker: a host, perhaps with ":" and a port.</summary>
public sealed record TestServer(string Address, string Station);
