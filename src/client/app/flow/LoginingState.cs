/*
 * Finds out whether the sign-in names its account, and holds the way to the lobby until it does.
 * StateBegin starts Steps, which asks IsIdentityKnown and, if the answer is no, opens the connect
 * screen through ShowFbConnectUI. _currentStateIsDone is shared by both and ends the wait. A start
 * that has gone stale ends the steps without setting a state.
 */
namespace Kavora.Client;

/// <summary>Settles who signed in last before the lobby is fetched.</summary>
public sealed class LoginingState : ISceneState
{
    private readonly int _run = Starts.Number;
    private bool _currentStateIsDone;

    public void StateBegin() => CoroutineRunner.Run(Steps());

    private IEnumerator<Wait> Steps()
    {
        var login = GameManager.Instance!.GetLoginSystem()!;
        _currentStateIsDone = IsIdentityKnown(login);
        if (!_currentStateIsDone)
        {
            ShowFbConnectUI();
        }

        bool hasChosen = false;
        do
        {
            yield return Wait.Frame;
            if (Starts.IsStale(_run, nameof(LoginingState)))
            {
                yield break;
            }

            // IsLoginDone can still be true from the sign-in that led here, so it has to be seen
            // false once before true counts as the new choice.
            hasChosen |= !login.IsLoginDone;
            _currentStateIsDone |= hasChosen && login.IsLoginDone;
        }
        while (!_currentStateIsDone);
        GameManager.Instance!.SetState(SCENE_STATE.LOAD_BUNDLE_INFO);
    }

    private static bool IsIdentityKnown(Login login) => login.LastLoginType switch
    {
        Ts.enumThirdPartyType.ThirdPartyFb => login.GetFacebookID() != "" || login.GetThirdPartyAccessToken() != "",
        Ts.enumThirdPartyType.ThirdPartyApple => GameManager.Instance!.GetAppleLoginManager()!.GetLogUserID() != "",
        _ => true,
    };

    /// <summary>What the player chooses there signs in anew, and then the way goes on.</summary>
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
