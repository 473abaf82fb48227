namespace Kavora.Cluster;

/// <summary>An event that comes back every week.</summary>
internal sealed record EventRow(int Id, string Type, DayOfWeek Weekday, int Days, int Factor);
