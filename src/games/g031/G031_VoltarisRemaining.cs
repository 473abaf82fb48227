using System.Numerics;
using Sound = Kavora.Games.G031.G031_SoundSystem.Sound;

namespace Kavora.Games.G031;

/// <summary>The respins that are left, on a strip that slides behind a window. It shows and decides nothing else.</summary>
public sealed class G031_VoltarisRemaining
{
    public const int Most = 3;
    public const float iReelTime = 1;

    private const float Row = 68;

    private readonly G031_SoundSystem _sounds;
    private readonly Node _strip;

    public G031_VoltarisRemaining(Node on, SlotTheme theme, G031_SoundSystem sounds)
    {
        _sounds = sounds;
        var sign = on.Box("remaining", 0, 0, 1, 1).Stands(new Place(234, 160, 216, 92, 1.35f), new Place(490, 266, 216, 92));
        sign.Picture(theme.Piece("slot-kit/reel-strip-jackpot"), 4, 4, 208, 84);
        sign.Picture(theme.Piece("slot-kit/reel-frame"), 0, 0, 216, 92).CutScale = .6f;
        var words = sign.Paragraph("", 18, 14, 110, 64, new TextLook(27, Edge: 5), Align.Middle);
        words.AlignY = AlignY.Middle;
        words.Says("slot_spins_left");
        var window = sign.Picture("slot-kit/drum", 136, 12, 66, Row).Node;
        _ = new RectMask(window);
        _strip = new Node(window, "strip");
        for (int round = 0; round <= Most; round++)
        {
            new Label(new Node(_strip, "digit") { SizeDelta = new Vector2(Row), Y = round * Row }, new TextLook(56, Face.Gold, 9)).Set(round);
        }

        on.Picture(theme.Own("storm-god-figure"), 0, 0).Node.Stands(new Place(76, 128, 156, 169), new Place(618, 372, 96, 104));
    }

    public int nowRound { get; private set; }

    public void OpenRemaining(int iRound)
    {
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
        nowRound = Math.Clamp(round, 0, Most);
        return new Vector2(0, -nowRound * Row);
    }
}
