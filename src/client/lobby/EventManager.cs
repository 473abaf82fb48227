/*
 * Keeps one shared instance, created by the first GetInstance call; OnRecvEventSchedule and Update
 * do nothing.
 */
namespace Kavora.Client;

/// <summary>The schedule of the server's events.</summary>
public partial class EventManager
{
    private static EventManager? _instance;

    public static EventManager GetInstance() => _instance ??= new EventManager();

    public void OnRecvEventSchedule(Ts.EventList eventList)
    {
    }

    public void Update()
    {
    }
}
