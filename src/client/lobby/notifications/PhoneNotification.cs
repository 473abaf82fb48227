namespace Kavora.Client;

/// <summary>One reminder, shown once.</summary>
public sealed class PhoneNotification
{
    public string Title { get; set; } = "";

    public string Text { get; set; } = "";

    /// <summary>Unix seconds.</summary>
    public long FireTime { get; set; }
}
