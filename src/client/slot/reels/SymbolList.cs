using Google.Protobuf.Collections;

namespace Kavora.Client;

/// <summary>A tape or a column in either of its two forms: the server's symbols, or the scripts' parallel lists.</summary>
public readonly struct SymbolList(RepeatedField<Gs.ReelSymbol>? symbols, List<int>? ids = null, List<string>? extraInfo = null)
{
    public int Count => symbols?.Count ?? ids?.Count ?? 0;

    public int Id(int at) => symbols is not null ? symbols[at].Id : ids![at];

    public string ExtraInfo(int at) => symbols is not null ? symbols[at].ExtraInfo : extraInfo![at];

    /// <summary>The server's symbol; the scripts' lists have none.</summary>
    public Gs.ReelSymbol? Symbol(int at) => symbols?[at];
}
