using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G025;

/// <summary>The box over a reel: it shows its sticks, and once it is full the spins that its mine lasts.</summary>
public sealed class G025_TNTObj : Component
{
    private const float Size = 92;
    private const float HandleWay = 9;

    private readonly Node _box;
    private readonly Node _handle;
    private readonly Node[] _sticks;
    private readonly Node aniNum;
    private readonly Label spNum;
    private readonly OneShot fxTNTHit;

    /// <param name="node">The middle of its foot.</param>
    public G025_TNTObj(Node node, SlotTheme theme)
        : base(node)
    {
        _box = node.Figure(theme.Own("tnt-meter"), -Size / 2, -Size + 6, Size);
        _handle = _box.Limb("handle");
        _sticks = [.. Enumerable.Range(1, MeterState.Full).Select(stick => _box.Limb(FormattableString.Invariant($"stick-{stick}")))];
        aniNum = node.Picture("kit/star", Size / 2 - 36, -Size + 10, 50).Node;
        spNum = aniNum.Text("", 25, 28, new TextLook(26, Edge: 5));
        fxTNTHit = OneShotKit.Flash(node, 0, -30, 190, .6f);
        SetTNT(default);
    }

    public MeterState State { get; private set; }

    /// <summary>Where sticks fly to, in the world.</summary>
    public Vector2 Mouth => _sticks[1].WorldPosition;

    public void SetTNT(MeterState state)
    {
        State = state;
        foreach (var (i, stick) in _sticks.Index())
        {
            stick.Active = i < state.Count;
        }

        _handle.Shift = new Vector2(0, state.IsMine ? -HandleWay : 0);
        aniNum.Active = state.Open;
        spNum.Text = state.Count.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>The same with a jolt, for sticks that arrive and for a meter that is filled again.</summary>
    public void SpinAdd(MeterState state)
    {
        SetTNT(state);
        fxTNTHit.Play();
        World.Tweens.Kill(_box);
        _box.Stretch = new Vector2(1.3f);
        World.Tweens.Stretch(_box, Vector2.One, .6f).Eased(Ease.OutElastic);
    }
}
