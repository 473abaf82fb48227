using System.Numerics;

namespace Kavora.Client;

/// <summary>Tells of further free games: it stands in the middle of the screen, then flies to the bar's count of games.</summary>
public sealed class MoreGamesSign
{
    private const float Width = 440;
    private const float Stays = 1.33f;
    private const float Flies = .4f;

    /// <summary>Seconds for which the sign glows on over the count as that changes.</summary>
    private const float Glows = .6f;

    private readonly Node _node;
    private readonly Label _games;
    private readonly Label _words;

    /// <param name="picture">Has room for a number in its middle and for words below that.</param>
    public MoreGamesSign(Node on, string picture)
    {
        var art = on.World.Art[picture];
        _node = new Node(on, "more-games") { Active = false };
        EffectKit.WinShine(_node, 0, 0, 760);
        _node.Picture(picture, -Width / 2, -Width / 2 * art.Height / art.Width, Width);
        _games = _node.Text("", 0, 8, new TextLook(76, Face.Gold, 12));
        _words = _node.Text("", 0, 104, Looks.Name with { Size = 40, Edge = 8 });
    }

    /// <summary>Shows the sign, and ends when it has arrived at the bar.</summary>
    public IEnumerator<Wait> Show(int games, BarBottomGame bar, Action? leaves = null)
    {
        var tweens = _node.World.Tweens;
        _games.Text = FormattableString.Invariant($"+{games}");
        _words.Says(games == 1 ? "slot_free_games_one" : "slot_free_games");
        tweens.Kill(_node);
        (_node.Active, _node.Alpha, _node.Position, _node.Scale) = (true, 1, Vector2.Zero, Vector2.Zero);
        tweens.Scale(_node, 1, Flies).Eased(Ease.OutBack);
        yield return Stays;
        tweens.MoveWorld(_node, bar.m_txtFreeGameTimes.Node.WorldPosition, Flies).Eased(Ease.In);
        tweens.Scale(_node, .15f, Flies);
        leaves?.Invoke();
        yield return Flies;
        tweens.Fade(_node, 0, Glows).OnComplete(() => _node.Active = false);
    }
}
