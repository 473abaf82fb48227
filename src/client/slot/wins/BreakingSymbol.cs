using System.Numerics;

namespace Kavora.Client;

/// <summary>A symbol that trembles and bursts in its cell, and a badge with what it held: coins, and further free games.</summary>
public class BreakingSymbol : Component
{
    private const float InfoTime = .3f;

    /// <summary>The motion in which a symbol trembles and bursts. Every symbol that breaks has it.</summary>
    public static readonly Clip Burst = new(
        "02",
        1.4f,
        false,
        new Track("", Moves.Angle, (0, 0), (.1f, 6), (.2f, -6), (.3f, 7), (.4f, -7), (.5f, 8), (.6f, -8), (.7f, 9), (.8f, -9), (.9f, 0)),
        new Track("", Moves.Scale, (0, 1), (.5f, 1.06f), (.9f, 1.18f), (1.05f, 1.45f, Ease.Out)),
        new Track("", Moves.Alpha, (0, 1), (.95f, 1), (1.1f, 0)),
        new Track("head", Moves.Y, (0, 0), (.45f, 6), (.9f, 10)));

    public EasingScale esInfo;
    public Label txtCoinNum;
    public Node goFreeExtra;
    public Label txtFreeExtraRound;

    private readonly SymbolFigure _figure;
    private readonly EasingTimer _timer;

    public BreakingSymbol(Node node)
        : base(node)
    {
        _figure = new SymbolFigure(new Node(node, "symbol"));
        _timer = new EasingTimer(new Node(node, "timer"));
        var info = new Node(node, "info") { Scale = Vector2.Zero };
        txtCoinNum = BarKit.Field(info, -62, 22, 124, 42).TextInside("", new TextLook(32, Face.Gold, 5), 8);
        txtFreeExtraRound = BadgeKit.Word(info, "", 14, -66);
        goFreeExtra = txtFreeExtraRound.Node.Parent!;
        esInfo = new EasingScale(info);
    }

    /// <summary>The badge is shown and not yet complete.</summary>
    public bool IsOpening => _figure.Node.Active && !esInfo.bIsFinish;

    /// <summary>Closes the badge.</summary>
    public virtual void Init()
    {
        _figure.Hide();
        _timer.Cancel();
        esInfo.Cancel();
        esInfo.bIsFinish = false;
        esInfo.Node.Scale = Vector2.Zero;
    }

    /// <param name="opensAfter">Seconds until the badge opens.</param>
    protected void Break(Picture symbol, ClipSet motions, decimal coins, int extraGames, float opensAfter)
    {
        txtCoinNum.Text = GameTool.ShortCoins(coins);
        txtFreeExtraRound.Text = FormattableString.Invariant($"+{extraGames}");
        goFreeExtra.Active = extraGames > 0;
        _figure.Take(symbol, motions);
        _figure.Play(Burst.Name);
        esInfo.bIsFinish = false;
        _timer.After(opensAfter, () => esInfo.From(0).To(1, InfoTime));
    }
}
