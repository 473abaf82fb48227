namespace Kavora.Client;

/// <summary>
/// What stands round the reels takes part in what happens there. The scenery holds its breath with a reel in suspense, and the machine's figure
/// watches, sighs, and comes close when nobody plays.
/// </summary>
internal sealed class Audience(SlotMainGame game) : Component(game.Node)
{
    private const float SecondsOfTurn = 2.4f;
    private const float SecondsAfterRound = 1.2f;
    private const float SecondsOfSigh = 1;

    /// <summary>Seconds without a round after which the figure comes close, rocks its head, looks at the spin button and straight ahead again.</summary>
    private const float Close = 10;
    private const float Rocks = 11.7f;
    private const float Points = 13.2f;
    private const float Ahead = 14.7f;
    private const float Again = 11;

    private Scenery _scenery = null!;
    private Onlooker[] _figures = [];
    private ReelBase? _watched;
    private bool _isTense;
    private float _sinceRound;
    private float _sighs;
    private float _idle;
    private float _blink;
    private int _blinks;

    private SlotStage Stage => game.slotGameManager.Stage;

    /// <summary>A symbol has landed with a motion of its own.</summary>
    public void Feel() => _scenery.Feel();

    protected override void OnFirstFrame()
    {
        _scenery = Stage.Scenery;
        new Turns(Node, SecondsOfTurn, () => game.IsAtRest).Add(_scenery.Blow).Add(_scenery.Pass).Add(_scenery.LightUp).Add(_scenery.Shine);
        _figures = [.. Figures().Select(static figure => new Onlooker(figure))];
    }

    protected override void OnFrame()
    {
        bool isHome = Stage.Feature is null;
        _scenery.IsPaying = isHome && game.slotGameManager.IsShowingWin;
        FollowReels(isHome ? game.NextToLand : null, isHome && game.IsTense);
        WaitForPlayer();
        Blink();
    }

    /// <summary>All who sit beside the base game's reels, and the machine's own figure also where it moves in a way of its own.</summary>
    private IEnumerable<Node> Figures()
    {
        string? own = World.Art.Facts(Stage.Theme.Game).Mascot;
        var drawn = Node.FindAll<Image>(false).Where(image => image.Picture.Name.Split('#')[0] == own).Select(static image => image.Node.Parent!)
            .Where(IsFigure);
        var figures = Node.FindAll<Mascot>().Select(static figure => figure.Node).Concat(drawn);
        return figures.Distinct().Where(figure => !figure.IsBelow(Stage.Behind) && !figure.IsBelow(Stage.Before));
    }

    /// <summary>Whether a figure's picture stands alone. Where it is one thing among others, as on a sign or a meter, nothing turns its head.</summary>
    private static bool IsFigure(Node holder) => holder.FindAll<Image>().DistinctBy(static image => image.Picture.Name.Split('#')[0]).Count() == 1;

    private void FollowReels(ReelBase? next, bool isTense)
    {
        _sighs -= World.Delta;
        if (_isTense && !isTense && game.IsPoor)
        {
            _sighs = _blink = SecondsOfSigh;
            Array.ForEach(_figures, static figure => figure.Sigh());
        }
        else if (next is not null && _sighs <= 0 && (!ReferenceEquals(next, _watched) || isTense != _isTense))
        {
            _watched = next;
            foreach (var figure in _figures)
            {
                figure.Watch(next.Node, isTense ? 12 : 10, isTense ? 1.1f : 1);
            }
        }

        _isTense = _scenery.HoldsBreath = isTense;
        _sinceRound = next is null ? _sinceRound + World.Delta : 0;
        if (_watched is not null && _sinceRound > SecondsAfterRound)
        {
            _watched = null;
            Array.ForEach(_figures, static figure => figure.LookAhead());
        }
    }

    private void WaitForPlayer()
    {
        float before = _idle;
        _idle = game.IsAtRest ? _idle + World.Delta : 0;
        if (_idle >= Close + Again)
        {
            (before, _idle) = (before - Again, _idle - Again);
        }

        foreach (var figure in _figures)
        {
            if (IsTime(Close))
            {
                figure.ComeClose();
            }
            else if (IsTime(Rocks))
            {
                figure.Rock();
            }
            else if (IsTime(Points))
            {
                figure.Watch(game.slotGameManager.barBottomGame.m_btnSpin.Node, 10);
            }
            else if (IsTime(Ahead))
            {
                figure.LookAhead();
            }
        }

        bool IsTime(float moment) => before < moment && _idle >= moment;
    }

    /// <summary>Lets the figures blink every 2.6 to 4.9 seconds, but not while they hold their breath. Two do not blink at once.</summary>
    private void Blink()
    {
        _blink -= World.Delta;
        if (_blink > 0 || _isTense || _idle >= Close && _idle < Ahead)
        {
            return;
        }

        _blink = 2.6f + 2.3f * (_blinks++ * .618f % 1);
        for (int i = 0; i < _figures.Length; i++)
        {
            _figures[i].Blink(i % 2 * .7f);
        }
    }
}
