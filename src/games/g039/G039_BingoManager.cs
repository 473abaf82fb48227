using Card = Pb.GsProtocol.CommonProgressScreenBingo.Types.BingoCard;
using Cell = Pb.GsProtocol.CommonProgressScreenBingo.Types.BingoCell;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>Shows the card of the bet and what a spin does to it: marks by chance, marks by coins, marks that spread, and lines that lack one cell.</summary>
public sealed partial class G039_BingoManager : Component
{
    /// <summary>In place of a bet's index: the card of mega games and super games.</summary>
    public const int SharedCard = -2;

    private const float fRandAddIntervalTime = .3f;
    private const float FlyTime = .5f;

    private readonly G039_GameManager _hub;
    private readonly CardView _card;
    private readonly SlotTheme _theme;
    private readonly BingoBoards _boards;
    private int m_iCurrBetRangeUse;

    internal G039_BingoManager(Node node, G039_GameManager hub, CardView card, SlotTheme theme) : base(node)
    {
        (_hub, _card, _theme) = (hub, card, theme);
        _boards = new BingoBoards(node, hub.reels.View, theme);
    }

    /// <summary>No reel lands before.</summary>
    public bool bShowRandAddFinish { get; private set; } = true;

    private G039_GameData Data => _hub.gameData;

    private G039_SoundSystem Sounds => _hub.soundSystem;

    /// <summary>The cells beside one, or all around it; never the wheel.</summary>
    public static IEnumerable<Gs.Point> GetBuffReelFaceList(Gs.Point cell, bool bBonus) =>
        from x in Enumerable.Range(0, G039_GameManager.Side)
        from y in Enumerable.Range(0, G039_GameManager.Side)
        let across = Math.Abs(x - cell.X)
        let down = Math.Abs(y - cell.Y)
        where (bBonus ? Math.Max(across, down) : across + down) == 1 && (x, y) is not (G039_GameManager.MID_GROUP_INDEX, G039_GameManager.MID_GROUP_INDEX)
        select new Gs.Point { X = x, Y = y };

    public void UpdateBingoState(int iBetRangeUse)
    {
        m_iCurrBetRangeUse = iBetRangeUse;
        _card.Show(Data.Bingo.SaveBingoCardMap.GetValueOrDefault(iBetRangeUse + 1));
    }

    public void ShowRandAddReelFace()
    {
        if (Data.Bingo.HitRandAddList.Count > 0)
        {
            Run(WaitShowRandAdd(Data.Bingo));
        }
    }

    /// <summary>The coins on the reels fly to the card and mark it.</summary>
    public IEnumerator<Wait> ShowCollectGold()
    {
        var screen = Data.Bingo;
        if (screen.HitAddList.Count > 0)
        {
            yield return Wait.For(Fly(screen.HitAddList.Select(cell => (_hub.winSymbolSystem.GetSymbolPosition(cell.Locate), cell.Locate))));
            yield return Wait.For(ShowReelFace(screen.RunSurfaceBingoCard, screen.HitAddList));
        }

        if (screen.HitAddBuffList.Count > 0)
        {
            bool bBonus = _hub.Rounds.CurrGame == Gs.EnumGameType.GameSuperfree;
            yield return Wait.For(Fly(screen.HitAddList.SelectMany(cell => GetBuffReelFaceList(cell.Locate, bBonus).Select(other => (_card[cell.Locate].Node, other)))));
            yield return Wait.For(ShowReelFace(screen.RunSurfaceBuffBingoCard, screen.HitAddBuffList));
        }
    }

    /// <summary>Lines that this spin has brought to one cell short of a bingo light up once.</summary>
    public IEnumerator<Wait> ShowReadyAndFocusFrame()
    {
        var screen = Data.Bingo;
        var touched = screen.HitRandAddList.Concat(screen.HitAddList).Concat(screen.HitAddBuffList).Select(cell => cell.Locate).ToHashSet();
        _card.ShowFocusFrames(screen.FinalBingoCard);
        if (screen.WinCellList.Count == 0 && ShowLines(screen.FinalBingoCard, line => Marks(line) == G039_GameManager.Side - 1 && line.Any(cell => touched.Contains(cell.Locate))))
        {
            Sounds.Play(Sound.G039_SE_BingoReadyHand);
            yield return GameWait.Seconds(.9f);
            _card.InitReadyFrame();
        }
    }

    private static int Marks(Cell[] line) => line.Count(cell => cell.SymbolID is G039_GameManager.SYMBOL_ID_C2 or G039_GameManager.SYMBOL_ID_C3);

    /// <summary>Tells whether any line is such.</summary>
    private bool ShowLines(Card card, Func<Cell[], bool> such)
    {
        var lines = card.LineList.Select(line => line.CellIDList.Select(id => card.TotalCellMap[id]).ToArray()).Index().Where(line => such(line.Item)).ToList();
        lines.ForEach(line => _card.ShowReadyFrame(line.Index, line.Item.Select(cell => cell.Locate)));
        return lines.Count > 0;
    }

    private IEnumerator<Wait> WaitShowRandAdd(Gs.CommonProgressScreenBingo screen)
    {
        bShowRandAddFinish = false;
        Sounds.Play(Sound.G039_SE_RewardIncreased);
        yield return Wait.For(BingoBoards.Pop(_boards.Gift, true));
        yield return GameWait.Seconds(.4f);
        foreach (var cell in screen.HitRandAddList)
        {
            ThrowKit.Throw(Node, _theme.Own("card-ball"), 110, _boards.Gift, _card[cell.Locate].Node, fRandAddIntervalTime);
            yield return GameWait.Seconds(fRandAddIntervalTime);
            SetReelFace(screen.RunRandBingoCard, cell.Locate);
        }

        yield return GameWait.Seconds(G039_BingoReelFace.HitTime);
        yield return Wait.For(BingoBoards.Pop(_boards.Gift, false));
        bShowRandAddFinish = true;
    }

    private IEnumerator<Wait> Fly(IEnumerable<(Node From, Gs.Point To)> coins)
    {
        foreach (var (from, to) in coins)
        {
            ThrowKit.Throw(Node, "kit/coin", 72, from, _card[to].Node, FlyTime);
        }

        Sounds.Play(Sound.G039_019_SE_C2MoveUp);
        yield return GameWait.Seconds(FlyTime);
    }

    private IEnumerator<Wait> ShowReelFace(Card card, IEnumerable<Cell> hits)
    {
        foreach (var hit in hits)
        {
            SetReelFace(card, hit.Locate);
        }

        yield return GameWait.Seconds(G039_BingoReelFace.HitTime);
    }

    private void SetReelFace(Card card, Gs.Point place)
    {
        if (card.TotalCellMap.Values.FirstOrDefault(cell => cell.SymbolID == G039_GameManager.SYMBOL_ID_C2 && cell.Locate.Equals(place)) is { } marked)
        {
            _card[place].SetResult(marked);
            _card[place].ShowHit();
            Sounds.Play(Sound.G039_022_SE_C2Mark);
        }
    }
}
