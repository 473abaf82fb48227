using System.Numerics;

namespace Kavora.Client;

/// <summary>The stamps that have come since the player last looked. Opening it counts as looking.</summary>
public sealed partial class StampHelperManager
{
    private const float PageSeconds = 2.2f;
    private const float TurnSeconds = .4f;
    private const int MostFlying = 6;
    private const float PopSeconds = .25f;
    private const float PopGap = .04f;

    /// <summary>Number of the last column.</summary>
    public int m_Max = 4;
    public int m_ShowMax = 50;
    public Vector2 m_ItemStartSeat = new(100, -108);
    public float m_SeatRangeX = 178;
    public float m_SeatRangeY = 235;

    private readonly List<StampHelperItem> _saveStampHelperItem = [];
    private readonly PauseHold _hold = new();
    private bool _isClosing;

    /// <summary>The album takes over the pause.</summary>
    private bool _keepsGameStill;

    private static StampSystem Album => GameManager.Instance!.GetStampSystem();

    private static int RowsOf(int stamps, int columns) => Math.Max(1, (stamps + columns - 1) / columns);

    private int RowsOfRoom => (int)MathF.Round(_room.SizeDelta.Y / m_SeatRangeY);

    public void DataInit()
    {
        if (GameTool.IsPortrait)
        {
            m_Max = 3;
            m_ItemStartSeat = new Vector2(97, -103);
            m_SeatRangeX = 162;
            m_SeatRangeY = 221;
        }

        List<Ts.StampRecord> records = [.. Album.GetStampRecordData().Take(m_ShowMax)];
        Album.StampRecordClear(true);
        m_EasingScale.Node.Active = true;
        m_CollectButton.Interactable = records.Count > 0;
        _light.Active = records.Count > 0;
        _none.Node.Active = records.Count == 0;
        GameTool.SetPanelZoomIn(m_EasingScale, m_EcaDark, () => BuildGrid(records));
        if (RunningGame.IsGaming)
        {
            _hold.Take("StampHelperManager, DataInit()");
        }
    }

    public void OnCollectClick()
    {
        StampKit.PlayPress();
        m_CollectButton.Interactable = false;
        StampMiniManager.Current?.Receive(
            Node.WorldPosition, [.. _saveStampHelperItem.Take(MostFlying).Select(static tile => tile.m_StampItem.m_Icon_N.Picture)]);
        OnCloseUi(_hold.Release);
    }

    /// <summary>A running game stands still until the album is closed too.</summary>
    public void OnGoToAlbumClick()
    {
        StampKit.PlayPress();
        _keepsGameStill = RunningGame.IsGaming;
        OnCloseUi(() => StampPrefabManager.Show(_hold.Release));
    }

    public void OnCloseClick()
    {
        StampKit.PlayBack();
        OnCloseUi(_hold.Release);
    }

    public void OnCloseUi(Action? act)
    {
        if (_isClosing)
        {
            return;
        }

        _isClosing = true;
        AndroidReturnKeyManager.Instance?.RemoveEvent(OnCloseClick);
        GameTool.SetPanelZoomOut(m_EasingScale, m_EcaDark, () =>
        {
            mUiSystem?.CloseUI(UIControl.STAMP_HELPER);
            act?.Invoke();
        });
    }

    protected override void Release()
    {
        AndroidReturnKeyManager.Instance?.RemoveEvent(OnCloseClick);
        _saveStampHelperItem.ForEach(static tile => tile.Node.Destroy());
        _saveStampHelperItem.Clear();
        if (!_keepsGameStill)
        {
            _hold.Release();
        }

        if (GameManager.Instance is { Destroyed: false })
        {
            Album.m_MiniStamp?.Invoke();
        }
    }

    private void BuildGrid(List<Ts.StampRecord> records)
    {
        int columns = ColumnsFor(records.Count);
        int rows = RowsOf(records.Count, columns);
        int rowsInSight = Math.Min(rows, RowsOfRoom);
        m_ScrollView.SizeDelta = new Vector2(m_ScrollView.SizeDelta.X, m_SeatRangeY * rows);
        _list.Node.Put(PlaceOfList(columns, rowsInSight));
        m_ScrollView.LocalPosition = Vector2.Zero;

        // A last row that is not full stands in the middle, unless it comes in from below.
        float aside = rows > rowsInSight ? 0 : (rows * columns - records.Count) / 2f;
        for (int i = 0; i < records.Count; i++)
        {
            var tile = m_StampHelperItem.Copy(m_ScrollView);
            float column = i % columns + (i / columns == rows - 1 ? aside : 0);
            tile.Node.LocalPosition = m_ItemStartSeat + new Vector2(column * m_SeatRangeX, -(i / columns) * m_SeatRangeY);
            tile.DataInit(records[i]);
            _saveStampHelperItem.Add(tile);
            tile.Node.PopIn(PopSeconds).After(Math.Min(i, MostFlying) * PopGap);
        }

        m_EasingScale.actFinishCB = null;
        if (rows > rowsInSight)
        {
            var turning = Run(TurnPages());
            _list.AddListener(_ =>
            {
                turning.Stop();
                ShowSeen();
            });
        }
    }

    /// <summary>The stamps that do not fit pass by themselves, until the player moves them.</summary>
    private IEnumerator<Wait> TurnPages()
    {
        ShowSeen();
        float page = _list.Node.SizeDelta.Y;
        while (_list.Offset.Y < _list.Room.Y)
        {
            yield return PageSeconds;
            float from = _list.Offset.Y;
            float to = Math.Min(from + page, _list.Room.Y);
            for (float t = 0; t < 1;)
            {
                yield return Wait.Frame;
                t = Math.Min(1, t + World.Delta / TurnSeconds);
                _list.Offset = new Vector2(0, float.Lerp(from, to, t * t * (3 - 2 * t)));
            }

            ShowSeen();
        }
    }

    private void ShowSeen()
    {
        int rows = (int)MathF.Round((_list.Offset.Y + _list.Node.SizeDelta.Y) / m_SeatRangeY);
        _seen.Text = FormattableString.Invariant($"{Math.Min(rows * (m_Max + 1), _saveStampHelperItem.Count)} / {_saveStampHelperItem.Count}");
    }

    /// <summary>Those that fit at once stand in as many columns as make them largest; more fill whole rows.</summary>
    private int ColumnsFor(int stamps)
    {
        int most = m_Max + 1;
        return stamps > most * RowsOfRoom
            ? most
            : Enumerable.Range(1, most).MaxBy(columns => PlaceOfList(columns, RowsOf(stamps, columns)).Scale);
    }

    /// <summary>Few stamps stand large in the middle; many fill the room and pass in whole rows.</summary>
    private Place PlaceOfList(int columns, int rows)
    {
        const float Largest = 2.2f;
        var room = _room.SizeDelta;
        var grid = new Vector2(2 * m_ItemStartSeat.X + (columns - 1) * m_SeatRangeX, rows * m_SeatRangeY);
        float scale = Math.Min(Largest, Math.Min(room.X / grid.X, room.Y / grid.Y));
        var margin = (room - grid * scale) / 2;
        return new Place(margin.X, margin.Y, grid.X, grid.Y, scale);
    }
}
