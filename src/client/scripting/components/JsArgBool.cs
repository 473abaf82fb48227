/*
 * Pairs a bool with the name by which JsBehaviour.GetBool finds it.
 */
namespace Kavora.Client;

public sealed record JsArgBool(string name, bool value);
