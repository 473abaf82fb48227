/*
 * Draws one place of the wheel by keeping two layers, a jackpot bar and a multiplier field, and
 * showing one of them at a time. The constructor builds both; Show picks the layer by the kind of
 * prize and fills in its text. Faces are reused while the wheel turns, so Show has to set whatever
 * differs between two prizes.
 */
using System.Numerics;

namespace Kavora.Games.G035;

/// <summary>One face of the wheel: a jackpot with its amount, or a multiplier.</summary>
public sealed class G035_WheelFace : Wheel_ReelFace
{
    public const float Width = 420;
    public const float Height = 96;

    private const float Scale = 88 / 54f;

    private readonly Image _imgJackpot;
    private readonly Label _name;
    private readonly Label _naJackpot;
    private readonly Node _allPays;
    private readonly Label _odds;

    public G035_WheelFace(Node node, SlotTheme theme)
        : base(node)
    {
        // The base class gets its symbol sprite, but disabled and below a node scaled to zero, so
        // that it does not cover the two layers.
        m_spSymbol = new Sprite(new Node(new Node(node, "content") { Scale = Vector2.Zero }, "symbol"), World.Art.White) { Enabled = false };
        // Runs from x -204 to 204 and y -44 to 44, which leaves a gap of 6 at the sides and 4
        // above and below within 420 by 96.
        _imgJackpot = node.Bar("slot-kit/jackpot-bar-grand", 6 - Width / 2, -44, Width - 12, 88);
        _imgJackpot.CutScale = Scale;
        _name = _imgJackpot.Node.Text("", 47 * Scale, 43, new TextLook(32, Edge: 6), fit: 104);
        _naJackpot = _imgJackpot.Node.Text("", 270, 43, new TextLook(42, Face.Gold, 7), fit: 220);
        _allPays = BarKit.Field(node, 6 - Width / 2, -44, Width - 12, 88);
        _allPays.Text("", 126, 44, new TextLook(36, Edge: 6), fit: 200).Says("g035_all_purses");
        _allPays.Picture(theme.Own("wheel-multiplier"), 236, -2, 156);
        _odds = _allPays.Text("", 314, 45, new TextLook(48, Face.Gold, 8));
    }

    /// <summary>A prize of another kind leaves the face as it is.</summary>
    public void Show(Gs.Prize prize)
    {
        if (prize.Jp is { } jackpot)
        {
            (_imgJackpot.Node.Active, _allPays.Active) = (true, false);
            // A jackpot name missing from the list still gets a picture, that of the grand one,
            // but no name, so that no wrong name is shown; its amount is written either way.
            bool isKnown = G035_GameManager.Jackpots.Contains(jackpot.JP);
            _imgJackpot.Picture = World.Art["slot-kit/jackpot-bar-" + (isKnown ? jackpot.JP : G035_GameManager.JPTYPE_GRAND).ToLowerInvariant()];
            _name.Text = isKnown ? jackpot.JP : "";
            _naJackpot.Set(ServerNumber.Decimal(jackpot.Coins));
        }
        else if (prize.XOdds is { } times)
        {
            (_imgJackpot.Node.Active, _allPays.Active) = (false, true);
            _odds.Text = FormattableString.Invariant($"X{times.XOdds}");
        }
    }
}
