using System.Numerics;
using static Kavora.Games.G020.G020_SlotMainGame;
using Sound = Kavora.Games.G020.G020_SoundSystem.Sound;

namespace Kavora.Games.G020;

/// <summary>What happens on the visible cells: wins, bells and candy wheels that land, and the wilds of mega and ultra games.</summary>
public sealed class G020_WinSymbolSystem : SlotWinSymbols
{
    private const float WildTime = .5f;

    private readonly G020_GameManager _hub;

    /// <summary>By reel and row; they stand over the turning reels.</summary>
    private readonly Node[][] listSacWild;

    public G020_WinSymbolSystem(Node node, ReelsView view, SlotTheme theme, G020_GameManager hub)
        : base(node, view, hub, 2)
    {
        _hub = hub;
        Bells = new ReelSuspense(view, hub.soundSystem.Entry(Sound.G020_SE_ReadyHand_C1).Source);
        Candies = new ReelSuspense(view, hub.soundSystem.Entry(Sound.G020_SE_ReadyHand_C2).Source);
        var layer = view.NewLayer("wilds");
        listSacWild = [.. view.WinFrames.Select((frames, reel) => frames.Select((_, row) => AddWild(layer, view, theme, reel, row)).ToArray())];
    }

    public ReelSuspense Bells { get; }

    public ReelSuspense Candies { get; }

    /// <summary>Every reel of the candy wheels up to this one shows one.</summary>
    public bool IsWheelChainAt(int reel) =>
        reel is >= FirstWheelReel and <= LastWheelReel && Enumerable.Range(FirstWheelReel, reel - FirstWheelReel + 1).All(one => _hub.gameData.Shows(C2, one));

    /// <summary>Candy wheels turn as long as their chain holds.</summary>
    public void FollowWheelChain(int reel)
    {
        if (IsWheelChainAt(reel))
        {
            Dance(reel, _hub.gameData.RowsOf(C2, reel).First());
            return;
        }

        for (int before = FirstWheelReel; before < reel && IsWheelChainAt(reel - 1); before++)
        {
            Land(before, _hub.gameData.RowsOf(C2, before).First());
        }
    }

    /// <summary>The new wilds fall on the reels one by one.</summary>
    public IEnumerator<Wait> WaitShowMegaSuperWild()
    {
        foreach (var wild in WildsOf(_hub.gameData.commonBuffList_Begin))
        {
            wild.Active = true;
            wild.Stretch = new Vector2(2.4f);
            wild.Fade = 0;
            World.Tweens.Stretch(wild, Vector2.One, WildTime).Eased(Ease.OutBounce);
            World.Tweens.To(() => wild.Fade, value => wild.Fade = value, 1, WildTime / 3, wild);
            _hub.soundSystem.Play(Sound.G020_SE_SuperFreeGame_WILD);
            yield return GameWait.Seconds(WildTime);
        }
    }

    /// <summary>Those that stay cover their cells before the reels turn again.</summary>
    public void ShowWilds(Gs.CommonBuffList? buffs)
    {
        foreach (var wild in WildsOf(buffs))
        {
            wild.Active = true;
        }
    }

    /// <summary>Landed reels show the wilds themselves.</summary>
    public void MegaUltraWildHide()
    {
        foreach (var wild in listSacWild.SelectMany(reel => reel))
        {
            wild.Active = false;
        }
    }

    private static Node AddWild(Node layer, ReelsView view, SlotTheme theme, int reel, int row)
    {
        var cell = CellKit.Ground(view, theme, view.OnCell(layer, reel, row)).Node;
        var frame = cell.Picture("slot-kit/win-frame", 0, 0).Node.Fill();
        frame.SizeDelta = new Vector2(22);
        _ = new FittedImage(new Node(cell, "star").Fill(), view.Symbols.Pictures[Wild]);
        cell.Active = false;
        return cell;
    }

    private IEnumerable<Node> WildsOf(Gs.CommonBuffList? buffs) =>
        from buff in buffs?.List ?? []
        where buff is { BuffType: Gs.EnumBuffType.BuffCell, Cell.Symbol.Id: Wild }
        select listSacWild[buff.Cell.Point.X][buff.Cell.Point.Y];
}
