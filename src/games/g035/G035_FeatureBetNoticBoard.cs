/*
 * Builds two boards in one place, for high and for low bets, and shows the one that fits the bet.
 * Both start hidden. SetCurrectFeatureBet chooses one and compares it with _told, so that the swap
 * and its sound come only when the board changes.
 */
using System.Numerics;

namespace Kavora.Games.G035;

/// <summary>Tells how many rounds the respin has at the chosen bet.</summary>
public sealed class G035_FeatureBetNoticBoard
{
    private const float PopTime = .2f;

    private readonly G035_SoundSystem _sounds;
    private readonly Node _highNotice;
    private readonly Node _lowNotice;
    private Node? _told;

    public G035_FeatureBetNoticBoard(Node screen, SlotTheme theme, G035_SoundSystem sounds)
    {
        _sounds = sounds;
        // Set before Build is called, since Build hangs the boards on it.
        Node = screen.Box("feature-bet", 0, 0, 1, 1).Stands(new Place(1108, 410, 166, 166), new Place(476, 306, 166, 166, 1.25f));
        var facts = screen.World.Art.Facts(theme.Game);
        decimal most = facts.Numbers("highBetRounds")[0];
        _highNotice = Build("g035_high", Face.Gold, most);
        _lowNotice = Build("g035_low", Face.White, facts.Numbers("respin.rounds")[0]);

        Node Build(string key, Face face, decimal rounds)
        {
            var board = Node.Box(key, 0, 0, 166, 166);
            BarKit.Field(board, 0, 88, 166, 74);
            _ = new FittedImage(board.Box("picture", 23, 0, 120, 100), screen.World.Art[theme.Own("purse-fly")]);
            board.Text("", 83, 115, new TextLook(27, face, 5), fit: 140).Says("g035_respins", RuleFacts.Text(rounds));
            // The note gets the high count on both boards, the low one too.
            board.Text("", 83, 142, new TextLook(22, Edge: 4), fit: 146).Says(key + "_note", RuleFacts.Text(most));
            board.Active = false;
            return board;
        }
    }

    public Node Node { get; }

    /// <summary>The lowest third of the bets is low.</summary>
    public void SetCurrectFeatureBet(int iRangeUse, int bets)
    {
        // With 10 bets the limit is 3: 0 to 2 are low, 3 and up are high. A single bet gives a
        // limit of 0, so 0 is high.
        var (shown, other) = iRangeUse >= Math.Round(bets / 3m) ? (_highNotice, _lowNotice) : (_lowNotice, _highNotice);
        if (!shown.Is(_told))
        {
            _told = shown;
            // Stops a tween still running on the old board, so that it cannot work against the
            // shrinking.
            other.World.Tweens.Kill(other);
            other.World.Tweens.Stretch(other, Vector2.Zero, PopTime).OnComplete(() => other.Active = false);
            shown.PopIn(PopTime);
            _sounds.Play(G035_SoundSystem.Sound.G035_023_SE_Tip);
        }
    }
}
