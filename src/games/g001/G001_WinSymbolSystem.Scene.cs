using System.Numerics;

namespace Kavora.Games.G001;

public sealed partial class G001_WinSymbolSystem
{
    private const float TokenWidth = 104;

    public G001_WinSymbolSystem(Node node, ReelsView view, G001_GameManager hub)
        : base(node, view)
    {
        _hub = hub;
        slotGameManager = hub;
        AllTime = OneTime = 1.7f;
        _suspense = new ReelSuspense(view, hub.soundSys.Entry(G001_SoundSystem.Sound.SE_Pelloran_ReadyHand).Source);
        Pigs = new PigCells(view);
        AddJackpot(view);
    }

    /// <summary>Coins fly over bars and jackpots, so they come later than the rest.</summary>
    internal void AddCoins(Node screen, ReelsView view)
    {
        var layer = view.NewLayer("coins");
        layer.MoveTo(screen);
        tfCoinCollectTarget = new Node(layer, "meter");
        var meter = _hub.coinCollectBar.Start;
        for (int place = 0; place < G001_SlotMainGame.MainReels * G001_SlotMainGame.Rows; place++)
        {
            var coin = view.OnCell(layer, place / G001_SlotMainGame.Rows, place % G001_SlotMainGame.Rows, "coin");
            var art = new Node(coin, "art") { Scale = new Vector2(1 / World.PixelsPerUnit) };
            art.Picture("kit/coin", -36, -37, 72);
            vecCoinCollectAni.Add(new G001_CoinCollectAni(coin)
            {
                emCoinAni = new EasingMove(coin),
                esCoinAni = new EasingScale(coin),
                erCoinAni = new EasingRotate(coin),
            });
            coin.Active = false;
        }

        layer.OnForm(_ => tfCoinCollectTarget.WorldPosition = meter.WorldPosition);
    }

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
