/*
 * Draws one cell of the bingo card as a ball with up to two lines of words: a jackpot's name and
 * an amount of coins. Init hides the cell and forgets its worth. SetResult then shows a mark and
 * ShowHit drops it in; G039_BingoManager calls them in that order and waits until bHitFinish holds
 * for the card's faces. The worth kept between marks decides whether an amount is written at once
 * or rolls.
 */
namespace Kavora.Games.G039;

/// <summary>A cell of the card: empty, or marked by a ball with coins, a jackpot or both.</summary>
public sealed class G039_BingoReelFace : CardCell
{
    private const float Size = 80;
    private const float RollTime = .2f;

    /// <summary>On one line the words run across the ball; two lie where it is narrower.</summary>
    private const float OneLine = 75;
    private const float TwoLines = 61;

    /// <summary>
    /// Indexed by the numbers of GetJackpotId, so the six colours serve 0 to 5; a higher number
    /// would need an entry here.
    /// </summary>
    private static readonly uint[] Colours = [0xFF7BC0, 0x6FE04A, 0x3CA8FF, 0xB070FF, 0xFFA82C, 0xFF4A4A];

    /// <summary>
    /// Idle, Hit, Stop and Bingo end at scale 1, where Loop begins, so it can follow them without a
    /// jump in size.
    /// </summary>
    private static readonly ClipSet Motions = new(
        "mark",
        new Clip("Idle", .1f, false, new Track("", Moves.Scale, (0, 1))),
        new Clip("Hit", .45f, false, new Track("", Moves.Scale, (0, 1.9f), (.18f, .85f, Ease.In), (.45f, 1, Ease.OutBack))),
        new Clip("Stop", .4f, false, new Track("", Moves.Scale, (0, 1), (.12f, 1.35f), (.4f, 1))),
        new Clip(
            "Bingo",
            .6f,
            false,
            new Track("", Moves.Y, (0, 0), (.2f, 26, Ease.Out), (.4f, 0, Ease.In)),
            new Track("", Moves.Scale, (0, 1), (.2f, 1.25f), (.45f, .9f), (.6f, 1))),
        new Clip("Loop", .7f, true, new Track("", Moves.Scale, (0, 1), (.35f, 1.12f), (.7f, 1)), new Track("", Moves.Angle, (0, 0), (.2f, 5), (.5f, -5), (.7f, 0))));

    private readonly Image _ball;
    private readonly Label _jackpot;
    private readonly Label _coins;
    private readonly Animator _animator;
    private Color _colour = Color.White;
    private decimal _worth;

    internal G039_BingoReelFace(Node node, Image ground, SlotTheme theme) : base(node, ground)
    {
        _ball = node.Picture(theme.Own("gumball"), -Size / 2, -Size / 2, Size);
        _jackpot = node.Text("", 0, 0, new TextLook(24, Edge: 6), fit: OneLine);
        _coins = node.Text("", 0, 0, new TextLook(28, Edge: 6), fit: OneLine);
        _animator = new Animator(node, Motions);
        _animator.Ended += motion =>
        {
            if (motion == "Bingo")
            {
                ShowLoop();
            }
        };
    }

    /// <summary>No mark is just coming down on the cell.</summary>
    public bool bHitFinish => !Node.Active || !_animator.IsState("Hit") || _animator.NormalizedTime >= 1;

    /// <summary>Each jackpot has the colour of its bar; 0 is that of coins.</summary>
    public static Color ColourOf(int jackpotId) => Color.Hex(Colours[Math.Max(0, jackpotId)]);

    public override void Init()
    {
        base.Init();
        ShowIdle();
        (Node.Active, _worth) = (false, 0);
    }

    /// <summary>Coins that come on top of others roll up.</summary>
    public void SetResult(Gs.CommonProgressScreenBingo.Types.BingoCell cell, bool isImmediately)
    {
        Node.Active = true;
        // Only the first jackpot of the list counts. An unknown name gives -1, which the tests for
        // id > 0 and ColourOf treat like plain coins.
        int id = cell.JPTypeList is [var name, ..] ? G039_GameManager.GetJackpotId(name) : G039_GameManager.JP_NULL_ID;
        decimal coins = ServerNumber.DecimalIn(cell.Coin) ?? 0;
        bool hasBoth = id > 0 && coins > 0;
        _jackpot.Text = id > 0 ? cell.JPTypeList[0] : "";
        _jackpot.FitWidth = _coins.FitWidth = hasBoth ? TwoLines : OneLine;
        _jackpot.MoveTo(0, hasBoth ? -12 : 0);
        _coins.MoveTo(0, hasBoth ? 13 : 0);
        _colour = _ball.Color = ColourOf(id);
        // A roll still running from an earlier result would go on writing its old amounts over the
        // new one.
        World.Tweens.Kill(_coins);
        // A first mark finds _worth at 0 and is written at once. With 500 on the cell and 800
        // coming, 500 is written first and rolls to 800 in .2 seconds.
        decimal before = isImmediately || _worth <= 0 ? coins : _worth;
        Write(before);
        if (before != coins)
        {
            float part = 0;
            World.Tweens.To(() => part, value => Write(before + (coins - before) * (decimal)(part = value)), 1, RollTime, _coins).Eased(Ease.Linear);
        }

        // Set now and not at the end of the roll, so a result that comes in mid-roll starts from
        // the full amount.
        _worth = coins;

        void Write(decimal amount) => _coins.Text = (hasBoth ? "+" : "") + G039_GameManager.GetCoinsAbbreviation(amount);
    }

    public override void ShowIdle() => _animator.Play("Idle", 0);

    public void ShowHit() => _animator.Play("Hit", 0);

    public override void ShowLoop() => _animator.Play("Loop", 0);

    public void ShowStop() => _animator.Play("Stop", 0);

    public override void ShowBingo() => _animator.Play("Bingo", 0);

    protected override void Tint(Color colour)
    {
        base.Tint(colour);
        _jackpot.Color = _coins.Color = colour;
        // The tint is multiplied with the colour kept in _colour; taking it from _ball instead
        // would add each tint to the last.
        _ball.Color = _colour * colour;
    }
}
