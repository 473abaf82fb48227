namespace Kavora.Client;

/// <summary>Breathes at rest and jumps while there is something to cheer at. Moves the first and the last part of its picture.</summary>
public sealed class Mascot : Component
{
    private const string Idle = "idle";
    private const string Cheer = "cheer";

    private readonly Animator _animator;
    private readonly Func<bool>? _cheers;

    public Mascot(Node node, Picture picture, Func<bool>? cheers)
        : base(node)
    {
        _cheers = cheers;
        string tail = picture.Parts.Count > 1 ? picture.Parts[0].Name : "";
        string head = picture.Parts.Count > 1 ? picture.Parts[^1].Name : "";
        _animator = new Animator(node, new ClipSet("mascot", Breathing(tail, head), Jumping(tail, head)), Idle);
    }

    protected override void OnFrame()
    {
        string mood = _cheers is not null && _cheers() ? Cheer : Idle;
        if (!_animator.IsState(mood))
        {
            _animator.Play(mood, 0);
        }
    }

    private static Clip Breathing(string tail, string head) => new(
        Idle,
        3,
        true,
        new Track("", Moves.ScaleY, (0, 1), (1.5f, 1.02f), (3, 1)),
        new Track(head, Moves.Angle, (0, 0), (.8f, 2), (2.2f, -2), (3, 0)),
        new Track(tail, Moves.Angle, (0, 0), (.2f, 9), (.4f, -9), (.6f, 6), (.8f, 0)));

    private static Clip Jumping(string tail, string head) => new(
        Cheer,
        .8f,
        true,
        new Track("", Moves.Y, (0, 0), (.12f, 0), (.34f, 34, Ease.Out), (.58f, 0, Ease.In), (.8f, 0)),
        new Track("", Moves.ScaleY, (0, 1), (.12f, .9f), (.28f, 1.06f), (.58f, 1), (.66f, .92f), (.8f, 1)),
        new Track(head, Moves.Angle, (0, 0), (.3f, 8), (.6f, -4), (.8f, 0)),
        new Track(tail, Moves.Angle, (0, 0), (.2f, 20), (.4f, -20), (.6f, 20), (.8f, 0)));
}
