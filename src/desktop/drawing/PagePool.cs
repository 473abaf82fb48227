/*
 * Loads picture pages in the background and moves them into GlTextures piece by piece. Load starts
 * a task that waits for a free decoder and decodes; Update then uploads finished pages in strips
 * until its time is used up, and a texture is shown once its last level is in. _loading keeps the
 * newest load for each texture number, finished ones too, while _waiting has only those still to
 * be uploaded. Neither is locked, so everything but the decoding belongs on the thread that may
 * call OpenGL.
 */
using System.Diagnostics;
using Kavora.Host;

namespace Kavora.Desktop;

/// <summary>Decodes pages on workers and hands them to the graphics card in strips, so that no frame waits for a whole page.</summary>
public sealed class PagePool : IPagePool
{
    private const int LevelsWithMips = 3;

    /// <summary>Up to this density of the window a page at half its size is as sharp as the whole one.</summary>
    private const float PlainDensity = 1.125f;
    private const int StripRows = 256;
    private static readonly TimeSpan TimePerFrame = TimeSpan.FromMilliseconds(8);
    private static readonly TimeSpan TimeWhileLoading = TimeSpan.FromMilliseconds(24);

    private readonly GlTextures _textures;
    private readonly Log _log;
    /// <summary>
    /// Half the processors may decode at once, but never fewer than two: 8 processors allow 4, a
    /// single one still 2.
    /// </summary>
    private readonly SemaphoreSlim _decoders = new(Math.Max(2, Environment.ProcessorCount / 2));
    private readonly Dictionary<int, Loading> _loading = [];
    private readonly List<Loading> _waiting = [];
    private bool _isLarge;

    internal PagePool(GlTextures textures, Log log)
    {
        _textures = textures;
        _log = log;
    }

    public bool IsBusy => _waiting.Count > 0;

    public void Load(PicturePage page) => Load(page, isShown: false);

    public void Reload(PicturePage page)
    {
        if (_loading.TryGetValue(page.Texture, out var loading))
        {
            GiveUp(loading);
            // Passing IsShown on keeps the page ready during the reload, as the old texture is
            // drawn until Show replaces it.
            Load(page, loading.IsShown);
        }
    }

    public void Unload(PicturePage page)
    {
        if (_loading.Remove(page.Texture, out var loading))
        {
            GiveUp(loading);
            _textures.Delete(page.Texture);
        }
    }

    /// <summary>
    /// A page that is not loaded counts as ready, and so does one that failed, so that nobody waits
    /// for it without end.
    /// </summary>
    public bool IsReady(PicturePage page) => !_loading.TryGetValue(page.Texture, out var loading) || loading.IsShown;

    public void Clear()
    {
        foreach (var loading in _loading.Values.ToArray())
        {
            Unload(loading.Page);
        }
    }

    /// <summary>The first time that the window is large, all pages are loaded whole. Until then they are shown as they are.</summary>
    internal void Prepare(float density)
    {
        if (_isLarge || density <= PlainDensity)
        {
            return;
        }

        // Set before the reloads, because Load reads it to choose the whole picture over the half.
        _isLarge = true;
        foreach (var loading in _loading.Values.Where(loading => loading.Page.OpenHalf is not null).ToArray())
        {
            Reload(loading.Page);
        }
    }

    /// <summary>Hands over what is decoded, for a few milliseconds at most; for more while the game only waits for it.</summary>
    internal void Update(bool isLoading)
    {
        var most = isLoading ? TimeWhileLoading : TimePerFrame;
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < _waiting.Count; i++)
        {
            var loading = _waiting[i];
            while (loading.Decoded.IsCompleted && !loading.Done)
            {
                // Checked before each strip, so a call can overrun by one strip. Level and Row
                // stay in the entry, and the next call goes on from there.
                if (Stopwatch.GetElapsedTime(start) > most)
                {
                    return;
                }

                PutStrip(loading);
            }

            if (loading.Done)
            {
                // The entries behind move up by one, so the index steps back to miss none.
                _waiting.RemoveAt(i--);
            }
        }
    }

    private void Load(PicturePage page, bool isShown)
    {
        var openHalf = _isLarge ? null : page.OpenHalf;
        var loading = new Loading(page, Task.Run(() => Decode(page, openHalf))) { IsShown = isShown };
        _loading[page.Texture] = loading;
        _waiting.Add(loading);
    }

    private void GiveUp(Loading loading)
    {
        // Removal succeeds only until the upload is done; after that PutStrip has freed the pixels
        // already. Decoding is not cancelled, so its result is freed when it arrives.
        if (_waiting.Remove(loading))
        {
            loading.Decoded.ContinueWith(task => task.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        }
    }

    private async Task<DecodedPage> Decode(PicturePage page, Func<Stream>? openHalf)
    {
        await _decoders.WaitAsync().ConfigureAwait(false);
        try
        {
            using var stream = openHalf?.Invoke() ?? page.Open();
            // The half picture takes the place of the second level, so it gets one level fewer and
            // both end at the same size: 1024, 512, 256 against 512, 256.
            return DecodedPage.Read(stream, !page.Mips ? 1 : openHalf is null ? LevelsWithMips : LevelsWithMips - 1);
        }
        finally
        {
            _decoders.Release();
        }
    }

    private void PutStrip(Loading loading)
    {
        int texture = loading.Page.Texture;
        // A failed page is marked as shown to end the wait for it; a texture shown earlier under
        // its number stays.
        if (!loading.Decoded.IsCompletedSuccessfully)
        {
            _log.Error($"a page of {loading.Page.Group} cannot be shown: {loading.Decoded.Exception?.InnerException?.Message}");
            loading.Done = loading.IsShown = true;
            return;
        }

        var decoded = loading.Decoded.Result;
        if (loading.Level == 0 && loading.Row == 0)
        {
            _textures.Create(texture, decoded.Levels[0].Width, decoded.Levels[0].Height, decoded.Levels.Count);
        }

        var level = decoded.Levels[loading.Level];
        // A level of 600 rows goes over as 256, 256 and 88.
        int rows = Math.Min(StripRows, level.Height - loading.Row);
        _textures.Put(texture, loading.Level, 0, loading.Row, level.Width, rows, level.GetPixels() + loading.Row * level.RowBytes);
        loading.Row += rows;
        if (loading.Row < level.Height)
        {
            return;
        }

        loading.Row = 0;
        loading.Level++;
        if (loading.Level == decoded.Levels.Count)
        {
            _textures.Show(texture);
            loading.Done = loading.IsShown = true;
            decoded.Dispose();
        }
    }

    /// <summary>
    /// Level and Row mark the next strip to upload; both at 0 mean that the texture must be created
    /// first.
    /// </summary>
    private sealed class Loading(PicturePage page, Task<DecodedPage> decoded)
    {
        public PicturePage Page { get; } = page;

        public Task<DecodedPage> Decoded { get; } = decoded;

        public int Level { get; set; }

        public int Row { get; set; }

        public bool Done { get; set; }

        /// <summary>True from the start for a page that is loaded again.</summary>
        public bool IsShown { get; set; }
    }
}
