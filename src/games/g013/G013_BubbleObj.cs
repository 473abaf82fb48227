using System.Numerics;

namespace Kavora.Games.G013;

/// <summary>One bubble over the reels: what it shows, its way up and its burst. It is free while it is switched off.</summary>
public sealed class G013_BubbleObj : Component
{
    private const int RichImage = 3;
    private const int FirstJackpotImage = 4;
    private const float Wave = 7;
    private const float BurstTime = .5f;

    private const string WorthPlate = "g013/worth-plate";

    /// <summary>How wide a bubble of one cell is drawn, and its height as a part of that.</summary>
    private const float Drawn = 114;
    private const float Slim = .94f;

    /// <summary>The plate's middle over the lowest point of its bubble, and its width as a part of its height.</summary>
    private const float PlateLift = 4;
    private const float PlateForm = 2.36f;

    /// <summary>How high the plates of bubbles are that cover one, two, three and more cells a side.</summary>
    private static readonly float[] PlateHeights = [37, 50, 63];

    private static readonly ClipSet Motions = new(
        "bubble",
        new Clip(
            "01",
            2.4f,
            true,
            new Track("", Moves.ScaleX, (0, 1), (1.2f, 1.04f), (2.4f, 1)),
            new Track("", Moves.ScaleY, (0, 1), (1.2f, .96f), (2.4f, 1))),
        new Clip("02", BurstTime, false, new Track("", Moves.Scale, (0, 1), (.14f, 1.35f)), new Track("", Moves.Alpha, (0, 1), (.14f, 0))));

    private readonly SymbolSet _symbols;
    private readonly Image _art;
    private readonly Image _plate;
    private readonly Label _txtCoinNum;
    private readonly Animator _aniBubble;
    private readonly float _rowHeight;
    private readonly IReadOnlyList<G013_BubbleObj> _all;

    /// <summary>Foam, then the gems of each jackpot.</summary>
    private readonly Particles[] _pSysBurstEffect;

    /// <param name="node">What floats.</param>
    /// <param name="view">The reels below it.</param>
    /// <param name="all">The bubbles whose worths make room for each other.</param>
    public G013_BubbleObj(Node node, ReelsView view, IReadOnlyList<G013_BubbleObj> all)
        : base(node)
    {
        _all = all;
        (_symbols, _rowHeight) = (view.Symbols, view.Wide.CellHeight);
        _art = new Image(new Node(node, "art"), World.Art.White);
        _plate = new Image(new Node(_art.Node, "plate"), World.Art[WorthPlate]);
        _txtCoinNum = new Label(new Node(_art.Node, "value"), Looks.Amount) { FitWidth = -1 };
        _aniBubble = new Animator(_art.Node, Motions, "01");
        _aniBubble.Ended += clip => Node.Active &= clip != "02";
        _pSysBurstEffect = [Foam.Burst(node), .. JackpotNames.All.Select(word => Foam.Burst(node, "slot-kit/gem-" + word.ToLowerInvariant()))];
    }

    /// <summary>The bubble as the last screen that named it told it.</summary>
    public Gs.Bubble Bubble { get; set; } = new();

    /// <summary>The bubble is on its way out.</summary>
    public bool bBurst { get; private set; }

    /// <summary>The bubble bursts at the next move, whatever the next screen says.</summary>
    public bool IsAtTop { get; set; }

    /// <summary>The jackpot in the bubble, 0 for MINI; below zero it holds coins.</summary>
    public int Jackpot => Bubble.ImgId - FirstJackpotImage is >= 0 and var jackpot && jackpot < JackpotNames.All.Count ? jackpot : -1;

    /// <summary>What stands on the bubble: its worth, or the name of its jackpot.</summary>
    public string Text => _txtCoinNum.Text;

    /// <summary>Only the richer of the two coin bubbles is written in gold.</summary>
    public Face ValueFace => Bubble.ImgId == RichImage ? Face.Gold : Face.White;

