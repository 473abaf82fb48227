/*
 * Builds what lies over the main reels: the pig cells, the marks of the paying row and the jackpot
 * reel's win effects. Each part gets one place for the wide form and one for the upright form,
 * both worked out from the jackpot reel of that form. The win effects are kept in fields, so that
 * they can be driven during play. AddCoins is a separate step, because it needs the screen node
 * and the coin bar's start.
 */
namespace Kavora.Games.G001;

public sealed partial class G001_WinSymbolSystem
{
    /// <summary>
    /// The width the jackpot parts are drawn for; Middle scales them from it to the real reel.
    /// </summary>
    private const float TokenWidth = 104;

    public G001_WinSymbolSystem(Node node, ReelsView view, SlotTheme theme, G001_GameManager hub)
        : base(node, view, hub, hub.soundSys.Entry(G001_SoundSystem.Sound.SE_Pelloran_ReadyHand), 1.7f)
    {
        _hub = hub;
        Suspense.SoundEndsWithReel = true;
        Pigs = new PigCells(view, hub.spriteStore);
        AddPayingRow(view, theme);
        AddJackpot(view, theme);
    }

    internal void AddCoins(Node screen, ReelsView view) => AddCoins(screen, view, _hub.coinCollectBar.Start, node => new G001_CoinCollectAni(node, _hub));

    /// <summary>The jackpots above and below the middle row lie in the shade, and two arrows point at the one that pays.</summary>
    private static void AddPayingRow(ReelsView view, SlotTheme theme)
    {
        var mark = new Node(view.Node, "paying-row").Fill();
        // Only the rows above and below are shaded. Row 1, the one that pays, stays clear.
        foreach (int row in (int[])[0, 2])
        {
            var shade = new Node(mark, "shade").Stands(Row(view.Wide, row), Row(view.Upright, row));
            _ = new Image(shade, theme.World.Art.White) { Color = theme.Colour("jackpotReelEnds", 0x2E0A3E).Fade(.5f) };
        }

        var middle = mark.Box("arrows", 0, 0, 1, 1).Stands(Middle(view.Wide), Middle(view.Upright));
        // The offsets are even on both sides: this arrow spans -68 to -40 and the next one 40 to
        // 68. The second is mirrored, so both point inwards or outwards alike.
        middle.Picture(theme.Own("pay-arrow"), -TokenWidth / 2 - 16, -17, 28);
        middle.Picture(theme.Own("pay-arrow"), TokenWidth / 2 - 12, -17, 28).Node.Scale = new(-1, 1);

        static Place Row(ReelForm form, int row) => new(form.JackpotReel.X, form.JackpotReel.Y + row * form.CellHeight, form.JackpotReel.W, form.CellHeight);
    }

    /// <summary>What shines over the jackpot reel when it has won, and while it runs on.</summary>
    private void AddJackpot(ReelsView view, SlotTheme theme)
    {
        // The box has its origin at the reel's centre, so the offsets below are measured from
        // there and grow with the reel.
        var reel = view.Node.Box("jackpot-win", 0, 0, 1, 1).Stands(Middle(view.Wide), Middle(view.Upright));
        objFlashWinFire = JackpotFire.Light(reel, theme, (-26, 56, 84, -22), (26, 56, 84, 22), (0, 62, 124, 0));
        sprFlashWinMoneySym = reel.Picture("slot-kit/token-mini", -TokenWidth / 2, -50, TokenWidth);
        esFlashWinMoneySym = new EasingScale(sprFlashWinMoneySym.Node);
        sprFlashWinSymName = reel.Text("", 0, 24, new TextLook(20, Edge: 4), fit: 80);
        esFlashWinSymName = new EasingScale(sprFlashWinSymName.Node);
        objFlashWinSymNameEft = reel.Box("name-shine", 0, 24, 0, 0);
        EffectKit.Sparkle(objFlashWinSymNameEft, -46, -8, 40);
        EffectKit.Sparkle(objFlashWinSymNameEft, 46, 10, 34);
        var frame = view.Node.Picture("slot-kit/focus-frame", 0, 0);
        frame.Node.Stands(view.Wide.JackpotFrame, view.Upright.JackpotFrame);
        objAniFocusFrame_FastJp = frame.Node;
        _ = new Animator(frame.Node, Glow, "glow");
    }

    /// <summary>
    /// The alpha goes from 1 to .6 and back within half a second. It ends on the value it starts
    /// with, so the loop shows no jump.
    /// </summary>
    private static readonly ClipSet Glow = new("jackpot-focus", new Clip("glow", .5f, true, new Track("", Moves.Alpha, (0, 1), (.25f, .6f), (.5f, 1))));

    private static Place Middle(ReelForm form)
    {
        var reel = form.JackpotReel;
        // The scale is the reel's width over TokenWidth: a reel 156 wide gives 1.5, and a token
        // drawn 104 wide then fills it.
        return new Place(reel.CenterX, reel.CenterY, 0, 0, reel.W / TokenWidth);
    }
}
