using System.Numerics;

namespace Kavora.Games.G004;

/// <summary>A leaf that sways down the screen and bursts into its amount when it is touched.</summary>
public sealed class G004_PickGameDropObj : PickGameDropObjectBase
{
    private const float Size = 160;
    private const float ValueTime = .8f;

    private static readonly ClipSet Swaying = new("leaf", new Clip(
        "sway",
        2.4f,
        true,
        new Track("", Moves.X, (0, -20), (1.2f, 20), (2.4f, -20)),
        new Track("", Moves.Angle, (0, -16), (1.2f, 16), (2.4f, -16))));

    private readonly Node _ceiling;
    private readonly Action<Label> _setTextEvent;
    private readonly Animator _lookedImg;
    private readonly OneShot _clickedEfx;

    /// <summary>The amount of the leaf, which lies over all other leaves.</summary>
    private readonly Label _score;

    /// <param name="ceiling">Amounts rise from here at the highest, so that the sign and the bars hide none.</param>
    public G004_PickGameDropObj(Node node, SlotTheme theme, Node ceiling, Action<Label> reveal)
        : base(node)
    {
        (_ceiling, _setTextEvent) = (ceiling, reveal);
        dropSpeed = 170;
        node.OnForm(upright => lastPosition = upright ? -1250 : -900);
        btnGo = new Node(node, "token");
        var leaf = ButtonKit.Round(btnGo, theme.Own("falling-token"), -Size / 2, -Size / 2, Size, OnClickEvent, carriesOn: true);
        _lookedImg = new Animator(btnGo, Swaying, "sway");
        leaf.Node.Name = "leaf";
        _clickedEfx = OneShotKit.Payout(node, 0, 0, 260, ValueTime);
        _score = new Label(new Node(node, "score") { Order = 1 }, new TextLook(58, Face.Gold, 10)) { Enabled = false };
    }

    public void Dress(float size)
    {
        btnGo.Scale = new Vector2(size);
        _lookedImg.Play("sway", World.Random.Range(0f, 1f));
    }

    public override void OnClickEvent()
    {
        // Before the pick counts, so that the last one spares this leaf when it sweeps the others away.
        isShow = true;
        base.OnClickEvent();
        _setTextEvent(_score);
        _clickedEfx.Play();
        ScoreDisplay();
    }

    private void ScoreDisplay()
    {
        _score.Enabled = true;
        _score.Node.Position = new Vector2(0, Math.Min(0, Node.ToLocal(_ceiling.WorldPosition).Y));
        _score.Node.Shift = Vector2.Zero;
        _score.Node.Alpha = 1;
        World.Tweens.Shift(_score.Node, new Vector2(0, 70), ValueTime).Eased(Ease.Linear);
        World.Tweens.Fade(_score.Node, 0, ValueTime).Eased(Ease.Linear).OnComplete(() =>
        {
            isShow = _score.Enabled = false;
            _clickedEfx.Stop();
            RecycleTrigger();
        });
    }
}
