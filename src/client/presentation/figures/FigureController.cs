namespace Kavora.Client;

/// <summary>Poses a figure on a moment of a clip and hands out tasks that play clips of a list.</summary>
public abstract class FigureController<T>(Node node) : Component(node), IReferenceFinder
    where T : FigureTaskCs
{
    public GamePauseSystem.ActType pauseLevel;
    public Clip[] animationReferenceAssetList = [];

    private T? _taskCs;

    public virtual Clip[] AnimationList => animationReferenceAssetList;

    protected abstract Figure Figure { get; }

    public abstract void FindAllReference();

    public void ResetToDefaultPose() => Figure.ToRest();

    public abstract void Show();

    protected abstract T NewTask(Clip clip);

    /// <summary>The figure is shown when the task starts.</summary>
    protected T MakeTask(Clip clip)
    {
        _taskCs = NewTask(clip);
        ShowWhenStarted(_taskCs);
        return _taskCs;
    }

    protected void ShowWhenStarted(AnimationTaskCs task)
    {
        task.AddListenerOnStart(OnStart);

        void OnStart()
        {
            task.RemoveListenerOnStart(OnStart);
            Show();
        }
    }

    protected T? MakeTask(string name) => Array.Find(AnimationList, clip => clip.Name == name) is { } clip ? MakeTask(clip) : null;

    protected void Pose(Clip clip, float percentage)
    {
        Show();
        var entry = Figure.Play(clip.Name);
        entry.TimeScale = 0;
        entry.Time = clip.Seconds * percentage;
    }

    /// <summary>The clip of a number, or none with this error.</summary>
    protected Clip? ClipAt(int index, string error)
    {
        if (index >= 0 && index < AnimationList.Length)
        {
            return AnimationList[index];
        }

        World.Log.Error(error, this);
        return null;
    }

    protected override void OnDestroyed()
    {
        _taskCs?.Abort();
        _taskCs?.RemoveAllListenerOnStart();
        _taskCs?.RemoveAllListenerOnComplete();
    }
}
