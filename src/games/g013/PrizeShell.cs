/*
 * Builds a hidden shell under the "shell" group and plays it through a prize. Appear resets it and
 * lays it where the bubble was; Open then raises it, sends the kiss, runs Reveal and lets it
 * shrink into the total win. Appear has to come before Open, because it activates the node and
 * clears what an earlier prize left on it. Tweens and flights run beside the coroutine, so the
 * waits in Open and Reveal repeat their durations and have to change with them.
 */
using System.Numerics;

namespace Kavora.Games.G013;

/// <summary>The shell that the last bubble can hold. It rises, the mermaid's kiss opens it, and it sinks to the bar with its prize.</summary>
public sealed class PrizeShell
{
    private const float Size = 340;
    private const float Closed = .45f;

    /// <summary>The mermaid's lips, from where she sits.</summary>
    private static readonly Vector2 Lips = new(-32, 255);

    private readonly Mascot _mermaid;
    private readonly Node _middle;
    private readonly Node _shell;
    private readonly Image _light;
    private readonly Image _ribbon;
    private readonly Label _prize;
    private readonly Label _jackpotWorth;
    private readonly Flights _kisses;

    public PrizeShell(House house)
    {
        var scene = house.Before;
        _mermaid = house.Piece("host")!.Find<Mascot>()!;
        _middle = house.GroupAt("shell");
        _shell = new Node(_middle, "shell") { Active = false };
        _light = EffectKit.WinBeams(_shell, 0, 0, 900);
        _shell.Figure("g013/prize-shell", -Size / 2, -Size / 2, Size);
        _ribbon = _shell.Bar("slot-kit/jackpot-ribbon-mini", -Size * .48f, Size * .29f - 44, Size * .96f, 88);
        _prize = _shell.Text("", 0, Size * .29f, new TextLook(50, Face.Gold, 8), fit: Size * .62f);
        _jackpotWorth = _shell.Text("", 0, Size * .56f, new TextLook(60, Face.Gold, 10));
        _kisses = new Flights(new Node(scene, "kisses"), "g013/kiss", 110);
    }

    /// <summary>
    /// Looked up on first use, then kept in the backing field.
    /// </summary>
    private G013_GameManager Hub => field ??= FeatureHub.Of<G013_GameManager>(_middle);

    /// <summary>The shell lies closed where its bubble was.</summary>
    public void Appear(Vector2 bubble)
    {
        _shell.Active = true;
        _shell.WorldPosition = bubble;
        // Keeps the closed shell, 340 * .45 = 153 wide, wholly in view: with 720 seen, X may run
        // from -283.5 to 283.5. The position has to be set first, since X is read from it.
        float side = (_shell.World.Screen.Seen.W - Size * Closed) / 2;
        _shell.X = Math.Clamp(_shell.X, -side, side);
        _shell.Scale = Vector2.Zero;
        _light.Enabled = false;
        (_prize.Text, _jackpotWorth.Text) = ("?", "");
        _ribbon.Enabled = false;
        _shell.World.Tweens.Scale(_shell, Closed, .3f).Eased(Ease.OutBack);
    }

    public IEnumerator<Wait> Open(string prize)
    {
        var tweens = _shell.World.Tweens;
        tweens.Move(_shell, Vector2.Zero, .7f);
        tweens.Scale(_shell, 1, .7f);
        yield return .7f;
        _mermaid.Play(Mascot.Throw);
        yield return .65f;
        _kisses.Fly(_mermaid.Node.ToWorld(Lips), _middle.WorldPosition, 1);
        yield return 1;
        yield return Wait.For(Reveal(prize));
        tweens.MoveWorld(_shell, Hub.barBottomGame.m_unaTotalWin.Node.WorldPosition, .75f).Eased(Ease.InBack);
        tweens.Scale(_shell, .1f, .75f).Eased(Ease.In);
        yield return .75f;
        _shell.Active = false;
    }

    private IEnumerator<Wait> Reveal(string prize)
    {
        var tweens = _shell.World.Tweens;
        Hub.soundSystem.Play(G013_SoundSystem.Sound.G013_SE_SliverCoin);
        // The width shrinks to nothing, so text, light and ribbon change while the shell cannot be
        // seen; the next tween widens it again with the prize showing.
        tweens.Scale(_shell, new Vector2(0, 1), .25f).Eased(Ease.In);
        yield return .25f;
        _prize.Text = G013_PickBubbleGame.TextOf(prize);
        _light.Enabled = true;
        tweens.Scale(_shell, 1.15f, .4f).Eased(Ease.OutBack);
        _mermaid.Play(Mascot.Triumph);
        // Below zero when the prize is no jackpot: the ribbon then stays off, the worth stays
        // empty as Appear left it, and the wait is 1.8 seconds instead of the jackpot's own show.
        int jackpot = JackpotNames.IndexOf(prize);
        _ribbon.Enabled = jackpot >= 0;
        if (jackpot >= 0)
        {
            _ribbon.Picture = _shell.World.Art["slot-kit/jackpot-ribbon-" + JackpotKit.NameOf(JackpotNames.LevelOf(jackpot))];
            _jackpotWorth.Text = FormattableString.Invariant($"{G013_PickBubbleGame.WorthOf(prize):N0}");
            Hub.gameJpManager!.SetJpNumByType(jackpot);
        }

        yield return jackpot >= 0 ? Hub.CallJackpot(jackpot) : 1.8f;
    }
}
