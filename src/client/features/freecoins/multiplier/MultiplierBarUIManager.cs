/*
 * Runs one show of the multiplier in stages. InMoveStart stores the game and sets a flag; OnFrame
 * then moves the node frame by frame until SlideIn arrives and starts FillUp, which lifts the fill
 * to 1 and calls the game's StartDataMultiplier. OutMoveStart begins the way back, which SlideOut
 * ends with MultiplierShowEnd. Both ways count in _movePosX, and DataInit has to set the fill and
 * the speed before FillUp uses them.
 */
namespace Kavora.Client;

/// <summary>
/// The multiplier as a high striker beside the ball game: it slides in, its puck rises to the player's step, the bell rings and the game
/// raises its balls, and it slides out again. The higher the multiplier, the faster it goes.
/// </summary>
public sealed partial class MultiplierBarUIManager
{
    public Image m_NewProgress;

    /// <summary>Where each level of the multiplier begins on the bar.</summary>
    public float[] m_ProgressSeat;
    public Particles m_StartShow;
    public Node m_MainObj;
    public Node? m_SaveObject;
    public GAME_OBJ_TYPE m_GameObjType = GAME_OBJ_TYPE.Max;
    public float m_OutPosX = 800;
    public float m_InPosX = 530;

    /// <summary>Pixels a frame.</summary>
    public float m_MoveSpeed = 40;
    public float m_BarSpeed = .01f;

    private float _movePosX;
    private bool _isInStart;
    private bool _isOutStart;

    /// <summary>
    /// Looked up afresh at each use, so a game that was destroyed during the show, or one of
    /// another type, gives null and is not called.
    /// </summary>
    private VivedadAzuvFreeCoin? Game =>
        m_GameObjType == GAME_OBJ_TYPE.VivedadAzuvFree && m_SaveObject is { Destroyed: false } game ? game.Get<VivedadAzuvFreeCoin>() : null;

    public void DataInit()
    {
        if (GameData.Instance.mulitplier is not { } multiplier)
        {
            World.Log.Error("Multiplier is null");
            return;
        }

        TellFactor(multiplier.Mul);
        m_BarSpeed = BarSpeedCheck(multiplier.Mul);
        // Without a need for a next level there is nothing to divide by, so the fill starts at 0.
        m_NewProgress.Fill = multiplier.LvUpNeed < 1 ? 0 : StartOf(multiplier);
        PlacePuck();
    }

    public void InMoveStart(Node obj, GAME_OBJ_TYPE type)
    {
        m_SaveObject = obj;
        m_GameObjType = type;
        _movePosX = m_OutPosX;
        m_MainObj.Active = true;
        _isInStart = true;
    }

    public IEnumerator<Wait> OutMoveStart()
    {
        yield return 1;
        _movePosX = m_InPosX;
        _isOutStart = true;
    }

    protected override void OnCreated()
    {
        _isInStart = _isOutStart = false;
        m_MainObj.Active = false;
        PlaceAt(m_OutPosX);
        DataInit();
    }

    protected override void OnFrame()
    {
        if (_isInStart)
        {
            SlideIn();
        }

        if (_isOutStart)
        {
            SlideOut();
        }
    }

    /// <summary>
    /// A factor outside 1 to 6 keeps the speed already in m_BarSpeed. From an empty bar, .003 takes
    /// 334 steps of FillUp and .03 takes 34.
    /// </summary>
    private float BarSpeedCheck(int factor) => factor switch
    {
        1 => .003f,
        2 => .006f,
        3 => .0105f,
        4 => .015f,
        5 => .021f,
        6 => .03f,
        _ => m_BarSpeed,
    };

    /// <summary>A level that the bar does not know stands at its end.</summary>
    private float StartOf(Ts.Multiplier multiplier)
    {
        // Needs at least two seats, because Clamp throws when its upper bound is below its lower
        // one. With seats .2 and .4, Exp 50 and LvUpNeed 200, the fill is .2 - .25 * (.2 - .4) =
        // .25.
        int level = Math.Clamp(multiplier.MulLv, 1, m_ProgressSeat.Length - 1);
        float from = m_ProgressSeat[level - 1];
        return from - multiplier.Exp / (float)multiplier.LvUpNeed * (from - m_ProgressSeat[level]);
    }

    private void PlaceAt(float x) => Node.LocalPosition = Node.LocalPosition with { X = x };

    private void SlideIn()
    {
        float next = _movePosX - m_MoveSpeed;
        // From 800 in steps of 40, the sixth frame stands at 560; the seventh would reach 520 and
        // is set to exactly 530.
        if (next > m_InPosX)
        {
            _movePosX = next;
            PlaceAt(next);
            return;
        }

        PlaceAt(m_InPosX);
        _isInStart = false;
        Run(FillUp());
    }

    private void SlideOut()
    {
        float next = _movePosX + m_MoveSpeed;
        if (next < m_OutPosX)
        {
            _movePosX = next;
            PlaceAt(next);
            return;
        }

        if (Game is { } game)
        {
            game.MultiplierShowEnd();
        }

        m_MainObj.Active = false;
        PlaceAt(m_OutPosX);
        _isOutStart = false;
    }

    private IEnumerator<Wait> FillUp()
    {
        yield return .5f;
        while (true)
        {
            yield return .01f;
            float next = m_NewProgress.Fill + m_BarSpeed;
            // The last step may overshoot, so the loop stops here and the fill is set to exactly 1
            // afterwards. It ends only with a speed above 0.
            if (next >= 1)
            {
                break;
            }

            m_NewProgress.Fill = next;
            PlacePuck();
            if (!m_StartShow.IsEmitting)
            {
                m_StartShow.Play();
            }
        }

        m_NewProgress.Fill = 1;
        PlacePuck();
        m_StartShow.Stop();
        _bell.Play("ring", 0);
        _ring.Play();
        yield return .5f;
        if (Game is { } game)
        {
            game.StartDataMultiplier();
        }
    }
}
