/*
 * Spares Log.Info the work of an unheard message: where the constructor sets isHeard to false, the
 * compiled call skips the Append methods and the expressions in the braces.
 */
using System.Runtime.CompilerServices;

namespace Kavora.Host;

/// <summary>The text of a message, which is only put together when somebody hears it.</summary>
[InterpolatedStringHandler]
public ref struct InfoText
{
    private DefaultInterpolatedStringHandler _text;

    public InfoText(int literalLength, int formattedCount, Log log, out bool isHeard)
    {
        IsHeard = isHeard = log.HearsInfo;
        _text = isHeard ? new DefaultInterpolatedStringHandler(literalLength, formattedCount) : default;
    }

    internal bool IsHeard { get; }

    public void AppendLiteral(string value) => _text.AppendLiteral(value);

    public void AppendFormatted<T>(T value, string? format = null) => _text.AppendFormatted(value, format);

    /// <summary>
    /// Also gives back the handler's pooled buffer, so call it once, after the last append.
    /// </summary>
    internal string ToStringAndClear() => _text.ToStringAndClear();
}
