/*
 * Writes a machine's spin count on one plate, whose colour tells waiting from playing; both public
 * methods go through Show, so picture and text change together.
 */
namespace Kavora.Games.G003;

/// <summary>What a machine's bar says: the spins that wait, or the one that is played.</summary>
public sealed class G003_ClassicSpinNumCtrl
{
    private readonly Image _plate;
    private readonly Label _textSpin;

    public G003_ClassicSpinNumCtrl(Node bar)
    {
        _plate = bar.Bar("kit/button-purple", 0, 0, bar.SizeDelta.X, bar.SizeDelta.Y);
        _textSpin = _plate.Node.TextInside("", new TextLook(26, Edge: 5), 14, .45f);
    }

    /// <summary>
    /// Only a count of exactly 1 takes the singular text; 0 takes the plural.
    /// </summary>
    public void SetSpins(int count) => Show("kit/button-purple").Says(count == 1 ? "g003_spin" : "g003_spins", RuleFacts.Text(count));

    public void PlaySpins(int spin, int total) => Show("kit/button-green").Says("g003_playing", RuleFacts.Text(spin), RuleFacts.Text(total));

    private Label Show(string picture)
    {
        _plate.Picture = _plate.World.Art[picture];
        return _textSpin;
    }
}
