using System.Numerics;

namespace Kavora.Games.G027;

/// <summary>The frame on one cell: its level, the coins that it pays, and the egg that it turns into.</summary>
public sealed class G027_LockFrameLevelUpAni : Component
{
    /// <summary>From the first tremble of an egg until it is open.</summary>
    public const float HatchTime = 1.2f;

    private const float TokenSize = 116;
    private const float FadeTime = .3f;

    private static readonly string[] Frames = ["lock-frame-a", "lock-frame-b", "lock-frame-c"];
    private static readonly string[] Eggs = ["hatch-teal", "hatch-gold", "hatch-ruby"];

    private static readonly ClipSet Hatching = new(
        "hatching",
        new Clip("Start", .45f, false, new Track("", Moves.Scale, (0, 0), (.3f, 1.12f, Ease.Out), (.45f, 1))),
        new Clip(SymbolMotions.Idle, 2, true,
            new Track("", Moves.Angle, (.8f, 0), (.95f, 6), (1.1f, -6), (1.25f, 4), (1.4f, 0)),
            new Track("", Moves.ScaleY, (0, 1), (.5f, 1.03f), (1, 1))),
        new Clip("End", HatchTime + .3f, false,
            new Track("", Moves.Angle, (0, 0), (.1f, 12), (.25f, -12), (.4f, 12), (.55f, -12), (.7f, 12), (.85f, -12), (1, 0)),
            new Track("", Moves.ScaleY, (0, 1), (.95f, .88f), (1.06f, 1.14f), (HatchTime, 1)),
            new Track("lid", Moves.Y, (1, 0), (HatchTime, 60, Ease.Out), (HatchTime + .3f, 84)),
            new Track("lid", Moves.X, (1, 0), (HatchTime + .3f, 40)),
            new Track("lid", Moves.Angle, (1, 0), (HatchTime + .3f, -80)),
            new Track("lid", Moves.Alpha, (HatchTime, 1), (HatchTime + .3f, 0))));

    private readonly SlotTheme _theme;
    private readonly float _cellHeight;
    private readonly Image _frame;
    private readonly Image _light;
    private readonly SymbolFigure _aniEgg;
    private readonly Label _coinText;
    private readonly Node _jpImg;

    /// <summary>The last egg and jackpot that were here. One that nobody knows looks like them.</summary>
    private string _egg = Eggs[0];
    private JackpotLevel? _jackpot;

    /// <param name="cell">As large as the cell.</param>
    /// <param name="middle">In its middle, scaled as symbols are.</param>
    /// <param name="view">The reels below.</param>
    /// <param name="face">What the reel shows there.</param>
    public G027_LockFrameLevelUpAni(Node cell, Node middle, ReelsView view, FaceView face, SlotTheme theme)
        : base(middle)
    {
        (_theme, _cellHeight) = (theme, view.Wide.CellHeight);
        _frame = new Image(new Node(cell, "frame").Fill(), World.Art[theme.Own(Frames[0])]);
        _frame.Node.SizeDelta = new Vector2(8);
        _light = EffectKit.WinBeams(middle, 0, 0, 300);
        _aniEgg = new SymbolFigure(new Node(middle, "egg"), face.Content);
        _jpImg = new Node(middle, "jackpot");
        _coinText = middle.Text("", 0, -22, new TextLook(54, Face.Gold, 10), fit: 160);
        InitLockFrame();
    }

    /// <summary>The level of the frame; 0 without one.</summary>
    public int NowLevel { get; private set; }

    public void InitLockFrame()
    {
        NowLevel = 0;
        _frame.Enabled = _light.Node.Active = _coinText.Node.Active = _jpImg.Active = false;
        _aniEgg.Hide();
    }

    public void FrameLevelRecover(int level)
    {
        NowLevel = level;
        _frame.Enabled = level > 0;
        _frame.Picture = World.Art[_theme.Own(Frames[Math.Clamp(level, 1, Frames.Length) - 1])];
    }

    public void FrameLevelUp(int level)
    {
        FrameLevelRecover(level);
        _frame.Node.Bump(1.5f, .5f);
    }

    /// <summary>An egg that lands in a golden frame pays at once.</summary>
    public IEnumerator<Wait> GoldFrameShowCoinText(decimal coins)
    {
        yield return .2f;
        ShowCoins(coins);
        yield return .8f;
    }

    public void ResetGoldFrameShowCoinText() =>
        World.Tweens.Fade(_coinText.Node, 0, FadeTime).OnComplete(() => (_coinText.Node.Active, _coinText.Node.Alpha) = (false, 1));

    /// <summary>Frame and symbol make room for an egg.</summary>
    public void ShowEgg(int symbol)
    {
        _frame.Enabled = false;
        _egg = Eggs.ElementAtOrDefault(symbol - 1) ?? _egg;
        _aniEgg.Take(_theme.Symbol(_egg, _cellHeight, "low"), Hatching);
        _aniEgg.PlayAndIdle("Start");
    }

    /// <summary>The egg rocks and opens, and its prize jumps out.</summary>
    public IEnumerator<Wait> ResultShow(Gs.G027SymbolExtraInfo prize)
    {
        _aniEgg.Play("End");
        yield return HatchTime;
        _light.Node.Active = true;
        if (G027_GameData.IsJackpot(prize) && (_jackpot = JackpotNames.Named(prize.JpType) ?? _jackpot) is { } jackpot)
        {
            SetJpImg(jackpot);
        }
        else
        {
            ShowCoins(G027_GameData.WorthOf(prize));
        }
    }

    /// <summary>The next egg is looked at.</summary>
    public void Rest() => _light.Node.Active = false;

    private void ShowCoins(decimal coins)
    {
        World.Tweens.Kill(_coinText.Node);
        _coinText.Text = GameTool.ShortCoins(coins);
        (_coinText.Node.Active, _coinText.Node.Alpha) = (true, 1);
        _coinText.Node.PopIn();
    }

    private void SetJpImg(JackpotLevel jackpot)
    {
        foreach (var old in _jpImg.Children.ToArray())
        {
            old.DestroyNow();
        }

        int token = Array.IndexOf(TokenKit.Names, JackpotKit.NameOf(jackpot));
        TokenKit.Token(_jpImg, token, -TokenSize / 2, -TokenSize / 2 - 18, TokenSize);
        _jpImg.Active = true;
        _jpImg.PopIn();
    }
}
