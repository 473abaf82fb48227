using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Moves what stands on a board: what won a feature becomes its number; a win grows and beats while it counts, and gold rises beside it.
/// Each frame follows from the time alone and makes nothing new.
/// </summary>
public sealed class BoardFeast : Component
{
    internal const float WinSize = 156;

    private const float Swells = .5f;
    private const float WinRoom = 640;
    private const float LeapWide = 780;

    /// <summary>How wide a number may leap upright, where the screen is no wider than 720.</summary>
    private const float LeapUpright = 680;

    private const float Lift = 31;

    private const float GoldSinks = 130;

    /// <summary>Where a bust looks in from the lower edge of the screen, beside the gold. Upright it sinks with that.</summary>
    private static readonly Vector2 BustWide = new(-42, -102);
    private static readonly Vector2 BustUpright = new(0, -196);

    /// <summary>How far a machine may move the number of its games before it stands where the symbols would.</summary>
    private const float NumberMoves = 50;

    private readonly BoardFrame _frame;
    private readonly Label _number;
    private readonly BoardSymbols _symbols;
    private readonly Hoard _hoard;
    private readonly Node _stand;
    private readonly Image _guest;
    private readonly OneShot _ring;
    private readonly Vector2 _middle;
    private NumberAnimation_Base? _count;
    private NumberPulse _pulse;
    private decimal _bet;
    private bool _flies;
    private bool _stands;
    private float _time;
    private float _flash;

    internal BoardFeast(Node board, BoardFrame frame, Label number, Image guest, BoardSymbols symbols, Hoard hoard, OneShot ring)
        : base(board)
    {
        (_frame, _number, _guest, _stand, _symbols, _hoard, _ring, _middle) =
            (frame, number, guest, guest.Node.Parent!, symbols, hoard, ring, number.Node.Position);
        if (IsBust)
        {
            // Others have their feet in the gold; a bust would lose half its face.
            _hoard.Node.SiblingIndex = _stand.SiblingIndex;
        }
    }

    private Node Number => _number.Node;

    private bool IsBust => _guest.Picture.IsBust;

    /// <summary>Where the figure moves to, from its place.</summary>
    private Vector2 Stand => !IsBust ? new Vector2(0, Lift * Math.Clamp(_hoard.Grade - 1, 0, 2)) : World.Screen.Upright ? BustUpright : BustWide;

    /// <summary>Nothing of the machine's own stands where the symbols would.</summary>
    private bool HasRoom => Number.X == _middle.X && Math.Abs(Number.Y - _middle.Y) <= NumberMoves;

    /// <summary>The board opens and tells what has been won.</summary>
    /// <param name="won">The symbol that did it.</param>
    /// <param name="brought">See <see cref="BoardSymbols.Show"/>, as for <paramref name="seal"/>.</param>
    /// <param name="hasNumber">Without one the symbol stands in its place.</param>
    public void Begin(Picture won, Picture? brought, string seal, bool hasNumber) => Begin(symbols => symbols.Show(won, brought, seal, !hasNumber));

    /// <summary>The board opens, and one of the coins that have done it stands in the number's place.</summary>
    public void Begin(SymbolSet faces, int coin, string worth) => Begin(symbols => symbols.Show(faces, coin, worth));

    /// <summary>The board opens, and will count a win.</summary>
    /// <param name="prize">Stands in its place until then; without one the win is there from the start.</param>
    public void Await(Picture? prize = null)
    {
        Rest();
        Gild(1, springs: false);
        _flies = prize is not null;
        if (_flies)
        {
            _symbols.Show(prize!, null, "", isAlone: true);
            Move();
        }
    }

    /// <summary>The win begins to count, or stands from the start.</summary>
    /// <param name="largest">The size of the number, unless that is too long for it.</param>
    public void Count(NumberAnimation_Base count, decimal bet, float largest = WinSize)
    {
        if (_flies)
        {
            _flies = false;
            _symbols.Leave();
            Flash();
        }

        // Measured at its end, so that it does not shrink while it counts.
        _number.FitWidth = 0;
        _number.Look = _number.Look with { Size = largest, Edge = largest * .18f };
        _number.Set(count.m_decEndNum);
        float size = largest * Math.Min(1, WinRoom / (_number.PreferredWidth + _number.Look.Edge));
        float width = _number.PreferredWidth * size / largest;
        _number.Look = _number.Look with { Size = size, Edge = size * .18f };
        _number.Set(count.m_decNowNum);
        (_pulse, _bet, _time, _stands) = (new NumberPulse(.74f, 1, Math.Min(1.32f, (World.Screen.Upright ? LeapUpright : LeapWide) / width)), bet, 0, false);
        if (count.m_decNowNum == count.m_decEndNum)
        {
            Gild(Hoard.GradeOf(count.m_decEndNum, bet), springs: false);
        }
        else
        {
            _count = count;
            Move();
        }
    }

    protected override void OnFrame()
    {
        _time += World.Delta;
        _flash += World.Delta;
        Move();
    }

    private void Begin(Action<BoardSymbols> show)
    {
        Rest();
        _flies = HasRoom;
        if (_flies)
        {
            show(_symbols);
            Move();
        }
    }

    private void Rest()
    {
        (_count, _time, _flash, _flies) = (null, 0, Swells, false);
        (Number.Stretch, _frame.Light.Stretch) = (Vector2.One, Vector2.One);
        _symbols.Hide();
        Gild(0, springs: false);
        _stand.Shift = Stand;
    }

    private void Gild(int grade, bool springs)
    {
        _frame.Won = grade;
        _hoard.Show(grade, springs);
    }

    private void Move()
    {
        if (_flies)
        {
            MoveSymbols();
        }
        else if (_count is not null)
        {
            MoveCount(_count);
        }

        _frame.Light.Stretch = new Vector2(1 + .25f * MathF.Sin(MathF.PI * Math.Min(1, _flash / Swells)));
        _stand.Shift += (Stand - _stand.Shift) * Math.Min(1, 9 * World.Delta);
        _hoard.Node.Shift = new Vector2(0, IsBust && World.Screen.Upright ? -GoldSinks : 0);
    }

    private void MoveSymbols()
    {
        _symbols.Move(_time);
        float springs = Math.Clamp((_time - BoardSymbols.Meets) / (BoardSymbols.Stands - BoardSymbols.Meets), 0, 1);
        if (springs > 0 && Number.Stretch.X == 0)
        {
            Flash();
        }

        Number.Stretch = new Vector2(Ease.OutBack.At(springs));
    }

    private void MoveCount(NumberAnimation_Base count)
    {
        if (!_stands && count.m_decNowNum == count.m_decEndNum)
        {
            (_stands, _time) = (true, 0);
            Flash();
        }

        if (Hoard.GradeOf(count.m_decNowNum, _bet) is var grade && grade > _hoard.Grade)
        {
            Gild(grade, springs: true);
        }

        Number.Stretch = new Vector2(_stands ? _pulse.Standing(_time) : _pulse.Counting(_time, (float)count.m_doubleRollTime));
    }

    private void Flash()
    {
        _flash = 0;
        _ring.Play();
    }
}
