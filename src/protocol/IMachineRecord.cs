/*
 * Gives the records of the separate machines one common face, so that the progress of the free
 * games can be read without knowing which machine is played. The records are partial Protobuf
 * messages, and each declaration here adds the interface to one of them. A public FgCommonInfo
 * property of the same type on the message fulfils it, so most declarations need no body. A
 * further machine takes one more such line; if its message has no such property, it does not
 * compile until the member is written out, as in G031ExtraInfo.
 */
using Google.Protobuf;

namespace Pb.GsProtocol;

/// <summary>What the machines' own records tell alike.</summary>
public interface IMachineRecord : IMessage
{
    /// <summary>How many free games were played and how many there are; null without any.</summary>
    CommonFreeGameInfo? FgCommonInfo { get; }
}

public sealed partial class PelloranExtraInfo : IMachineRecord;

public sealed partial class QuivanneExtraInfo : IMachineRecord;

public sealed partial class DrummalExtraInfo : IMachineRecord;

public sealed partial class TessivarExtraInfo : IMachineRecord;

public sealed partial class G005ExtraInfo : IMachineRecord;

public sealed partial class G006ExtraInfo : IMachineRecord;

public sealed partial class G007ExtraInfo : IMachineRecord;

public sealed partial class G008ExtraInfo : IMachineRecord;

public sealed partial class LanterroExtraInfo : IMachineRecord;

public sealed partial class G010ExtraInfo : IMachineRecord;

public sealed partial class G011ExtraInfo : IMachineRecord;

public sealed partial class G012ExtraInfo : IMachineRecord;

public sealed partial class G013ExtraInfo : IMachineRecord;

public sealed partial class G014ExtraInfo : IMachineRecord;

public sealed partial class G015ExtraInfo : IMachineRecord;

public sealed partial class G016ExtraInfo : IMachineRecord;

public sealed partial class G017ExtraInfo : IMachineRecord;

public sealed partial class G018ExtraInfo : IMachineRecord;

public sealed partial class G019ExtraInfo : IMachineRecord;

public sealed partial class G020ExtraInfo : IMachineRecord;

public sealed partial class G021ExtraInfo : IMachineRecord;

public sealed partial class G022ExtraInfo : IMachineRecord;

public sealed partial class G023ExtraInfo : IMachineRecord;

public sealed partial class G024ExtraInfo : IMachineRecord;

public sealed partial class G025ExtraInfo : IMachineRecord;

public sealed partial class G026ExtraInfo : IMachineRecord;

public sealed partial class G027ExtraInfo : IMachineRecord;

public sealed partial class G029ExtraInfo : IMachineRecord;

public sealed partial class G030ExtraInfo : IMachineRecord;

public sealed partial class G031ExtraInfo : IMachineRecord
{
    /// <summary>
    /// Written explicitly, so this member is seen only through IMachineRecord and not on
    /// G031ExtraInfo itself. Null is the interface's answer for a record without free games, so
    /// callers that already check for null need no special case for this machine.
    /// </summary>
    CommonFreeGameInfo? IMachineRecord.FgCommonInfo => null;
}

public sealed partial class G032ExtraInfo : IMachineRecord;

public sealed partial class G033ExtraInfo : IMachineRecord;

public sealed partial class G035ExtraInfo : IMachineRecord;

public sealed partial class G036ExtraInfo : IMachineRecord;

public sealed partial class G037ExtraInfo : IMachineRecord;

public sealed partial class G038ExtraInfo : IMachineRecord;

public sealed partial class G039ExtraInfo : IMachineRecord;

public sealed partial class G040ExtraInfo : IMachineRecord;

public sealed partial class G041ExtraInfo : IMachineRecord;

public sealed partial class G042ExtraInfo : IMachineRecord;

public sealed partial class G043ExtraInfo : IMachineRecord;

public sealed partial class G044ExtraInfo : IMachineRecord;

public sealed partial class G045ExtraInfo : IMachineRecord;
