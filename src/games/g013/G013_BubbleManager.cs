using System.Numerics;

namespace Kavora.Games.G013;

/// <summary>The bubbles over the reels, as the server places them. Those at the top, or named no more, rise to the mermaid's kiss and burst.</summary>
public sealed class G013_BubbleManager : Component
{
    public const float BUBBLE_MOVE_TIME = 2.5f;
    public const float BET_BUBBLE_MOVE_TIME = 1;

    /// <summary>The server counts rows from far above the reels.</summary>
    private const int TopRow = 4;

    private const int ProduceRow = 9;
    private const float KissLeavesAfter = .7f;

    private readonly List<G013_BubbleObj> _bubblePool = [];
    private readonly ReelsView _view;
    private readonly Node _objBubblePool;
    private readonly Mermaid _mermaid;
    private readonly Flights _kisses;
    private Gs.BubbleScreen _screen = new();
    private bool _isOverFigures;

    /// <summary>The bubbles were put back at once; their first move bursts none that the new screen leaves out.</summary>
    private bool _areRestored;

    public G013_BubbleManager(ReelsView view, Mermaid mermaid)
        : base(new Node(view.Node, "bubbles"))
    {
        _view = view;
        _mermaid = mermaid;
        var (wide, upright) = (view.Wide.Reels, view.Upright.Reels);

        // Bubbles come from below the frame and leave above it, as high as any window is.
        const float above = ScreenForm.MostBeyond;
        Node.Stands(new Place(0, -above, 1280, above + wide.Y + wide.H), new Place(0, -above, 720, above + upright.Y + upright.H));
        Node.SiblingIndex = view.WinFrames[0][0].Parent!.SiblingIndex;
        _ = new RectMask(Node);
        _objBubblePool = new Node(Node, "pool").Stands(new Place(640, above + wide.Y, 0, 0), new Place(360, above + upright.Y, 0, 0, upright.W / wide.W * .98f));
        _kisses = new Flights(new Node(view.Node, "kisses"), "g013/kiss", 84);
    }

    private G013_GameManager Hub => field ??= FeatureHub.Of<G013_GameManager>(Node);

    private IEnumerable<G013_BubbleObj> Staying => _bubblePool.Where(bubble => bubble.Node.Active && !bubble.bBurst);

    /// <summary>Keeps the screens of all bets, or the one of the present bet where a base game tells no more.</summary>
    public void ReadBubbleData(Gs.EnumGameType game)
    {
        var (info, kept, level) = (Hub.gameData.extraInfo, Hub.gameData.BgBubbleScreen, Hub.barBottomGame.m_iBetRangeUse);
        if (info.BgBubbleScreens.Count > 0)
        {
            kept.Clear();
            kept.AddRange(info.BgBubbleScreens);
        }
        else if (game == Gs.EnumGameType.GameBase && info.BubbleScreen is { } screen)
        {
            kept.AddRange(Enumerable.Repeat(new Gs.BubbleScreen(), Math.Max(0, level + 1 - kept.Count)));
            kept[level] = screen;
        }
    }

    /// <summary>Takes the screen of a game; its new bubbles wait below the reels.</summary>
    public void ProduceBubble(Gs.EnumGameType game)
    {
        var data = Hub.gameData;
        data.nowBetLevel = Hub.barBottomGame.m_iBetRangeUse;
        _screen = (game == Gs.EnumGameType.GameBase ? data.BgBubbleScreen.ElementAtOrDefault(data.nowBetLevel) : data.extraInfo.BubbleScreen) ?? new();
        foreach (var bubble in _screen.Bubbles)
        {
            if (GetBubbleObj(bubble.Num) is { } known)
            {
                known.Bubble = bubble;
            }
            else
            {
                FreeBubble().SetBubbleObj(bubble, PlaceOf(bubble, ProduceRow));
            }
        }
    }

    public void ShowMoveBubble(float seconds)
    {
        var goals = new List<Vector2>();
        foreach (var shown in Staying)
        {
            if (!shown.IsAtTop && (_areRestored || _screen.Bubbles.Any(bubble => bubble.Num == shown.Bubble.Num)))
            {
                shown.IsAtTop = CheckBubbleBurst(shown.Bubble);
                shown.Rise(PlaceOf(shown.Bubble, shown.Bubble.Y), seconds);
                continue;
            }

            var goal = PlaceOf(shown.Bubble, 0) with { Y = _view.Wide.CellHeight * (World.Screen.Upright ? 1.1f : .45f) };
            shown.RiseToBurst(goal, seconds);
            goals.Add(_objBubblePool.ToWorld(goal));
        }

        _areRestored = false;
        if (goals.Count > 0)
        {
            StopTasks();
            Run(MermaidBlowKissFly(goals, seconds / 2));
        }
    }

    /// <summary>Bubbles jump to their cells; those on their way out go on.</summary>
    public void ShowImmediatelyBubble()
    {
        foreach (var shown in Staying)
        {
            shown.IsAtTop = CheckBubbleBurst(shown.Bubble);
            shown.Put(PlaceOf(shown.Bubble, shown.Bubble.Y));
        }
    }

