/*
 * Holds three optional connection strings in a mutable struct; a default value leaves them null.
 */
namespace Kavora.Client;

public struct S3ConfigData
{
    public string? protocol { get; set; }

    public string? bucketUri { get; set; }

    public string? versionString { get; set; }
}
