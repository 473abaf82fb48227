using System.Numerics;
using static Kavora.Games.G031.StormSymbols;
using Sound = Kavora.Games.G031.G031_SoundSystem.Sound;

namespace Kavora.Games.G031;

/// <summary>A power reel: it turns over a cell on which lightning has landed, and once released stops on what the cell really holds.</summary>
public sealed class G031_LightningSymbolReel : Component
{
    private const float LoopDistance = .25f;
    private const float BounceDistance = 1 / 56f;
    private const float BounceDepth = -.125f;
    private const float StartDelay = .06f;
    private const float FrameMargin = 22;
    private const int StopChanges = 6;
    private const int Seen = 1;

    private readonly G031_GameManager g031gm;
    private readonly Node lightningRoll;
    private readonly Node FocusFrameObject;
    private readonly FaceView[] m_vecReelFace;
    private readonly OneShot _stars;
    private readonly float _faceHeight;

    /// <summary>Of the two faces, in cells above their place of rest.</summary>
    private readonly float[] _heights = new float[2];
    private bool m_bCheckZeroStop;
    private bool m_bCanCountChangeSymbol;
    private bool m_bDownBack;
    private int m_iChangeSymbolCount;
    private StepTask? _start;
    private bool m_bCanReelStart;
    private decimal _worth;

    /// <param name="node">Stands in the middle of the cell.</param>
    /// <param name="hub">The machine.</param>
    /// <param name="symbols">Pictures that fit the cell.</param>
    /// <param name="size">Of the cell.</param>
    public G031_LightningSymbolReel(Node node, G031_GameManager hub, SymbolSet symbols, Vector2 size)
        : base(node)
    {
        (g031gm, _faceHeight) = (hub, size.Y / World.PixelsPerUnit);
        lightningRoll = new Node(node, "roll") { Active = false };
        var window = new Image(new Node(lightningRoll, "window") { SizeDelta = size }, World.Art["g031/slot-kit/reel-strip-jackpot"]).Node;
        _ = new RectMask(window);
        var strip = new Node(window, "strip") { Scale = new Vector2(World.PixelsPerUnit) };
        m_vecReelFace = [new FaceView(new Node(strip, "face"), symbols), new FaceView(new Node(strip, "face"), symbols)];
        _ = new Image(new Node(lightningRoll, "frame") { SizeDelta = size + new Vector2(FrameMargin) }, World.Art["slot-kit/win-frame"]);
        FocusFrameObject = new Image(new Node(node, "focus") { SizeDelta = size + new Vector2(2 * FrameMargin), Active = false }, World.Art["slot-kit/focus-frame"]).Node;
        var burst = new Node(node, "stars");
        EffectKit.Rays(burst, 0, 0, 2.2f * size.Y);
        _stars = new OneShot(burst, new Clip("stars", .7f, false, new Track("", Moves.Scale, (0, .4f), (.7f, 1.2f, Ease.Out)), new Track("", Moves.Alpha, (0, 1), (.3f, 1), (.7f, 0))));
        Coin = new GridCoin(new Node(node, "coin"), symbols);
    }

    /// <summary>What it has stopped on.</summary>
    public GridCoin Coin { get; }

    public int SymID { get; private set; }

    public bool IsTurning => lightningRoll.Active;

    public bool IsTaken => IsTurning || Coin.IsLocked;

    /// <summary>Turns until it is released.</summary>
    public void LightningSymbolStart(Text_ReelFace landed)
    {
        ReelInit();
        (SymID, _worth) = (landed.m_iReelFaceSymbol, CoinLabels.WorthOf(landed.sExtraInfo));
        Place(0, 1);
        Place(Seen, 0);
        ChangeFace(m_vecReelFace[0]);
        m_vecReelFace[Seen].Show(Lightning);
        lightningRoll.Bump(1.35f, .7f);
        g031gm.soundSystem.Play(Sound.G031_LSE_PowerReel_SpinLoop);
        _start = Delay(StartDelay, () => m_bCanReelStart = true);
    }

    /// <summary>Shows the cell as landed, without turning.</summary>
    public void SetOverLightningSymbol(Text_ReelFace landed)
    {
        (SymID, _worth) = (landed.m_iReelFaceSymbol, CoinLabels.WorthOf(landed.sExtraInfo));
        Lock();
    }

    public void Release() => m_bCheckZeroStop = true;

    public void Focus() => FocusFrameObject.Active = IsTurning;

    public void StopImmediately()
    {
        if (IsTurning)
        {
            Land(bIsImmediately: true);
        }
    }

    public void ReelInit()
    {
        _start?.Stop();
        m_iChangeSymbolCount = 0;
        lightningRoll.Active = FocusFrameObject.Active = m_bCheckZeroStop = m_bCanCountChangeSymbol = m_bDownBack = m_bCanReelStart = false;
        Coin.Clear();
    }

    protected override void OnFixed()
    {
        if (!m_bCanReelStart || !IsTurning || !GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            return;
        }

        // Counting begins with the seen face on its way out, so that it is back in the cell with the last change.
        m_bCanCountChangeSymbol |= m_bCheckZeroStop && _heights[Seen] <= 0;
        if (m_iChangeSymbolCount < StopChanges)
        {
            Slide(0);
            Slide(Seen);
        }
        else
        {
            Bounce();
        }
    }

    private void Slide(int face)
    {
        float height = _heights[face] - LoopDistance;
        Place(face, height > -1 ? height : 1);
        if (height > -1)
        {
            return;
        }

        if (m_bCanCountChangeSymbol && ++m_iChangeSymbolCount == StopChanges - 1)
        {
            m_vecReelFace[face].Show(SymID, CoinLabels.Short(_worth));
        }
        else
        {
            ChangeFace(m_vecReelFace[face]);
        }
    }

    private void Bounce()
    {
        FocusFrameObject.Active = false;
        m_bDownBack |= _heights[Seen] - BounceDistance <= BounceDepth;
        Place(Seen, _heights[Seen] + (m_bDownBack ? BounceDistance : -BounceDistance));
        if (m_bDownBack && _heights[Seen] >= 0)
        {
            Land(bIsImmediately: false);
        }
    }

    private void Place(int face, float height)
    {
        _heights[face] = height;
        m_vecReelFace[face].Node.LocalPosition = new Vector2(0, height * _faceHeight);
    }

    /// <summary>On the main reels every third face that passes is a Surgecoin.</summary>
    private void ChangeFace(FaceView face)
    {
        if (!g031gm.bInSurgecoin && World.Random.Range(0, 3) == 2)
        {
            face.Show(Surgecoin);
        }
        else
        {
            face.Show(Math.Max(SymID, LowCoin), g031gm.FakeCoin());
        }
    }

    private void Lock()
    {
        lightningRoll.Active = FocusFrameObject.Active = false;
        Coin.Lock(SymID, _worth, SymID == Surgecoin ? "" : CoinLabels.Short(_worth));
    }

    private void Land(bool bIsImmediately)
    {
        Lock();
        Coin.Node.Bump();
        _stars.Play();
        if (SymID == Surgecoin)
        {
            g031gm.soundSystem.Play(Sound.G031_G011_SE_FeatureC2);
        }
        else
        {
            g031gm.soundSystem.PlayStop_C2andC3_Sound(bIsImmediately);
        }
    }
}
