/*
 * Pings two configured hosts and the game server in turn and hands the three times to
 * ActionRecordCenter as text. Each measurement is started through App.World.Outside and comes back
 * as a task that can be awaited. A host without an address, an answer or a route counts as 4000
 * milliseconds instead of raising an error. Whoever does not await a report gives its task to
 * LogFailure, so that its exception is not lost.
 */
using System.Globalization;
using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace Kavora.Client;

/// <summary>Tells the log collector how well the device reaches the internet and the game server.</summary>
public static class PingTool
{
    /// <summary>What a host that does not answer counts as.</summary>
    private const int LongestMilliseconds = 4000;

    public static string GoogleAddress => App.Profile.Deployment.FirstPingHost;

    public static string BingAddress => App.Profile.Deployment.SecondPingHost;

    public static uint ClassType => 13;

    /// <summary>Measures and sends the times. Nobody waits for that; a failure is logged.</summary>
    public static void SendPingRecord(PingActType actType, uint alertType) => LogFailure(SendPingRecordAsync(actType, alertType));

    /// <summary>Measures one host after the other and sends the three times.</summary>
    public static async Task SendPingRecordAsync(PingActType actType, uint alertType)
    {
        // The hosts are measured one after the other, so three that time out hold the record back
        // for about 12 seconds.
        int google = await PingAnyAsync(GoogleAddress);
        int bing = await PingAnyAsync(BingAddress);
        // Without a Uri the empty address makes Measure answer 4000 without sending a ping.
        int kavora = await PingAnyAsync(NetworkConfig.Uri ?? "");
        ActionRecordCenter.SendRecord(ClassType, (uint)actType, Text(google), Text(bing), Text(kavora), false, alertType);
        if (NetworkConfig.IsInternalTester)
        {
            App.World.Log.Info($"[DEBUG] PingTool, SendPingRecordAsync, PingActType: {actType}, GooglePing: {google}, BingPing: {bing}, KavoraPing: {kavora}");
        }
    }

    public static Task<int> PingAnyAsync(string address)
    {
        // Bridges the callbacks of Ask to a task: a result completes it, and an exception reaches
        // whoever awaits it.
        var measured = new TaskCompletionSource<int>();
        App.World.Outside.Ask(() => Measure(address), measured.SetResult, measured.SetException, letsClockRun: true);
        return measured.Task;
    }

    /// <summary>
    /// Runs only when the task has failed. The task wraps its exception in an AggregateException,
    /// hence the inner one is logged.
    /// </summary>
    internal static void LogFailure(Task report) =>
        report.ContinueWith(
            failed => App.World.Log.Exception(failed.Exception!.InnerException!),
            default,
            TaskContinuationOptions.OnlyOnFaulted,
            TaskScheduler.Default);

    private static async Task<int> Measure(string address)
    {
        if (address.Length == 0)
        {
            return LongestMilliseconds;
        }

        try
        {
            using var ping = new Ping();
            var reply = await ping.SendPingAsync(address, LongestMilliseconds).ConfigureAwait(false);
            // Any status but success, such as a time-out, carries no usable time and therefore
            // counts as the longest one.
            return reply.Status == IPStatus.Success ? (int)reply.RoundtripTime : LongestMilliseconds;
        }
        catch (Exception error) when (error is PingException or SocketException or PlatformNotSupportedException)
        {
            return LongestMilliseconds;
        }
    }

    private static string Text(int milliseconds) => milliseconds.ToString(CultureInfo.InvariantCulture);
}
