namespace Kavora.Client;

/// <summary>What a press does to a screen: slides, an animation, objects to show and to hide.</summary>
public sealed class UIActionField
{
    public bool EnableOffset { get; set; }

    public List<UIOffsetField> Offset { get; } = [];

    public bool EnablePlayAni { get; set; }

    /// <summary>The animator that plays; where none is set, the caller's own one.</summary>
    public Animator? TargetAni { get; set; }

    public string AniName { get; set; } = "";

    public List<Node> SetActiveObjects { get; } = [];

    public List<Node> SetDeactiveObjects { get; } = [];

    public void Exe(Component caller, object?[] values)
    {
        if (EnableOffset)
        {
            Offset.ForEach(static offset => offset.Exe());
        }

        if (EnablePlayAni && (TargetAni.Exists() ? TargetAni : caller.Node.Get<Animator>()) is { } animator)
        {
            animator.Play(AniName, 0);
        }

        SetActive(SetActiveObjects, true);
        SetActive(SetDeactiveObjects, false);
    }

    public void Clear()
    {
        Offset.ForEach(static offset => offset.Clear());
        Offset.Clear();
        TargetAni = null;
        AniName = "";
    }

    private static void SetActive(List<Node> nodes, bool active)
    {
        foreach (var node in nodes.Where(static node => node.Exists()))
        {
            node.Active = active;
        }
    }
}
