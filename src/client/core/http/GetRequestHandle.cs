/*
 * A type of its own, so that SendGetRequest accepts only GET requests; the behaviour comes from
 * RequestHandle.
 */
namespace Kavora.Client;

public sealed class GetRequestHandle(string rootUrl, string apiName) : RequestHandle(rootUrl, apiName);
