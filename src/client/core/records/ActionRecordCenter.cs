/*
 * Builds a record for each player step and posts it to the log collector in a coroutine of its
 * own. Login reports, the close check and the enum overload all end in the SendRecord that takes a
 * uint class, which fills the record and hands it to Post. OnAppLaunch must come first, because it
 * sets the launch time that later login reports carry. LoginStart then starts a loop of progress
 * reports, which runs on the shared flag _logLogin until LoginEnd clears it.
 */
using System.Globalization;
using Google.Protobuf;

namespace Kavora.Client;

/// <summary>The one channel to the log collector: records of what the player does, and reports of errors. Nobody waits for either.</summary>
public static partial class ActionRecordCenter
{
    private const string LogDestination = "ClientActionLogBeforeLogin";
    /// <summary>
    /// The step counter runs from 0 to 9999, so it fits the four digits it is printed with in arg5.
    /// </summary>
    private const int Steps = 10000;
    private const uint ClassLogin = (uint)Ts.EnumClientActionRecordClassType.ClassLogin;
    private const uint ActionLoginTime = (uint)Ts.EnumClientActionRecordActionLogin.ActionLoginTime;

    /// <summary>Records one step of the player. Steps 9, 10 and 11 of the login are never sent.</summary>
    public static void SendRecord(
        uint classType, uint actType, string? arg1 = "", string? arg2 = "", string? arg3 = "", bool isValidate = false, uint alertType = 0)
    {
        // Returning before _step moves keeps the skipped steps from leaving gaps in the numbering
        // of arg5.
        if (classType == ClassLogin && actType is >= 9 and <= 11)
        {
            return;
        }

        var record = new Ts.ClientActionRecord
        {
            DeviceID = Plugin.UUID(),
            PlayerSN = PlayerData.Instance.SerialNumber.ToString(CultureInfo.InvariantCulture),
            ThirdPartyID = PlayerData.Instance.UserId,
            ClassType = classType,
            ActionType = actType,
            AlertType = alertType,
        };
        // A protobuf map throws on a null value, so a missing argument goes out as empty text.
        record.MapData.Add("arg1", arg1 ?? "");
        record.MapData.Add("arg2", arg2 ?? "");
        record.MapData.Add("arg3", arg3 ?? "");
        // Orders records made within the same second: at second 1700000000 with _step 7 the text
        // is "17000000000007". After 9999 the counter starts at 0 again.
        record.MapData.Add("arg5", string.Create(CultureInfo.InvariantCulture, $"{App.World.Now.ToUnixTimeSeconds()}{_step:0000}"));
        _step = (_step + 1) % Steps;
        // Without the asset system Run starts nothing, and the record is dropped although its
        // number is used up.
        CoroutineRunner.Run(Post(record, isValidate));
        if (NetworkConfig.IsInternalTester)
        {
            App.World.Log.Info($"[ActionRecordCenter] classType: {classType}, actType: {actType}, arg1: {arg1}, arg2: {arg2}, arg3: {arg3}");
        }
    }

    public static void SendRecord(Ts.EnumClientActionRecordClassType classType, uint actType, string? arg1 = "", string? arg2 = "", string? arg3 = "") =>
        SendRecord((uint)classType, actType, arg1, arg2, arg3);

    /// <summary>Called each time the program starts over, before <see cref="LoginStart"/>.</summary>
    public static void OnAppLaunch()
    {
        App.World.Log.Info("[ActionRecord] OnAppLaunch");
        if (FirstLaunch)
        {
            FirstLaunch = false;
        }
        else
        {
            // On the first launch the offset stays 0, so seconds count from the zero of RealTime.
            // A later launch moves the zero to its own start.
            _offsetTime = (float)App.World.RealTime;
        }

        _appLaunchT = App.World.Now.ToUnixTimeSeconds();
        AppLaunchS = _appLaunchT.ToString(CultureInfo.InvariantCulture);
        // Has to follow the assignment of AppLaunchS, which SendLoginTime reads for arg3.
        SendLoginTime("1", Memory());
    }

