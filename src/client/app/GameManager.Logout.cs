/*
 * Ends a session in two ways. NotifyLogout shows a popup, and for a lost connection that popup
 * gets NotifyLogoutWithoutCallUI as its callback. Reconnect sets the LOGO state, runs the same
 * reset itself and then signs out through Logout. The reset goes through the player's data, the
 * scripts and running tasks, and a step that fails inside Try does not keep the later ones from
 * running.
 */
using System.Globalization;
using System.Runtime.ExceptionServices;

namespace Kavora.Client;

/// <summary>How a sign-in ends.</summary>
public sealed partial class GameManager
{
    public void Logout() => loginSys!.Logout();

    /// <summary>Tells the player that the connection is lost, or that the program is too old. Closing the popup signs out.</summary>
    public void NotifyLogout(Errors err)
    {
        if (World.Log.OutputOn)
        {
            World.Log.Error($"[NotifyLogout] message = {err.DebugMessage}");
            World.Log.Info($"****NotifyLogout****\n {Environment.StackTrace}");
        }

        World.Log.Info("GameManager.NotifyLogout()被叫了一次");
        // The case hangs on this exact English text in the message. The update popup gets no
        // callback, so it does not lead to the reset from here.
        if (err.DebugMessage.Contains("Client version is too low"))
        {
            LanguageManager.ResetLanguageInEditor();
            controlUISystem!.CallUI(UIControl.NOTICE_APP_FORCE_UPDATE);
            ActionRecordCenter.SendRecord(Ts.EnumClientActionRecordClassType.ClassLogin, 15, "2", "ForceCheck");
        }
        else if (!controlUISystem!.IsCallUI(UIControl.ERROR_OOPS_NETWORK))
        {
            ShowNetworkError(err);
        }

        // Compares identity: that one object skips the ping and the upload. Others send them, even
        // if no popup was opened.
        if (!ReferenceEquals(err, Errors.DebugTool))
        {
            PingTool.SendPingRecord(PingActType.Oops, 0);
            DebugS3Client.Instance.UploadDebugLog("Oops");
        }
    }

    /// <summary>Resets all that belongs to the player. Every step is done; the first failure is passed on at the end.</summary>
    public void NotifyLogoutWithoutCallUI()
    {
        World.Log.Info("NotifyLogoutWithoutCallUI()被呼叫");
        Exception? first = null;
        bool hasScripts = HotfixManager.GetPath("TsApplication") is not null;
        if (hasScripts)
        {
            Try(() => HotfixManager.Run("TsApplication", ".TsApplication.Instance.OnLogout()"));
        }

        // Try guards the call, not the lookup of its receiver, which happens before Try begins.
        // AddressableSystem.Instance, controlUISystem and m_StampSystem must therefore exist on
        // entry.
        Try(AddressableSystem.Instance!.ClearAllTask);
        Try(controlUISystem!.CloseLoading);
        Try(LobbyBundleState.ForgetListeners);
        Try(GameData.Instance.Reset);
        Try(ResetScriptData);
        Try(PlayerData.Instance.Reset);
        Try(m_StampSystem.OnLogout);
        Try(CashBackManager.GetInstance().OnLogout);
        Try(Lucky77Manager.GetInstance().OnLogout);
        Try(FreeCoinRequest.OnLogout);
        ForgetWeeklyGames();
        CurtainController.FinishPlaying = false;
        CurtainController.EntireLoginProcessIsDone = false;
        networkManager!.StopTasks();

        // A sign-in that is still under way would sign the player in again behind the start that follows.
        loginSys!.StopTasks();
        // A failure here is logged and does not reach the caller, unlike the one kept in first.
        try
        {
            if (hasScripts)
            {
                HotfixManager.Run("View_MyFirstKavQuestLobbyMain", ".View_MyFirstKavQuestLobbyMain.ResetStaticVariables()");
            }
        }
        catch (Exception error)
        {
            World.Log.Error($"[GameManager] Reset My First KavQuest failed! Error: {error.Message}");
        }

        if (first is not null)
        {
            // Throwing through ExceptionDispatchInfo keeps the stack trace of the step that
            // failed.
            ExceptionDispatchInfo.Throw(first);
        }

        void Try(Action step)
        {
            try
            {
                step();
            }
            catch (Exception error)
            {
                // If the third and the fifth step fail, the third's exception is kept and thrown
                // at the end; the fifth's is dropped.
                first ??= error;
            }
        }
    }

    /// <summary>Starts over from the first scene, signed out.</summary>
    public void Reconnect()
    {
        SetState(SCENE_STATE.LOGO);
        GodSceneCreator.IsReconnected = true;
        if (GlobalPopupManager.Instance.Exists())
        {
            GlobalPopupManager.Instance.StopWaitAd();
        }

        // Logout runs even if the reset throws; the exception then goes on to the caller.
        try
        {
            NotifyLogoutWithoutCallUI();
        }
        finally
        {
            Logout();
        }
    }

    /// <summary>Forgets the week's games that were won and not played: the next balance holds their coins.</summary>
    private void ForgetWeeklyGames()
    {
        IsMissionPick = IsMissionSlot = IsFreeJackBallGame = IsTrinomenGame = false;
        m_WheelGetFreeCoin = m_WeeklyMissionTrinomenData = null;
    }

    private void ShowNetworkError(Errors err)
    {
        World.Log.Info("GameManager.NotifyLogout()的CallUI被叫了一次");
        string text = string.Create(CultureInfo.InvariantCulture, $"{err.ShortMessage}\n{PlayerData.Instance.SerialNumber}  {World.Now.ToUnixTimeSeconds()}");
        if (!LanguageManager.IsSetupComplete)
        {
            LanguageManager.ResetLanguageInEditor();
        }

        var args = new Dictionary<string, object?> { ["ShortMessage"] = text };
        controlUISystem!.CallUI(UIControl.ERROR_OOPS_NETWORK, args, NotifyLogoutWithoutCallUI);
        // Calls the uint overload, as the one for enums cannot pass isValidate and alertType.
        ActionRecordCenter.SendRecord(
            (uint)Ts.EnumClientActionRecordClassType.ClassSystem, (uint)Ts.EnumClientActionRecordActionSystem.ActionSystemNotifyLogout, "1", err.EventMessage, "", false, 2);
    }

    private static void ResetScriptData()
    {
        // Nothing happens unless the script is present, and the script line itself passes over an
        // Instance that was not made yet.
        if (HotfixManager.GetPath("GameDataTS") is { } path && HotfixManager.ContainsJs(path))
        {
            HotfixManager.JsEnv!.Eval($"if(require('{path}').GameDataTS.Instance) require('{path}').GameDataTS.Instance.Reset()");
        }
    }
}
