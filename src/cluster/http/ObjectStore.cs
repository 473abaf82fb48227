using System.Security.Cryptography;
using System.Text;
using Kavora.Protocol;

namespace Kavora.Cluster;

/// <summary>The testers' private bucket: each object is a file below one folder, put and got by whoever knows the secret.</summary>
internal sealed class ObjectStore(string folder, string secret) : IService
{
    private const string Root = $"/{StorageSignature.LocalBucket}/";

    public bool Owns(Call call) => call.Method is "GET" or "PUT" && call.Path.StartsWith(Root, StringComparison.Ordinal);

    public Answer Serve(Call call)
    {
        string path = Uri.UnescapeDataString(call.Path);
        byte[] signature = Encoding.ASCII.GetBytes(StorageSignature.Of(secret, call.Method, path, call.Body));
        if (!CryptographicOperations.FixedTimeEquals(signature, Encoding.ASCII.GetBytes(call.Header(StorageSignature.Header))))
        {
            return Answer.Unauthorized;
        }

        string file = Path.Combine([folder, .. path[Root.Length..].Split('/').Select(FileName)]);
        if (call.Method == "GET")
        {
            return File.Exists(file) ? Answer.Of(File.ReadAllBytes(file)) : Answer.NotFound;
        }

        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, call.Body);
        return Answer.Empty;
    }

    public Answer Refuse(Cs.EnumErrorCode code, string reason) => Answer.Error(code, reason);

    /// <summary>Keys come from outside: no part of one may lead out of the folder.</summary>
    private static string FileName(string part) => part.Trim('.', ' ').Length == 0
        ? throw new Refusal(Cs.EnumErrorCode.DataParseFailed, $"\"{part}\" is no part of a key.")
        : string.Concat(part.Select(sign => char.IsLetterOrDigit(sign) || sign is '.' or '_' or ' ' ? sign : '-'));
}
