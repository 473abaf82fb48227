/*
 * Shows the waiting stamp records in a grid and clears them from the album as it opens. DataInit
 * copies the records, starts the zoom and holds a running game; BuildGrid makes the tiles. The
 * three click handlers all end in OnCloseUi, which zooms out, closes the screen and then runs what
 * the handler passed. Release cleans up and lets go of the hold, unless the album has taken it
 * over.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>The stamps that have come since the player last looked. Opening it counts as looking.</summary>
public sealed partial class StampHelperManager
{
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

    public void DataInit()
    {
        // Four columns instead of five; the last stands at 97 + 3 * 162 = 583 rather than 100 + 4
        // * 178 = 812.
        if (GameTool.IsPortrait)
        {
            m_Max = 3;
            m_ItemStartSeat = new Vector2(97, -103);
            m_SeatRangeX = 162;
            m_SeatRangeY = 221;
        }

        // Copied into a list before the clearing below, since Take alone is lazy and would read
        // the records too late.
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

    /// <summary>
    /// Only the first call counts; the action of a later one is dropped, so two quick presses
    /// cannot close twice.
    /// </summary>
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

        // Reaches StampMiniManager.OnStampGain when an icon has registered it, so the badge
        // catches up with the cleared records.
        if (GameManager.Instance is { Destroyed: false })
        {
            Album.m_MiniStamp?.Invoke();
        }
    }

    private void BuildGrid(List<Ts.StampRecord> records)
    {
        int columns = m_Max + 1;
        // Rounds up: 11 records in 5 columns give (11 + 4) / 5 = 3 rows. With none the result is
        // 0, raised to 1.
        int rows = Math.Max(1, (records.Count + m_Max) / columns);
        m_ScrollView.SizeDelta = new Vector2(m_ScrollView.SizeDelta.X, m_SeatRangeY * rows);
        m_ScrollView.LocalPosition = Vector2.Zero;
        for (int i = 0; i < records.Count; i++)
        {
            var tile = m_StampHelperItem.Copy(m_ScrollView);
            // With five columns, record 7 falls in column 2 of row 1, at (100 + 356, -108 - 235) =
            // (456, -343).
            tile.Node.LocalPosition = m_ItemStartSeat + new Vector2(i % columns * m_SeatRangeX, -(i / columns) * m_SeatRangeY);
            tile.DataInit(records[i]);
            _saveStampHelperItem.Add(tile);
        }

        // Tiles are added without removing earlier ones, so this must not run a second time.
        m_EasingScale.actFinishCB = null;
    }
}
