/*
 * Holds one promotion's row and the life of its popup. PreLoadObj picks a template and loads it,
 * InstantiatePrefab makes the popup and leaves it closed, and Drop destroys it. The manager polls
 * the outcome: bNoPrefab after a failed load, IsInstantiated once the popup has been requested,
 * adPopupWindow when a usable window was found.
 */
namespace Kavora.Client;

public partial class GlobalPopupManager
{
    /// <summary>A promotion and, once it has been made, its popup.</summary>
    public sealed class AdInfo
    {
        private const int Upright = 1;

        /// <summary>
        /// Never goes back to false, so a dropped entry makes no popup again; showing the promotion
        /// anew takes a new AdInfo.
        /// </summary>
        private bool _isDropped;

        public AdInfo(Ts.Advertisement row)
        {
            AdID = row.AdID;
            AdName = row.AdName;
            PlayerType = row.PlayerType;
            PlayerTypeID = row.PlayerTypeID;
            AdType = row.AdType;
            AdTypeID = [.. row.AdTypeID];
            StartTime = NetworkManager.ParseRemainingTimeSecondsTZ(row.StartTime);
            // The manager compares this with ServerClock.Now to sort out promotions that are over.
            EndTime = NetworkManager.ParseRemainingTimeSecondsTZ(row.EndTime);
            CDTime = row.CDTime;
            PrefabID = row.PrefabID;
        }

        /// <summary>The promotion's number, which is also the order of showing.</summary>
        public long AdID { get; }

        public string AdName { get; }

        public long PlayerType { get; }

        public long PlayerTypeID { get; }

        public long AdType { get; }

        public List<string> AdTypeID { get; }

        public long StartTime { get; }

        public long EndTime { get; }

        public long CDTime { get; }

        public string PrefabID { get; }

        public bool bHavePortraitObj { get; private set; }

        public AdPopupWindow? adPopupWindow { get; private set; }

        /// <summary>Loading has brought nothing.</summary>
        public bool bNoPrefab { get; private set; }

        public bool IsInstantiated { get; private set; }

        public bool HasAdPopupWindowComponent { get; private set; }

        public PopupInfo? _popupInfo { get; private set; }

        /// <summary>The panel that stands in for unknown screens is no promotion.</summary>
        public static bool Exists(string key) => App.World.Scenes.Has(key) && AddressableSystem.CheckExistOnCatalog<Template<Component>>(key);

        public void PreLoadObj()
        {
            string key = PrefabID;
            if (!Exists(key))
            {
                // The plain name comes first. Failing that, the machine's orientation at this
                // moment picks the ending, so PrefabID "Sale" becomes "Sale_Portrait" or
                // "Sale_Landscape".
                bHavePortraitObj = RunningGame.Orientation == Upright;
                key += bHavePortraitObj ? "_Portrait" : "_Landscape";
                if (!Exists(key))
                {
                    App.World.Log.Error($"[GlobalPopupManager] 找不到廣告prefab！ prefabKey: {key}");
                    return;
                }
            }

            App.World.Log.Info($"生成廣告物件：{key}");
            IsInstantiated = false;
            var assets = AddressableSystem.Instance!;
            if (assets.TryGetCache(key, out Template<Component>? cached))
            {
                InstantiatePrefab(cached);
            }
            else
            {
                assets.LoadAsset<Template<Component>>(key).MemoryCache(true).OnComplete(InstantiatePrefab).OnFail(() => InstantiatePrefab(null)).Immediately();
            }
        }

        /// <summary>The entry owns its popup. One that loads meanwhile is not made any more.</summary>
        public void Drop()
        {
            // Set for the sake of a load under way: its answer still reaches InstantiatePrefab,
            // which then makes nothing.
            _isDropped = true;
            GameTool.ClosePopup(_popupInfo, ClosePopupMethodType.Destroy);
            _popupInfo = null;
            adPopupWindow = null;
        }

        private void InstantiatePrefab(Template<Component>? asset)
        {
            if (_isDropped)
            {
                return;
            }

            // Null is what the OnFail handler passes on. The flag lets ShowAd go on to the next
            // promotion.
            if (asset is null)
            {
                bNoPrefab = true;
                return;
            }

            _popupInfo = GameTool.NewPopup("AdvertisementInSlot", "GlobalPopupManager, InstantiatePrefab()", asset);
            // Set before the window is looked for, so that the wait for a level-up's promotion
            // ends even when the popup has no AdPopupWindow.
            IsInstantiated = true;
            if (_popupInfo?.SceneObject is not { Destroyed: false } popup)
            {
                return;
            }

            adPopupWindow = popup.Find<AdPopupWindow>();
            if (!adPopupWindow.Exists())
            {
                App.World.Log.Warning($"{popup.Name} Not Found 'AdPopupWindow'");
                return;
            }

            HasAdPopupWindowComponent = true;
            // Following a promotion empties the queue, so closing this popup afterwards finds no
            // next one to show.
            adPopupWindow.EnterButtonClicked = DropWaiting;
            adPopupWindow.InitWindowUI();
            // The popup waits closed for its turn. The manager adds its OnClose handlers later, so
            // this close cannot count as the end of a showing.
            adPopupWindow.Close();
        }

        /// <summary>Drops the promotions that wait: who follows one is not held up by the next.</summary>
        private static void DropWaiting()
        {
            if (Instance.Exists())
            {
                Instance.ClearWaitList();
            }
        }
    }
}
