/*
 * Counts down the event and hides its row when the time is up. OnFixed gathers steps into whole
 * seconds, SetEventRemainShow splits the remaining seconds for the clock, and ShowEvent switches
 * the row and the watchers.
 */
namespace Kavora.Client;

/// <summary>An event lifts the player to a higher level for a while.</summary>
public partial class VipPanelMgr
{
    [Scene] public Node goVipUpGrade = null!;
    [Scene] public Label txtVipUpGradeCD = null!;
    [Scene] public Label txtVipUpGradeLevel = null!;
    [Scene] public Image imgBotGroupVipUpGrade = null!;

    public string sLevel_1 = "1";
    public string sLevel_2 = "2";
    public string sLevel_3 = "3";
    public string sLevel_4 = "4";
    public string sLevel_5 = "5";
    public string sLevel_6 = "6";
    public string sLevel_7 = "7";

    public uint uiVipEventRemain;
    public uint uiHour;
    public uint uiMinute;
    public uint uiSecond;
    public uint uiRemainder;
    public float fCurrentTime;

    protected override void OnFixed()
    {
        // Zero means that no event runs. The check also keeps the unsigned subtraction below from
        // wrapping round.
        if (uiVipEventRemain == 0)
        {
            return;
        }

        fCurrentTime += World.Step;
        if (fCurrentTime < 1)
        {
            return;
        }

        // Only the full second is taken off; the fraction beyond it counts towards the next one,
        // so the clock does not drift.
        fCurrentTime -= 1;
        // The smaller value wins: at 100, with 95 left in PlayerData, the clock jumps to 95, while
        // a larger value there does not raise it.
        uiVipEventRemain = Math.Min(uiVipEventRemain - 1, PlayerData.Instance.VipEventLeft);
        SetEventRemainShow();
        if (uiVipEventRemain == 0)
        {
            ShowEvent(false);
        }
    }

    private void ShowEvent(bool isRunning)
    {
        goVipUpGrade.Active = isRunning;
        imgBotGroupVipUpGrade.Enabled = isRunning;

        // Upright it takes their place.
        _watchers.Active = !isRunning || !World.Screen.Upright;
    }

    private void SetEventRemainShow()
    {
        // 3725 seconds give 1 hour and a remainder of 125, which is 2 minutes and 5 seconds.
        uiHour = uiVipEventRemain / 3600;
        uiRemainder = uiVipEventRemain % 3600;
        uiMinute = uiRemainder / 60;
        uiSecond = uiRemainder % 60;
        txtVipUpGradeCD.Text = ClockText.Of(uiHour, uiMinute, uiSecond);
    }

    private string? GetLevelName(uint uiLv)
    {
        string? name = uiLv switch
        {
            1 => sLevel_1,
            2 => sLevel_2,
            3 => sLevel_3,
            4 => sLevel_4,
            5 => sLevel_5,
            6 => sLevel_6,
            7 => sLevel_7,
            _ => null,
        };
        // Levels outside 1 to 7 are logged and come back as null, so the caller has to expect
        // that.
        if (name is null)
        {
            World.Log.Error("GetLevelName uiLv 設定值錯誤，無法返回正確名稱", this);
        }

        return name;
    }
}
