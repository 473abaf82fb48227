/*
 * Sends the log console's batches to object storage and reads SetRng.json from it, through one
 * shared instance. UploadDebugLogAsync checks the tester flag and the busy flag, then lets Upload
 * write the batches one after another; DownloadSetRng goes straight to the storage. Both public
 * tasks catch exceptions and log them, so callers see a text or null instead.
 */
using System.Diagnostics;
using System.Globalization;
using System.Net;

namespace Kavora.Client;

/// <summary>Uploads a tester's log, and fetches the one test file that scripts may ask for.</summary>
public sealed class DebugS3Client
{
    private const string Refusal = "非測試版，並且也非白名單人員，禁止上傳日誌至s3";
    private const string Busy = "日誌正在上傳中，勿再點擊上傳。";

    private static DebugS3Client? _instance;

    /// <summary>
    /// Stays null without a secret key; the first use of Storage then throws, inside the try blocks
    /// of the public methods.
    /// </summary>
    private readonly ObjectStorage? _storage =
        App.Profile.Deployment.Storage is { SecretKey.Length: > 0 } storage ? new ObjectStorage(App.World, storage) : null;
    private bool _isUploading;

    public static DebugS3Client Instance => _instance ??= new DebugS3Client();

    private ObjectStorage Storage => _storage ?? throw new InvalidOperationException("no storage is set for testers' logs");

    private static Log Log => App.World.Log;

    /// <summary>
    /// Drops the returned text, so a refusal or a busy answer is not shown to anyone on this path.
    /// </summary>
    public void UploadDebugLog(string subfolder) => _ = UploadDebugLogAsync(subfolder);

    /// <summary>Ends with a text for the tester, whatever happens.</summary>
    public async Task<string> UploadDebugLogAsync(string subfolder)
    {
        if (!NetworkConfig.IsInternalTester)
        {
            return Refusal;
        }

        if (_isUploading)
        {
            return Busy;
        }

        // No await lies between the check and this line, so two calls on the same thread cannot
        // both pass.
        _isUploading = true;
        Log.Info("[DEBUG] DebugS3Client, 開始上傳log...");
        try
        {
            // The await matters: returning the bare task would run the finally block at once,
            // clearing the flag during the upload, and errors would bypass the catch.
            return await Upload($"{Plugin.UUID()}/{subfolder}/{Time()}");
        }
        catch (Exception error)
        {
            string text = $"[DEBUG] DebugS3Client, Error uploading log, exception: {error}";
            Log.Error(text);
            return text;
        }
        finally
        {
            _isUploading = false;
        }
    }

    public async Task<string?> DownloadSetRng()
    {
        try
        {
            string text = await Storage.Get("SetRng.json");
            Log.Info("[DEBUG] DebugS3Client, SetRng download success!");
            return text;
        }
        catch (Exception error)
        {
            Log.Error($"[DEBUG] DebugS3Client, Error downloading SetRng, Error: {error}");
            return null;
        }
    }

    private async Task<string> Upload(string rootPath)
    {
        var console = Login.DebugConsole is { Destroyed: false } screen ? screen.Node.Find<LogConsole>() : null;
        if (console is null)
        {
            throw new InvalidOperationException("the log console is not there");
        }

        var whole = Stopwatch.StartNew();
        await console.WaitLogProcessCompleteAsync();
        // Read once, after pending lines are processed; batches that appear during the loop are
        // left out.
        int count = console.GetBatchedLogCount();
        for (int i = 0; i < count; i++)
        {
            var batch = Stopwatch.StartNew();
            string path = $"{rootPath}/DebugLog{i}.txt";
            // An exception here ends the loop, and batches already written stay in the storage.
            // The status is logged, not checked.
            int status = await Storage.PutPrivate(path, console.GetBatchedLog(i)!);
            Log.Info($"[DEBUG] DebugS3Client, batch{i}上傳完成！費時：{batch.ElapsedMilliseconds} ms, path: {path}, response http status code: {(HttpStatusCode)status}");
        }

        string text = $"[DEBUG] DebugS3Client, 上傳日誌已完成！總費時：{whole.ElapsedMilliseconds} ms, rootPath: {rootPath}";
        Log.Info(text);
        return text;
    }

    /// <summary>
    /// The invariant culture keeps the colons and digits the same on every device, whatever its
    /// language.
    /// </summary>
    private static string Time() => App.World.Now.LocalDateTime.ToString("MM_dd_yyyy HH:mm:ss", CultureInfo.InvariantCulture);
}
