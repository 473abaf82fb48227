namespace Kavora.Games.G027;

/// <summary>An egg that swells on its cell and flies into the meter.</summary>
public sealed class G027_EggCollectAni(Node node, G027_GameManager hub) : FlyingCoin(node, "g027/egg-teal")
{
    private const float Swells = .2f;
    private const float Flies = .3f;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        esCoinAni.From(1).To(1.2f, Swells).To(0, Flies);
        Fly(hub.collectBar.Start.WorldPosition, Swells, Flies);
    }

    protected override void Arrive()
    {
        if (bShowBarMove)
        {
            hub.collectBar.Advance();
        }
    }
}
