/*
 * Keeps two lists in step: the events that run now, and the time points at which events start or
 * end. Each list from the server rebuilds the time points and corrects the running events by ID,
 * and Update then works off the points that the clock has passed. Both ways announce changes
 * through NotificationCenter. The points must be sorted before Update runs, since it looks only at
 * the first one.
 */
namespace Kavora.Client;

/// <summary>The server's timed events: which of them run now, on the server's clock.</summary>
public class EventManager
{
    private static EventManager? instance;

    /// <summary>In the order in which they became active.</summary>
    private readonly List<Ss.Event> mActive = [];
    private readonly List<TimePoint> mSchedule = [];

    public static EventManager GetInstance() => instance ??= new EventManager();

    /// <summary>
    /// Zero means that there is no live connection; Update then leaves all points waiting.
    /// </summary>
    private static long Now => GameManager.Instance?.GetNetworkManager() is { Destroyed: false } link ? link.ServerTimestamp : 0;

    /// <summary>The one of this kind that became active first.</summary>
    public Ss.Event? GetActiveEvent(string type) => mActive.Find(row => row.Type == type);

    /// <summary>A list is the whole schedule: what it does not name is over.</summary>
    public void OnRecvEventSchedule(Ts.EventList? list)
    {
        // No list at all changes nothing, whereas a list without rows closes every running event.
        if (list is null)
        {
            return;
        }

        mSchedule.Clear();
        if (list.EventList_ is not { List.Count: > 0 } rows)
        {
            mActive.ForEach(Closed);
            mActive.Clear();
            return;
        }

        long now = Now;
        foreach (var row in rows.List)
        {
            Take(row, now);
        }

        CloseUnnamed(rows.List.Select(row => row.ID).ToHashSet());
        mSchedule.Sort();
    }

    /// <summary>Starts and ends what is due. Called once a frame.</summary>
    public void Update()
    {
        long now = Now;
        // One call works off all points that are due: at 250, a start at 100 and an end at 200 are
        // both handled, in that order.
        while (now > 0 && mSchedule.Count > 0 && mSchedule[0].Time <= now)
        {
            var point = mSchedule[0];
            mSchedule.RemoveAt(0);
            if (point.End)
            {
                Drop(point.Event.ID);
                Closed(point.Event);
            }
            else
            {
                mActive.Add(point.Event);
                PlanEnd(point.Event);
                mSchedule.Sort();
                Started(point.Event);
            }
        }
    }

    private static void Started(Ss.Event row) => NotificationCenter.Notify("EVENT_ACTIVE", row);

    private static void Closed(Ss.Event row) => NotificationCenter.Notify("EVENT_CLOSED", row);

    private void Take(Ss.Event row, long now)
    {
        // The start belongs to the event and the end does not: with 100 to 200 it runs at 100 and
        // at 199, but no longer at 200.
        if (now >= row.Start && now < row.End)
        {
            PlanEnd(row);
            int place = mActive.FindIndex(active => active.ID == row.ID);
            if (place >= 0)
            {
                // A known event takes the new row in its old place, so GetActiveEvent keeps its
                // order and no second start is announced.
                mActive[place] = row;
            }
            else
            {
                mActive.Add(row);
                Started(row);
            }

            return;
        }

        // An event that was running but lies outside its new times is closed with its former row.
        if (Drop(row.ID) is { } before)
        {
            Closed(before);
        }

        if (now < row.Start)
        {
            mSchedule.Add(new TimePoint(row.Start, false, row));
            PlanEnd(row);
        }
    }

    private void CloseUnnamed(HashSet<int> named)
    {
        // FindAll gives a separate list, so removing from mActive does not disturb the loop.
        foreach (var row in mActive.FindAll(row => !named.Contains(row.ID)))
        {
            mActive.Remove(row);
            Closed(row);
        }
    }

    private void PlanEnd(Ss.Event row) => mSchedule.Add(new TimePoint(row.End, true, row));

    private Ss.Event? Drop(int id)
    {
        var row = mActive.Find(active => active.ID == id);
        if (row is not null)
        {
            mActive.Remove(row);
        }

        return row;
    }

    /// <summary>At the same moment a start comes before an end.</summary>
    private sealed record TimePoint(long Time, bool End, Ss.Event Event) : IComparable<TimePoint>
    {
        /// <summary>
        /// False sorts before true, so a start at 200 precedes an end at 200.
        /// </summary>
        public int CompareTo(TimePoint? other) => other is null ? 1 : (Time, End).CompareTo((other.Time, other.End));
    }
}
