using static Kavora.Games.G020.G020_SlotMainGame;
using Sound = Kavora.Games.G020.G020_SoundSystem.Sound;

namespace Kavora.Games.G020;

/// <summary>What happens on the visible cells: wins, bells and candy wheels that land, and the wilds of mega and ultra games.</summary>
public sealed class G020_WinSymbolSystem : SlotWinSymbols
{
    private readonly G020_GameManager _hub;

    /// <summary>The wilds by reel and row; they stand over the turning reels.</summary>
    private readonly G020_Wild[][] _listSacWild;

    /// <summary>The marks under the reels that show candy wheels.</summary>
    private readonly Node[] _listC2Appear;

    public G020_WinSymbolSystem(Node node, ReelsView view, SlotTheme theme, G020_GameManager hub)
        : base(node, view, hub, 2)
    {
        _hub = hub;
        Bells = new ReelSuspense(view, hub.soundSystem.Entry(Sound.G020_SE_ReadyHand_C1).Source);
        var layer = view.NewLayer("wilds");
        layer.SiblingIndex = view.Shade.Node.SiblingIndex;
        var markers = view.NewLayer("candy-markers");
        _listSacWild = [.. view.WinFrames.Select((frames, reel) => frames.Select((_, row) => new G020_Wild(layer, view, theme, reel, row)).ToArray())];
        var goC2FocusFrame = markers.Picture(theme.Own("candy-frame"), 0, 0).Node.Stands(AroundLast(view.Wide), AroundLast(view.Upright));
        goC2FocusFrame.Active = false;
        var candyView = view with { FocusFrames = [.. view.FocusFrames.Select((frame, reel) => reel == LastWheelReel ? goC2FocusFrame : frame)] };
        Candies = new ReelSuspense(candyView, hub.soundSystem.Entry(Sound.G020_SE_ReadyHand_C2).Source) { SoundEndsWithReel = true, Frame = theme.Own("candy-frame") };
        _listC2Appear = [.. Enumerable.Range(FirstWheelReel, LastWheelReel - FirstWheelReel + 1).Select(reel =>
            markers.Picture(theme.Own("candy-marker"), 0, 0).Node.Stands(Under(view.Wide, reel), Under(view.Upright, reel)))];
        HideMarkers();
    }

    public ReelSuspense Bells { get; }

    public ReelSuspense Candies { get; }

    private List<G020_Wild> ShownWilds => [.. _listSacWild.SelectMany(reel => reel).Where(wild => wild.IsShown)];

    /// <summary>Every reel of the candy wheels up to this one shows one.</summary>
    public bool IsWheelChainAt(int reel) =>
        reel is >= FirstWheelReel and <= LastWheelReel && Enumerable.Range(FirstWheelReel, reel - FirstWheelReel + 1).All(one => _hub.gameData.Shows(C2, one));

    /// <summary>Tells whether the chain of candy wheels goes on here. Its marks go as soon as it breaks.</summary>
    public bool FollowWheelChain(int reel)
    {
        if (!IsWheelChainAt(reel))
        {
            HideMarkers();
            return false;
        }

        Land(reel, _hub.gameData.RowsOf(C2, reel).First());
        _listC2Appear[reel - FirstWheelReel].Active = true;
        _listC2Appear[reel - FirstWheelReel].Bump(1.6f);
        return true;
    }

    public void HideMarkers() => Array.ForEach(_listC2Appear, marker => marker.Active = false);

    /// <summary>The new wilds fall on the reels one by one.</summary>
    public IEnumerator<Wait> WaitShowMegaSuperWild()
    {
        foreach (var wild in WildsOf(_hub.gameData.commonBuffList_Begin).Where(wild => !wild.IsShown))
        {
            wild.Fall();
            _hub.soundSystem.Play(Sound.G020_SE_SuperFreeGame_WILD);
            yield return G020_Wild.FallTime;
        }
    }

    /// <summary>The reels rest: each wild in force takes the place of whatever has landed beneath it.</summary>
    public void SettleWilds()
    {
        foreach (var wild in WildsOf(_hub.gameData.commonBuffList_Run).Union(ShownWilds))
        {
            wild.Settle();
        }
    }

    /// <summary>Wilds that stay cover their cells before the reels turn again.</summary>
    public void HoldWilds() => ShownWilds.ForEach(wild => wild.Hold());

    /// <summary>Lifts the wilds, which may lie on what has won a feature.</summary>
    public void LiftWilds() => ShownWilds.ForEach(wild => wild.Lift());

    public void MegaUltraWildHide()
    {
        foreach (var reel in _listSacWild)
        {
            Array.ForEach(reel, static wild => wild.Hide());
        }
    }

    private static Place AroundLast(ReelForm form)
    {
        const float Margin = 12;
        var top = form.Cell(LastWheelReel, 0);
        return new Place(top.X - Margin, top.Y - Margin, top.Width + 2 * Margin, form.Reels.H + 2 * Margin);
    }

    private static Place Under(ReelForm form, int reel) => new(form.Cell(reel, 0).X + form.CellWidth / 2 - 54, form.Reels.H - 42, 108, 40);

    private IEnumerable<G020_Wild> WildsOf(Gs.CommonBuffList? buffs) =>
        from buff in buffs?.List ?? []
        where buff is { BuffType: Gs.EnumBuffType.BuffCell, Cell.Symbol.Id: Wild }
        select _listSacWild[buff.Cell.Point.X][buff.Cell.Point.Y];
}
