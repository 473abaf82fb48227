/*
 * Loads the stamp panel and hands it what the album has waiting. CallPrefab puts up a mask and,
 * during a game, takes a pause hold before the loading starts; OnInstantiate then moves the mask
 * behind the new screen, picks the opening method by m_CollectType and reports completion.
 * RemovePrefab gives back both the hold and the mask.
 */
namespace Kavora.Client;

/// <summary>Opens the panel of new stamps over a darkened screen, and shows on it what the album has chosen.</summary>
public sealed class StampGetPrefabManager(UIControlSystem system) : KeyedUIManager(system, "Stamp", "StampGet_Panel", "StampGet_Panel_Straight")
{
    private const string Caller = "StampGetPrefabManager, CallPrefab";
    private static readonly Color Dark = Color.Black.Fade(178 / 255f);

    private readonly PauseHold _hold = new();
    private PopupInfo? _maskInfo;

    public StampGetManager? m_StampGetManager { get; private set; }

    public override void CallPrefab(UIControl type, Action? onComplete)
    {
        // An existing mask is kept, so a repeated call does not leave behind one that RemovePrefab
        // no longer knows.
        _maskInfo ??= GameTool.NewMask(Caller, true);
        if (RunningGame.IsGaming)
        {
            _hold.Take(Caller);
        }

        base.CallPrefab(type, onComplete);
    }

    public override void RemovePrefab()
    {
        base.RemovePrefab();
        _hold.Release();
        GameTool.DestroyMask(_maskInfo);
        _maskInfo = null;
    }

    protected override void OnInstantiate(Node screen)
    {
        Darken(screen);
        m_StampGetManager = screen.Get<StampGetManager>();
        if (m_StampGetManager is { Destroyed: false } panel)
        {
            Open(panel, GameManager.Instance!.GetStampSystem());
        }

        TellComplete();
    }

    protected override bool InvokeComplete() => false;

    private static void Open(StampGetManager panel, StampSystem album)
    {
        switch (album.m_CollectType)
        {
            case 0:
                panel.OpenStampPackage();
                return;
            case 1:
                panel.OpenStamp();
                return;
        }

        // Any type other than 0 and 1 needs an entry in this list. It is removed as it is taken,
        // so the next panel gets the one after it.
        var reward = album.m_SaveCollectableStamp[0];
        album.m_SaveCollectableStamp.RemoveAt(0);
        if (reward is Ts.StampSet set)
        {
            panel.OpenSetCompele(set.Year, set.Season, set.Logo, set.Reward, set.Set);
        }
        else if (reward is Ts.StampSeason season)
        {
            panel.OpenSeasonCompele(season.Year, season.Season, season.Reward);
        }
    }

    /// <summary>The mask kept the pointer away while the panel loaded; now it lies right behind it.</summary>
    private void Darken(Node screen)
    {
        if (_maskInfo?.SceneObject is { Destroyed: false } mask)
        {
            mask.MoveTo(screen.Parent!);
            // Taking the screen's index pushes the screen up by one: with the screen at 3, the
            // mask ends at 3 and the screen at 4, just in front of it.
            mask.Fill().SiblingIndex = screen.SiblingIndex;
            MaskUIManager.Of(_maskInfo)?.EndWait();
            mask.Get<Image>()!.Color = Dark;
        }
    }
}
