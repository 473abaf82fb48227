/*
 * Shows what the symbols on the main reels do as they land and win. The main game calls Focus when
 * a reel gets its suspense and Land when it stops. Both choose between two suspense objects, for
 * pots or for little machines, by comparing the reel with iFreeScatterCount. Land then plays the
 * fitting sounds and lights the cells where little machines came to rest. The pots themselves are
 * kept by Pots, which this class creates and resets to rest with the wins.
 */
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>What happens on the main reels: wins, landing pots and little machines, and the suspense for both.</summary>
public sealed class G030_WinSymbolSystem : SlotWinSymbols
{
    internal const float ChangeWinTime = 2;

    private const float AppearTime = .48f;

    private static readonly Color ClassicGlow = Color.Hex(0x8FD8FF);

    /// <summary>The first reel that may complete the pots, and the little machines; -1 for none.</summary>
    public int iFreeScatterCount = -1;
    public int iClassicScatterCount = -1;

    private readonly G030_GameManager _hub;
    private readonly ReelsView _view;
    private readonly Node[] _lights;
    private readonly ReelSuspense _forPots;
    private readonly ReelSuspense _forClassic;

    internal G030_WinSymbolSystem(Node node, ReelsView view, G030_GameManager hub)
        : base(node, view, hub, ChangeWinTime)
    {
        (_hub, _view) = (hub, view);
        Still = PondSymbols.Special;
        var lights = view.NewLayer("machine-lights");
        // Takes the figures' place among its siblings, so that the beams lie beneath the figures.
        lights.SiblingIndex = Figures.Node.SiblingIndex;
        // One light for each cell, in the order of Cells. ShowSlotAppear finds them by reel and
        // row, so that order must run reel by reel.
        _lights = [.. Cells.Select(cell => EffectKit.WinBeams(view.OnCell(lights, cell.Reel, cell.Row), 0, 0, 330).Node)];
        Array.ForEach(_lights, static light => light.Active = false);
        Pots = new G030_GoldenPotCtrl(view, hub.reelMgr);
        // Asks about the last reel: with five reels this holds for a count from 1 to 4, and only
        // if a pot has landed.
        Figures.OthersWait = () => IsForPots(view.Reels.Length - 1) && Pots.Landed.Any();
        _forPots = new ReelSuspense(view, hub.soundSystem.Entry(Sound.G030_SE_ReadyHand).Source);
        _forClassic = new ReelSuspense(view, hub.soundSystem.Entry(Sound.G030_SE_ClassicReadyHand).Source);
    }

    internal G030_GoldenPotCtrl Pots { get; }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        Pots.Rest();
    }

    internal void Focus(int reel)
    {
        _view.FocusFrames[reel].Get<Image>()!.Color = IsForPots(reel) ? Color.White : ClassicGlow;
        SuspenseOf(reel).Begin(reel);
    }

    internal void Land(int reel)
    {
        // Ends the suspense that Focus began only if iFreeScatterCount hasn't changed between the
        // two calls.
        SuspenseOf(reel).End(reel);
        if (Pots.Land(reel))
        {
            _hub.soundSystem.Play(Sound.G030_G009_SE_ScatterStop);
        }

        // The plain stop sound gives way to that of a little machine, but not to that of a pot,
        // which is heard along with either.
        if (Land(reel, PondSymbols.IsClassic).Count > 0)
        {
            Find(PondSymbols.IsClassic, reel).ForEach(ShowSlotAppear);
            _hub.soundSystem.Play(Sound.G030_G011_SE_C123Stop);
        }
        else
        {
            _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    /// <summary>A little machine opens in a short light.</summary>
    private void ShowSlotAppear((int Reel, int Row) cell)
    {
        // With three rows to a reel, reel 2 and row 1 give light 2 * 3 + 1 = 7.
        var light = _lights[cell.Reel * WindowRows + cell.Row];
        light.Active = true;
        Delay(AppearTime, () => light.Active = false);
    }

    /// <summary>
    /// A count of 3 makes reels 3 and 4 wait for pots. With -1 or 0 none does, and SuspenseOf falls
    /// back to the little machines.
    /// </summary>
    private bool IsForPots(int reel) => iFreeScatterCount > 0 && reel >= iFreeScatterCount;

    private ReelSuspense SuspenseOf(int reel) => IsForPots(reel) ? _forPots : _forClassic;
}
