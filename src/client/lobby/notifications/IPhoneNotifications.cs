namespace Kavora.Client;

/// <summary>What the machine offers for reminders while the game is closed.</summary>
public interface IPhoneNotifications
{
    void CancelAll();

    IReadOnlyList<string> Channels { get; }

    void DeleteChannel(string id);

    void RegisterChannel(string id, string name, string description);

    void Schedule(string channel, PhoneNotification notification);
}
