namespace Kavora.Client;

/// <summary>Does nothing; scenes may carry it.</summary>
public class CustomDefineTester(Node node) : Component(node);
