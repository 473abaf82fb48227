namespace Kavora.Client;

/// <summary>A run of easing values, played one after the other.</summary>
internal static class SegmentList
{
    /// <summary>The first segment that is not over, or the first of all.</summary>
    public static T Current<T>(this List<T> segments)
        where T : EasingBase
    {
        foreach (var segment in segments)
        {
            if (!segment.bFinish)
            {
                return segment;
            }
        }

        return segments[0];
    }

    /// <summary>A run is over when its last segment is, whatever the others say.</summary>
    public static bool IsOver<T>(this List<T> segments)
        where T : EasingBase => segments[^1].bFinish;

    public static void Rewind<T>(this List<T> segments)
        where T : EasingBase
    {
        foreach (var segment in segments)
        {
            segment.SetInit();
        }
    }
}
