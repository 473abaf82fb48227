using System.Numerics;

namespace Kavora.Games.G035;

/// <summary>One face of the wheel: a jackpot with its amount, or a multiplier.</summary>
public sealed class G035_WheelFace : Wheel_ReelFace
{
    public const float Width = 420;
    public const float Height = 96;

    private const float Scale = 88 / 54f;

    private readonly Image imgJackpot;
    private readonly Label _name;
    private readonly Label naJackpot;
    private readonly Node imgAllPays;
    private readonly Label _odds;

    public G035_WheelFace(Node node, SlotTheme theme)
        : base(node)
    {
        m_spSymbol = new Sprite(new Node(new Node(node, "content") { Scale = Vector2.Zero }, "symbol"), World.Art.White) { Enabled = false };
        imgJackpot = node.Bar("slot-kit/jackpot-bar-grand", 6 - Width / 2, -44, Width - 12, 88);
        imgJackpot.CutScale = Scale;
        _name = imgJackpot.Node.Text("", 47 * Scale, 43, new TextLook(32, Edge: 6), fit: 104);
        naJackpot = imgJackpot.Node.Text("", 270, 43, new TextLook(42, Face.Gold, 7), fit: 220);
        imgAllPays = BarKit.Field(node, 6 - Width / 2, -44, Width - 12, 88);
        imgAllPays.Text("", 126, 44, new TextLook(36, Edge: 6), fit: 200).Says("g035_all_purses");
        imgAllPays.Picture(theme.Own("wheel-multiplier"), 236, -2, 156);
        _odds = imgAllPays.Text("", 314, 45, new TextLook(48, Face.Gold, 8));
    }

    public void Show(Gs.Prize prize)
    {
        (imgJackpot.Node.Active, imgAllPays.Active) = (prize.Jp is not null, prize.Jp is null);
        if (prize.Jp is { } jackpot)
        {
            imgJackpot.Picture = World.Art["slot-kit/jackpot-bar-" + jackpot.JP.ToLowerInvariant()];
            _name.Text = jackpot.JP;
            naJackpot.Set(ServerNumber.Decimal(jackpot.Coins));
        }
        else
        {
            _odds.Text = FormattableString.Invariant($"X{prize.XOdds.XOdds}");
        }
    }
}