    /// <summary>The bubbles of a game stand there at once, and no others.</summary>
    public void Restore(Gs.EnumGameType game)
    {
        InitBubble();
        ProduceBubble(game);
        ShowImmediatelyBubble();
        _areRestored = true;
    }

    /// <summary>The games are over: no bubble floats on before the gate.</summary>
    public void BurstAll() => Staying.ToList().ForEach(bubble => bubble.Burst());

    public void InitBubble()
    {
        StopTasks();
        _bubblePool.ForEach(bubble => bubble.Node.Active = false);
    }

    /// <summary>The bubbles' values are seen again.</summary>
    public void ReplyBubbleText() => ShowText(true);

    public void HideBubbleText() => ShowText(false);

    public void UpdateBubbleText()
    {
        foreach (var bubble in Hub.gameData.BgBubbleScreen.ElementAtOrDefault(Hub.gameData.nowBetLevel)?.Bubbles ?? [])
        {
            GetBubbleObj(bubble.Num)?.WriteValue(bubble);
        }
    }

    /// <summary>Writes what the bubbles have paid on the symbols behind them. The answer is the last jackpot, else -1.</summary>
    public int ShowBubbleWin()
    {
        (int Jackpot, decimal Prize) called = (-1, 0);
        var (data, wins) = (Hub.gameData, Hub.winSymbolAniSystem);
        if (data.extraInfo.BlastFeature is not { WinSpGames: { Count: > 0 } pays })
        {
            return -1;
        }

        decimal total = 0;
        foreach (var pay in pays)
        {
            if (pay.HitWinTable is null || GetBubbleObj(pay.BubbleNum) is not { } bubble)
            {
                continue;
            }

            decimal prize = ServerNumber.DecimalIn(pay.HitWinCoins) ?? 0;
            total += prize;
            foreach (var (reel, row) in wins.CellsOf(G013_SlotMainGame.BubbleSymbol).Intersect(pay.HitWinTable.Points.Select(point => (point.X, point.Y))))
            {
                wins.ShowWinSymbolText(reel, row, bubble.Text, bubble.ValueFace);
            }

            if (bubble.Jackpot is >= 0 and var won)
            {
                Hub.gameJpManager!.SetJpNumByType(won);
                called = (won, prize);
            }
        }

        if (called.Jackpot >= 0)
        {
            wins.ShowWinFrameBigJP(called.Jackpot, called.Prize);
        }

        // Bubbles that pay nothing take no other win away.
        if (total != 0)
        {
            data.decWinNum = total;
            Hub.soundSystem.Play(G013_SoundSystem.Sound.G013_SE_BubbleWin);
            wins.Dark_BlackOut();
        }

        return called.Jackpot;
    }

    /// <summary>The bubble with this number; one that rises to burst is still there.</summary>
    public G013_BubbleObj? GetBubbleObj(int number) => _bubblePool.Find(shown => shown.Node.Active && shown.Bubble.Num == number);

    /// <summary>Whether the lowest row of a bubble has reached the top row of the reels, where it bursts.</summary>
    private static bool CheckBubbleBurst(Gs.Bubble bubble) => bubble.Width == bubble.Height && bubble.Y + bubble.Height - 1 == TopRow;

    private G013_BubbleObj FreeBubble()
    {
        if (_bubblePool.Find(bubble => !bubble.Node.Active) is not { } free)
        {
            _bubblePool.Add(free = new Template<G013_BubbleObj>(node => new G013_BubbleObj(node, _view, _bubblePool), "bubble").Copy(_objBubblePool));
        }

        return free;
    }

    /// <summary>While values are seen, no coin that moves in its cell hides them. In a win the bubbles stand behind what has won.</summary>
    private void ShowText(bool isSeen)
    {
        if (_isOverFigures != isSeen)
        {
            _isOverFigures = isSeen;
            Node.SiblingIndex = (isSeen ? Hub.winSymbolAniSystem.FiguresLayer : _view.WinFrames[0][0].Parent!).SiblingIndex;
        }

        foreach (var shown in Staying)
        {
            shown.ShowText(isSeen);
        }
    }

    /// <summary>The middle of a bubble whose top is in this row, from the middle of the reels' upper edge.</summary>
    private Vector2 PlaceOf(Gs.Bubble bubble, int row) => new(
        (bubble.X + (bubble.Width - G013_SlotMainGame.MainReels) / 2f) * (_view.Wide.CellWidth + _view.Wide.Gap),
        (TopRow - row - bubble.Height / 2f) * _view.Wide.CellHeight);

    /// <summary>Each kiss meets its bubble as that arrives.</summary>
    private IEnumerator<Wait> MermaidBlowKissFly(List<Vector2> goals, float half)
    {
        yield return half;
        _mermaid.BlowKiss();
        yield return KissLeavesAfter;
        goals.ForEach(goal => _kisses.Fly(_mermaid.Lips, goal, half - KissLeavesAfter));
    }
}
