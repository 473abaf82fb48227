/*
 * Pairs an int with the name by which JsBehaviour.GetInt finds it.
 */
namespace Kavora.Client;

public sealed record JsArgInt(string name, int value);
