using System.Numerics;
using static Kavora.Games.G041.G041_GameManager;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>
/// The four panels of the bet on their vine, and the gold one. Three of them hang on a <see cref="PanelRing"/>, which brings forward that
/// of the free games.
/// </summary>
public sealed class G041_WildPanelManager : Component, IMachinePart
{
    private const float ComesForward = .5f;
    private const int GoldPanel = 3;

    private static readonly (Place Wide, Place Upright) Hexagon = (new(88, 172, 0, 0, .92f), new(264, 330, 0, 0, .74f));

    private readonly Node _low;
    private readonly Node _high;
    private readonly Image _imgMap;
    private readonly G041_Lanterns _lanterns;
    private readonly G041_WildPanelHexagon _wildPanelHexagon;
    private readonly G041_WildPanelPentagon[] _arrWildPanelPentagon;
    private readonly G041_WildPanelPentagon _wildPanelPentagonGold;
    private readonly PanelRing _ring;

    /// <param name="low">What the masks darken.</param>
    /// <param name="high">What they do not.</param>
    public G041_WildPanelManager(Node low, Node high, G041_GameManager hub)
        : base(low)
    {
        (Hub, _low, _high) = (hub, low, high);
        _imgMap = low.Picture(hub.Stage.Theme.Own("panel-vine"), 0, 0);
        _imgMap.Node.Stands(new Place(30, 104, 176, 480), new Place(386, 112, 176, 560, .8f)).OnForm(upright => _imgMap.Node.Angle = upright ? 90 : 0);
        _wildPanelHexagon = new G041_WildPanelHexagon(new Node(low, "hexagon").Stands(Hexagon.Wide, Hexagon.Upright), hub);
        _arrWildPanelPentagon = [.. Enumerable.Range(0, GoldPanel).Select(place => new G041_WildPanelPentagon(new Node(low, "pentagon"), hub, ColourOf(place)))];
        _wildPanelPentagonGold = new G041_WildPanelPentagon(new Node(low, "gold") { Alpha = 0 }, hub, Gold);
        _lanterns = new G041_Lanterns(new Node(low, "lanterns"), hub.Stage);
        _ring = new PanelRing(low, _arrWildPanelPentagon, _wildPanelPentagonGold);
    }

    private G041_GameManager Hub { get; }

    public bool isSetResultFinish => All.All(panel => panel.isTextExpandFinish);

    private IEnumerable<G041_WildPanelBase> All => [_wildPanelHexagon, .. _arrWildPanelPentagon, _wildPanelPentagonGold];

    /// <summary>The panels that are kept for each bet, with their wilds.</summary>
    private IEnumerable<(G041_WildPanelBase Panel, int Wild)> Saved =>
        All.Take(GoldPanel + 1).Select((panel, place) => (panel, SYMBOL_ID_S1 + place));

    private G041_GameData Data => Hub.gameData;

    public void Init()
    {
        foreach (var panel in All)
        {
            panel.Init();
        }

        _wildPanelPentagonGold.SetCanvasGroupAlpha(0);
        Array.ForEach(_arrWildPanelPentagon, panel => panel.SetCanvasGroupAlpha(1));
        _wildPanelHexagon.Node.Stretch = Vector2.One;
        _imgMap.Node.Alpha = 1;
        _ring.Reset();
    }

    public void FollowBet(decimal bet, bool isFirst) => UpdateState(Hub.barBottomGame.IndexOfBet(bet));

    /// <summary>Shows what waits at a place of the bar's bets.</summary>
    public void UpdateState(int rBetRangeIndex)
    {
        Init();
        ShowSaved(rBetRangeIndex);
        _wildPanelPentagonGold.SetResultImmediately(0);
    }

    /// <summary>The panels that wilds fly to are raised.</summary>
    public void SetAllWildCanvasPanel()
    {
        foreach (var (panel, wild) in Saved)
        {
            panel.SetCanvasPanel(HasCollected(wild));
        }
    }

    /// <summary>All panels that have got wilds count at the same time. One whose wilds were thrown before counts from what it has left.</summary>
    public void SetAllWildPanelResult()
    {
        foreach (var (panel, wild) in Saved.Where(saved => HasCollected(saved.Wild)))
        {
            var (before, now) = (CountOf(Data.Progress.BeginSymbolSave, wild), Data.WildsOf(wild));
            Run(panel.SetResult(before < now ? before : panel.Count, now));
        }
    }

    /// <param name="rPanelIndex">From 3 on the gold one.</param>
    public void SetPentagonWildPanelResult(int rPanelIndex, int rEndWildCount) => Run(PentagonAt(rPanelIndex).SetResult(rEndWildCount - 1, rEndWildCount));

    public void SetPentagonWildPanelResultImmediately(int rPanelIndex, int rEndWildCount)
    {
        PentagonAt(rPanelIndex).SetResultImmediately(rEndWildCount);
        _lanterns.Hang(rEndWildCount, ColourOf(rPanelIndex));
    }

    public void ConsumeHexagonWildPanelResult() => _wildPanelHexagon.ConsumeResult();

