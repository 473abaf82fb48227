/*
 * Pairs a float with the name by which JsBehaviour.GetFloat finds it.
 */
namespace Kavora.Client;

public sealed record JsArgFloat(string name, float value);
