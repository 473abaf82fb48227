/*
 * Fills images with atlas pictures as these arrive, and loads templates into wraps that can be
 * cancelled. LoadSpriteFromAtlas notes which picture an image waits for and starts one load for
 * all that wait for the same picture. Fill then shows it on the images that still exist, and
 * ReleaseUnseen gives the handle back once they are gone. WaitLoadSceneObject loads a template,
 * sets its language and marks the wrap completed; ReleaseAddressableHandleWrap gives such a load
 * back.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Images that wait for a picture of an atlas, and templates that scripts load and cancel.</summary>
public sealed partial class AddressableSystem
{
    /// <summary>
    /// By image id, the picture it waits for, such as 7 and "ui[coin]". Fill removes the entry, so
    /// an image that has its picture is no longer listed.
    /// </summary>
    private readonly Dictionary<int, string> _containersContent = [];
    /// <summary>
    /// By picture, the images that wait for it. A key that is present, even with an empty list, is
    /// taken to mean that its load is under way, so no second one starts.
    /// </summary>
    private readonly Dictionary<string, List<ContainerSetting>> _contents = [];
    /// <summary>
    /// Weak, so that waiting for a picture does not keep an image alive.
    /// </summary>
    private readonly Dictionary<int, WeakReference<Image>> _containers = [];

    /// <summary>What each load has filled. Its picture may go once none of these images is left.</summary>
    private readonly List<(int AssetHandleKey, List<WeakReference<Image>> Images)> _filled = [];

    public void LoadSpriteFromAtlas(string spriteAtlasName, string spriteName, Image? contaner, bool nativeSize) =>
        LoadSpriteFromAtlas(spriteAtlasName, spriteName, contaner, nativeSize, false, Vector3.One);

    /// <summary>Empties the image and fills it once its picture is here. Only the latest request of an image counts.</summary>
    public void LoadSpriteFromAtlas(string spriteAtlasName, string spriteName, Image? contaner, bool nativeSize, bool scale, Vector3 localScale)
    {
        string content = $"{spriteAtlasName}[{spriteName}]";
        if (contaner.Exists())
        {
            // The clear colour hides the image while it waits; Show sets it back to white.
            contaner.Picture = World.Art.White;
            contaner.Color = Color.Clear;
            // Has to come before the entry is overwritten, since Withdraw finds the old list
            // through it. If image 7 waits for ui[coin] and now asks for ui[gem], it leaves the
            // first list here, and the arriving coin does not touch it.
            Withdraw(contaner.Node.Id);
            _containersContent[contaner.Node.Id] = content;
            _containers[contaner.Node.Id] = new WeakReference<Image>(contaner);
        }

        bool pending = _contents.TryGetValue(content, out var settings);
        settings ??= _contents[content] = [];
        if (contaner.Exists())
        {
            settings.Add(new ContainerSetting(contaner.Node.Id, nativeSize, scale, localScale));
        }

        // Run can complete at once from the memory cache and call Fill, so the list and its
        // setting must be in place by now. A null image still starts the load.
        if (!pending)
        {
            int key = _nextAssetHandleKey++;
            new AddressableTask<Picture>(this, content) { AssetHandleKey = key }
                .OnComplete(sprite => Fill(content, sprite, key))
                .Run();
        }
    }

    public static IEnumerator<Wait> WaitLoadSceneObject(AddressableHandleSceneObjectWrap? handleWrap)
    {
        if (handleWrap is null)
        {
            App.World.Log.Error("[Addressable] handleWrap is null!");
            yield break;
        }

        if (handleWrap.Key is null)
        {
            App.World.Log.Error("[Addressable] handleWrap.Key is null! handleWrap.Key: ");
            yield break;
        }

        yield return Wait.For(LoadAssetUntilSuccessByKey(handleWrap));
        // A cancel does not interrupt a wait, so the flag is read after each one, and what has
        // been loaded by then is released.
        if (handleWrap.IsCancelled)
        {
            ReleaseAddressableHandleWrap(handleWrap);
            yield break;
        }

        if (LocalizedPrefab.Of(handleWrap.Key, handleWrap.Handle!.Result!) is { } localized)
        {
            yield return Wait.For(localized.WaitChangeLanguage(LanguageManager.CurrentLanguage));
            if (handleWrap.IsCancelled)
            {
                ReleaseAddressableHandleWrap(handleWrap);
                yield break;
            }

            // Registered only after the last look at the flag, so a load cancelled earlier has
            // nothing to take back from LanguageManager.
            handleWrap.LocalizedPrefab = localized;
            LanguageManager.AddLocalizedPrefab(localized);
        }

        handleWrap.IsCompleted = true;
    }

    public static void ReleaseAddressableHandleWrap(AddressableHandleSceneObjectWrap? handleWrap)
    {
        // A null wrap, a missing handle and an invalid one all end here, so the call is allowed
        // before the load has brought anything.
        if (handleWrap?.Handle is not { IsValid: true } handle)
        {
            return;
        }

        handle.Release();
        if (handleWrap.LocalizedPrefab is { } localizedPrefab)
        {
            LanguageManager.RemoveLocalizedPrefab(localizedPrefab);
        }
    }

    private void Withdraw(int image)
    {
        if (_containersContent.TryGetValue(image, out string? before) && _contents.TryGetValue(before, out var settings))
        {
            settings.RemoveAll(setting => setting.ContanerID == image);
        }
    }

    private void Fill(string content, Picture sprite, int assetHandleKey)
    {
        // The key goes before the images are filled, so a request made from then on starts a load
        // of its own.
        if (!_contents.Remove(content, out var settings))
        {
            World.Log.Error("[Addressable] mContents 找不到 KEY ?");
            return;
        }

        var filled = new List<WeakReference<Image>>();
        foreach (var setting in settings)
        {
            _containersContent.Remove(setting.ContanerID);
            // Both tests are needed: the image object may have been collected, or be in memory
            // still while Exists denies it.
            if (_containers.Remove(setting.ContanerID, out var held) && held.TryGetTarget(out var image) && image.Exists())
            {
                Show(image, sprite, setting);
                filled.Add(held);
            }
        }

        if (filled.Count > 0)
        {
            _filled.Add((assetHandleKey, filled));
        }
    }

    /// <summary>
    /// The predicate itself releases the handle of each load that RemoveAll is about to drop. An
    /// image counts as long as it exists, whichever picture it shows by now.
    /// </summary>
    private void ReleaseUnseen(string scene) => _filled.RemoveAll(load =>
    {
        if (load.Images.Exists(static held => held.TryGetTarget(out var image) && image.Exists()))
        {
            return false;
        }

        ReleaseHandle(load.AssetHandleKey);
        return true;
    });

    private static void Show(Image image, Picture sprite, in ContainerSetting setting)
    {
        image.Picture = sprite;
        image.Color = Color.White;
        if (setting.NativeSize)
        {
            image.SetNativeSize();
        }

        // Only X and Y are used: a localScale of (2, 3, 1) gives the node (2, 3).
        if (setting.scale)
        {
            image.Node.Scale = new Vector2(setting.localScale.X, setting.localScale.Y);
        }
    }

    private readonly record struct ContainerSetting(int ContanerID, bool NativeSize, bool scale, Vector3 localScale);
}
