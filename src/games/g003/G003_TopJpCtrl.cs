namespace Kavora.Games.G003;

/// <summary>The board of one classic machine's jackpot, over its reel.</summary>
internal sealed class G003_TopJpCtrl : JackpotPlate
{
    private readonly Particles _splinters;

    public G003_TopJpCtrl(Node row, int reel, Picture gem, string name)
        : base(row, G003_TopJpManager.Width, G003_TopJpManager.Height, gem, -6, name)
    {
        Node.At(G003_TopJpManager.LeftOf(reel), 0, G003_TopJpManager.Width, G003_TopJpManager.Height);
        _splinters = new Particles(new Node(Node, "splinters") { Order = UnderText }, new ParticleLook
        {
            Picture = gem.Name,
            Burst = 12,
            PerSecond = 0,
            Life = .9f,
            Size = new(22, 40),
            Speed = new(160, 340),
            Gravity = new(0, -700),
            Spin = 5,
        }, playsAtOnce: false);
    }

    /// <summary>A diamond bursts on the board into small gems of its machine.</summary>
    public void EffectGetClassicSpin()
    {
        Bump();
        _splinters.Play();
    }
}
