using System.Numerics;
using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G006.G006_GameManager;
using Sound = Kavora.Games.G006.G006_SoundSystem.Sound;

namespace Kavora.Games.G006;

/// <summary>How the reels land: suspense, nudges, and the totem that leads into the respin.</summary>
public sealed partial class G006_SlotMainGame
{
    private static readonly Color ColorDark = new(.5f, .5f, .5f);

    /// <summary>Everything but the towers is dark while reels are held in suspense.</summary>
    public bool bFocusChanged;

    private readonly Dictionary<ReelFace, Sprite> _tablets = [];

    private IEnumerable<Gs.CommonReelActionTurn> Nudges =>
        Data.extraInfo.ReelActionList?.List.Select(action => action.ReelActionTurn).Where(turn => turn is { TurnGrid: not 0 }) ?? [];

    private bool LeadsToRespin => Link.bReceiveSpinResponse && Data.nextGameType == Gs.EnumGameType.GameRespin;

    /// <summary>Totems that turn have the level of the selected bet.</summary>
    public void ReelFaceExtraInfoCheck(ReelFace face, Gs.ReelSymbol symbolInfo, int iFaceNum)
    {
        if (slotStateBase.m_slotState == SlotGameState.WaitStop && CheckHalvexId(symbolInfo.Id))
        {
            face.m_iReelFaceSymbol = listHalvexId[Hub.topBarBase.Level];
            face.m_spSymbol.Picture = Hub.spriteStore.Symbols.Pictures[face.m_iReelFaceSymbol];
        }

        Tint(face);
    }

    /// <summary>Paints the reels anew; all but the towers lie in the shade while one is held back.</summary>
    internal void Darken(bool isDark)
    {
        bFocusChanged = isDark;
        Hub.reelMgr.m_vecReel.ForEach(reel => reel.m_vecReelFace.ForEach(Tint));
    }

    /// <summary>On the way into the respin only the first reel lands, and the player cannot stop the others.</summary>
    protected override void OnFixed()
    {
        if (slotStateBase.m_slotState != SlotGameState.WaitStop || !LeadsToRespin)
        {
            base.OnFixed();
            return;
        }

        Reels.ReelUpdate();
        if (Reels.m_iReelStopCount == 0 && Reels.At(0).m_iChangeSymbolCount >= Reels.m_iNextChangeSymbolCount)
        {
            Reels.SetReelResultAndStop(Reels.m_iReelStopCount++);
        }
        else if (Reels.At(0).m_bReelStop && !Hub.bIsChangingToRespine)
        {
            Hub.bIsChangingToRespine = true;
            Run(ShowEnterRespin());
        }
    }

    protected override int FocusBegins(int reel)
    {
        if (!bFocusChanged)
        {
            Darken(true);
        }

        return base.FocusBegins(reel);
    }

    protected override void ReelWaitStopCB(int reel)
    {
        if (Hub.bIsChangingToRespine)
        {
            return;
        }

        if (reel == Columns - 1 && bFocusChanged)
        {
            Darken(false);
        }

        if (LeadsToRespin)
        {
            Sounds.Play(Nudges.Any() ? Sound.G006_SE_HalvexStopB : Sound.G006_SE_HalvexStopA);
        }
        else if (BumpTower(reel))
        {
            Sounds.Play(Sound.G006_SE_ScatterStop);
        }
        else
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        if (Data.extraInfo.ReelActionList is { List.Count: > 0 })
        {
            yield return .2f;
        }

        if (Nudges.Any())
        {
            Sounds.Play(Sound.G006_SE_ScatterPush);
            yield return Wait.For(Nudge(.1f));
        }

        if (Nudges.Any() || Data.decWinNum > 0)
        {
            SetReelFace(Hub.bInFreeGame);
            Nudges.ToList().ForEach(turn => BumpTower(turn.ReelNo));
        }

        yield return Wait.For(base.WaitShowResult());
    }

    private void Tint(ReelFace face)
    {
        face.m_spSymbol.Color = bFocusChanged && face.m_iReelFaceSymbol != Scatter ? ColorDark : Color.White;
        _tablets[face].Color = G006_SpriteStore.TintOf(face.m_iReelFaceSymbol, Hub.bInFreeGame) * face.m_spSymbol.Color;
    }

    /// <summary>False when no tower is seen on the reel, or more than one. Its picture is on its lowest face.</summary>
    private bool BumpTower(int reel)
    {
        int[] feet = [.. Enumerable.Range(0, Rows + TowerRows - 1).Where(row => Hub.IsFootOfTower(reel, row))];
        if (feet.Length != 1)
        {
            return false;
        }

        Hub.FaceAt(reel, feet[0]).Node.Bump(1.12f, .4f);
        return true;
    }

    /// <summary>Moves the reels by whole rows and puts them back; whoever waits for it shows the final screen at once.</summary>
    private IEnumerator<Wait> Nudge(float seconds)
    {
        var reels = Hub.reelMgr.m_vecReel;
        var moves = Nudges.Select(turn =>
        {
            var way = new Vector2(0, turn.TurnGrid * reels[0].m_reelData.m_fReelFaceHeight);
            return World.Tweens.Shift(reels[turn.ReelNo].Node, way, seconds).Eased(Ease.Linear);
        }).ToList();
        yield return Wait.While(() => moves.Exists(move => move.IsActive));
        reels.ForEach(reel => reel.Node.Shift = Vector2.Zero);
    }

    private IEnumerator<Wait> ShowEnterRespin()
    {
        yield return .5f;
        if (Nudges.Any())
        {
            Sounds.Play(Sound.G006_SE_HalvexPushA);
            yield return Wait.For(Nudge(.5f));
            Reels.At(0).SetReelFaceInit(Data.currentScreenTable!.Screens[0].Symbols);
            Sounds.Play(Sound.G006_SE_HalvexPushB);
        }

        Sounds.Play(Sound.G006_SE_FeatureSymbolMerge);
        foreach (var (top, rows) in Wins.TotemsOn(0))
        {
            Wins.Merge(0, top, rows).Node.Bump(1.2f, .5f);
        }

        yield return .5f;
        yield return Hub.RespinPassage.Show();
        Reels.StopReelImmediately();
        while (!PassWaitStopCB())
        {
            Reels.ReelUpdate();
        }

        Wins.WinSymbolInit();
        Hub.respinGame.Begin();
    }
}
