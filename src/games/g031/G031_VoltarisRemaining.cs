/*
 * Shows a number from 0 to 3 by moving a strip of digits behind a masked window. OpenRemaining
 * jumps to it silently, SetRemaining rolls there with a sound, and both get the position from
 * Take. The number in nowRound therefore changes at once, even while the strip still rolls.
 */
using System.Numerics;
using Sound = Kavora.Games.G031.G031_SoundSystem.Sound;

namespace Kavora.Games.G031;

/// <summary>The respins that are left, on a strip that slides behind a window. It shows and decides nothing else.</summary>
public sealed class G031_VoltarisRemaining
{
    public const int Most = 3;
    public const float iReelTime = 1;

    private const float Width = 156;
    private const float Height = 164;
    private const float Row = 92;

    private readonly G031_SoundSystem _sounds;
    private readonly Node _strip;

    public G031_VoltarisRemaining(Node on, SlotTheme theme, G031_SoundSystem sounds)
    {
        _sounds = sounds;
        var sign = Node = on.Box("remaining", 0, 0, 1, 1).Stands(new Place(1110, 68, Width, Height), new Place(42, 118, Width, Height, .8f));
        sign.Picture(theme.Piece("slot-kit/reel-strip-jackpot"), 4, 4, Width - 8, Height - 8);
        sign.Picture(theme.Piece("slot-kit/reel-frame"), 0, 0, Width, Height).CutScale = .6f;
        sign.Text("", Width / 2, 33, new TextLook(25, Edge: 5), fit: Width - 36).Says("slot_spins_left");
        var window = sign.Picture("slot-kit/drum", 32, 55, Width - 64, Row).Node;
        _ = new RectMask(window);
        _strip = new Node(window, "strip");
        // Four digits, 0 to 3, each one row height of 92 further along; Take relies on this
        // spacing.
        for (int round = 0; round <= Most; round++)
        {
            new Label(new Node(_strip, "digit") { SizeDelta = new Vector2(Row), Y = round * Row }, new TextLook(76, Face.Gold, 11)).Set(round);
        }
    }

    public Node Node { get; }

    public int nowRound { get; private set; }

    public void OpenRemaining(int iRound)
    {
        // A roll still under way would carry the strip off again after the jump.
        _strip.World.Tweens.Kill(_strip);
        _strip.Position = Take(iRound);
    }

    public void SetRemaining(int iRound)
    {
        _strip.World.Tweens.Kill(_strip);
        _strip.World.Tweens.Move(_strip, Take(iRound), iReelTime).Eased(Ease.OutBack);
        _sounds.Play(Sound.G031_SE_Surgecoin_AddGames);
    }

    private Vector2 Take(int round)
    {
        // Numbers out of range are held at the ends, so -1 gives 0 and 5 gives 3. For 2 the strip
        // moves to -184, which brings the digit placed at 184 into the window.
        nowRound = Math.Clamp(round, 0, Most);
        return new Vector2(0, -nowRound * Row);
    }
}
