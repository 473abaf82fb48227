/*
 * Holds what a service replies to a call: status, body and content type, or the path of a file in
 * place of the body. Services build replies through the static methods, which pair each kind of
 * content with its status and type.
 */
using System.Text;
using Google.Protobuf;

namespace Kavora.Cluster;

internal sealed record Answer(int Status, byte[] Body, string ContentType)
{
    private const string Binary = "application/octet-stream";

    /// <summary>A file that is sent from the disk and takes the place of the body.</summary>
    public string? File { get; private init; }

    public static Answer Empty { get; } = new(200, [], Binary);

    public static Answer NotFound { get; } = new(404, [], Binary);

    public static Answer Unauthorized { get; } = new(401, [], Binary);

    /// <summary>
    /// No message is still a success, with an empty body. An error record must be matched before
    /// the general arm, or it would go out with status 200 instead of 400.
    /// </summary>
    public static Answer Of(IMessage? message) => message switch
    {
        null => Empty,
        Cs.ErrorResponse => new Answer(400, message.ToByteArray(), Binary),
        _ => Of(message.ToByteArray()),
    };

    public static Answer Of(byte[] body) => new(200, body, Binary);

    /// <summary>
    /// Copies Empty, so a file goes out with status 200 and the binary type, whatever its
    /// extension.
    /// </summary>
    public static Answer OfFile(string path) => Empty with { File = path };

    public static Answer Json(string text) => new(200, Encoding.UTF8.GetBytes(text), "application/json");

    public static Answer Page(string html) => new(200, Encoding.UTF8.GetBytes(html), "text/html");

    public static Answer Error(Cs.EnumErrorCode code, string reason)
    {
        var error = new Cs.ErrorResponse { ErrorCode = code, ErrorMsg = reason };
        return new Answer(400, error.ToByteArray(), Binary);
    }
}
