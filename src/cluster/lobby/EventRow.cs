namespace Kavora.Cluster;

/// <summary>An event that comes back every week. Its rate counts hundredths of a percent.</summary>
internal sealed record EventRow(int Id, string Type, DayOfWeek Weekday, int Days, int Factor = 0, int Rate = 0);
