namespace Kavora.Games.G001;

public sealed partial class G001_WinSymbolSystem
{
    private const float TokenWidth = 104;

    public G001_WinSymbolSystem(Node node, ReelsView view, G001_GameManager hub)
        : base(node, view, hub, hub.soundSys.Entry(G001_SoundSystem.Sound.SE_Pelloran_ReadyHand), 1.7f)
    {
        _hub = hub;
        Pigs = new PigCells(view, hub.spriteStore);
        AddJackpot(view);
    }

    internal void AddCoins(Node screen, ReelsView view) => AddCoins(screen, view, _hub.coinCollectBar.Start, node => new G001_CoinCollectAni(node, _hub));

    /// <summary>What shines over the jackpot reel when it has won, and while it runs on.</summary>
    private void AddJackpot(ReelsView view)
    {
        var reel = view.Node.Box("jackpot-win", 0, 0, 1, 1).Stands(Middle(view.Wide), Middle(view.Upright));
        objFlashWinFire = reel.Box("fire", 0, 0, 0, 0);
        EffectKit.Rays(objFlashWinFire, 0, 0, 320, .9f);
        sprFlashWinMoneySym = reel.Picture("slot-kit/token-mini", -TokenWidth / 2, -50, TokenWidth);
        esFlashWinMoneySym = new EasingScale(sprFlashWinMoneySym.Node);
        sprFlashWinSymName = reel.Text("", 0, 24, new TextLook(20, Edge: 4), fit: 80);
        esFlashWinSymName = new EasingScale(sprFlashWinSymName.Node);
        var frame = view.Node.Picture("slot-kit/focus-frame", 0, 0);
        frame.Node.Stands(view.Wide.JackpotFrame, view.Upright.JackpotFrame);
        objAniFocusFrame_FastJp = frame.Node;
        _ = new Animator(frame.Node, Glow, "glow");
    }

    private static readonly ClipSet Glow = new("jackpot-focus", new Clip("glow", .5f, true, new Track("", Moves.Alpha, (0, 1), (.25f, .6f), (.5f, 1))));

    private static Place Middle(ReelForm form)
    {
        var reel = form.JackpotReel;
        return new Place(reel.CenterX, reel.CenterY, 0, 0, reel.W / TokenWidth);
    }
}
