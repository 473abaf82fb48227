namespace Kavora.Client;

/// <summary>Plays states of an animator, which stands still while the pause level may not run.</summary>
public class AnimatorCtrl(Node node) : Component(node)
{
    private const int AnyLayer = -1;

    /// <summary>The animator that plays; where none is set, that of the same object.</summary>
    public Animator? animator;
    public float fAnimatorSpeedOri = 1;
    public GamePauseSystem.ActType actType;

    /// <summary>Times the delayed hiding.</summary>
    public EasingTimer? easingTimer;
    public Action? delayCallback;

    /// <summary>A figure that the animator drives.</summary>
    public Figure? skeletonMecanim;

    private Animator Own
    {
        get
        {
            if (!animator.Exists())
            {
                animator = Node.Get<Animator>() ?? new Animator(Node, new ClipSet(Node.Name));
            }

            return animator;
        }
    }

    /// <summary>What a state's name is called by in the calls that take a number.</summary>
    public static int StringToHash(string stateName) => string.GetHashCode(stateName, StringComparison.Ordinal);

    public void Initialize()
    {
        if (skeletonMecanim.Exists())
        {
            skeletonMecanim.ToRest();
        }
    }

    /// <summary>A state that already plays goes on.</summary>
    public void Play(string stateName) => Play(stateName, AnyLayer);

    public void Play(string stateName, int layer)
    {
        Own.Play(stateName, null, LayerOf(layer));
        CheckCanRun();
    }

    /// <summary>Plays a state from a moment on: 0 is its start, 1 its end.</summary>
    public void Play(string stateName, int layer, float normalizedTime)
    {
        SetPlay(stateName, layer, normalizedTime);
        CheckCanRun();
    }

    public void Play(int stateNameHash) => Play(NameOf(stateNameHash));

    public void Play(int stateNameHash, int layer, float normalizedTime) => Play(NameOf(stateNameHash), layer, normalizedTime);

    public void ShowAndPlay(string stateName)
    {
        Show();
        Play(stateName);
    }

    /// <summary>Shows the object and plays a state, always from the start.</summary>
    public void ShowAndPlay_TS(string stateName)
    {
        Show();
        Play(stateName, AnyLayer, 0);
    }

    public void SetAnimatorSpeed(float fSpeed)
    {
        fAnimatorSpeedOri = fSpeed;
        if (GamePauseSystem.CheckActTypeCanRun(actType))
        {
            Own.Speed = fSpeed;
        }
    }

    public void SetSetFloat(string key, float fSpeed) => Own.SetFloat(key, fSpeed);

    public void SetPlay(string key, int layer, float normalizedTime) => Own.Play(key, normalizedTime, LayerOf(layer));

    public void StartPlayback() => Own.Plays = false;

    public void StopPlayback() => Own.Plays = true;

    public Animator GetCurrentAnimator() => Own;

    public bool IsPlaying(string key) => animator.Exists() && animator.Node.IsShown && animator.IsState(key);

    public bool IsPlayingFinish(string key) => IsPlaying(key) && animator!.NormalizedTime >= 1;

    /// <summary>Hides the object after some seconds; needs the timer.</summary>
    public void HideAfterSec(float sec, Action? callback)
    {
        if (easingTimer.Exists())
        {
            delayCallback = callback;
            easingTimer.After(sec, DelayToHide);
        }
    }

    public void DelayToHide()
    {
        delayCallback?.Invoke();
        Hide();
    }

    public void Hide()
    {
        CancelHide();
        Node.Active = false;
    }

    public void Show() => Node.Active = true;

    public void CancelHide()
    {
        if (easingTimer.Exists())
        {
            easingTimer.actFinishCB = null;
            easingTimer.bIsFinish = true;
        }
    }

    public void CheckCanRun() => Own.Speed = GamePauseSystem.CheckActTypeCanRun(actType) ? fAnimatorSpeedOri : 0;

    protected override void OnCreated()
    {
        animator ??= Node.Get<Animator>();
        if (!GamePauseSystem.CheckActTypeCanRun(actType))
        {
            FreezeRecord.Send(Own.Node, actType);
        }
    }

    protected override void OnFrame()
    {
        if (Own.IsOn)
        {
            CheckCanRun();
        }
    }

    /// <summary>Every layer knows every state, so any layer is the first.</summary>
    private static int LayerOf(int layer) => layer == AnyLayer ? 0 : layer;

    private string NameOf(int hash) => Own.Clips.Clips.FirstOrDefault(clip => StringToHash(clip.Name) == hash)?.Name ?? "";
}
