namespace Kavora.Host;

/// <summary>The window's side of pictures. Decoding runs on workers; a page that is not there yet draws nothing.</summary>
public interface IPagePool
{
    void Load(PicturePage page);

    /// <summary>The page's pixels have changed. Until the new ones are there the page is shown as it was.</summary>
    void Reload(PicturePage page);

    void Unload(PicturePage page);

    bool IsReady(PicturePage page);
}
