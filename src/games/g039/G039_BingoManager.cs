using Card = Pb.GsProtocol.CommonProgressScreenBingo.Types.BingoCard;
using Cell = Pb.GsProtocol.CommonProgressScreenBingo.Types.BingoCell;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>Shows the card of the bet and what a spin does to it: marks by chance, marks by coins, marks that spread, and lines that lack one cell.</summary>
public sealed partial class G039_BingoManager : Component
{
    /// <summary>In place of a bet's index: the card of mega games and super games.</summary>
    public const int SharedCard = -2;

    private const float RandAddIntervalTime = .3f;

    private readonly G039_GameManager _hub;
    private readonly CardView _card;
    private readonly BingoBoards _boards;
    private int _currBetRangeUse;

    internal G039_BingoManager(Node node, G039_GameManager hub, CardView card, SlotTheme theme) : base(node)
    {
        (_hub, _card) = (hub, card);
        _boards = new BingoBoards(node, hub.cells.View, theme);
    }

    /// <summary>The marks that come by chance are on the card; no reel lands before.</summary>
    public bool bShowRandAddFinish { get; private set; } = true;

    private G039_GameData Data => _hub.gameData;

    private G039_SoundSystem Sounds => _hub.soundSystem;

    public void UpdateBingoState(int iBetRangeUse)
    {
        _currBetRangeUse = iBetRangeUse;
        _card.Show(Data.Bingo.SaveBingoCardMap.GetValueOrDefault(iBetRangeUse + 1));
    }

    public Node GetReelFacePosition(Gs.Point cell) => _card[cell].Node;

    public void ShowRandAddReelFace()
    {
        if (Data.Bingo.HitRandAddList.Count > 0)
        {
            Run(WaitShowRandAdd(Data.Bingo));
        }
    }

    /// <summary>The coins of the reels mark the card, and in mega games and super games the cells beside theirs.</summary>
    public IEnumerator<Wait> ShowReelFace()
    {
        yield return Wait.For(Mark(Data.Bingo.RunSurfaceBingoCard, Data.Bingo.HitAddList));
        if (Data.Bingo.HitAddBuffList.Count > 0)
        {
            yield return Wait.For(_hub.goldManager.ShowBuffGold(_hub.FreeCount.CurrGame == Gs.EnumGameType.GameSuperfree));
        }
    }

    public IEnumerator<Wait> ShowBuffReelFace() => Mark(Data.Bingo.RunSurfaceBuffBingoCard, Data.Bingo.HitAddBuffList);

    /// <summary>Lines that this spin has brought to one cell short of a bingo light up once; their last cells go on shining.</summary>
    public IEnumerator<Wait> ShowReadyAndFocusFrame()
    {
        var screen = Data.Bingo;
        var touched = screen.HitRandAddList.Concat(screen.HitAddList).Concat(screen.HitAddBuffList).Select(cell => cell.Locate).ToHashSet();
        _card.ShowFocusFrames(screen.FinalBingoCard);
        if (ShowLines(screen.FinalBingoCard, isFull: false, line => line.Any(cell => cell.IsReadyToWin) && line.Any(cell => touched.Contains(cell.Locate))))
        {
            Sounds.Play(Sound.G039_SE_BingoReadyHand);
            yield return CardView.ReadyTime;
        }
    }

    /// <summary>Frames full lines, or those that lack one mark. Tells whether any is such. Of a card without cells there are none.</summary>
    private bool ShowLines(Card? card, bool isFull, Func<Cell[], bool>? such = null)
    {
        var lines = card?.LineList.Select(line => line.CellIDList.Select(id => card.TotalCellMap.GetValueOrDefault(id)).OfType<Cell>().ToArray()).Index()
            .Where(line => line.Item.Length == G039_GameManager.Side && line.Item.Count(IsMarked) == G039_GameManager.Side - (isFull ? 0 : 1) && such?.Invoke(line.Item) != false).ToList() ?? [];
        lines.ForEach(line => _card.ShowReadyFrame(line.Index, [.. line.Item.Select(cell => cell.Locate)], isFull));
        return lines.Count > 0;

        static bool IsMarked(Cell cell) => cell.SymbolID is G039_GameManager.SYMBOL_ID_C2 or G039_GameManager.SYMBOL_ID_C3;
    }

    private IEnumerator<Wait> WaitShowRandAdd(Gs.CommonProgressScreenBingo screen)
    {
        bShowRandAddFinish = false;
        Sounds.Play(Sound.G039_SE_RewardIncreased);
        yield return Wait.For(BingoBoards.Pop(_boards.Gift, true));
        yield return .4f;
        foreach (var cell in screen.HitRandAddList)
        {
            _boards.ThrowBall(_card[cell.Locate].Node, RandAddIntervalTime);
            yield return RandAddIntervalTime;
            PlayMark(SetReelFace(screen.RunRandBingoCard, cell.Locate));
        }

        yield return AllHitsFinish();
        yield return Wait.For(BingoBoards.Pop(_boards.Gift, false));
        bShowRandAddFinish = true;
    }

    private IEnumerator<Wait> Mark(Card? card, IEnumerable<Cell> hits)
    {
        PlayMark(hits.Count(hit => SetReelFace(card, hit.Locate)) > 0);
        yield return AllHitsFinish();
    }

    private Wait AllHitsFinish() => Wait.Until(() => _card.Faces.All(face => face.bHitFinish));

    /// <summary>Marks that come down together are heard as one.</summary>
    private void PlayMark(bool isMarked)
    {
        if (isMarked)
        {
            Sounds.Play(Sound.G039_022_SE_C2Mark);
        }
    }

    /// <summary>Shows a place of the card; tells whether it bears a mark.</summary>
    private bool SetReelFace(Card? card, Gs.Point place)
    {
        if (_card[place] is not G039_BingoReelFace face
            || card?.TotalCellMap.Values.FirstOrDefault(cell => cell.SymbolID == G039_GameManager.SYMBOL_ID_C2 && cell.Locate.Equals(place)) is not { } marked)
        {
            return false;
        }

        face.SetResult(marked, isImmediately: false);
        face.ShowHit();
        return true;
    }
}
