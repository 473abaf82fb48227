/*
 * Drops a random number of cash boxes on the reels at even intervals and keeps bAddFinish false
 * until the last one has had its time, so that other code can wait for it.
 */
using Sound = Kavora.Games.G038.G038_SoundSystem.Sound;

namespace Kavora.Games.G038;

/// <summary>Cash boxes drop on the reels. The first free spin turns until all have landed.</summary>
public sealed partial class G038_WildAddedManager(ArcFlights boxes, G038_GameManager hub)
{
    private const int LeastBoxes = 7;
    private const int MostBoxes = 10;
    private const float IntervalTime = .3f;
    private const float BoxLands = .3f;
    private const float BoxStays = .833f;

    internal IEnumerator<Wait> Drop()
    {
        bAddFinish = false;
        // The upper end is exclusive, so 7 to 10 boxes fall, and the whole drop takes 7 x .3 +
        // .833 = 2.933 s to 3.833 s.
        for (int box = hub.World.Random.Range(LeastBoxes, MostBoxes + 1); box > 0; box--)
        {
            boxes.Drop(hub.winSymbolSystem.AnyPlace(), BoxStays);
            hub.Delay(BoxLands, hub.soundSystem.Entry(Sound.G038_G024_SE_FGOpening).Play);
            yield return IntervalTime;
        }

        yield return BoxStays;
        bAddFinish = true;
    }
}
