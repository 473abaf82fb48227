/*
 * Holds the upper and lower reels of the free games and pays their pumpkins one at a time.
 * PumpkinCollectEffectFly goes through the upper set, then the lower, and sends a plain pumpkin
 * straight to Fly. One with a jackpot goes to WinJackpot, which shows the board and then calls Fly
 * itself, so each worth reaches the bar by the same step.
 */
using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>The two sets of reels that free and super free games share: their wins, and the pumpkins that pay at once.</summary>
public sealed class G021_WinSymbolSystemFree : Component
{
    private const float FlightTime = .3f;
    private const float CountTime = .2f;

    private readonly G021_GameManager _hub;

    internal G021_WinSymbolSystemFree(Node node, ReelsView lower, ReelsView upper, G021_GameManager hub, SlotTheme theme)
        : base(node)
    {
        _hub = hub;
        Lower = new FreeSet(new Node(node, "lower").Fill(), lower, new JoinedReels(lower, theme), hub, isUpper: false);
        Upper = new FreeSet(new Node(node, "upper").Fill(), upper, new JoinedReels(upper, theme), hub, isUpper: true);
        Sets = [Upper, Lower];
        Lower.Above = Upper;
    }

    /// <summary>The two frames in which the sets of reels turn.</summary>
    public required Node Frames { get; init; }

    public FreeSet Lower { get; }

    public FreeSet Upper { get; }

    /// <summary>The two sets of reels, the upper one first.</summary>
    public List<FreeSet> Sets { get; }

    public void Show(bool isSeen)
    {
        Frames.Active = isSeen;
        Sets.ForEach(set => set.Reels.Node.Active = set.Collector.Active = isSeen);
        Lower.WinSymbolInit();
    }

    /// <summary>Pumpkin after pumpkin adds its worth to the win on the bar.</summary>
    public IEnumerator<Wait> PumpkinCollectEffectFly()
    {
        foreach (var set in Sets)
        {
            // Faces and scores are paired by position alone, so both must list the cells in the
            // same order. The filter comes after the pairing, since dropping faces earlier would
            // shift the worths to other pumpkins.
            var scored = set.Faces.Zip(set.Scores.SelectMany(screen => screen.Symbols));
            foreach (var (face, score) in scored.Where(pair => _hub.Labels.IsCoin(pair.First.m_iReelFaceSymbol)))
            {
                decimal worth = CoinLabels.WorthOf(score.ExtraInfo);
                int jackpot = _hub.Labels.JackpotOf(face.m_iReelFaceSymbol);
                yield return Wait.For(jackpot < 0 ? Fly(set, face, worth, set.PlaceOf(face), set.Collector) : WinJackpot(set, face, worth, jackpot));
            }
        }
    }

    private IEnumerator<Wait> Fly(FreeSet set, Text_ReelFace face, decimal worth, Node from, Node to)
    {
        _hub.soundSystem.Play(Sound.G021_SE_CollectC2_Fly);
        _hub.flights.Send(face.m_spSymbol.Picture, from, to, FlightTime, value: face.m_txtShowString!.Text);
        yield return FlightTime;
        _hub.soundSystem.Play(Sound.G021_SE_CollectC2_Reward);
        set.TakePumpkin();
        // Added after the flight; a plain pumpkin takes .5 s in all, .3 to fly and .2 to count.
        _hub.AddToBar(worth, CountTime);
        yield return CountTime;
    }

    private IEnumerator<Wait> WinJackpot(FreeSet set, Text_ReelFace face, decimal worth, int jackpot)
    {
        var panels = _hub.panelManager;
        set.Cheer(face);
        yield return 2.6f;
        yield return panels.ShowJackpotBoard(worth, jackpot);
        // The flight starts at the number on the board, so the board closes only afterwards. It
        // ends at the total win instead of the set's collector.
        yield return Wait.For(Fly(set, face, worth, panels.JackpotBoard.Board.Number.Node, _hub.barBottomGame.m_unaTotalWin.Node));
        yield return panels.JackpotBoard.Close();
        yield return .2f;
    }
}
