using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>Covers the screen while scenes change. It closes at once, and opens when whoever has closed it says that the next scene stands.</summary>
public class CurtainController(Node node) : Component(node)
{
    private const float DefaultCameraSize = 3.6f;
    private const float SecondsToOpen = .6f;
    private const string Open = "open";

    [Scene] public Node curtainControllerGO = null!;
    [Scene] public Animator curtainAnimator = null!;
    private bool _isSceneOK;

    public event Action? OnCurtainOpen;

    /// <summary>The lobby stands behind the closed curtain, and nothing of the first scene is needed any more.</summary>
    public event Action? OnLobbyBehind;

    /// <summary>The curtain has finished opening.</summary>
    public static bool FinishPlaying { get; set; }

    /// <summary>The player has seen the lobby since the last sign-in.</summary>
    public static bool EntireLoginProcessIsDone { get; set; }

    public Node curtainControllerTransform => curtainControllerGO;

    /// <summary>Closes the curtain and loads a scene behind it, on the way out of a slot game.</summary>
    public void GameToLobby(string sceneName, Action? onSceneComplete)
    {
        ActionRecordCenter.CurtainTrace = 5;
        CloseCurtain();
        ActionRecordCenter.CurtainTrace = 6;
        Run(WaitGameToLobby(sceneName, onSceneComplete));
    }

    /// <summary>Loads a scene and leaves the curtain alone.</summary>
    public void LoginToLobby(string sceneName, Action? onSceneComplete) =>
        CoroutineRunner.Instance!.StartCoroutine(WaitLoginToLobby(sceneName, onSceneComplete));

    public void OpenCurtainFromLogin()
    {
        CloseCurtain();
        Run(_OpenCurtain());
    }

    public void CloseCurtain()
    {
        FinishPlaying = false;
        curtainControllerGO.Active = true;

        // Drawing what nobody sees would hold up the pictures of the next scene.
        World.Scenes.Current.Visible = false;
        World.IsLoading = true;
        ActionRecordCenter.TestT0 = World.Now.ToUnixTimeMilliseconds();
        Record(13, ActionRecordCenter.TestT0);
        ActionRecordCenter.CloseCheck(curtainControllerGO, "curtain", 0);
    }

    /// <summary>Takes the curtain away at once: a new start has a screen of its own, which tells how far it has come.</summary>
    public void TakeDown()
    {
        StopTasks();
        World.Scenes.Current.Visible = true;
        curtainControllerGO.Active = false;
    }

    /// <summary>The curtain hangs before the camera of a game, which may see more than usual.</summary>
    public void ScaleFixInGameScene()
    {
        curtainControllerTransform.Angle = 0;
        curtainControllerTransform.Scale = new Vector2(World.Screen.Size.Y / 2 / World.PixelsPerUnit / DefaultCameraSize);
    }

    public void ScaleFixInLobby() => curtainControllerTransform.Scale = Vector2.One;

    private IEnumerator<Wait> WaitGameToLobby(string sceneName, Action? onSceneComplete)
    {
        ActionRecordCenter.CurtainTrace = 7;
        ScaleFixInGameScene();
        _isSceneOK = false;
        ActionRecordCenter.CurtainTrace = 8;
        AddressableSystem.Instance!.LoadScene(sceneName).OnSceneLoaded(OnLobbyLoadingScene).ScheduleTask();
        ActionRecordCenter.CurtainTrace = 9;
        while (!_isSceneOK)
        {
            yield return Wait.Frame;
        }

        ActionRecordCenter.CurtainTrace = 14;
        onSceneComplete?.Invoke();
    }

    private void OnLobbyLoadingScene()
    {
        ActionRecordCenter.CurtainTrace = 10;
        OnLobbyBehind?.Invoke();
        ActionRecordCenter.CurtainTrace = 12;
        ScaleFixInLobby();
        ActionRecordCenter.CurtainTrace = 13;
        _isSceneOK = true;
        ActionRecordCenter.CurtainTrace = 11;
    }

    private IEnumerator<Wait> WaitLoginToLobby(string sceneName, Action? onSceneComplete)
    {
        _isSceneOK = false;
        AddressableSystem.Instance!.LoadScene(sceneName).OnSceneLoaded(() => _isSceneOK = true).ScheduleTask();
        while (!_isSceneOK)
        {
            yield return Wait.Frame;
        }

        onSceneComplete?.Invoke();
    }

    private IEnumerator<Wait> _OpenCurtain()
    {
        ActionRecordCenter.CurtainTrace = 17;
        World.Scenes.Current.Visible = true;
        World.IsLoading = false;
        curtainAnimator.SetBool(Open, true);
        ActionRecordCenter.CurtainTrace = 18;
        curtainAnimator.Play(Open);
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Lobby_Curtain);
        ActionRecordCenter.CurtainTrace = 19;
        yield return SecondsToOpen;
        ActionRecordCenter.CurtainTrace = 20;
        FinishPlaying = true;
        ActionRecordCenter.CurtainTrace = 21;
        curtainControllerGO.Active = false;
        ActionRecordCenter.CurtainTrace = 99;
        OnCurtainOpen?.Invoke();
        long now = World.Now.ToUnixTimeMilliseconds();
        EntireLoginProcessIsDone = true;
        World.Log.Info($"[ActionRecord] 窗簾出現-窗簾消失 {now - ActionRecordCenter.TestT0}ms");
        Record(14, now);
    }

    private static void Record(uint action, long time) =>
        ActionRecordCenter.SendRecord(
            Ts.EnumClientActionRecordClassType.ClassLogin, action, time.ToString(CultureInfo.InvariantCulture), "", ActionRecordCenter.AppLaunchS);
}
