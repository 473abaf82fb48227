namespace Kavora.Games.G039;

/// <summary>A cell of the card: empty, or marked by a ball with coins, a jackpot or both. The one in the middle is a wheel.</summary>
public sealed class G039_BingoReelFace : Component
{
    public const float HitTime = .45f;

    private static readonly Color UNSELECTED_COLOR = new(.4f, .4f, .4f);
    private static readonly uint[] Colours = [0xFF7BC0, 0x6FE04A, 0x3CA8FF, 0xB070FF, 0xFFA82C, 0xFF4A4A];

    private static readonly ClipSet Motions = new(
        "mark",
        new Clip("Idle", .1f, false, new Track("", Moves.Scale, (0, 1))),
        new Clip("Hit", HitTime, false, new Track("", Moves.Scale, (0, 1.9f), (.18f, .85f, Ease.In), (HitTime, 1, Ease.OutBack))),
        new Clip("Stop", .4f, false, new Track("", Moves.Scale, (0, 1), (.12f, 1.35f), (.4f, 1))),
        new Clip("Loop", .7f, true, new Track("", Moves.Scale, (0, 1), (.35f, 1.12f), (.7f, 1)), new Track("", Moves.Angle, (0, 0), (.2f, 5), (.5f, -5), (.7f, 0))));

    private readonly Image _ground;
    private readonly Image _ball;
    private readonly Label _jackpot;
    private readonly Label _coins;
    private readonly Animator _animator;
    private readonly bool _isWheel;
    private Color _colour = Color.White;

    internal G039_BingoReelFace(Node node, Image ground, SlotTheme theme, bool isWheel) : base(node)
    {
        (_ground, _isWheel) = (ground, isWheel);
        float size = isWheel ? 92 : 80;
        _ball = node.Picture(theme.Own(isWheel ? "bingo-wheel" : "gumball"), -size / 2, -size / 2, size);
        _jackpot = node.Text("", 0, 0, new TextLook(24, Edge: 6), fit: 76);
        _coins = node.Text("", 0, 0, new TextLook(28, Edge: 6), fit: 74);
        _animator = new Animator(node, Motions);
    }

    /// <summary>Each jackpot has the colour of its bar; 0 is that of coins.</summary>
    public static uint ColourOf(int jackpotId) => Colours[Math.Max(0, jackpotId)];

    public void Init()
    {
        Node.Active = _isWheel;
        Tint(Color.White);
        SetResult(_isWheel ? Wording.Of("g039_wheel") : "", 0, 0);
        ShowIdle();
    }

    public void SetResult(Gs.CommonProgressScreenBingo.Types.BingoCell cell)
    {
        Node.Active = true;
        string name = cell.JPTypeList.FirstOrDefault() ?? "NullJP";
        int id = G039_GameManager.GetJackpotId(name);
        SetResult(id > 0 ? name : "", Math.Max(0, id), ServerNumber.Decimal(cell.Coin));
    }

    public void SetResult(string name, int jackpotId, decimal coins)
    {
        bool hasBoth = name.Length > 0 && coins > 0;
        _jackpot.Text = name;
        _colour = _ball.Color = _isWheel ? Color.White : Color.Hex(ColourOf(jackpotId));
        _jackpot.MoveTo(0, hasBoth ? -13 : 0);
        _coins.Text = (hasBoth ? "+" : "") + G039_GameManager.GetCoinsAbbreviation(coins);
        _coins.MoveTo(0, hasBoth ? 15 : 0);
    }

    public void ShowIdle() => _animator.Play("Idle", 0);

    public void ShowHit() => _animator.Play("Hit", 0);

    public void ShowLoop() => _animator.Play("Loop", 0);

    public void ShowStop() => _animator.Play("Stop", 0);

    public void ShowUnselected() => Tint(UNSELECTED_COLOR);

    private void Tint(Color colour)
    {
        _ground.Color = _jackpot.Color = _coins.Color = colour;
        _ball.Color = _colour * colour;
    }
}
