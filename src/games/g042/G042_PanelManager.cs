/*
 * Shows the feature boards and keeps stage, sign, meter and jackpots in step with the view. The
 * board methods fill a board from the hub's data and hand back its routine, which the caller has
 * to wait for. ChangeView sets everything that differs between views, so a change made in between,
 * such as hidden jackpots or a faded sign, lasts until it is next called. The round methods all
 * write to the one sign, where the latest text stands.
 */
using System.Globalization;
using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>The boards of the features, and the sign that counts their spins.</summary>
public sealed partial class G042_PanelManager : Component
{
    /// <summary>What is on the screen. Each view has a sky of its own.</summary>
    public enum View
    {
        Base = 0,
        Free = 1,
        Respin = 2,
        SuperFree = 3,
    }

    /// <summary>Where drops fly to when picks are added.</summary>
    public Node Sign => _parts.Sign.Node.Parent!;

    private G042_SoundSystem Sounds => Hub.soundSystem;

    /// <summary>
    /// Has no yield of its own, so the boosters are filled at the call and not when the returned
    /// routine first runs. The other board methods work the same way.
    /// </summary>
    public IEnumerator<Wait> ShowSuperFreeStart()
    {
        Hub.superFreeGame.CheckHasFiveExtra();
        ShowBoosters(_startBoosters, Hub.gameData.MapStep);
        return _superFreeStart.Ask(Hub.FreeCount.MaxRound);
    }

    public IEnumerator<Wait> ShowSuperFreeCollect(decimal decWin)
    {
        ShowBoosters(_collectBoosters, Hub.mapManager.Now);
        return _superFreeCollect.Collect(decWin);
    }

    public IEnumerator<Wait> ShowWheelCollect(decimal decWin, Booster? booster)
    {
        _wheelCollect.Board.Figure.Picture = World.Art[_theme.Own(booster is { } won ? BoosterRow.PictureOf(won) : "honey-pot")];
        // The key is made from the name of the Booster value, or "coins" without one, so renaming
        // a value also changes the text that is looked up.
        _wheelCollect.Caption("g042_won_" + (booster?.ToString() ?? "coins"), Hub.superFreeGame.MoreGames);
        return _wheelCollect.Collect(decWin);
    }

    public IEnumerator<Wait> ShowJackPotCollect(decimal decWin, int level)
    {
        // The step counts from the highest level down: with 11 jackpots, level 10 gives step 0 and
        // level 8 gives step 2. Adding DEFAULT_COUNT turns the level back into a number of honey
        // cells, the reverse of ShowHoney in the pick game.
        _jackpotCollect.DressStep(Hub.gameJpManager!.list_JpNumAni.Count - 1 - level).Caption("g042_jackpot_of", Number(level + JackpotLadder.DEFAULT_COUNT));
        return _jackpotCollect.AskWin(decWin);
    }

    public void ChangeView(View view)
    {
        bool isFree = view is View.Free or View.SuperFree;
        Hub.Stage.GoTo(view switch
        {
            View.Base => Gs.EnumGameType.GameBase,
            View.Free => Gs.EnumGameType.GameFree,
            View.SuperFree => Gs.EnumGameType.GameSuperfree,
            _ => Gs.EnumGameType.GameVoltaris,
        });
        _parts.Meter.Active = view == View.Base;
        _parts.Jackpots.Node.Active = !isFree;
        _parts.Jackpots.MakeRoom(view == View.Respin);
        Sign.Active = view != View.Base;
        // SetVTXRound_Fade(false) may have left the sign at 0 and the house's sign off; this line
        // and the next undo both.
        Sign.Alpha = 1;
        Hub.Stage.HouseOf(SlotStage.Respin).ShowSign(true);
        // Must be stored before Lay, which reads it.
        _view = view;
        Lay(World.Screen.Upright);
    }

    internal void HideJackpots() => _parts.Jackpots.Node.Active = false;

    public void ShowDarkBG_VTX()
    {
        _parts.Dark.Active = true;
        World.Tweens.Fade(_parts.Dark, .75f, .3f);
    }

    /// <summary>
    /// The node is turned off only when the fade is over, or the dark would vanish at once.
    /// </summary>
    public void HideDarkBG_VTX() => World.Tweens.Fade(_parts.Dark, 0, .3f).OnComplete(() => _parts.Dark.Active = false);

    /// <summary>Spins have come back, or picks were added.</summary>
    public void ShowAddRound()
    {
        Sign.Bump();
        _particleSystemCtrlAddRound.Play();
        Sounds.Play(Sound.G042_G001_SE_AddToMeter);
    }

    public void SetFGComment_Round(bool rIsSFG, uint rNowRound) =>
        _parts.Sign.Says(rIsSFG ? "g042_super_round" : "g042_free_round", Number(rNowRound), Number(Hub.FreeCount.MaxRound));

    /// <summary>
    /// 2 and more take the plural, 1 the singular, and 0 or less the text of the last spin.
    /// </summary>
    public void SetVTXRound(int rRound) => _parts.Sign.Says(rRound > 1 ? "g042_spins_left" : rRound == 1 ? "g042_spin_left" : "slot_last_spin", Number(rRound));

    public void SetRepeatRound(int rRound) => _parts.Sign.Says("g042_picks_left", Number(rRound));

    public void SetVTXRound_Fade(bool IsFadeIn)
    {
        Hub.Stage.HouseOf(SlotStage.Respin).ShowSign(IsFadeIn);
        World.Tweens.Fade(Sign, IsFadeIn ? 1 : 0, .4f);
    }

    private static string Number(long number) => number.ToString(CultureInfo.InvariantCulture);

    private void ShowBoosters(BoosterRow row, int step)
    {
        int building = Hub.gameData.Plan.BuildingAt(step);
        if (building < 0)
        {
            World.Log.Error("[G042_PanelManager]ShowSuperFreeStart : 當前NowCellIdx超過SFG的Cell範圍，請在檢查。NowCellIdx：" + Number(step), this);
        }

        // A step without a building has been logged above and falls back to building 0, since -1
        // is no index.
        row.ShowAs(Hub.mapManager.vecMapBuilding[Math.Max(building, 0)].Boosters);
    }
}
