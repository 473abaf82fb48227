using Google.Protobuf;
using Google.Protobuf.Reflection;
using Gs = Pb.GsProtocol;

namespace Kavora.Benchmarks;

/// <summary>Sees in a reply, as a player does on his screen, whether a meter, card or row of lamps is nearly full.</summary>
internal sealed class MeterSight
{
    /// <summary>A spin brings about so much of a long meter.</summary>
    private const int Step = 25;

    private FieldDescriptor[]? _meters;

    /// <summary>Rows of lamps do not tell their length: it is the most that was ever lit.</summary>
    private int _mostLamps;

    public bool IsNearlyFull(Gs.APISpinResponse reply)
    {
        var record = Gs.APISpinResponse.Descriptor.Oneofs[0].Accessor.GetCaseFieldDescriptor(reply)?.Accessor.GetValue(reply) as IMessage;
        _meters ??= [.. record?.Descriptor.Fields.InDeclarationOrder().Where(IsMeter) ?? []];
        return _meters.Any(meter => meter.Accessor.GetValue(record) is Gs.Progress progress && IsNear(progress.Current, progress.Max))
            || reply.ProgressScreenList?.List.Any(IsNearlyFull) == true;
    }

    private static bool IsMeter(FieldDescriptor field) => field is { FieldType: FieldType.Message, IsRepeated: false } && field.MessageType == Gs.Progress.Descriptor;

    private static bool IsNear(int now, int full) => full > 0 && now >= full - Math.Max(1, full / Step);

    private bool IsNearlyFull(Gs.CommonProgressScreen screen)
    {
        if ((screen.ProgressScreenLight ?? screen.ProgressScreenG041?.ProgressScreenLight ?? screen.ProgressScreenBingo?.ScreenLight) is { } lamps)
        {
            _mostLamps = Math.Max(_mostLamps, lamps.RunNowNum);
            return IsNear(lamps.EndNowNum, _mostLamps);
        }

        return screen.ProgressScreenMap?.EndData is { } map ? IsNear(map.CollectNowCount, map.CollectMaxCount)
            : screen.ProgressScreenMapword?.RunData.WordCollectNowMap is { } letters && IsNear(letters.Values.Count(count => count > 0), letters.Count);
    }
}
