namespace Kavora.Client;

/// <summary>Settles who signed in last before the lobby is fetched.</summary>
public sealed class LoginingState : ISceneState
{
    private readonly int _run = SceneStateController.RunNumber;
    private bool _currentStateIsDone;

    public void StateBegin() => CoroutineRunner.Run(Steps());

    private IEnumerator<Wait> Steps()
    {
        _currentStateIsDone = false;
        if (IsIdentityKnown())
        {
            _currentStateIsDone = true;
        }
        else
        {
            ShowFbConnectUI();
        }

        do
        {
            yield return Wait.Frame;
            if (SceneStateController.IsStale(_run, nameof(LoginingState)))
            {
                yield break;
            }
        }
        while (!_currentStateIsDone);
        GameManager.Instance!.SetState(SCENE_STATE.LOAD_BUNDLE_INFO);
    }

    private static bool IsIdentityKnown()
    {
        var manager = GameManager.Instance!;
        var login = manager.GetLoginSystem()!;
        return login.LastLoginType switch
        {
            Ts.enumThirdPartyType.ThirdPartyFb => login.GetFacebookID() != "" || login.GetThirdPartyAccessToken() != "",
            Ts.enumThirdPartyType.ThirdPartyApple => manager.GetAppleLoginManager()!.GetLogUserID() != "",
            _ => true,
        };
    }

    /// <summary>The panel's buttons bind an account; from there on another caller enters the next state.</summary>
    private void ShowFbConnectUI()
    {
        if (GodSceneCreator.IsReconnected)
        {
            _currentStateIsDone = true;
            return;
        }

        var ui = App.World.Scenes.FindByName("LoginUIManager");
        ui!.Get<LoginUIManager>()!.ShowUI(LoginUIManager.SHOW.FB_CONNECTING);
    }
}
