namespace Kavora.Client;

/// <summary>
/// Counts the visits in which a machine could not go on with its round and no reply has helped. Such a round would fail at each return and keep
/// its win out of reach, so at the third visit the server plays it to its end, unseen: a show may be missed, a win never.
/// </summary>
internal static class StuckRound
{
    private const int MostFailures = 2;

    /// <summary>The failures that this visit has found: it adds one, whatever fails in it.</summary>
    private static int _before;

    private static bool _isSettled;

    private static int Failures
    {
        get => LocalStorage.GetInt(Key);
        set
        {
            if (value != Failures)
            {
                LocalStorage.SetInt(Key, value);
            }
        }
    }

    private static string Key =>
        FormattableString.Invariant($"FAILED_VISITS_{PlayerData.Instance.UserId}_{GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.GameID}");

    /// <summary>A visit begins. True when the server has to settle the round first.</summary>
    public static bool Begin()
    {
        _before = Failures;
        return _isSettled = _before >= MostFailures;
    }

    public static void Fail() => Failures = _before + 1;

    /// <summary>This visit has not failed, it has only taken long.</summary>
    public static void Recover() => Failures = _before;

    /// <summary>The round has come a step further.</summary>
    public static void GoOn() => Failures = _before = 0;

    /// <summary>True once after a round was settled unseen: what it has won is still to be shown.</summary>
    public static bool TakeNews()
    {
        bool isSettled = _isSettled;
        _isSettled = false;
        return isSettled;
    }
}
