/*
 * Draws one coin of a floor and carries it through a round: Money_Standby makes it cold and blank,
 * OpenMoneyButton heats it and lets it be pressed, Lock ends the pressing and SetWinPrizeMoney
 * shows the prize. A press only reports to the floor through the callback; the floor remembers the
 * position and decides when to lock. WonKind is what the floor later asks for.
 */
namespace Kavora.Games.G017;

/// <summary>A coin on a floor. It is cold iron until the floor opens, and shows its prize once one of the floor is picked.</summary>
public sealed class G017_PickBonusGameButton
{
    /// <summary>
    /// These are compared with the server's PrizeType as they stand, so the text must match it
    /// exactly. The floor and the manager use them too.
    /// </summary>
    public const string Coins = "PrizeType.Coins";
    public const string XOdds = "PrizeType.XOdds";

    private const string AllWin = "PrizeType.AllWin";
    private const float Size = 76;
    private const float Pressed = .88f;

    private static readonly Color Spent = Color.Hex(0xB8ADDB);

    private readonly Image _coin;
    private readonly Picture _cold;
    private readonly Button _moneyBtn;
    private readonly Label _winText;

    public G017_PickBonusGameButton(Node floor, Picture cold, float x, float y, Action picked)
    {
        Node = floor.Box("coin", x - Size / 2, y - Size / 2, Size, Size);
        _coin = Node.Picture("kit/coin", 0, 0, Size);
        _cold = cold;
        var touch = new Node(Node, "pick-coin").Fill();
        // The image is transparent and is there to take the touches over the whole coin.
        _ = new Image(touch, floor.World.Art.White) { Color = Color.Clear, Hit = true };
        _moneyBtn = new Button(touch) { CarriesOn = true };
        // A press does not lock the coin, so until the floor locks its row a later press can
        // replace the choice.
        _moneyBtn.AddClick(() =>
        {
            _coin.Node.Bump(Pressed, .1f);
            picked();
        });
        _winText = Node.Text("", Size / 2, Size / 2, new TextLook(32, Edge: 6), fit: Size - 2);
    }

    public Node Node { get; }

    /// <summary>The kind of the coin's prize, when that counts.</summary>
    public string? WonKind { get; private set; }

    public void Money_Standby()
    {
        Lock();
        (_winText.Text, WonKind) = ("", null);
        Cool(Color.White);
    }

    public void OpenMoneyButton()
    {
        _moneyBtn.Interactable = true;
        Heat();
        _coin.Node.Bump(1.15f);
        Node.Pulse(1.08f, .8f);
    }

    public void Lock()
    {
        _moneyBtn.Interactable = false;
        Node.Calm();
    }

    /// <summary>
    /// Shows a prize in words; a kind that is none of the three constants reads as the end. An
    /// XOdds prize with item 3 reads "3x". If it counts, the coin glows and WonKind is set;
    /// otherwise it turns cold and WonKind stays null.
    /// </summary>
    public void SetWinPrizeMoney(Gs.G017MapSuperGameWheel prize, bool counts)
    {
        WonKind = counts ? prize.PrizeType : null;
        _winText.Text = prize.PrizeType switch
        {
            Coins => GameTool.ShortCoins(ServerNumber.Decimal(prize.PrizeItem)),
            XOdds => prize.PrizeItem + "x",
            AllWin => Wording.Of("g017_all"),
            _ => Wording.Of("g017_end"),
        };
        _winText.Node.PopIn();
        // The label is used again in later rounds, and an uncounted prize may have left it faded
        // to .7.
        _winText.Node.Alpha = 1;
        if (counts)
        {
            Heat();
            Node.Bump();
        }
        else
        {
            Cool(Spent);
            Node.World.Tweens.Fade(_winText.Node, .7f, .5f);
        }
    }

    private void Heat() => (_coin.Override, _coin.Color) = (null, Color.White);

    private void Cool(Color tint) => (_coin.Override, _coin.Color) = (_cold, tint);
}
