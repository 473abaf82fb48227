using System.Numerics;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>The wheel in the middle of the card, seen from its edge: a strip of prizes that runs down and stops on the one that the server has drawn.</summary>
public sealed class G039_SlotWheelGame : Component
{
    private const int Faces = 5;
    private const float FaceHeight = 112;
    private const float Width = 380;
    private const float Height = 400;
    private const float fLoopTime = 1.6f;
    private const float SlowTime = 3;
    private const float fShowResultTime = 1.5f;

    /// <summary>Faces a second at full speed, and how many of them the strip runs too far.</summary>
    private const float Speed = 16;
    private const float Rebound = .25f;


    private readonly G039_GameManager _hub;
    private readonly Node _mask;
    private readonly Node _board;
    private readonly Node _winFx;
    private readonly Button button;
    private readonly (Image Plate, Label Text)[] _faces;
    private (Color Colour, string Text)[] _grids = [];
    private float _place;

    internal G039_SlotWheelGame(Node node, G039_GameManager hub, SlotTheme theme) : base(node)
    {
        _hub = hub;
        _mask = PanelKit.Dim(new Node(node, "mask").Fill(), .8f).Node;
        _board = new Node(node, "board");
        EffectKit.Rays(_board, 0, -20, 1200, .5f);
        var window = _board.Box("window", -Width / 2, -220, Width, Height);
        _ = new Image(window, World.Art[theme.Piece("slot-kit/reel-strip")]);
        _ = new RectMask(window);
        _faces = [.. Enumerable.Range(0, Faces).Select(_ => AddFace(window, theme))];
        var night = Color.Hex(0x12062E);
        _ = new GradientBox(window.Box("above", 0, 0, Width, 140), night.Fade(.8f), night.Fade(0));
        _ = new GradientBox(window.Box("below", 0, Height - 140, Width, 140), night.Fade(0), night.Fade(.8f));
        var frame = _board.Bar(theme.Piece("slot-kit/reel-frame"), -Width / 2 - 16, -236, Width + 32, Height + 32).Node;
        _ = new FrameLights(new Node(frame, "lights").Fill(), theme.Colour("accentLight", 0xFF9BCB)) { Fast = true };
        _winFx = _board.Bar("slot-kit/win-frame", -Width / 2 - 14, -92, Width + 28, 144).Node;
        _board.Picture("kit/wheel-pointer", -Width / 2 - 56, -62, 68).Node.Angle = 90;
        _board.Picture("kit/wheel-pointer", Width / 2 - 12, -62, 68).Node.Angle = -90;
        PanelKit.Ribbon(_board, "", -300, -336, 600, new Place(-300, -336, 600, 112)).Says("g039_wheel_title");
        button = ButtonKit.Long(_board, Tone.Green, "", -150, 206, 300, 102, Btn_Spin, 44, carriesOn: true).Says("slot_spin");
        button.Node.Name = "spin-wheel";
        _mask.Active = _board.Active = button.Interactable = false;
    }

    /// <summary>Waits for the player as long as it takes, and ends when the board has gone again.</summary>
    public IEnumerator<Wait> ShowWheelBoard(Gs.Wheel wheel)
    {
        _grids = [.. wheel.GridList.Select(grid => Look(grid.PrizeList[0]))];
        MoveTo(0);
        _winFx.Active = false;
        _mask.Active = true;
        _mask.Alpha = 0;
        World.Tweens.Fade(_mask, 1, .3f);
        _hub.soundSystem.Play(Sound.G039_SE_WheelAppear);
        yield return Wait.For(BingoBoards.Pop(_board, true));
        button.Interactable = true;
        yield return Wait.While(() => button.Interactable);
        yield return Wait.For(SpinReel(wheel.HitGridIndex));
        _winFx.Active = true;
        _winFx.Bump();
        yield return GameWait.Seconds(fShowResultTime);
        World.Tweens.Fade(_mask, 0, .3f);
        yield return Wait.For(BingoBoards.Pop(_board, false));
        _mask.Active = false;
    }

    public void Btn_Spin()
    {
        button.Interactable = false;
        _hub.soundSystem.Play(Sound.G039_020_SE_PressToStart);
    }

    private static (Color, string) Look(Gs.Prize prize) => prize.Jp is { } jackpot
        ? (Color.Hex(G039_BingoReelFace.ColourOf(G039_GameManager.GetJackpotId(jackpot.JP))), jackpot.JP)
        : (Color.Hex(G039_BingoReelFace.ColourOf(0)), G039_GameManager.GetCoinsAbbreviation(ServerNumber.Decimal(prize.Coins?.Coin ?? "0")));

    private static (Image, Label) AddFace(Node window, SlotTheme theme)
    {
        var plate = window.Bar(theme.Own("prize-bar"), 14, 0, Width - 28, FaceHeight - 8);
        plate.Node.AnchorMin = plate.Node.AnchorMax = new Vector2(.5f);
        return (plate, plate.Node.TextInside("", new TextLook(64, Edge: 11), 24, .48f));
    }

    private IEnumerator<Wait> SpinReel(int hit)
    {
        // Slowing down cubically covers a third of the way that full speed would.
        float slowWay = Speed * SlowTime / 3;
        float end = hit + _grids.Length * MathF.Ceiling((Speed * fLoopTime + slowWay - hit) / _grids.Length);
        _hub.soundSystem.Play(Sound.G039_001_LSE_WheelGameSpin);
        yield return Slide(-Rebound, .25f, Ease.Out);
        yield return Slide(end + Rebound - slowWay, (end + 2 * Rebound - slowWay) / Speed, Ease.Linear);
        yield return Slide(end + Rebound, SlowTime, Ease.OutCubic);
        yield return Slide(end, .25f, Ease.InOut);
        _hub.soundSystem.Stop(Sound.G039_001_LSE_WheelGameSpin);
        _hub.soundSystem.Play(Sound.G039_004_SE_WheelGameStop);
    }

    private Wait Slide(float to, float seconds, Ease ease)
    {
        var tween = World.Tweens.To(() => _place, MoveTo, to, seconds, this).Eased(ease);
        return Wait.While(() => tween.IsActive);
    }

    /// <summary>The grid of this number stands in the middle; later ones come from above.</summary>
    private void MoveTo(float place)
    {
        _place = place;
        int first = (int)MathF.Round(place) - Faces / 2;
        for (int face = 0; face < Faces; face++)
        {
            var (plate, text) = _faces[face];
            (plate.Color, text.Text) = _grids[(first + face + _grids.Length) % _grids.Length];
            plate.Node.Position = new Vector2(0, (first + face - place) * FaceHeight);
        }
    }
}
