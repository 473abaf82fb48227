/*
 * Plays one flight from a coin's cell to the total win: a spark on the cell, a bolt to the bar,
 * then a glowing frame around the bar with a sound. All nodes are made once in the constructor and
 * moved into place for each flight. Fly runs the steps as a task, and an instance has at most one
 * flight under way.
 */
using System.Numerics;

namespace Kavora.Games.G031;

/// <summary>Carries what a coin is worth to the bottom bar, which lights up.</summary>
public sealed class G031_LightningFly : Component
{
    private const float SparkTime = .16f;
    private const float BurnTime = .45f;
    /// <summary>
    /// Added to the bar's whole width and height, not to each side: a bar 400 wide gets a frame of
    /// 430.
    /// </summary>
    private const float GlowMargin = 30;

    private readonly LightningBolt _bolt;
    private readonly Node _spark;
    private readonly Node _goBarWinFx;
    private StepTask? _flight;

    /// <param name="node">Over grids and bars.</param>
    public G031_LightningFly(Node node, SlotTheme theme, G031_GameManager hub)
        : base(node)
    {
        Hub = hub;
        _bolt = new LightningBolt(node, theme);
        _spark = StormKit.Surge(new Node(node, "coin"), theme);
        _goBarWinFx = new Image(new Node(node, "bar-win") { Active = false }, World.Art["slot-kit/win-frame"]).Node;

        // Only at both ends, so that the amount between them can be read.
        foreach (var end in (Vector2[])[new(0, .5f), new(1, .5f)])
        {
            EffectKit.Sparks(
                new Node(_goBarWinFx, "sparks") { AnchorMin = end, AnchorMax = end },
                40,
                new Vector2(20, 54),
                new Vector2(40, 200),
                new Vector2(10, 60));
        }
    }

    private G031_GameManager Hub { get; }

    public void Fly(Node cell)
    {
        // A stopped flight never reaches its last lines, so its spark, bolt or glow may still be
        // showing when the next one starts.
        _flight?.Stop();
        _flight = Run(FlyFrom(cell));
    }

    private IEnumerator<Wait> FlyFrom(Node cell)
    {
        // Looked up for each flight, so that the frame follows the bar's present place and size.
        var bar = Hub.barBottomGame.m_unaTotalWin.Node.Parent!;
        (_spark.Parent!.WorldPosition, _spark.Parent.SizeDelta) = (cell.WorldPosition, cell.Size);
        _spark.Active = true;
        // Puts out a glow left by a flight that was cut short.
        _goBarWinFx.Active = false;
        yield return SparkTime;
        _bolt.Strike(cell, bar);
        // Gives the bolt two shoot times before the bar lights up and sounds.
        yield return 2 * LightningBolt.ShootTime;
        (_goBarWinFx.WorldPosition, _goBarWinFx.SizeDelta) = (bar.WorldPosition, bar.Size + new Vector2(GlowMargin));
        _goBarWinFx.Active = true;
        Hub.soundSystem.Play(G031_SoundSystem.Sound.G031_G009_SE_StatisticB);
        yield return BurnTime;
        _bolt.Hide();
        _spark.Active = _goBarWinFx.Active = false;
    }
}
