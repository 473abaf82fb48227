namespace Kavora.Client;

/// <summary>The way into a slot game.</summary>
public sealed class SlotEntryPingTask() : PingTask(10, PingActType.SlotEntryStart, PingActType.SlotEntryDelay);
