/*
 * Decides, from the saved record, where a returning player goes on. Open first settles a respin
 * win that is still uncollected, then Resume either starts fresh, collects a classic win or lets
 * ResumeGame pick the feature by the next game type. The free rounds run alongside these: a respin
 * or a classic game may lie within them, so the helpers restore the free look and the reel faces
 * before the feature takes over.
 */
using static Kavora.Client.SlotStateBase;

namespace Kavora.Games.G005;

/// <summary>Opens the machine where the player left it.</summary>
public sealed partial class G005_SlotMainGame
{
    private bool IsInFreeGame => Rounds.CurrRound != 0;

    /// <summary>
    /// All rounds are played, such as 8 of 8, while the record still names the super free game.
    /// </summary>
    private bool IsSuperFreeOver => Rounds.CurrGame == Gs.EnumGameType.GameSuperfree && Rounds.CurrRound == Rounds.MaxRound;

    /// <summary>
    /// Super free games are played at the map's bet, so the bet saved with the round is used only
    /// for the other games.
    /// </summary>
    protected override decimal RecoveredJackpotBet =>
        Data.nextGameType == Gs.EnumGameType.GameSuperfree ? Data.MapBet : ServerNumber.Decimal(Data.reConnectInfo!.CurrentBetCoins);

    /// <summary>
    /// Even when free faces are asked for, a missing or empty free screen falls back to the base
    /// game's.
    /// </summary>
    public override void SetReelFace(bool bFree) =>
        Reels.SetFaces(bFree && Rounds.ReelScreenTable is { Screens.Count: > 0 } free ? free : Data.bgScreenTable);

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game is not (Gs.EnumGameType.GameClassic or Gs.EnumGameType.GameVoltaris);

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        // Without extra info an empty record is taken, so that Progress and MapInfo are not null
        // and Max is 1 and not 0.
        Data.Take(round.G005ExtraInfo ?? new Gs.G005ExtraInfo { Progress = new Gs.Progress { Max = 1 }, MapInfo = new Gs.G005Map() });
    }

    protected override void Open()
    {
        g005gm.VoltarisWheelHide();
        g005gm.ShowTigerGroup(Data.nextGameType != Gs.EnumGameType.GameSuperfree);
        if (Data.collectGameType == Gs.EnumCollectGameType.CollectG005Voltaris)
        {
            Run(CollectRespin());
        }
        else
        {
            Resume();
        }
    }

    /// <summary>The respin's win was left uncollected. It may end the round, and its coins have to be counted then.</summary>
    private IEnumerator<Wait> CollectRespin()
    {
        SetRecover();
        Link.SendCollectRequest();
        // The next game type is read only after the reply, since collecting can end the round.
        yield return Wait.Until(() => Link.bReceiveCollectResponse);
        if (Data.nextGameType == Gs.EnumGameType.GameBase && !IsInFreeGame)
        {
            SetReelFace(false);
            ShowTotal();
            // Nothing is left to play, so the state is set straight to CollectedMoney and Resume
            // is passed over.
            slotStateBase.m_slotState = SlotGameState.CollectedMoney;
        }
        else
        {
            Resume();
        }
    }

    private void Resume()
    {
        // All three must hold. A next game of base alone is not enough: a win may be uncollected
        // or free rounds may still be open.
        if (Data.nextGameType == Gs.EnumGameType.GameBase && Data.collectGameType == Gs.EnumCollectGameType.CollectNone && !IsInFreeGame)
        {
            StartFresh();
            return;
        }

        SetRecover();
        // Tested before the next game type, so that the classic win is collected whatever game
        // comes next.
        if (Data.collectGameType == Gs.EnumCollectGameType.CollectG005Classic)
        {
            ResumeFreeLook();
            G005_ClassicSlotsManager.Instance.ClassicCollectRecover();
        }
        else
        {
            ResumeGame();
        }

        ShowTotal();
    }

    private void ResumeGame()
    {
        switch (Data.nextGameType)
        {
            case Gs.EnumGameType.GameVoltaris:
                ResumeRespin();
                break;
            case Gs.EnumGameType.GameClassic:
                ResumeFreeLook();
                G005_ClassicSlotsManager.Instance.ClassicRecover();
                break;
            case Gs.EnumGameType.GameSuperfree:
                G005_SuperFreeGame.Instance.SuperFreeRecover();
                break;
            // The condition covers both types and must stand before the plain GameFree case. Super
            // free round 8 of 8 collects its total here; an ordinary free round with GameFree next
            // goes on to the case below.
            case Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree when IsSuperFreeOver:
                G005_SuperFreeGame.Instance.SuperFreeCollectRecover();
                break;
            case Gs.EnumGameType.GameFree:
                FoldExtraRounds();
                G005_SlotFreeGame.Instance.FreeRecover();
                SetReelFace(true);
                break;
            // Reached by a next game of base with something still open, which is treated as free
            // games whose total is due.
            default:
                G005_SlotFreeGame.Instance.FreeCollectRecover();
                SetReelFace(true);
                break;
        }
    }

    /// <summary>What the feature goes back to when it is over.</summary>
    private void ResumeFreeLook()
    {
        if (IsInFreeGame)
        {
            G005_SlotFreeGame.Instance.FreeRecoverUiSet();
        }

        SetReelFace(IsInFreeGame);
    }

    private void ResumeRespin()
    {
        if (IsInFreeGame)
        {
            // The free state and its panel are restored first, so that the respin starts within
            // the free games it interrupted.
            g005gm.bInFreeGame = true;
            Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, g005gm.RoundBet);
        }

        SetReelFace(IsInFreeGame);
        g005gm.FreezeJackpots();
        G005_Voltaris.Instance.VoltarisRecover();
    }
}
