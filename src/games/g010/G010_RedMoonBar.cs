namespace Kavora.Games.G010;

/// <summary>Tells what a red moon is worth during the respin, and at its end what the boards have won.</summary>
public sealed class G010_RedMoonBar : Component
{
    private const float Width = 540;
    private const float Height = 64;

    private readonly Node _field;
    private readonly Label _title;
    private readonly Label _amount;
    private readonly OneShot _burst;
    private bool _isDouble;

    internal G010_RedMoonBar(Node node, SlotTheme theme)
        : base(node)
    {
        node.OnForm(_ => Stand());
        _field = BarKit.Field(node, 0, 0, Width, Height);
        _burst = G010_MoonFlyFXCtrl.Explosion(node, theme, 20, Height / 2, 150);
        Moon = node.Picture(theme.Own("moon-red"), -34, -22, 108).Node;
        _title = node.Text("", 76, Height / 2, new TextLook(30, Edge: 5), Align.Left, 160);
        _amount = node.Text("", Width - 24, Height / 2, new TextLook(42, Face.Gold, 6), Align.Right, 270);
    }

    /// <summary>Where fire flies to and from.</summary>
    public Node Moon { get; }

    /// <summary>The amount that the bar shows.</summary>
    public decimal Amount { get; private set; }

    /// <summary>Puts the bar over one board, or over two.</summary>
    public void Stand(bool isDouble)
    {
        _isDouble = isDouble;
        Stand();
    }

    /// <summary>The bar has reached its place: two boards have a painted sign for it.</summary>
    public void Settle() => _field.Visible = Moon.Visible = !_isDouble;

    public void Init()
    {
        _title.Says("g010_red_moon");
        _amount.Text = "";
        Amount = 0;
        Node.Active = true;
    }

    /// <summary>The boards are about to be paid.</summary>
    public void BeginWin()
    {
        ChangeVTXWinBarTitle(-1);
        _title.Node.Bump(1.2f);
        _amount.Text = "";
        Amount = 0;
    }

    /// <summary>From now on the bar counts the win, and names the jackpot that is added to it; below zero there is none.</summary>
    public void ChangeVTXWinBarTitle(int jackpot) => _title.Text = jackpot < 0 ? Wording.Of("g010_win") : CoinLabels.Adds(jackpot);

    public void Show(decimal amount) => _amount.Set(Amount = amount);

    public void Burst(decimal amount)
    {
        Show(amount);
        _burst.Play();
        _amount.Node.Bump(1.2f);
    }

    private void Stand() => Node.Put((World.Screen.Upright, _isDouble) switch
    {
        (false, false) => new Place(424, 108, Width, Height, .8f),
        (false, true) => new Place(316, 152, Width, Height, 1.2f),
        (true, false) => new Place(58, 484, Width, Height),
        _ => new Place(150, 267, Width, Height, .82f),
    });
}
