/*
 * Keeps reminders and channel ids as two JSON lists under separate keys of one store,
 * reminders.json in the device's data folder. A change reads the stored list, derives a new one
 * and writes it back whole, so nothing is held in memory here. A key that is absent reads as an
 * empty list, and the first call needs no preparation.
 */
namespace Kavora.Client;

/// <summary>Keeps the reminders in a file, from which any launcher may take them: a desktop has no such service for games.</summary>
internal sealed class FileNotifications(World world) : IPhoneNotifications
{
    private const string Reminders = "reminders";
    private const string ChannelKey = "channels";

    private readonly KeyStore _file = new(Path.Combine(world.Device.DataFolder, "reminders.json"), world.Log);

    public IReadOnlyList<string> Channels => Read<string>(ChannelKey);

    public IReadOnlyList<PhoneNotification> Scheduled => Read<PhoneNotification>(Reminders);

    public void CancelAll() => _file.Remove(Reminders);

    public void DeleteChannel(string id) => Write(ChannelKey, Channels.Where(channel => channel != id));

    /// <summary>
    /// Registering an id again leaves the list as it was, since Distinct drops the repeat.
    /// </summary>
    public void RegisterChannel(string id, string name, string description) => Write(ChannelKey, Channels.Append(id).Distinct());

    public void Schedule(string channel, PhoneNotification notification) => Write(Reminders, Scheduled.Append(notification));

    private List<T> Read<T>(string key) => _file.Has(key) ? PlainJson.Read<List<T>>(_file.GetString(key)) : [];

    private void Write<T>(string key, IEnumerable<T> values) => _file.Set(key, PlainJson.Write(values.ToList()));
}
