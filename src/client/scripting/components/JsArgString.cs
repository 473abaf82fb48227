/*
 * Pairs a string with the name by which JsBehaviour.GetString finds it.
 */
namespace Kavora.Client;

public sealed record JsArgString(string name, string value);