    public void SetBubbleObj(Gs.Bubble bubble, Vector2 place)
    {
        Bubble = bubble;
        bBurst = IsAtTop = false;
        Node.Active = true;
        Node.Scale = Vector2.One;

        // It comes from below, and its rim goes behind the worth of the one above it.
        Node.SiblingIndex = 0;
        _aniBubble.ToRest();
        _aniBubble.Play("01", World.Random.Range(0f, 1f));
        Array.ForEach(_pSysBurstEffect, burst => burst.Stop(true));
        _art.Picture = (_symbols.Pictures.ElementAtOrDefault(bubble.ImgId) ?? _symbols.Pictures[RichImage]).Bare;
        _art.Node.SizeDelta = new Vector2(Drawn, Drawn * Slim) * Cells;

        // One that is no square of cells is not seen, but pays all the same.
        _art.Node.Visible = bubble.Width == bubble.Height && bubble.Width == Cells;
        if (Jackpot >= 0)
        {
            var plate = _symbols.Plates[bubble.ImgId];
            var scale = _art.Node.SizeDelta / _art.Picture.Width;
            _txtCoinNum.Node.Position = new Vector2(plate.CenterX, plate.CenterY) * scale;
            _txtCoinNum.Node.SizeDelta = new Vector2(plate.W, plate.H * 3) * scale;
            _txtCoinNum.Look = new TextLook(plate.H * scale.Y * 1.1f, ValueFace);
        }
        else
        {
            float height = PlateHeights[Math.Min(Cells, PlateHeights.Length) - 1];
            _plate.Node.SizeDelta = new Vector2(PlateForm * height, height);
            _txtCoinNum.Node.SizeDelta = new Vector2((PlateForm - .5f) * height, height);
            _txtCoinNum.Look = new TextLook(.66f * height, ValueFace);
        }

        WriteValue(bubble);
        ShowText(true);
        Put(place);
    }

    public void WriteValue(Gs.Bubble bubble) =>
        _txtCoinNum.Text = Jackpot >= 0 ? bubble.Jp : ServerNumber.DecimalIn(bubble.Coins) is { } coins ? GameTool.ShortCoins(coins) : "";

    /// <summary>How many cells the bubble covers along each side.</summary>
    private int Cells => Math.Clamp(Bubble.Width, 1, G013_SlotMainGame.MainReels);

    private float Top => Node.Y + _art.Node.SizeDelta.Y / 2;

    public void ShowText(bool isSeen)
    {
        _txtCoinNum.Enabled = isSeen;
        _plate.Enabled = isSeen && Jackpot < 0;
    }

    public void Put(Vector2 place)
    {
        World.Tweens.Kill(this);
        Node.Position = place;
        PlaceValue();
    }

    /// <summary>Lets the bubble rise; it swings to one side and to the other on its way.</summary>
    public Tween Rise(Vector2 to, float seconds)
    {
        var from = Node.Position;
        float side = World.Random.Range(0, 2) == 0 ? Wave : -Wave;
        World.Tweens.Kill(this);
        return World.Tweens.To(static () => 0, Move, 1, seconds, this).Eased(Ease.Linear);

        void Move(float part)
        {
            Node.Position = Vector2.Lerp(from, to, part) + new Vector2(side * MathF.Sin(part * MathF.Tau), 0);
            Node.Scale = new Vector2(bBurst ? float.Lerp(1, 1f / Cells, part) : 1);
            PlaceValue();
        }
    }

    /// <summary>The bubble floats off, as small as one cell in the end, and bursts there.</summary>
    public void RiseToBurst(Vector2 to, float seconds)
    {
        bBurst = true;
        Rise(to, seconds).OnComplete(() =>
        {
            FeatureHub.Of<G013_GameManager>(Node).soundSystem.Play(G013_SoundSystem.Sound.G013_SE_BubbleBreak);
            Burst();
        });
    }

    public void Burst()
    {
        bBurst = true;
        World.Tweens.Kill(this);
        _aniBubble.Play("02", 0);
        _pSysBurstEffect[Jackpot + 1].Play();
    }

    protected override void OnDisabled() => World.Tweens.Kill(this);

    /// <summary>A worth stands between two rows, where no symbol is. It waits at the foot of the reels until its bubble has risen so far.</summary>
    private void PlaceValue()
    {
        if (Jackpot >= 0)
        {
            return;
        }

        float lowest = -_art.Node.SizeDelta.Y / 2;
        float foot = -G013_SlotMainGame.VisibleRows * _rowHeight + _plate.Node.SizeDelta.Y / 2 - Node.Position.Y;
        float place = Math.Clamp(foot, lowest + PlateLift, -lowest);
        _plate.Node.Position = _txtCoinNum.Node.Position = new Vector2(0, Math.Min(place, RoomBelowOthers()));
    }

    /// <summary>The highest place that the worths of bubbles further up leave free. Whoever waits behind them does so out of sight, below the reels.</summary>
    private float RoomBelowOthers()
    {
        float room = float.MaxValue;
        for (int i = 0; i < _all.Count; i++)
        {
            var other = _all[i];
            var space = (_plate.Node.SizeDelta + other._plate.Node.SizeDelta) / 2;
            if (other.Node.Active && other.Jackpot < 0 && other.Top > Top && Math.Abs(other.Node.X - Node.X) < space.X)
            {
                room = Math.Min(room, other.Node.Y + other._plate.Node.Y - space.Y - Node.Y);
            }
        }

        return room;
    }
}
