namespace Kavora.Client;

/// <summary>
/// Boards of a feature over one another, opened and closed by the switches of one animator. A board is there from the moment it opens until
/// it has closed.
/// </summary>
public sealed class BoardGroup
{
    public const float OpenTime = .35f;

    private const float CloseTime = .2f;

    private readonly Dictionary<string, Node> _boards = [];
    private readonly List<Clip> _clips = [];
    private readonly Animator _animator;

    public BoardGroup(Node on, string name)
    {
        Node = new Node(on, name).Fill();
        _animator = new Animator(Node, new ClipSet(name));
        _animator.Entered += state => _boards[Switch(state)].Active = true;
        _animator.Ended += state => _boards[Switch(state)].Active = !IsClosing(state);
        Control = new AnimatorCtrl(Node) { animator = _animator };
    }

    public Node Node { get; }

    public AnimatorCtrl Control { get; }

    /// <summary>Puts a board behind a switch.</summary>
    public FeatureBoard Add(string name, FeatureBoard board)
    {
        board.Node.Name = name;
        board.Node.Active = false;
        _boards[name] = board.Node;
        _clips.Add(new Clip(name, OpenTime, false, new Track(name, Moves.Scale, (0, 0), (.2f, 1.1f), (OpenTime, 1))));
        _clips.Add(new Clip("!" + name, CloseTime, false, new Track(name, Moves.Scale, (0, 1), (.06f, 1.06f), (CloseTime, 0))));
        _animator.Clips = new ClipSet(Node.Name, [.. _clips]);
        _animator.On(name, name).On("!" + name, "!" + name);
        return board;
    }

    public void Set(string name, bool isOpen) => _animator.SetBool(name, isOpen);

    private static bool IsClosing(string state) => state[0] == '!';

    private static string Switch(string state) => state.TrimStart('!');
}
