using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Moves a big win while it shows: the light springs up, the machine's figure jumps up behind the banner, the number grows and beats faster
/// and faster, waves run through the letters. With the end of the count everything swells once more. Each frame follows from the time alone
/// and makes nothing new.
/// </summary>
/// <param name="night">Covers the machine; all grades share it.</param>
/// <param name="screen">Where the machine stands.</param>
public sealed class WinFeast(Node node, WinView view, WinGrade grade, WinNight night, Node screen) : Component(node)
{
    private const float LightSprings = .5f;
    private const float NightFalls = .25f;
    private const float LightLeaves = .4f;
    private const float CoinsLeave = .9f;
    private const float CoinsHurry = 1.7f;

    private const float LeastNumber = .82f;
    private const float FullNumber = 1.22f;
    private const float Leap = 1.65f;

    private const float WaveEvery = 1.5f;
    private const float Wave = 1 / 3f;
    private const float WaveStep = .05f;
    private const float Swells = .14f;
    private const float LetterFalls = .06f;

    private const float HalfLetter = 40;
    private const float HalfNumber = 60;
    private const float LettersTop = 210;

    private const float FigureComes = .35f;
    private const float Rises = .4f;
    private const float Hop = 12;
    private const float HopTime = .5f;
    private const float Jump = 34;

    private Node[] _letters = [];
    private float _width;
    private float _seconds;
    private float _time;
    private float? _end;
    private float? _close;

    /// <summary>Begins to count up to an amount, which tells how large the number may grow.</summary>
    public void Begin(decimal amount, float seconds)
    {
        view.Number.Set(amount);
        _width = view.Number.PreferredWidth + view.Number.Look.Edge;
        _letters = view.Letters();
        (_seconds, _time, _end, _close) = (Math.Max(seconds, World.Step), 0, null, null);
        (night.Color, night.Enabled) = (grade.Night, true);
        var (low, high) = Covered();
        night.LeaveOut(screen, low, high);
        Mascot.MakeRoom(screen, view.Figure is not null);
        foreach (var coins in view.Coins)
        {
            coins.SpeedScale = 1;
        }

        Move();
    }

    /// <summary>The number has come to its end.</summary>
    public void End()
    {
        _end = _time;
        view.Ring.Play();
        foreach (var coins in view.Coins)
        {
            coins.Stop();
        }
    }

    public void Leave()
    {
        _close = _time;
        Mascot.MakeRoom(screen, false);
        foreach (var coins in view.Coins)
        {
            coins.SpeedScale = CoinsHurry;
        }
    }

    protected override void OnDisabled() => night.Enabled = false;

    protected override void OnFrame()
    {
        _time += World.Delta;
        Move();
    }

    /// <summary>The stretch of the world that lies behind letters and number.</summary>
    private (Vector2 Low, Vector2 High) Covered()
    {
        float letters = _letters is [.., var last] ? (last.Position.X + HalfLetter) * last.Parent!.Scale.X : 0;
        float half = Math.Max(letters, _width / 2);
        return (view.Flash.ToWorld(new Vector2(-half, -HalfNumber)), view.Flash.ToWorld(new Vector2(half, LettersTop)));
    }

    private static float Part(float time, float seconds) => Math.Clamp(time / seconds, 0, 1);

    private void Move()
    {
        float ended = _end is { } end ? Part(_time - end, NumberPulse.Settles) : 0;
        float gone = _close is { } close ? _time - close : 0;
        float light = .2f + .8f * Ease.OutBack.At(Part(_time, LightSprings)) + .25f * MathF.Sin(MathF.PI * ended);
        view.Light.Stretch = new Vector2(light);
        view.Light.Fade = 1 - Part(gone, LightLeaves);
        night.Node.Fade = Part(_time, NightFalls) * view.Light.Fade;
        foreach (var coins in view.Coins)
        {
            coins.Node.Fade = Math.Min(1, 5 * (1 - Part(gone, CoinsLeave)));
        }

        MoveFigure(ended);
        MoveNumber();
        MoveLetters();
        MoveStars();
    }

    private void MoveFigure(float ended)
    {
        float since = _time - FigureComes;
        view.Figure?.Stretch = new Vector2(1, Ease.OutBack.At(Part(since, Rises)));
        view.Figure?.Shift = new Vector2(0, Hop * Math.Abs(MathF.Sin(MathF.PI * since / HopTime)) + Jump * MathF.Sin(MathF.PI * ended));
        view.Figure?.Tilt = 4 * MathF.Sin(MathF.PI * since / HopTime);
    }

    /// <summary>Lets the number beat, but never wider than the screen.</summary>
    private void MoveNumber()
    {
        float room = World.Screen.Upright ? 690 : 860;
        float full = Math.Min(FullNumber, room / _width);
        var pulse = new NumberPulse(LeastNumber / FullNumber * full, full, Math.Min(Leap, (room + 20) / _width));
        float size = _end is { } end ? pulse.Standing(_time - end) : pulse.Counting(_time, _seconds);
        view.Number.Node.Stretch = new Vector2(size);
    }

    private void MoveLetters()
    {
        float time = _time % WaveEvery;
        for (int i = 0; i < _letters.Length; i++)
        {
            float part = _time < WaveEvery ? 0 : Part(time - i * WaveStep, Wave);
            _letters[i].Stretch = new Vector2(1 + Swells * MathF.Sin(MathF.PI * part));
        }
    }

    /// <summary>Pops the stars up pair after pair behind the last letter, and lets them nod.</summary>
    private void MoveStars()
    {
        for (int i = 0; i < view.Stars.Length; i++)
        {
            float since = _time - _letters.Length * LetterFalls - .2f - .18f * (i / 2);
            view.Stars[i].Stretch = new Vector2(Ease.OutBack.At(Part(since, .3f)));
            view.Stars[i].Tilt = 7 * MathF.Sin(2.5f * _time + i);
        }
    }
}
