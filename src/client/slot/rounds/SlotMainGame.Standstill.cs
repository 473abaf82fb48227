namespace Kavora.Client;

/// <summary>Rounds that do not go on, and what becomes of them.</summary>
public abstract partial class SlotMainGame
{
    /// <summary>
    /// Seconds that a round may stand without a reply and without anything to press that answers. The rare show that is longer counts as a
    /// standstill until it goes on.
    /// </summary>
    private const int LongestStandstill = 15;

    private int _secondsStill;
    private int _repliesSeen;
    private double _wentOnAt;

    /// <summary>Looks once a second of the machine's own time whether the round goes on. As long as one is under way, the player cannot leave.</summary>
    private void LookForStandstill()
    {
        bool hasReply = SlotTransport.Replies != _repliesSeen;
        bool canLeave = slotGameManager.barTopGame.m_btnHome is { Interactable: true };
        bool goesOn = SlotTransport.IsAnswerDue || hasReply || canLeave;
        _repliesSeen = SlotTransport.Replies;
        _wentOnAt = goesOn ? World.Time : _wentOnAt;
        bool seemsStuck = _secondsStill >= LongestStandstill - 1;
        goesOn |= seemsStuck && WaitsForPlayer();
        if (goesOn && _secondsStill >= LongestStandstill)
        {
            StuckRound.Recover();
        }

        _secondsStill = goesOn ? 0 : _secondsStill + 1;
        if (_secondsStill == LongestStandstill)
        {
            StuckRound.Fail();
        }
    }

    /// <summary>The round asks for a press, and none has been in vain since it went on last.</summary>
    private bool WaitsForPlayer() => IsAsking(static _ => true) && !IsAsking(button => button.ClickedAt > _wentOnAt);

    /// <summary>Whether such a button waits for a press of the player before the round goes on.</summary>
    private bool IsAsking(Predicate<Button> such) => World.Root.FindAll<Button>(false).Exists(button => button.CarriesOn && button.IsInReach && such(button));

    /// <summary>Shows the result of a round that the server has played to its end, since it could not be shown here. What came in is told like a win.</summary>
    private IEnumerator<Wait> ShowSettled(Gs.PlayerUpdInfo? player)
    {
        var top = slotGameManager.barTopGame;
        decimal won = (ServerNumber.DecimalIn(player?.CurrCoins) ?? 0) - PlayerData.Underway - top.m_unaUserCoinNum.m_decEndNum;
        if (won <= 0)
        {
            top.ExpectUntold();
            yield break;
        }

        yield return Wait.Until(static () => CurtainController.FinishPlaying);
        Bar.SetWinImmediately(won);
        top.AddUserMoneyAnimation(won, CountTime);
    }
}
