using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>The main game of a machine whose free games and super free games are each a <see cref="FreeGame"/>.</summary>
public abstract class StagedMainGame(Node node) : FeatureMainGame(node)
{
    /// <summary>The free games that are played, or that come next.</summary>
    protected override FreeHub Hub => (FreeHub)slotGameManager;

    /// <summary>A meter has chosen another bet.</summary>
    public void BetChanged() => TellJackpots();

    /// <summary>Opens the machine where the player left it.</summary>
    protected override void Open()
    {
        bool hasSpun = Rounds.CurrRound > 0;
        Reels.SetFaces(hasSpun ? Rounds.ReelScreenTable : Data.bgScreenTable);
        if (ResumesFeature())
        {
            return;
        }

        if (!hasSpun && !IsFreeNext)
        {
            OpenWithoutFreeGames();
            return;
        }

        Recover();
        if (!hasSpun)
        {
            BeginFree();
        }
        else
        {
            ResumeFree();
        }
    }

    /// <summary>Takes up a feature other than free games, if one was interrupted.</summary>
    protected virtual bool ResumesFeature() => false;

    /// <summary>No free games were interrupted, but a feature that never comes within them may have been.</summary>
    protected virtual void OpenWithoutFreeGames() => StartFresh();

    protected void Recover()
    {
        SetRecover();
        Bar.SetBtnState(SpinBtnState.Disable);
        ShowTotal();
    }
}
