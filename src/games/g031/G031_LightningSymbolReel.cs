using System.Numerics;
using static Kavora.Games.G031.StormSymbols;
using Sound = Kavora.Games.G031.G031_SoundSystem.Sound;

namespace Kavora.Games.G031;

/// <summary>A power reel: it turns over a cell on which lightning has landed, and once released stops on what the cell really holds.</summary>
public sealed class G031_LightningSymbolReel : Component
{
    private const float LoopDistance = .25f;
    private const float LoopStopDistance = 1 / 56f;
    private const float StopPosDown = -.125f;
    private const int StopChangeSymbolCount = 6;
    private const float SCALE_CHANGE_SIZE_BG = 1.35f;
    private const float SCALE_C1_BIG_SIZE = 1.3f;
    private const float SCALE_C1_ORI_SIZE = 1.22f;
    private const float StartDelay = .06f;

    /// <summary>The size of what has landed, before it swells to fill its cell.</summary>
    private const float LandedSize = .8f;

    private const float FrameMargin = 20;
    private const int Seen = 1;

    private readonly Node _lightningRoll;
    private readonly Node _focusFrameObject;
    private readonly FaceView[] _vecReelFace;
    private readonly Node _strip;
    private readonly float _faceHeight;

    /// <summary>How high the two faces are, in cells above their place of rest.</summary>
    private readonly float[] _heights = new float[2];
    private bool _stopsAtZero;
    private bool _canCountChangeSymbol;
    private bool _isBackDown;
    private int _changeSymbolCount;
    private StepTask? _start;
    private bool _canReelStart;
    private decimal _worth;

    /// <param name="node">As large as the cell.</param>
    /// <param name="hub">The machine.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="symbols">Pictures that fit the cell in the wide form.</param>
    /// <param name="height">Of the cell in that form.</param>
    /// <param name="uprightSize">How large the symbols are in the other one.</param>
    public G031_LightningSymbolReel(Node node, G031_GameManager hub, SlotTheme theme, SymbolSet symbols, float height, float uprightSize = 1)
        : base(node)
    {
        (Hub, _faceHeight) = (hub, height / World.PixelsPerUnit);
        _lightningRoll = new Node(node, "roll") { Active = false }.Fill();
        var window = new Image(new Node(_lightningRoll, "window").Fill(), World.Art[theme.Piece("slot-kit/reel-strip-jackpot")]).Node;
        _ = new RectMask(window);
        _strip = new Node(window, "strip");
        _vecReelFace = [new FaceView(new Node(_strip, "face"), symbols), new FaceView(new Node(_strip, "face"), symbols)];
        _ = new Image(Around("frame", FrameMargin), World.Art["slot-kit/win-frame"]);
        reelFxCtrl = new G031_PowerReelFxCtrl(node, theme, height);
        Coin = new GridCoin(new Node(node, "coin"), symbols);
        _focusFrameObject = new Image(Around("focus", 2 * FrameMargin), World.Art["slot-kit/focus-frame"]).Node;
        _focusFrameObject.MoveTo(node);
        _focusFrameObject.Active = false;
        node.OnForm(upright =>
        {
            float size = upright ? uprightSize : 1;
            (_strip.Scale, Coin.Node.Scale) = (new Vector2(World.PixelsPerUnit * size), new Vector2(LandedSize * size));
        });

        Node Around(string name, float margin)
        {
            var frame = new Node(_lightningRoll, name).Fill();
            frame.SizeDelta = new Vector2(margin);
            return frame;
        }
    }

    private G031_GameManager Hub { get; }

    public G031_PowerReelFxCtrl reelFxCtrl { get; }

    /// <summary>The coin on which the power reel has stopped.</summary>
    public GridCoin Coin { get; }

    public int SymID { get; private set; }

    /// <summary>The symbol on which the power reel stops. On the grids a Surgecoin stays lightning.</summary>
    private int LastFace => Hub.bInSurgecoin && SymID == Surgecoin ? Lightning : SymID;

    public bool IsTurning { get; private set; }

    /// <summary>The power reel covers the cell, turning or not.</summary>
    public bool IsTaken => _lightningRoll.Active;

    /// <summary>Turns until it is released.</summary>
    public void LightningSybmolStart(Text_ReelFace landed)
    {
        ReelInit();
        Take(landed);
        IsTurning = _strip.Active = true;
        Place(0, 1);
        Place(Seen, 0);
        ChangeFace(_vecReelFace[0]);
        _vecReelFace[Seen].Show(Lightning);
        reelFxCtrl.OpenLightning();
        if (!Hub.IsStopped)
        {
            World.Tweens.Stretch(_lightningRoll, new Vector2(SCALE_CHANGE_SIZE_BG), .36f).Loops(2, true);
        }

        Hub.soundSystem.Play(Sound.G031_LSE_PowerReel_SpinLoop);
        _start = Delay(StartDelay, () => _canReelStart = true);
    }

