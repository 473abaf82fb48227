/*
 * Keeps the list of running events in step with the server's schedule and clock, and announces
 * changes as EVENT_ACTIVE and EVENT_CLOSED. OnRecvEventSchedule rebuilds the plan from a received
 * list and at once starts or closes what the new times demand. Between lists, Update works through
 * the planned points as their time comes. Both share _active and _schedule, and the schedule has
 * to be sorted whenever Update looks at it.
 */
namespace Kavora.Client;

/// <summary>The server's timed events: which of them run now, on the server's clock.</summary>
public class EventManager
{
    private static EventManager? _instance;

    /// <summary>The running events, in the order in which they became active.</summary>
    private readonly List<Ss.Event> _active = [];
    /// <summary>
    /// Starts and ends still to come, earliest first; Update looks at the front alone.
    /// </summary>
    private readonly List<TimePoint> _schedule = [];

    public static EventManager GetInstance() => _instance ??= new EventManager();

    /// <summary>
    /// 0 stands for an unknown time, without a live network manager, and makes Update wait.
    /// </summary>
    private static long Now => GameManager.Instance?.GetNetworkManager() is { Destroyed: false } link ? link.ServerTimestamp : 0;

    /// <summary>The running event of this kind that became active first.</summary>
    public Ss.Event? GetActiveEvent(string type) => _active.Find(row => row.Type == type);

    /// <summary>A list is the whole schedule: what it does not name is over.</summary>
    public void OnRecvEventSchedule(Ts.EventList? list)
    {
        // No list at all changes nothing, unlike an empty list, which closes every running event.
        if (list is null)
        {
            return;
        }

        _schedule.Clear();
        if (list.EventList_ is not { List.Count: > 0 } rows)
        {
            _active.ForEach(Closed);
            _active.Clear();
            return;
        }

        // Read once, so that all rows are judged against the same moment.
        long now = Now;
        foreach (var row in rows.List)
        {
            Take(row, now);
        }

        CloseUnnamed(rows.List.Select(row => row.ID).ToHashSet());
        // Take appends points in the order of the rows, so sorting has to wait until all are in.
        _schedule.Sort();
    }

    /// <summary>Starts and ends what is due. Called once a frame.</summary>
    public void Update()
    {
        long now = Now;
        // A loop, because several points can fall due between two frames, for example after a
        // pause.
        while (now > 0 && _schedule.Count > 0 && _schedule[0].Time <= now)
        {
            var point = _schedule[0];
            // Taken out before it is handled, since the sort below may put another point in first
            // place.
            _schedule.RemoveAt(0);
            if (point.End)
            {
                Drop(point.Event.ID);
                Closed(point.Event);
            }
            else
            {
                _active.Add(point.Event);
                PlanEnd(point.Event);
                _schedule.Sort();
                Started(point.Event);
            }
        }
    }

    private static void Started(Ss.Event row) => NotificationCenter.Notify("EVENT_ACTIVE", row);

    private static void Closed(Ss.Event row) => NotificationCenter.Notify("EVENT_CLOSED", row);

    private void Take(Ss.Event row, long now)
    {
        // The start counts, the end does not: with Start 100 and End 200 the event runs at 100 and
        // at 199, but no longer at 200.
        if (now >= row.Start && now < row.End)
        {
            PlanEnd(row);
            int place = _active.FindIndex(active => active.ID == row.ID);
            if (place >= 0)
            {
                // Takes over the new row in the old place, which keeps the order of activation and
                // sends no second EVENT_ACTIVE.
                _active[place] = row;
            }
            else
            {
                _active.Add(row);
                Started(row);
            }

            return;
        }

        // The event was running, but its new times say otherwise. Listeners get the row they knew,
        // not the new one.
        if (Drop(row.ID) is { } before)
        {
            Closed(before);
        }

        if (now < row.Start)
        {
            _schedule.Add(new TimePoint(row.Start, false, row));
            PlanEnd(row);
        }
    }

    private void CloseUnnamed(HashSet<int> named)
    {
        // FindAll returns a list of its own, so removing from _active inside the loop is allowed.
        foreach (var row in _active.FindAll(row => !named.Contains(row.ID)))
        {
            _active.Remove(row);
            Closed(row);
        }
    }

    private void PlanEnd(Ss.Event row) => _schedule.Add(new TimePoint(row.End, true, row));

    private Ss.Event? Drop(int id)
    {
        // Looks for the ID, because a later list may bring a different object for the same event.
        var row = _active.Find(active => active.ID == id);
        if (row is not null)
        {
            _active.Remove(row);
        }

        return row;
    }

    /// <summary>At the same moment a start comes before an end.</summary>
    private sealed record TimePoint(long Time, bool End, Ss.Event Event) : IComparable<TimePoint>
    {
        /// <summary>
        /// Compares the time, then the flag, and false sorts before true: (100, false) comes before
        /// (100, true). When one event ends at 100 and another starts then, the second is active
        /// before the first is dropped.
        /// </summary>
        public int CompareTo(TimePoint? other) => other is null ? 1 : (Time, End).CompareTo((other.Time, other.End));
    }
}