    public void ConsumePentagonWildPanelResult(int rPanelIndex)
    {
        PentagonAt(rPanelIndex).ConsumeResult();
        _lanterns.Throw(PentagonAt(rPanelIndex).Count);
    }

    public void SetHexagonWildCanvasPanel() => RaiseOnly(_wildPanelHexagon);

    public void SetPentagonWildCanvasPanel(int rPanelIndex) => RaiseOnly(PentagonAt(rPanelIndex));

    /// <summary>Where wilds of a colour fly to.</summary>
    public Vector2 PlaceOf(int colour) => (colour == SYMBOL_ID_C1 ? _wildPanelHexagon.Node : PentagonAt(colour - 2).Node).WorldPosition;

    /// <summary>The forecast passes over the three coloured panels, one after the other.</summary>
    public void ShowTemporarySelectedWildPanel(float rTime, int rPanelIndex)
    {
        int chosen = rPanelIndex % _arrWildPanelPentagon.Length;
        Choose(chosen, panel => panel.ShowTemporarySelected(rTime));
        Hub.soundSystem.Play(Sound.G041_SE_FGTrigger_BoosterA + chosen);
    }

    /// <param name="isFull">It is chosen because it can hold no more.</param>
    public void ShowFinalSelectedWildPanel(int rFinalPanelIndex, bool isFull = false) =>
        Choose(rFinalPanelIndex, panel => panel.ShowFinalSelected(isFull));

    /// <summary>The games' panel comes to the front and turns to gold.</summary>
    public void ShowGoldWildPanel()
    {
        int wilds = WildsOfGames();
        _ring.TurnTo(Hub.GetScatterId() - 2);
        ShowGold(true);
        Run(_wildPanelPentagonGold.SetResult(wilds - 1, wilds));
        Hub.soundSystem.Play(Sound.G041_SE_SFGChange);
    }

    /// <summary>The panel of the free games springs out at its place when the gate has opened.</summary>
    public void ComeForward()
    {
        const float Opens = 1;
        PutForward().PopIn(ComesForward).After(Opens);
        Hub.soundSystem.Entry(Sound.G041_G006_SE_HalvexPushA).PlayWithDelay(Opens);
    }

    /// <summary>Only the panel of the free games is there, large and with its glow.</summary>
    public Node PutForward()
    {
        bool isSuper = Hub.GetFreeGameType() == Gs.EnumGameType.GameSuperfree;
        int colour = Hub.GetScatterId() - 2;
        int panel = isSuper ? GoldPanel : colour;
        SetPentagonWildCanvasPanel(panel);
        SetPentagonWildPanelResultImmediately(panel, WildsOfGames());
        _ring.PutForward(colour);
        ShowGold(isSuper);
        (_imgMap.Node.Alpha, _wildPanelHexagon.Node.Stretch) = (0, Vector2.Zero);
        PentagonAt(panel).ShowLoopFx();
        return PentagonAt(panel).Node;
    }

    internal void Raise(G041_WildPanelBase panel, bool isHigh)
    {
        var layer = isHigh ? _high : _low;
        if (!ReferenceEquals(panel.Node.Parent, layer))
        {
            panel.Node.MoveTo(layer);
        }
    }

    private static int ColourOf(int panel) => panel + 2;

    private static int CountOf(Gs.CommonProgressScreenG041.Types.SymbolCount? counts, int wild) => counts?.SymbolIdMap.GetValueOrDefault(wild) ?? 0;

    private bool HasCollected(int wild) => CountOf(Data.Progress.BeginSymbolSave, wild) < CountOf(Data.Progress.CollectSymbolSave, wild);

    private G041_WildPanelPentagon PentagonAt(int panel) =>
        panel < _arrWildPanelPentagon.Length ? _arrWildPanelPentagon[Math.Max(0, panel)] : _wildPanelPentagonGold;

    private int WildsOfGames() => Data.WildsOf(Hub.GetWildIdCorrespondingToScatterId(Hub.GetScatterId()));

    private void ShowSaved(int bet)
    {
        var counts = Data.Progress.SaveCollectSymbolMap?.BetLvMap.GetValueOrDefault(bet + 1);
        foreach (var (panel, wild) in Saved)
        {
            panel.SetResultImmediately(CountOf(counts, wild));
        }
    }

    private void RaiseOnly(G041_WildPanelBase raised)
    {
        foreach (var panel in All)
        {
            panel.SetCanvasPanel(ReferenceEquals(panel, raised));
        }
    }

    private void Choose(int chosen, Action<G041_WildPanelPentagon> show)
    {
        foreach (var (place, panel) in _arrWildPanelPentagon.Index())
        {
            if (place == chosen)
            {
                show(panel);
            }
            else
            {
                panel.HideTemporarySelected();
            }
        }
    }

    private void ShowGold(bool isGold)
    {
        _wildPanelPentagonGold.SetCanvasGroupAlpha(isGold ? 1 : 0);
        PentagonAt(_ring.Chosen).SetCanvasGroupAlpha(isGold ? 0 : 1);
    }
}
