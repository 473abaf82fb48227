using Sound = Kavora.Games.G004.G004_SoundSystem.Sound;

namespace Kavora.Games.G004;

/// <summary>What happens on the visible cells: wins, acorn wheels that land, and coins that leave for the meter.</summary>
public sealed class G004_WinSymbolSystem : SlotWinSymbols
{
    private const float CoinFlies = 1;

    /// <summary>The wheel behind a landed acorn whirls round again and again.</summary>
    private static readonly Clip BonusHit = new(
        "bonus-hit",
        2,
        true,
        new Track("back", Moves.Angle, (0, 0), (1.2f, -720, Ease.Out)),
        new Track("acorn", Moves.Scale, (0, 1), (.2f, 1.3f, Ease.Out), (.6f, 1)),
        new Track("", Moves.Scale, (0, 1), (.2f, 1.14f, Ease.Out), (1.2f, 1)));

    private readonly G004_GameManager _hub;

    public G004_WinSymbolSystem(Node node, SlotStage stage, G004_GameManager hub)
        : base(node, stage.View, hub, 1)
    {
        _hub = hub;
        stage.Theme.Teach(G004_SlotMainGame.Scatter, BonusHit);
        Suspense = new ReelSuspense(stage.View, hub.soundSys.Entry(Sound.BonusReadyHandSound).Source);
    }

    public ReelSuspense Suspense { get; }

    /// <summary>A win with a scatter in it stands twice as long.</summary>
    protected override float TimeOfStep => showWinFace?.Points.Any(IsScatter) == true ? 2 : base.TimeOfStep;

    /// <summary>The rows of a reel in which an acorn wheel stands.</summary>
    public IEnumerable<int> ScattersOn(int reel) => Enumerable.Range(0, G004_SlotMainGame.Rows)
        .Where(row => _hub.reelMgr.m_vecReel[reel].m_vecReelResultSymbol![G004_SlotMainGame.HiddenRows + row].Id == G004_SlotMainGame.Scatter);

    /// <summary>Acorn wheels whirl on beside wins in which none of them is.</summary>
    public override void ShowWinSymbol()
    {
        base.ShowWinSymbol();
        if (!_hub.gameData.vecWinFacePos.Any(win => win.Points.Any(IsScatter)))
        {
            Enumerable.Range(0, _hub.reelMgr.Count).ToList().ForEach(ShowBonusAppearAni);
        }
    }

    public void ShowBonusAppearAni(int reelNo)
    {
        foreach (int row in ScattersOn(reelNo))
        {
            Figures.Play(reelNo, row, BonusHit.Name);
        }
    }

    /// <summary>The first coin moves the meter when it arrives. Tells whether there are any.</summary>
    public bool ShowFreeCoinCollectAni(Flights flights)
    {
        int count = _hub.gameData.Coins;
        bool isAny = false;
        foreach (var reel in _hub.reelMgr.m_vecReel)
        {
            reel.m_vecReelFace.ForEach(face => face.m_spSubSymbol.Enabled = false);
            foreach (int row in Enumerable.Range(0, G004_SlotMainGame.Rows).Where(row => reel.coinOpenArray![row]))
            {
                var from = reel.m_vecReelFace[G004_SlotMainGame.HiddenRows + row].m_spSubSymbol.Node.WorldPosition;
                flights.Fly(from, _hub.collectBar.Mouth, CoinFlies, isAny ? null : () => _hub.collectBar.TakeCoins(count));
                isAny = true;
            }
        }

        if (isAny)
        {
            _hub.soundSys.Play(Sound.FlyCoinAppear);
        }

        return isAny;
    }

    /// <summary>Only the cells before a win's first scatter are framed.</summary>
    protected override bool IsFramed(Gs.SymbolPoint cell) => showWinFace!.Points.TakeWhile(point => !IsScatter(point)).Contains(cell);

    private bool IsScatter(Gs.SymbolPoint cell) => SymbolAt(cell.X, cell.Y) == G004_SlotMainGame.Scatter;
}
