using System.Globalization;
using System.Numerics;
using static Kavora.Games.G013.G013_SlotMainGame;
using Sound = Kavora.Games.G013.G013_SoundSystem.Sound;

namespace Kavora.Games.G013;

/// <summary>What happens on the visible cells: wins, prizes of bubbles, coins that land or have won a feature, suspense and forecast.</summary>
public sealed class G013_WinSymbolSystem : SlotWinSymbols
{
    /// <summary>This spin may complete the coins of the free games, or those of the picks.</summary>
    public bool bFocusFrame;
    public bool bFocusFrameCoin;

    private readonly G013_GameManager _hub;
    private readonly ReelsView _view;
    private readonly Mermaid _mermaid;
    private readonly ReelSuspense _freeSuspense;
    private readonly ReelSuspense _pickSuspense;
    private readonly Label[] _txtWinSymbolText;

    /// <summary>Behind the bubbles of a win: coins that live on and have not won.</summary>
    private readonly Node _bystanders;
    private readonly Node _objAniWinFrameBig;
    private readonly Node _jackpotPlace;

    /// <summary>The coins of a jackpot. They rise behind reels and mermaid, and lie on no number and no face.</summary>
    private readonly Particles _jackpotCoins;

    /// <summary>What each jackpot has paid, on the frame's upper edge, where it covers no bubble; the smallest first.</summary>
    private readonly Label[] _jackpotPrizes;
    private readonly Node[] _pSysFocusFrame;
    private readonly Node[] _objFocusFrameCoin;
    private readonly Particles _pSysWinForecast;

    public G013_WinSymbolSystem(Node node, ReelsView view, G013_GameManager hub, Mermaid mermaid)
        : base(node, view, hub, 1.7f)
    {
        _hub = hub;
        _view = view;
        _mermaid = mermaid;
        _freeSuspense = new ReelSuspense(view, hub.soundSystem.Entry(Sound.G013_LSE_ReadyHandC2).Source) { SoundEndsWithReel = true };
        _pickSuspense = new ReelSuspense(view, hub.soundSystem.Entry(Sound.G013_LSE_ReadyHand).Source) { SoundEndsWithReel = true };
        _bystanders = view.NewLayer("bystanders");
        _bystanders.SiblingIndex = hub.bubbleManager.Node.SiblingIndex;
        var prizes = view.NewLayer("prizes");
        _txtWinSymbolText = [.. Cells.Select(cell => view.OnCell(prizes, cell.Reel, cell.Row).Text("", 0, 14, new TextLook(42, Face.Gold, 8), fit: 108))];
        _objAniWinFrameBig = view.NewLayer("jackpot-frame");
        _objAniWinFrameBig.Picture("slot-kit/focus-frame", 0, 0).Node.Fill().SizeDelta = new Vector2(48);

        // Before the lamps of the free games' frame. Upright the meter lies on that edge.
        _jackpotPlace = new Node(view.Node.Parent!, "jackpot-prize") { Stretch = Vector2.Zero }.Stands(new Place(640, 148, 0, 0), new Place(360, 396, 0, 0));
        _jackpotCoins = EffectKit.CoinFountain(new Node(view.Node.Parent!, "jackpot-coins") { SiblingIndex = mermaid.Node.Parent!.SiblingIndex }, 0, 0, 12, playsAtOnce: false);
        _jackpotPrizes = [.. JackpotNames.All.Select((_, jackpot) => JackpotKit.Won(_jackpotPlace, JackpotNames.LevelOf(jackpot), new Place(-190, -34, 380, 68)))];
        _pSysFocusFrame = [.. view.FocusFrames.Select(frame => Foam.Stream(frame, "g013/tail-coin"))];
        _objFocusFrameCoin = [.. view.FocusFrames.Select(frame => Foam.Stream(frame, "g013/bubble-coin"))];
        _objAniWinFrameBig.Active = false;
        _pSysWinForecast = Foam.Surge(view.Node, 1.6f);

        // They live on from their landing. A bubble symbol shows only what it has caught, also where a win names its cell.
        LeftOut = [FreeCoin, PickCoin, BubbleSymbol];
    }

    public Node FiguresLayer => Figures.Node;

    public bool IsDark => _view.Shade.Node.Active;

    public override void ShowWinSymbol()
    {
        base.ShowWinSymbol();
        LeaveCoinsBehind();
        Dark_BlackOut();
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        _bystanders.Children.ToList().ForEach(coin => coin.MoveTo(Figures.Node));
        Array.ForEach(_txtWinSymbolText, prize => prize.Enabled = false);
        _objAniWinFrameBig.Active = false;
        _hub.bubbleManager.ReplyBubbleText();
    }

    /// <summary>Wins lie in the dark until the next spin.</summary>
    public override void Brighten()
    {
        if (!Enabled && !Array.Exists(_txtWinSymbolText, prize => prize.Enabled))
        {
            base.Brighten();
        }
    }

    /// <summary>Each kind of coin that may come has its stream and its sound.</summary>
    public void ShowFocusFrame(int reel)
    {
        (_pSysFocusFrame[reel].Active, _objFocusFrameCoin[reel].Active) = (bFocusFrame, bFocusFrameCoin);
        if (bFocusFrame)
        {
            _freeSuspense.Begin(reel);
        }

        if (bFocusFrameCoin)
        {
            _pickSuspense.Begin(reel);
        }
    }

    public void CloseFocusFrame(int reel)
    {
        if (_view.FocusFrames[reel].Active)
        {
            _freeSuspense.End(reel);
            _hub.soundSystem.Stop(Sound.G013_LSE_ReadyHand);
        }
    }

    public override void Cheer(Func<int, bool> symbol)
    {
        base.Cheer(symbol);
        Dark_BlackOut();
    }

    /// <summary>A bubble symbol shows the prize that it has caught.</summary>
    public void ShowWinSymbolText(int reel, int row, string prize, Face face)
    {
        Figures.Play(reel, row, SymbolMotions.Win);
        var label = _txtWinSymbolText[reel * VisibleRows + row];
        label.Look = label.Look with { Face = face };
        label.Text = prize;
        label.Enabled = true;
        label.Node.PopIn();
        LeaveCoinsBehind();
        Dark_BlackOut();
    }

    /// <param name="jackpot">0 is MINI.</param>
    public void ShowWinFrameBigJP(int jackpot, decimal prize)
    {
        _objAniWinFrameBig.Active = true;
        foreach (var (level, label) in _jackpotPrizes.Index())
        {
            label.Node.Parent!.Active = level == jackpot;
        }

        _jackpotPrizes[jackpot].Text = prize.ToString("N0", CultureInfo.InvariantCulture);
        _jackpotPlace.PopIn();
        _jackpotCoins.Node.WorldPosition = _jackpotPlace.WorldPosition;
        _jackpotCoins.Play();
    }

    /// <summary>The frame stays, but its plate makes room for the wins.</summary>
    public void HideJackpotPrize() => World.Tweens.Stretch(_jackpotPlace, Vector2.Zero, .2f).Eased(Ease.InBack);

    public void ShowWinForecast()
    {
        _pSysWinForecast.Play();
        _mermaid.Dance();
    }

    /// <summary>What has won shines out of the dark.</summary>
    public void Dark_BlackOut()
    {
        _view.Shade.Node.Active = true;
        _hub.bubbleManager.HideBubbleText();
    }

    private void LeaveCoinsBehind() =>
        CellsOf(FreeCoin, PickCoin).ForEach(cell => Figures.CellAt(cell.Reel, cell.Row).MoveTo(_bystanders));
}
