/*
 * Shows one cell of the pick game in its changing faces. Each face goes through Show, which
 * activates the node, resets the colours and starts the opening motion, so a caller that wants
 * another colour or motion sets it afterwards. A touch only calls the pick action; G042_RepeatGame
 * then runs PrizeClicked with the record. PrizeMoney holds the coins of the cell, and the pick
 * game adds it to the win at the end.
 */
using System.Globalization;
using static Kavora.Games.G042.G042_RepeatGame;

namespace Kavora.Games.G042;

/// <summary>A cell over the reels: honey in the respin, then closed until it is picked, then its prize.</summary>
public sealed class G042_PickGameObj : Component
{
    private const float Size = 146;

    /// <summary>
    /// The click clip lasts .2, the same as the first wait in PrizeClicked; change them together.
    /// </summary>
    private static readonly ClipSet Motions = new(
        "cell",
        new Clip("loop", 1.2f, true, new Track("", Moves.Scale, (0, 1), (.6f, .93f), (1.2f, 1))),
        new Clip("held", 2.4f, true, new Track("", Moves.Scale, (0, 1), (1.2f, 1.05f), (2.4f, 1)), new Track("", Moves.Y, (0, 0), (.6f, 3), (2.4f, 0))),
        new Clip("click", .2f, false, new Track("", Moves.Scale, (0, 1), (.2f, 1.3f)), new Track("", Moves.Alpha, (0, 1), (.2f, .3f))),
        new Clip("open", .45f, false, new Track("", Moves.Scale, (0, .3f), (.45f, 1, Ease.OutBack))));

    public decimal PrizeMoney;

    private readonly SlotTheme _theme;
    private readonly Image _picture;
    private readonly Animator _animator;
    private readonly Label _textCoinNum;
    private readonly Button _btnPrize;
    private readonly OneShot _flash;
    private readonly OneShot _splash;

    internal G042_PickGameObj(Node node, ReelsView view, SlotTheme theme, Action pick) : base(node)
    {
        _theme = theme;
        CellKit.Ground(view, theme, node);
        _picture = node.Picture(theme.Own("pick-cell"), -Size / 2, -Size / 2, Size);
        _picture.Hit = true;
        _animator = new Animator(_picture.Node, Motions);
        _textCoinNum = _picture.Node.Text("", 0, 0, Looks.Amount, fit: 132);
        _btnPrize = new Button(_picture.Node) { CarriesOn = true, Interactable = false };
        _btnPrize.AddClick(pick);
        _flash = OneShotKit.Flash(node, 0, 0, 280, .6f);
        _splash = HoneyKit.Splash(node, theme, 120);
        // ShowHoney takes an inactive node as a cell without honey, so cells must start this way.
        node.Active = false;
    }

    public void InitObject() => Node.Active = false;

    public void ShowHoney()
    {
        // Callers pass the whole list of honey cells, and this check lets only the new ones
        // animate.
        if (!Node.Active)
        {
            Show("honey-coin", "", Looks.Amount, 0);
            // Comes after Show, which starts the opening motion.
            _animator.Play("held", 0);
            _flash.Play();
        }
    }

    public void ShowPickOne() => Show("pick-cell", "", Looks.Amount, 0);

    public void SetButton(bool isOn)
    {
        _btnPrize.Interactable = isOn;
        _animator.Play(isOn ? "loop" : "open", isOn ? 0 : 1);
    }

    /// <summary>The cell bursts and shows its prize; one that does more than pay shows its coins when that is done.</summary>
    internal IEnumerator<Wait> PrizeClicked(PickRecord record)
    {
        PrizeMoney = record.Coins;
        _animator.Play("click", 0);
        _splash.Play();
        // WaitBtn_Spin waits the same .2, so the cell's prize and its effect on the others start
        // together.
        yield return .2f;
        // None is logged and then shown as plain coins.
        if (record.Kind == RepeatPrize.None)
        {
            World.Log.Error($"[G042_PickGameObj]ShowPrize()出現錯誤的數值，暫時先用S1取代。rPrizeType：{record.Kind}", this);
        }
        else if (record.Kind != RepeatPrize.Coins)
        {
            // The key takes the name of the enum value, as in g042_pick_AddRound, so the names in
            // RepeatPrize are tied to the texts.
            string words = Wording.Of("g042_pick_" + record.Kind, record.Added.ToString(CultureInfo.InvariantCulture));
            string picture = record.Kind switch { RepeatPrize.ExtraPay => "prize-pay", RepeatPrize.AddRound => "prize-rounds", _ => "prize-rank" };
            Show(picture, words, new TextLook(26), 90);
            // An ExtraPay cell shows its coins 2.45 seconds after the touch, half a second after
            // the earlier cells went up at 1.95.
            yield return record.Kind == RepeatPrize.ExtraPay ? 2.25f : 2;
        }

        ShowCoins(PrizeMoney);
    }

    /// <summary>
    /// Replaces PrizeMoney, so callers pass the whole new amount and not the difference.
    /// </summary>
    public void ShowCoins(decimal coins)
    {
        PrizeMoney = coins;
        Show("prize-coins", GameTool.ShortCoins(coins), new TextLook(44, Face.Gold, 9), 104);
    }

    public void SetCoinsUp(decimal bet)
    {
        ShowCoins(PrizeMoney + bet);
        _splash.Play();
    }

    public void ShowNotClickPickOne(decimal rDecWin)
    {
        ShowCoins(rDecWin);
        // Must follow ShowCoins, which sets both colours back to white. The amount lands in
        // PrizeMoney too, but CountCells goes through picked cells only.
        _picture.Color = _textCoinNum.Color = Color.Hex(0x78708A);
    }

    public void ShowWinFx()
    {
        Node.Bump();
        _flash.Play();
    }

    private void Show(string picture, string text, TextLook look, float y)
    {
        Node.Active = true;
        _picture.Picture = World.Art[_theme.Own(picture)];
        // Clears the dull colour that ShowNotClickPickOne may have left from an earlier game.
        _picture.Color = _textCoinNum.Color = Color.White;
        (_textCoinNum.Text, _textCoinNum.Look) = (text, look);
        _textCoinNum.MoveTo(Size / 2, y);
        _animator.Play("open", 0);
    }
}
