using System.Numerics;
using static Kavora.Games.G014.G014_GameManager;

namespace Kavora.Games.G014;

/// <summary>What a train turns into: a coin with an amount or a jackpot's name, which flies to the win frame whenever it is paid.</summary>
public sealed class G014_VoltarisCoin : Component
{
    public const float FlightTime = .3f;

    private const float Size = 142;
    private const float FlyRotation = 90;
    private const int OrderFly = 5;

    private static readonly ClipSet Motions = new(
        "coin",
        new Clip(
            "show",
            .4f,
            false,
            new Track("", Moves.ScaleX, (0, 0), (.25f, 1.15f, Ease.Out), (.4f, 1)),
            new Track("", Moves.ScaleY, (0, .7f), (.25f, 1.15f), (.4f, 1))),
        new Clip("stay", 2, true, new Track("", Moves.Scale, (0, 1), (1, 1.04f), (2, 1))),
        new Clip("fly", FlightTime, false, new Track("", Moves.Scale, (0, 1.15f), (FlightTime, .55f, Ease.In))));

    /// <summary>The symbol of the train that turns into the coin; 0 without one.</summary>
    public int iCoinID;
    public decimal decCoinNum;

    private readonly G014_GameManager _hub;
    private readonly SlotTheme _theme;
    private readonly Node _objCoin;
    private readonly Image _picture;
    private readonly Label _txtCoin;
    private readonly Animator _animCtrlCoin;

    public G014_VoltarisCoin(Node cell, SlotTheme theme, G014_GameManager hub)
        : base(cell.Box("prize", 0, 0, 0, 0))
    {
        (_hub, _theme) = (hub, theme);
        _objCoin = Node.Box("coin", 0, 0, 0, 0);
        _picture = _objCoin.Picture(theme.Own(PictureOf(-1)), -Size / 2, -Size / 2, Size);
        _txtCoin = _objCoin.Text("", 0, 0, new TextLook(44, Edge: 8), fit: Size * .8f);
        _animCtrlCoin = new Animator(_objCoin, Motions);
        _animCtrlCoin.Ended += motion => _animCtrlCoin.Play(motion == "show" ? "stay" : "show", 0);
        InitCoin();
    }

    public bool IsShown => _objCoin.Active;

    /// <param name="jackpot">From the smallest; below zero for an amount.</param>
    public static string PictureOf(int jackpot) => jackpot < 0 ? "prize-coin" : "prize-" + CoinLabels.NameOf(jackpot).ToLowerInvariant();

    public void InitCoin() => (iCoinID, decCoinNum, _objCoin.Active) = (0, 0, false);

    /// <summary>A symbol that names no value leaves the coin as it was.</summary>
    public void SetCoinData(Gs.ReelSymbol? symbol)
    {
        if (symbol is not null && SymbolInfo.Read(symbol.ExtraInfo).Coins(symbol.Id == GoldTrain ? "Coins" : "JPCoins") is > 0 and var worth)
        {
            (iCoinID, decCoinNum) = (symbol.Id, worth);
        }
    }

    public void ShowCoin(bool bRecover)
    {
        int jackpot = JackpotOf(iCoinID);
        _picture.Picture = World.Art[_theme.Own(PictureOf(jackpot))];
        _txtCoin.Text = jackpot >= 0 ? CoinLabels.NameOf(jackpot) : iCoinID == GoldTrain ? GameTool.ShortCoins(decCoinNum) : "";
        _objCoin.Active = true;
        _animCtrlCoin.Play(bRecover ? "stay" : "show", 0);
    }

    /// <summary>The coin flies off. The wait ends when it has arrived; it is back in its cell then.</summary>
    public Wait CoinFly(Vector2 target)
    {
        var home = Node.Position;
        Node.Order = OrderFly;
        _animCtrlCoin.Play("fly", 0);
        var turn = World.Tweens.Rotate(Node, FlyRotation, FlightTime).Eased(Ease.Linear);
        var flight = World.Tweens.MoveWorld(Node, target, FlightTime).Eased(Ease.Linear).OnComplete(() =>
        {
            turn.Kill();
            _hub.soundSystem.Play(G014_SoundSystem.Sound.G014_SE_GainCoin);
            (Node.Order, Node.Position, Node.Angle) = (null, home, 0);
            ShowCoin(false);
        });
        return Wait.While(() => flight.IsActive);
    }
}
