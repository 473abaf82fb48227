/*
 * Runs a vertical strip of prizes that spins, slows and settles with the chosen one in the middle.
 * InitReel must fill it first; then SpinReel starts it and StopReel names the prize. OnFixed
 * drives it all: it steps the Reel until that reports no step, then runs the slowing and the
 * rebound that m_actStopOver has set off. PutToRest ends the run and turns bReelStop true again.
 */
using static Kavora.Client.FeatureHub;
using static Kavora.Games.G039.G039_GameManager;

namespace Kavora.Games.G039;

/// <summary>The strip of prizes. After its reel has landed it goes on in ever slower rounds, sinks a little too far and springs back.</summary>
public sealed class G039_WheelReelMgr : Component
{
    public const float FaceHeight = 96;

    /// <summary>Parts of a face for each fixed step: at full speed, and when it may spring back.</summary>
    private const float Speed = .28f;
    private const float SpeedCanPrepareRebound = .015f;
    private const float Rebound = .25f;
    private const int ReboundCount = 16;

    /// <summary>Faces that pass while it slows down, as nearly as whole rounds allow.</summary>
    private const float SlowWay = 20;
    private const int LeastFaces = 6;

    private readonly ReelData _data;
    private readonly Node _window;
    private readonly float _width;
    private readonly string _plate;
    private ReelExtraStep _reelExtraStep;
    private float _curveLoopDeltaTime;
    private float _slowTime;
    private int _resetPosCount;
    private int _reboundPosCount;

    internal G039_WheelReelMgr(Node window, float width, SlotTheme theme) : base(window)
    {
        (_window, _width, _plate) = (window, width, theme.Own("prize-bar"));
        _data = new ReelData(new Node(window, "reel-data"))
        {
            m_fReelFaceHeight = FaceHeight,
            m_fLoopDistanceNormal = Speed * FaceHeight,
            m_vecStartDistance = [.. ReelPace.Normal.Start.Select(part => part * FaceHeight)],
            m_vecStopDistance = [Speed * FaceHeight],
        };
        // Symbol ids on this reel are indexes into Prizes, which is how a face finds its colour
        // and text.
        reel = new Reel(new Node(window, "reel")) { m_reelData = _data, m_actStopOver = _ => SlowDown(), actExtra = (face, symbol, _) => ((PrizeFace)face).Show(Prizes[symbol.Id]) };
    }

    private enum ReelExtraStep
    {
        None,
        SlowDown,
        Rebound,
    }

    public Reel reel { get; }

    public bool bReelStop { get; private set; } = true;

    private List<(Color Colour, string Text)> Prizes { get; set; } = [];

    private int Faces => reel.m_vecReelFace.Count;

    /// <summary>Fills the strip, with as many faces as there are prizes.</summary>
    public void InitReel(IEnumerable<Gs.WheelGrid> grids)
    {
        Prizes = [.. grids.Select(grid => LookOf(grid.PrizeList.FirstOrDefault()))];
        _data.m_vecReelSprite = [.. Prizes.Select(_ => World.Art.White)];
        // Whole copies of the prize list, so that the strip closes on itself without a break: 4
        // prizes give 4 × 2 = 8 faces, and 8 prizes stay 8.
        int faces = Prizes.Count * Math.Max(1, (int)Math.Ceiling(LeastFaces / (float)Prizes.Count));
        while (Faces < faces)
        {
            reel.m_vecReelFace.Add(new PrizeFace(new Node(_window.Child("reel")!, "face"), _plate, _width - 28));
        }

        reel.m_vecReelFace.Skip(faces).ToList().ForEach(face => face.Node.Destroy());
        reel.m_vecReelFace.RemoveRange(faces, Faces - faces);
        // The line at which a falling face wraps to the top, a quarter face below the lowest face
        // at rest. With 8 faces it is -(8 - 1 - 4 + .25) × 96 = -312, and the lowest face rests at
        // -288.
        _data.m_fStopPosOri = -(Faces - 1 - Faces / 2 + Rebound) * FaceHeight;
        reel.m_pbReelSymbolGridle = new Gs.ReelTape { Symbols = { Symbols(0) } };
        reel.m_iReelGridleNum = 0;
        reel.SetReelFaceInit([.. Symbols(0)]);
        PutToRest();
    }

    public void SpinReel()
    {
        bReelStop = false;
        reel.Spin();
    }

    /// <summary>The strip lands with this prize in the middle.</summary>
    public void StopReel(int hit)
    {
        // Half a strip is taken off so that the hit falls on index Faces / 2, the face that rests
        // at height 0. With 4 prizes, 8 faces and hit 1 the ids begin 1, 2, 3, 0, 1, and that
        // fifth one is the middle.
        reel.m_vecReelResultSymbol = [.. Symbols(hit - Faces / 2)];
        reel.SetReelStep(ReelData.ReelStep.SetResult);
    }