    public static void LoginStart()
    {
        App.World.Log.Info("[ActionRecord] LoginStart");
        SendLoginTime("0", Memory());
        // Must be true before the loop starts, because LogLoginTime tests it before its first
        // wait.
        _logLogin = true;
        CoroutineRunner.Run(LogLoginTime());
    }

    /// <summary>The end carries the seconds of the login plus 10000.</summary>
    public static void LoginEnd()
    {
        App.World.Log.Info("[ActionRecord] LoginEnd");
        _logLogin = false;
        SendLoginTime(Seconds(10000), "1");
    }

    /// <summary>Reports a screen that is still there some time after it was told to close.</summary>
    public static void CloseCheck(Node? screen, string tag, float delay)
    {
        // While a check for this tag is pending, further calls with the same tag are ignored, even
        // for another screen.
        if (Checking.Add(tag))
        {
            CoroutineRunner.Run(WaitCloseCheck(screen, tag, delay));
        }
    }

    /// <summary>
    /// Makes one attempt plus up to RetryLimit repeats: a limit of 3 gives at most four posts, and
    /// a negative limit still gives one. When the last attempt fails the record is dropped without
    /// a message.
    /// </summary>
    private static IEnumerator<Wait> Post(Ts.ClientActionRecord record, bool isValidate)
    {
        for (int retries = 0; retries <= Math.Max(0, RetryLimit); retries++)
        {
            if (retries > 0)
            {
                yield return NetworkConfig.RETRY_INTERVAL;
            }

            // In the editor only records marked isValidate reach the network.
            if (GlobalDefine.HOST_EDITOR && !isValidate)
            {
                yield break;
            }

            // Login data and request are built anew for each attempt, while the record, and with
            // it the number in arg5, stays the same.
            var login = NetworkManager.GetLoginRequest(Ts.enumThirdPartyType.ThirdPartyNone, "", "", "");
            var request = new PostRequestHandle(NetworkConfig.ClientLogRootUrl, NetworkConfig.ClientLogApiName);
            request.AddHeader("X-Login-Request", Convert.ToBase64String(login.ToByteArray()));
            request.AddHeader("X-Request-Dest", LogDestination);
            request.SetUploadData(new ArrayBuffer(record.ToByteArray()));
            yield return Wait.For(HttpTool.SendPostRequest(request));
            if (!request.IsNetworkError && !request.IsHttpError)
            {
                yield break;
            }
        }
    }

    /// <summary>
    /// Reports download progress every ten real seconds, the first time ten seconds after
    /// LoginStart. Alert type 2 sets these reports apart from those of start and end, which carry
    /// 0.
    /// </summary>
    private static IEnumerator<Wait> LogLoginTime()
    {
        while (_logLogin)
        {
            yield return WaitLogLoginTimeSeconds;
            SendLoginTime(Seconds(0), mLoginProgress.ToString("G15", CultureInfo.InvariantCulture), 2);
        }
    }

    private static IEnumerator<Wait> WaitCloseCheck(Node? screen, string tag, float delay)
    {
        yield return delay + 3;
        // Freed before the screen is examined, so that the tag can be checked again whatever the
        // outcome.
        Checking.Remove(tag);
        if (!screen.Exists() || !screen.IsShown)
        {
            yield break;
        }

        // The curtain alone has trace values to send; other tags leave both arguments empty.
        bool isCurtain = tag == "curtain";
        SendRecord(99, 3, tag, isCurtain ? CurtainTrace.ToString(CultureInfo.InvariantCulture) : "", isCurtain ? CurtainTraceDebug : "", false, 1);
    }

    private static void SendLoginTime(string arg1, string arg2, uint alertType = 0) =>
        SendRecord(ClassLogin, ActionLoginTime, arg1, arg2, AppLaunchS, false, alertType);

    private static string Memory() => App.World.Device.MemoryMegabytes.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Rounds to whole seconds since the latest launch. With an offset of 120 and RealTime at 150,
    /// LoginEnd's 10000 gives "10030", while a progress report gives "30".
    /// </summary>
    private static string Seconds(int more) => (App.World.RealTime + more - _offsetTime).ToString("F0", CultureInfo.InvariantCulture);
}
