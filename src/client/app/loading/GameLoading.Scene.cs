using System.Globalization;

namespace Kavora.Client;

public partial class GameLoading
{
    private const float BarWidth = 596;
    private const float BytesInMegabyte = 1_000_000;

    private readonly ProgressView _bar;
    private readonly Label _line;
    private readonly Button _back;
    private readonly string _title;

    private GameLoading(Node node, string title, Action? back)
        : base(node)
    {
        canvasGroup = node;
        _title = title;
        var group = new Node(node, "progress").Stands(new Place(342, 566, BarWidth, 150), new Place(62, 850, BarWidth, 230));
        _bar = GaugeKit.Progress(group, 0, 0, BarWidth, 46, 26);
        _line = group.Text("", BarWidth / 2, 80, Looks.Row, fit: BarWidth);
        _back = ButtonKit.Long(group, Tone.Purple, Wording.Of("loading_back"), 0, 0, 280, 76, back, 26);
        _back.Node.Stands(new Place(BarWidth + 38, -15, 280, 76), new Place(158, 140, 280, 76)).Active = false;
    }

    /// <summary>Opens the screen on a canvas of its own, which outlives the lobby. A new start of the client takes it away by its tag.</summary>
    /// <param name="back">None where there is no way back.</param>
    public static GameLoading Open(string title, Action? back)
    {
        var canvas = App.World.NewCanvas("GameLoading", App.World.Scenes.Lasting);
        canvas.Tag = "DontDestroyCanvas";
        canvas.Order = DontDestroy.CurtainOrder + 1;
        var screen = new Node(canvas, "screen") { SizeDelta = new(1280, 720) };
        var scaler = new DontDestroyCanvas(screen);
        screen.OnForm(upright => (upright ? scaler.SetPortrait : (Action)scaler.SetLandscape)());
        var loading = new GameLoading(screen, title, back);
        canvas.Attach();
        return loading;
    }

    public bool OffersWayBack
    {
        get => _back.Node.Active;
        set => _back.Node.Active = value;
    }

    /// <param name="part">Of the whole way, from 0 to 1.</param>
    /// <param name="bytesHere">What has come of the download.</param>
    /// <param name="bytes">The whole download; 0 where there is none.</param>
    /// <param name="retries">The last attempt has failed.</param>
    public void Show(float part, long bytesHere, long bytes, bool retries)
    {
        _bar.Part = part;
        _bar.Text.Text = bytesHere < bytes
            ? string.Create(CultureInfo.InvariantCulture, $"{bytesHere / BytesInMegabyte:F1} / {bytes / BytesInMegabyte:F1} MB")
            : string.Create(CultureInfo.InvariantCulture, $"{(int)(part * 100)}%");
        _line.Text = retries ? Wording.Of("signin_retry") : Wording.Of("loading_machine", _title);
    }

    /// <summary>Fades out and goes with its canvas.</summary>
    public void Close(float seconds)
    {
        OffersWayBack = false;
        var fade = GetFadeOutTask(seconds);
        fade.AddListenerOnComplete(Node.Parent!.Destroy);
        fade.Start();
    }
}
