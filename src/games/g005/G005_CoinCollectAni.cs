using System.Numerics;

namespace Kavora.Games.G005;

/// <summary>Swells, spins and flies to the meter.</summary>
public sealed class G005_CoinCollectAni : FlyingCoin
{
    internal const string Coin = "g005/flying-coin";

    private const string Wins = "win";
    private const float Waits = .3f;
    private const float Swells = .25f;
    private const float Flies = .5f;

    private static readonly ClipSet Spins = new("spins", new Clip(Wins, .4f, true, new Track("", Moves.ScaleX, (0, 1), (.2f, .15f), (.4f, 1))));

    [Scene] public AnimatorCtrl aniCoinCollect;

    private readonly G005_GameManager _hub;

    public G005_CoinCollectAni(Node node, G005_GameManager hub)
        : base(node, Coin)
    {
        _hub = hub;
        aniCoinCollect = new AnimatorCtrl(Face) { animator = new Animator(Face, Spins, Wins) };
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        esCoinAni.vecObjEasing = [new EasingVector3(), new EasingVector3(), new EasingVector3()];
        esCoinAni.SetInformation(0, Waits, Vector3.One, Vector3.One, bAutoStart: false, bLoop: false);
        esCoinAni.SetInformation(1, Swells, Vector3.One, new Vector3(1.2f), bAutoStart: false, bLoop: false, EaseType.EaseInCubic, EaseType.EaseInCubic);
        esCoinAni.SetInformation(2, Swells, new Vector3(1.2f), new Vector3(.45f), bAutoStart: true, bLoop: false, EaseType.EaseInCubic, EaseType.EaseInCubic);
        var goal = new Vector3(_hub.winSymbolAniSystem.tfCoinCollectTarget.WorldPosition, 0);
        Fly(goal, Waits, Flies, EaseType.EaseOutQuad, EaseType.EaseInQuad);
    }

    protected override void Arrive() => _hub.soundSystem.Play(G005_SoundSystem.Sound.G005_SE_MapFeaturePoint);

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (bShowBarMove && G005_GameManager.IsOpen)
        {
            bShowBarMove = false;
            _hub.collectBar.Advance();
        }
    }
}
