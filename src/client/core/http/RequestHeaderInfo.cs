/*
 * Pairs a header's name with its value; changing a copy leaves the list's entry alone.
 */
namespace Kavora.Client;

public struct RequestHeaderInfo(string key, string value)
{
    public string Key = key;
    public string Value = value;

    public void SetValue(string value) => Value = value;
}
