using System.Numerics;

namespace Kavora.Games.G003;

/// <summary>Bars that drop over the names of the boards and tell the spins of each classic machine.</summary>
public sealed class G003_ClassicTopBarManager
{
    private const float MoveTime = .3f;
    private const float Height = 48;

    private static readonly Vector2 Up = new(0, Height + 4);

    private readonly Label[] _texts = new Label[G003_SlotMainGame.MainReels];
    private readonly Image[] _bars = new Image[G003_SlotMainGame.MainReels];

    public G003_ClassicTopBarManager(Node screen)
    {
        var row = G003_TopJpManager.Row(screen, "spin-bars").Box("window", 0, -4, 892, G003_TopJpManager.Height);
        _ = new RectMask(row);
        for (int i = 0; i < _bars.Length; i++)
        {
            _bars[i] = row.Bar("kit/button-purple", G003_TopJpManager.LeftOf(i), 0, G003_TopJpManager.Width, Height);
            _texts[i] = _bars[i].Node.TextInside("", new TextLook(26, Edge: 5), 14, .45f);
            _bars[i].Node.Active = false;
        }
    }

    /// <summary>The machine waits with so many spins.</summary>
    public void ShowSpinPanel(int row, int spin)
    {
        Show(row, "kit/button-purple", Wording.Of(spin == 1 ? "g003_spin" : "g003_spins", FormattableString.Invariant($"{spin}")));
        MoveDown(row);
    }

    /// <summary>The machine is played.</summary>
    public void ShowPlaySpin(int row, int spin, int total) => Show(row, "kit/button-green", FormattableString.Invariant($"{spin} / {total}"));

    public void EndToMoveUp(int row) => MoveUp(row, () => _bars[row].Node.Active = false);

    /// <summary>The bar bounces; it can be changed while it is out of sight.</summary>
    public void UpdateMove(int row, Action? callback) => MoveUp(row, () =>
    {
        callback?.Invoke();
        MoveDown(row);
    });

    private void Show(int row, string picture, string text)
    {
        _bars[row].Picture = _bars[row].World.Art[picture];
        _texts[row].Text = text;
    }

    private void MoveDown(int row)
    {
        _bars[row].Node.Active = true;
        _bars[row].Node.Shift = Up;
        Move(row, Vector2.Zero);
    }

    private void MoveUp(int row, Action done) => Move(row, Up).OnComplete(done);

    private Tween Move(int row, Vector2 to)
    {
        var bar = _bars[row].Node;
        bar.World.Tweens.Kill(bar);
        return bar.World.Tweens.Shift(bar, to, MoveTime).Eased(Ease.In);
    }
}