    /// <summary>Shows the cell as landed, without turning.</summary>
    public void SetOverLightningSymbol(Text_ReelFace landed)
    {
        ReelInit();
        Take(landed);
        Lock();
        SetStopReelScale();
    }

    /// <summary>The grid of this cell is full.</summary>
    public void SetJpState()
    {
        Coin.Cheer();
        reelFxCtrl.OpenLightning();
    }

    public void Release() => _stopsAtZero = true;

    public void Focus() => _focusFrameObject.Active = IsTurning;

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
        _changeSymbolCount = 0;
        _lightningRoll.Active = _focusFrameObject.Active = IsTurning = false;
        _stopsAtZero = _canCountChangeSymbol = _isBackDown = _canReelStart = false;
        Coin.Clear();
        Coin.Node.Calm();
        _lightningRoll.Calm();
        reelFxCtrl.Close_AllFx();
    }

    protected override void OnFixed()
    {
        if (!_canReelStart || !IsTurning)
        {
            return;
        }

        // Counting begins with the seen face on its way out, so that it is back in the cell with the last change.
        _canCountChangeSymbol |= _stopsAtZero && _heights[Seen] <= 0;
        if (_changeSymbolCount < StopChangeSymbolCount)
        {
            Slide(0);
            Slide(Seen);
        }
        else
        {
            Bounce();
        }
    }

    private void Take(Text_ReelFace landed)
    {
        (SymID, _worth) = (landed.m_iReelFaceSymbol, WorthOf(landed));
        _lightningRoll.Active = true;
    }

    private void Slide(int face)
    {
        float height = _heights[face] - LoopDistance;
        Place(face, height > -1 ? height : 1);
        if (height > -1)
        {
            return;
        }

        if (_canCountChangeSymbol && ++_changeSymbolCount == StopChangeSymbolCount - 1)
        {
            _vecReelFace[face].Show(LastFace, TextOf(_worth));
        }
        else
        {
            ChangeFace(_vecReelFace[face]);
        }
    }

    private void Bounce()
    {
        _focusFrameObject.Active = false;
        _isBackDown |= _heights[Seen] - LoopStopDistance <= StopPosDown;
        Place(Seen, _heights[Seen] + (_isBackDown ? LoopStopDistance : -LoopStopDistance));
        if (_isBackDown && _heights[Seen] >= 0)
        {
            Land(bIsImmediately: false);
        }
    }

    private void Place(int face, float height)
    {
        _heights[face] = height;
        _vecReelFace[face].Node.LocalPosition = new Vector2(0, height * _faceHeight);
    }

    /// <summary>On the main reels every third face that passes is a Surgecoin.</summary>
    private void ChangeFace(FaceView face)
    {
        if (!Hub.bInSurgecoin && World.Random.Range(0, 3) == 2)
        {
            face.Show(Surgecoin);
        }
        else
        {
            face.Show(Math.Max(SymID, LowCoin), Hub.FakeCoin());
        }
    }

    private void Lock()
    {
        IsTurning = _strip.Active = _focusFrameObject.Active = false;
        Coin.Lock(LastFace, _worth, TextOf(_worth));
    }

    private void Land(bool bIsImmediately)
    {
        Lock();
        SetStopReelScale();
        if (!Hub.bInSurgecoin)
        {
            reelFxCtrl.OpenStar();
        }

        if (SymID == Surgecoin || Hub.bInSurgecoin)
        {
            reelFxCtrl.CloseLightning();
        }

        if (bIsImmediately || Hub.bInSurgecoin)
        {
            Hub.soundSystem.Stop(Sound.G031_LSE_PowerReel_SpinLoop);
        }

        if (SymID == Surgecoin || (Hub.bInSurgecoin && _worth == 0))
        {
            Hub.soundSystem.Play(Sound.G031_G011_SE_FeatureC2);
        }
        else
        {
            Hub.soundSystem.PlayStop_C2andC3_Sound(bIsImmediately);
        }
    }

    /// <summary>The symbol swells as the power reel stops, and stays so large. Only a Surgecoin on the main reels shrinks a little again.</summary>
    private void SetStopReelScale()
    {
        bool settles = SymID == Surgecoin && !Hub.bInSurgecoin;
        var swells = World.Tweens.Stretch(Coin.Node, new Vector2(SCALE_C1_BIG_SIZE), settles ? .25f : .15f);
        if (settles)
        {
            swells.OnComplete(() => World.Tweens.Stretch(Coin.Node, new Vector2(SCALE_C1_ORI_SIZE), .2f));
        }
    }
}
