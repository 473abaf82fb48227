using System.Numerics;

namespace Kavora.Client;

/// <summary>Boards of a feature of which one is open at a time. Each opens by a clip of its own; all close by the scale of the group.</summary>
public sealed class PanelGroup
{
    private const float OpenTime = .35f;
    private const float CloseTime = .3f;

    private readonly List<Node> _boards = [];
    private readonly Animator _animator;

    public PanelGroup(Node on, string name)
    {
        Root = new Node(on, name).Fill();
        Scale = new EasingScale(Root);
        _animator = new Animator(Root, new ClipSet(name));
        _animator.Entered += clip => _boards[Clips.FindIndex(one => one.Name == clip)].Active = true;
        Control = new AnimatorCtrl(Root) { animator = _animator };
        Root.Active = false;
    }

    public Node Root { get; }

    public EasingScale Scale { get; }

    public AnimatorCtrl Control { get; }

    /// <summary>In the order in which the boards were added.</summary>
    public List<Clip> Clips { get; } = [];

    public FeatureBoard Add(FeatureBoard board, string name)
    {
        board.Node.Name = name;
        board.Node.Active = false;
        _boards.Add(board.Node);
        Clips.Add(new Clip(name, OpenTime, false, new Track(name, Moves.Scale, (0, 0), (.2f, 1.1f), (OpenTime, 1))));
        _animator.Clips = new ClipSet(Root.Name, [.. Clips]);
        return board;
    }

    public void Open(int board)
    {
        Root.Active = _animator.Enabled = true;
        Root.Scale = Vector2.One;
        Control.Play(Clips[board].Name, 0, 0);
    }

    public void Close()
    {
        _animator.Enabled = false;
        Scale.SetInformationWithCallback(0, CloseTime, Vector3.One, Vector3.Zero, true, false, () =>
        {
            _boards.ForEach(board => board.Active = false);
            Root.Active = false;
        });
    }
}
