/*
 * Builds an advertisement window for one machine, with a countdown to the end of its row in the
 * player's advertisement list. OnCreated looks that row up and sets the end, and only then does
 * OnEnabled start the count through StartCount. The button passes the machine's number to
 * EnterGame and closes the window, which also closes without sound when the time is up.
 */
namespace Kavora.Client;

/// <summary>Invites to the lucky sevens as long as they last.</summary>
public class Lucky77PopupWindow : AdPopupWindow
{
    private const string AdName = "Lucky77";

    public int i77GameID;
    public CountDownTimer countDownTimer;

    /// <summary>
    /// Stays false when the list holds no row of this name, so that OnEnabled never starts a timer
    /// that was given no end.
    /// </summary>
    private bool _hasEnd;

    public Lucky77PopupWindow(Node node, int game)
        : base(node)
    {
        i77GameID = game;
        var face = AdKit.Framed(this, "lucky77_title", Btn_Close);
        AdKit.Tile(face, game);
        face.Text("77", 195, 380, Looks.BigReward with { Size = 150 }, fit: 300).Node.Angle = 6;
        face.Text("", 560, 116, Looks.Amount with { Size = 52, Edge = 9 }, fit: 420).Says(AdKit.NameKey(game));
        face.Paragraph("", 360, 156, 400, 130, Looks.Row with { Size = 32 }, Align.Middle).Says("lucky77_about").AlignY = AlignY.Middle;
        countDownTimer = new CountDownTimer(node) { entireTextFormat = "", timerTextUGUI = RowKit.Clock(face, 460, 300, "", 54), isTextUGUI = true };
        AdKit.Go(face, "lucky77_go", "Button_GetItNow", Btn_GetItNow);
        AdKit.Ready(this);
    }

    public void Btn_GetItNow()
    {
        if (IgnoresClick())
        {
            return;
        }

        // Zero stands for no machine: the press is logged and the window stays open, so that
        // nobody is led into a machine that was not set.
        if (i77GameID == 0)
        {
            World.Log.Error(" i77GameID = 0，未設定正確NewGameID", this);
            return;
        }

        InvokeOnEnterButtonClicked();
        EnterGame(i77GameID);
        PressSound();
        CloseWithoutSound();
    }

    protected override void OnCreated()
    {
        // Searches the lists one after another and takes the first row named "Lucky77"; further
        // rows of that name are ignored.
        var row = PlayerData.Instance.dictionaryAdvertisementlist.Values.SelectMany(static list => list.List).FirstOrDefault(static ad => ad.AdName == AdName);
        if (row is null)
        {
            World.Log.Error("[DEBUG] Lucky77PopupWindow, 廣告清單上找不到Lucky77！", this);
            return;
        }

        countDownTimer.SetEndTimestamp(NetworkManager.ParseRemainingTimeSecondsTZ(row.EndTime));
        countDownTimer.OnTimeUp += CloseWithoutSound;
        _hasEnd = true;
    }

    /// <summary>The count stops with the hidden popup, so it begins anew each time that the popup is shown.</summary>
    protected override void OnEnabled()
    {
        if (_hasEnd)
        {
            Run(StartCount());
        }
    }

    /// <summary>The timer wakes after its popup.</summary>
    private IEnumerator<Wait> StartCount()
    {
        yield return Wait.Frame;
        countDownTimer.StartCountDown();
    }
}
