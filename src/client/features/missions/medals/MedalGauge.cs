using System.Numerics;

namespace Kavora.Client;

/// <summary>The player's level on the medal track, and the medals on the way to the next.</summary>
internal sealed class MedalGauge
{
    private readonly Label _level;
    private readonly ProgressView _progress;

    public MedalGauge(Node on, float width)
    {
        _progress = GaugeKit.Progress(on, 26, 7, width - 26, 34);
        Medal = on.Picture("kit/medal", 0, -8, 56).Node;
        _level = Medal.Text("", 28, 37, new TextLook(22, Edge: 4.5f), fit: 36);
    }

    public Node Medal { get; }

    /// <summary>Shows the player's medals, without those that are still to fly here.</summary>
    public void Show(Ts.PlayerMissionMedalInfo track, int underway = 0)
    {
        long level = track.CurrLv;
        long medals = track.CurrLvMedalNow - underway;
        for (; medals < 0 && level > 1; level--)
        {
            medals += track.CurrLvMedalMax;
        }

        _level.Set(level);
        _progress.Show(Math.Max(0, medals), track.CurrLvMedalMax);
    }

    public void Bounce()
    {
        Medal.Scale = new Vector2(1.5f);
        Medal.World.Tweens.Scale(Medal, 1, .5f).Eased(Ease.OutBack);
    }
}