    protected override void OnFixed()
    {
        if (bReelStop)
        {
            return;
        }

        if (reel.GetReelStep() != ReelData.ReelStep.None)
        {
            reel.ReelUpdate();
        }
        else if (_reelExtraStep == ReelExtraStep.SlowDown)
        {
            StepDown();
        }
        else if (_reelExtraStep == ReelExtraStep.Rebound)
        {
            Move(Rebound * FaceHeight / ReboundCount);
            if (++_reboundPosCount == ReboundCount)
            {
                PutToRest();
            }
        }
    }

    private static (Color, string) LookOf(Gs.Prize? prize) => prize switch
    {
        { Jp: { } jackpot } => (G039_BingoReelFace.ColourOf(GetJackpotId(jackpot.JP)), jackpot.JP),
        { Coins: { } coins } => (G039_BingoReelFace.ColourOf(JP_NULL_ID), GetCoinsAbbreviation(ServerNumber.DecimalIn(coins.Coin) ?? 0)),
        _ => (Color.White.Fade(0), ""),
    };

    /// <summary>
    /// Adding Faces keeps the number under % from going negative when first is below zero. It does
    /// not change the prize, as Faces is a multiple of the prize count.
    /// </summary>
    private IEnumerable<Gs.ReelSymbol> Symbols(int first) =>
        Enumerable.Range(first + Faces, Faces).Select(place => new Gs.ReelSymbol { Id = place % Prizes.Count });

    private void SlowDown()
    {
        // The speed sinks with the square of the time left, and never below the last.
        float way = Faces * Math.Max(1, MathF.Round(SlowWay / Faces)) - .3f;
        // The squared curve averages a third of Speed, plus the floor, so this is the time that
        // the way takes. With 8 faces the way is 8 × 2 - .3 = 15.7 faces, or about 145 fixed
        // steps. Falling short of whole rounds leaves the last bit to the slowest speed.
        _slowTime = way / (Speed / 3 + SpeedCanPrepareRebound) * World.Step;
        _curveLoopDeltaTime = _resetPosCount = _reboundPosCount = 0;
        _reelExtraStep = ReelExtraStep.SlowDown;
    }

    /// <summary>
    /// Max holds the curve at its floor once _slowTime has passed; without it the square would
    /// climb again.
    /// </summary>
    private float reelLoopCurve(float time) => SpeedCanPrepareRebound + Speed * MathF.Pow(Math.Max(0, 1 - time / _slowTime), 2);

    private void StepDown()
    {
        _curveLoopDeltaTime += World.Step;
        float speed = reelLoopCurve(_curveLoopDeltaTime);
        Move(-speed * FaceHeight);
        // From rest, the first wrap of a new round comes a quarter face too far, which is just
        // what the rebound takes back. Whole rounds also bring each prize back to where the reel
        // landed it.
        if (speed <= SpeedCanPrepareRebound && _resetPosCount % Faces == 1)
        {
            _reelExtraStep = ReelExtraStep.Rebound;
        }
    }

    private void Move(float distance)
    {
        foreach (var face in reel.m_vecReelFace)
        {
            float height = face.Node.LocalPosition.Y + distance;
            // Faces wrap only while they fall. Adding the height of the whole strip keeps their
            // spacing: with 8 faces, -313 becomes 455.
            if (distance < 0 && height <= _data.m_fStopPosOri)
            {
                height += FaceHeight * Faces;
                _resetPosCount++;
            }

            face.Node.LocalPosition = new(0, height);
        }
    }

    private void PutToRest()
    {
        foreach (var (place, face) in reel.m_vecReelFace.Index())
        {
            // Exact places by list index, with index 0 on top, clear the small error left by the
            // fixed steps. With 8 faces, index 4 gets height 0.
            face.Node.LocalPosition = new(0, _data.m_fStopPosOri + (Rebound + Faces - 1 - place) * FaceHeight);
        }

        _reelExtraStep = ReelExtraStep.None;
        bReelStop = true;
    }

    private sealed class PrizeFace : ReelFace
    {
        private readonly Image _plate;
        private readonly Label _text;

        public PrizeFace(Node node, string plate, float width) : base(node)
        {
            m_spSymbol = new Sprite(new Node(node, "symbol"), World.Art.White) { Enabled = false };
            _plate = node.Bar(plate, -width / 2, 4 - FaceHeight / 2, width, FaceHeight - 8);
            _text = node.Text("", 0, 0, new TextLook(54, Edge: 10), fit: width - 48);
        }

        public void Show((Color Colour, string Text) prize) => (_plate.Color, _text.Text) = prize;
    }
}
